/*
 * Shows one fixed line of text, without props or state.
 */
import { Text } from 'react-native';
export default function Late() {
  return <Text>late-marker-xyz</Text>;
}

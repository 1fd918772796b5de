/*
 * Shows a bold heading of the second level, blue unless another colour is given.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/kit';

export const BoardTitle = ({ title, color = '#40739e' }: { title: string; color?: string }) => (
  <Text role="heading" aria-level={2} style={[styles.title, { color }]}>
    {title}
  </Text>
);

const styles = StyleSheet.create({ title: { marginTop: 12, marginLeft: 4, fontSize: 18, fontWeight: 'bold' } });

import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';

/** Keeps the place of a chart that is still to come. No page draws it. */
export const StackBarChart = () => (
  <View style={styles.place}>
    <Text>{'BAR CHART '}</Text>
  </View>
);

const styles = StyleSheet.create({ place: { height: 200 } });

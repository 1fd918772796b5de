/*
 * Puts a section title above one text of the report, with a thin line beneath. An undefined value
 * leaves the title and the line in place with nothing between them.
 */
import { StyleSheet, View } from 'react-native';
import { SectionHeader, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

/** What the report says under one of its titles. */
export const DetailPart = ({ title, value }: { title: string; value?: string }) => (
  <View>
    <SectionHeader title={title} containerStyle={styles.title} />
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: 6 },
  value: { paddingBottom: 6, borderBottomWidth: 1, borderBottomColor: greys.line, fontSize: 16, color: greys.text },
});

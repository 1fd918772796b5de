/*
 * Lays out one library document: department and number on a strip, then the title, two facts and a
 * button that opens the preview. Empty texts become a dash, so a row keeps its place when the
 * service sends nothing for it.
 */
import { StyleSheet, View } from 'react-native';
import type { CardProps } from '@/components/documents/DocumentList';
import { PreviewButton } from '@/components/documents/PreviewButton';
import { Card, Text } from '@/components/kit';
import type { K3PlmDocument } from '@/services/documentLibrary';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';

export const K3PlmCard = ({ document, onPreview }: CardProps<K3PlmDocument>) => {
  // The fallbacks below use `||` and not `??`, because an empty string must turn into the dash as
  // well. The button gets the title as it came, without the dash.
  const { doc_id, dept, doc_title, doc_type, last_revision } = document;
  return (
    <Card style={styles.card}>
      <View style={styles.strip}>
        <Text style={styles.dept}>{dept || '-'}</Text>
        <Text style={styles.id}>#{doc_id}</Text>
      </View>
      <Text style={styles.title}>{doc_title || '-'}</Text>
      <View>
        <Fact color={tailwindColors.blue500} name="Document Type" value={doc_type} />
        <Fact color={tailwindColors.green500} name="Last Revision" value={last_revision} />
      </View>
      <PreviewButton icon="file-eye-outline" label="Preview Document" title={doc_title} onPress={onPreview} />
    </Card>
  );
};

/**
 * One row with a coloured dot. The dot's colour is set inline, since it is the only style that
 * differs between rows.
 */
const Fact = ({ color, name, value }: { color: string; name: string; value: string }) => (
  <View style={styles.fact}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Text style={styles.name}>{name}</Text>
    <Text style={styles.value}>{value || '-'}</Text>
  </View>
);

/**
 * The least width of `name` lines up the values of both rows; `flexWrap` lets a value drop below
 * its name when the two do not fit side by side.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  strip: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  dept: {
    flexShrink: 1,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 6,
    fontSize: 12,
    fontWeight: '600',
    color: colors.white,
    backgroundColor: tailwindColors.red700,
  },
  id: { fontSize: 13, color: greys.muted },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: greys.title },
  fact: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, minHeight: 24 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { minWidth: 104, fontSize: 13, color: greys.muted },
  value: { flexShrink: 1, fontSize: 13, fontWeight: '600', color: greys.text },
});

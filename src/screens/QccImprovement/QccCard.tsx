/*
 * Draws one quality circle document as a card: site, title, status, department, the people in
 * charge and a button for the PDF. It holds no state; the document and the preview action both
 * come in as props, and the button only passes the press on.
 */
import { StyleSheet, View } from 'react-native';
import type { CardProps } from '@/components/documents/DocumentList';
import { PreviewButton } from '@/components/documents/PreviewButton';
import { Card, Text } from '@/components/kit';
import type { QccDocument } from '@/services/documentLibrary';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';

export const QccCard = ({ document, onPreview }: CardProps<QccDocument>) => {
  // The texts below fall back to "-" with || and not ??, so an empty string gets the dash as well
  // as a missing value. The title is drawn as it comes. The pic list must be an array; when it is
  // empty, only its heading remains.
  const { site, title, status, dept, pic } = document;
  return (
    <Card style={styles.card}>
      <Text style={[styles.pill, styles.site]}>{site || '-'}</Text>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.status}>
        <Text style={styles.text}>Status : </Text>
        <Text style={[styles.pill, styles.badge]}>{status || '-'}</Text>
      </View>
      <Text style={styles.text}>Dept : {dept || '-'}</Text>
      <Text style={styles.text}>{'PIC ->'}</Text>
      {pic.map(({ nrp, nama, posisi }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are only ever replaced together
        <View key={place} style={styles.person}>
          <Text style={styles.text}>Nrp : {nrp || '-'}</Text>
          <Text style={styles.text}>Nama : {nama || '-'}</Text>
          <Text style={styles.text}>Posisi : {posisi || '-'}</Text>
        </View>
      ))}
      <PreviewButton icon="file-eye" label="Preview PDF" title={title} onPress={onPreview} />
    </Card>
  );
};

/**
 * A pill brings the shape and white text but no background, so it needs a second style, site or
 * badge, to be readable. The badge may shrink, which keeps a long status within its row.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  pill: {
    paddingVertical: 3,
    paddingHorizontal: 12,
    borderRadius: 12,
    fontSize: 12,
    fontWeight: '600',
    color: colors.white,
  },
  site: { alignSelf: 'flex-end', backgroundColor: colors.black },
  title: {
    marginBottom: 4,
    fontSize: 16,
    lineHeight: 23,
    fontWeight: '600',
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: greys.title,
  },
  status: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  badge: { flexShrink: 1, backgroundColor: tailwindColors.blue700 },
  text: { fontSize: 14, color: greys.text },
  person: { padding: 10, borderWidth: 1, borderColor: greys.line, borderRadius: 10 },
});

/*
 * Loads the award documents and hands them to the shared library page, together with a way to
 * describe them and a card to draw them. The page is given the documents as useLoad has them, so
 * they are undefined until an answer has come.
 */
import { Pressable, StyleSheet } from 'react-native';
import { DocumentLibrary } from '@/components/documents/DocumentLibrary';
import type { CardProps } from '@/components/documents/DocumentList';
import { Card, Icon, Text, useLoad } from '@/components/kit';
import { type AwardDocument, getAwards } from '@/services/documentLibrary';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';

/**
 * The attachment is both the identity and the address of a document. Two awards with the same
 * attachment would therefore share an id.
 */
const describe = ({ docName, attachment }: AwardDocument) => ({ id: attachment, title: docName, url: attachment });

/** What the company has been honoured and certified for. */
export default function Awards() {
  const { data: documents } = useLoad(getAwards, []);
  return (
    <DocumentLibrary
      title="Awards"
      subtitle="Company Awards & Certifications"
      searchPlaceholder="Search By Title..."
      documents={documents}
      describe={describe}
      Card={AwardCard}
    />
  );
}

/**
 * The preview opens from the icon button; the card itself takes no press. A missing name is drawn
 * as a dash.
 */
const AwardCard = ({ document: { docName }, onPreview }: CardProps<AwardDocument>) => (
  <Card style={styles.card}>
    <Text style={styles.name}>{docName || '-'}</Text>
    <Pressable
      role="button"
      aria-label={`Preview, ${docName}`}
      onPress={onPreview}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name="file-eye" size={22} color={tailwindColors.blue700} />
    </Pressable>
  </Card>
);

/**
 * The icon measures 22, and the button around it 44 to be easy to hit.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  name: { flex: 1, fontSize: 15, lineHeight: 21, fontWeight: '500', color: greys.title },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: tailwindColors.blue50,
  },
  pressed: { opacity: 0.6 },
});

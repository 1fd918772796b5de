/*
 * Draws one document as a pressable card: a status badge on top, then the title with its category
 * and deadline below. `getStatusDisplay` and `formatDeadline` turn the raw status and deadline
 * into what is shown, so the card holds no rules of its own. A press hands the whole document back
 * to the parent.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon, StatusBadge, Text } from '@/components/kit';
import type { SigningDocument } from '@/services/document';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';
import { formatDeadline, getStatusDisplay } from './documentList';

type Props = { document: SigningDocument; onPress: (document: SigningDocument) => void };

/**
 * `memo` compares by reference, so it spares a render only if the parent keeps both the document
 * object and `onPress` the same. Since the document is passed back, one function can serve a whole
 * list.
 */
export const SigningDocumentCard = memo(({ document, onPress }: Props) => {
  const { title, category, deadline, status } = document;
  // A status without a case of its own comes back as its own text in the pending colours, so the
  // badge needs no fallback here.
  const { text, colors } = getStatusDisplay(status);
  return (
    <Pressable
      role="button"
      onPress={() => onPress(document)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.top}>
        <StatusBadge label={text} {...colors} labelStyle={styles.status} />
        <Icon name="chevron-right" size={22} color={greys.mark} />
      </View>
      <View style={styles.body}>
        <View style={styles.circle}>
          <Icon name="file-document-outline" size={22} color="#2196F3" />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <View style={styles.details}>
            {category ? <Detail icon="tag-outline" text={category} /> : null}
            {deadline ? <Detail icon="clock-outline" text={formatDeadline(deadline)} /> : null}
          </View>
        </View>
      </View>
    </Pressable>
  );
});

/**
 * A long text wraps inside the row: the detail is at most as wide as its parent, and the text
 * shrinks beside the icon.
 */
const Detail = ({ icon, text }: { icon: GlyphName; text: string }) => (
  <View style={styles.detail}>
    <Icon name={icon} size={14} color={greys.label} />
    <Text style={styles.detailText}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: '#FFFFFF', boxShadow: cardShadow },
  pressed: { opacity: 0.7 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  status: { fontSize: 11, letterSpacing: 0.4, textTransform: 'uppercase' },
  body: { flexDirection: 'row', gap: 12 },
  circle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#E3F2FD',
  },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: greys.title },
  details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  detailText: { flexShrink: 1, fontSize: 13, color: greys.label },
});

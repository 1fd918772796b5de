/*
 * Draws one audit of the history as a pressable card, with the mechanic and rating on top, then
 * the date, the period and the eligibility. The record may have gaps, so the card picks a fallback
 * or leaves a part out before it draws. Wording and formats come from the helpers in auditTexts,
 * which the detail page partly shares. The card holds no state and hands the whole audit back when
 * pressed.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, StatusBadge, Text } from '@/components/kit';
import type { MdpAudit } from '@/services/mdp';
import { cardShadow } from '@/theme/cardShadow';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { eligibilityBadge, formatAuditDate, getInitials, mechanicLine, NO_RATING, periodOf } from './auditTexts';
import { look } from './look';

/**
 * The audit is passed to onPress, so a list can give one and the same function to all its cards.
 * That matters because memo compares props by identity: a new function on each render would draw
 * each card again.
 */
type Props = { data: MdpAudit; onPress?: (audit: MdpAudit) => void };

/** An audit in its history: who was audited when, and how it went. */
export const AuditCard = memo(({ data, onPress }: Props) => {
  // The employee may be missing even when the audit itself is there, which is why the next lines
  // guard against it.
  const { employee, rating, auditDate, eligibility } = data;
  // An empty name falls back as well as a missing one, and the initials are then taken from the
  // fallback text.
  const name = employee?.name || 'Tanpa Nama';
  // Stays undefined without an employee. An undefined or empty line is replaced by a placeholder
  // in muted italics, so it can't be mistaken for data.
  const line = employee && mechanicLine(employee);
  // An empty string means that no period is known, and its badge is then left out, while the
  // eligibility badge remains.
  const period = periodOf(data);
  // Without an onPress the card is disabled, so it neither reacts to touch nor dims. The avatar is
  // hidden from screen readers, as its initials only repeat the name beside it.
  return (
    <Pressable
      role="button"
      disabled={!onPress}
      onPress={() => onPress?.(data)}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.top}>
        <View aria-hidden style={styles.avatar}>
          <Text maxFontSizeMultiplier={1.2} style={styles.initials}>
            {getInitials(name)}
          </Text>
        </View>
        <View style={styles.mechanic}>
          <Text numberOfLines={1} maxFontSizeMultiplier={columnFontLimit} style={styles.name}>
            {name}
          </Text>
          <Text
            numberOfLines={1}
            maxFontSizeMultiplier={columnFontLimit}
            style={[styles.line, !line && styles.missing]}
          >
            {line || 'Belum ada info grade & site'}
          </Text>
        </View>
        <View style={styles.rating}>
          <Text maxFontSizeMultiplier={1.2} style={styles.ratingLabel}>
            RATING
          </Text>
          <Text maxFontSizeMultiplier={1.2} style={styles.ratingValue}>
            {rating || NO_RATING}
          </Text>
        </View>
      </View>
      <View style={styles.row}>
        <Icon name="calendar-clock-outline" size={16} color={auditDate ? look.blue : greys.hint} />
        <Text style={[styles.date, !auditDate && styles.missing]}>{`Audit: ${formatAuditDate(auditDate)}`}</Text>
      </View>
      <View style={styles.row}>
        {period !== '' && (
          <StatusBadge icon="calendar-month-outline" label={period} color={greys.text} backgroundColor="#F3F4F6" />
        )}
        <StatusBadge {...eligibilityBadge(eligibility)} />
      </View>
      <View style={styles.foot}>
        <Text style={styles.link}>Lihat detail audit</Text>
        <Icon name="chevron-right" color={look.blue} />
      </View>
    </Pressable>
  );
});

/**
 * The name column takes the width that is left and may shrink to nothing, so a long name is cut on
 * its one line instead of pushing the rating out. The rating is held to 35% of the row for the
 * same reason.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 14, backgroundColor: colors.white, boxShadow: cardShadow },
  pressed: { opacity: 0.7 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: look.blue,
  },
  initials: { fontSize: 16, fontWeight: '700', color: colors.white },
  mechanic: { flex: 1, minWidth: 0 },
  name: { fontSize: 15, fontWeight: '700', color: greys.title },
  line: { fontSize: 12, color: greys.label },
  missing: { fontStyle: 'italic', color: greys.muted },
  rating: {
    alignItems: 'center',
    maxWidth: '35%',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: look.tint,
  },
  ratingLabel: { fontSize: 10, fontWeight: '600', letterSpacing: 0.4, color: greys.muted },
  ratingValue: { fontSize: 16, fontWeight: '700', color: look.blue },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  date: { flex: 1, fontSize: 13, color: greys.text },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: greys.line,
  },
  link: { fontSize: 13, fontWeight: '600', color: look.blue },
});

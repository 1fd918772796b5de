/*
 * Draws one event as a card and ends it with the one thing that fits the employee's standing: a
 * badge, the event's code or a button to register. The texts and decisions come from eventTexts,
 * so the card itself holds no state and just arranges them. Presses hand the whole event back to
 * the caller. The card is memoised, which pays off as long as the caller passes the same event
 * object and the same handlers from one render to the next.
 */
import { memo } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon, StatusBadge, Text } from '@/components/kit';
import type { AgendaEvent } from '@/services/ess/events';
import { cardShadow } from '@/theme/cardShadow';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { dateBlock, isCreator, isFull, participantsOf, standingOf, statusStyle, timeRange } from './eventTexts';
import { PlacesBar } from './PlacesBar';
import { StatusChip } from './StatusChip';

/**
 * The two handlers are optional, and leaving one out changes the card: without onDetailPress the
 * detail link is gone, without onRegisterPress the event's code takes the place of the button.
 */
type Props = {
  data: AgendaEvent;
  /**
   * Compared with the event to find out whether the employee made it, and used again for their
   * standing.
   */
  currentUserId: string;
  onRegisterPress?: (event: AgendaEvent) => void;
  onDetailPress?: (event: AgendaEvent) => void;
  /**
   * A boolean for this card alone, not the lookup function, so that starting a registration
   * redraws the card concerned and memo can skip the others.
   */
  isRegistering: boolean;
};

/** An event: when and where it is, how many come, and what the employee can do about it. */
export const EventCard = memo(({ data, currentUserId, onRegisterPress, onDetailPress, isRegistering }: Props) => {
  const { title, description, status, location, startsAt } = data;
  // One colour for the status ties together the left border, the day number and the register
  // button.
  const { accent } = statusStyle(status);
  const { day, month, weekday } = dateBlock(startsAt);
  // Empty texts are left out altogether, not drawn empty: the card spaces its children by a gap of
  // 10, so an empty Text would still leave a hole.
  return (
    <View style={[styles.card, { borderLeftColor: accent }]}>
      <View style={styles.top}>
        <View style={styles.date}>
          <Text style={[styles.day, { color: accent }]}>{day}</Text>
          <View>
            <Text style={styles.month}>{month}</Text>
            <Text style={styles.weekday}>{weekday}</Text>
          </View>
        </View>
        <StatusChip status={status} />
      </View>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {isCreator(data, currentUserId) && (
        <StatusBadge
          icon="crown"
          color="#92400E"
          backgroundColor="#FEF3C7"
          label="Kamu pembuat event ini"
          style={styles.own}
        />
      )}
      {description !== '' && (
        <Text numberOfLines={2} style={styles.description}>
          {description}
        </Text>
      )}
      <View style={styles.rows}>
        <Fact icon="clock-outline" text={timeRange(data)} />
        {location !== '' && <Fact icon="map-marker-outline" text={location} />}
      </View>
      {onDetailPress && (
        <Pressable
          role="button"
          onPress={() => onDetailPress(data)}
          style={({ pressed }) => [styles.detail, pressed && styles.pressed]}
        >
          <Icon name="information-outline" size={16} color={colors.blue} />
          <Text style={styles.link}>Lihat Detail</Text>
          <Icon name="chevron-right" size={16} color={colors.blue} />
        </Pressable>
      )}
      <View style={styles.foot}>
        <View style={styles.places}>
          <View style={styles.participants}>
            <Fact icon="account-group-outline" text={participantsOf(data)} />
            {isFull(data) && <Text style={styles.full}>PENUH</Text>}
          </View>
          <PlacesBar event={data} />
        </View>
        <Action
          data={data}
          currentUserId={currentUserId}
          onRegisterPress={onRegisterPress}
          isRegistering={isRegistering}
        />
      </View>
    </View>
  );
});

/**
 * Goes through the standings in order and returns at the first that fits; what is left is an event
 * the employee can register for. A new standing needs a branch of its own here, or it would show
 * the register button.
 */
function Action({ data, currentUserId, onRegisterPress, isRegistering }: Omit<Props, 'onDetailPress'>) {
  // The clock is read while drawing, so the standing is as of the card's last render; time passing
  // doesn't redraw it.
  const standing = standingOf(data, currentUserId, new Date());
  if (standing === 'checkedIn')
    return <StatusBadge icon="check-decagram" color="#047857" backgroundColor="#D1FAE5" label="Sudah Check-in" />;
  if (standing === 'registered')
    return <StatusBadge icon="account-check" color="#1D4ED8" backgroundColor="#DBEAFE" label="Sudah Daftar" />;
  // A caller that gives no register handler gets the same badge as a closed event, which also
  // assures the button below of a handler to call.
  if (standing === 'closed' || !onRegisterPress)
    return <StatusBadge icon="qrcode" color={greys.text} backgroundColor={greys.fill} label={data.qrCode} />;
  // While registering, the label gives way to a spinner, so the aria-label keeps the button's name
  // for screen readers and aria-busy tells them that it is working. It is disabled meanwhile, so a
  // second tap can't send the event again. The hitSlop of 6 on each side stretches the 40 high
  // button to 52 for the finger.
  return (
    <Pressable
      role="button"
      aria-label="Daftar"
      aria-busy={isRegistering}
      disabled={isRegistering}
      hitSlop={6}
      onPress={() => onRegisterPress(data)}
      style={({ pressed }) => [
        styles.register,
        { backgroundColor: statusStyle(data.status).accent },
        (isRegistering || pressed) && styles.dimmed,
      ]}
    >
      {isRegistering ? (
        <ActivityIndicator aria-hidden size="small" color={colors.white} />
      ) : (
        <>
          <Icon name="account-plus" size={16} color={colors.white} />
          <Text style={styles.registerText}>Daftar</Text>
        </>
      )}
    </Pressable>
  );
}

/**
 * Cut to one line, with icon and text allowed to shrink, so a long location ends in an ellipsis
 * instead of pushing the card wider.
 */
const Fact = ({ icon, text }: { icon: GlyphName; text: string }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={16} color={greys.muted} />
    <Text numberOfLines={1} style={styles.factText}>
      {text}
    </Text>
  </View>
);

/**
 * The detail link is 48 high but takes up 28 in the layout, as its margins of -10 overlap the gaps
 * above and below. In the foot, places asks for 130 and grows into the rest of the line; when that
 * and the button don't fit side by side, the button wraps below. The day's line height of 36
 * roughly matches month and weekday together, 17 + 17.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 16,
    paddingLeft: 14,
    borderLeftWidth: 4,
    borderRadius: 14,
    backgroundColor: colors.white,
    boxShadow: cardShadow,
  },
  top: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  date: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  day: { fontSize: 30, lineHeight: 36, fontWeight: '700' },
  month: { fontSize: 12, lineHeight: 17, fontWeight: '600', color: greys.text },
  weekday: { fontSize: 12, lineHeight: 17, color: greys.muted },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: greys.title },
  own: { alignSelf: 'flex-start', maxWidth: '100%' },
  description: { fontSize: 13, lineHeight: 19, color: greys.text },
  rows: { gap: 6 },
  fact: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6 },
  factText: { flexShrink: 1, fontSize: 13, color: greys.text },
  /** Higher than it looks, for a thumb in a glove. */
  detail: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 48,
    marginVertical: -10,
  },
  pressed: { opacity: 0.6 },
  link: { fontSize: 13, fontWeight: '600', color: tailwindColors.blue600 },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: greys.line,
  },
  places: { flexGrow: 1, flexBasis: 130, gap: 6 },
  participants: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  full: {
    paddingVertical: 1,
    paddingHorizontal: 6,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 11,
    fontWeight: '700',
    color: colors.white,
    backgroundColor: '#EF4444',
  },
  register: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 96,
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
  },
  dimmed: { opacity: 0.6 },
  registerText: { fontSize: 14, fontWeight: '700', color: colors.white },
});

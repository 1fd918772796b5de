/*
 * Draws one sent message as a bubble that folds when it is long. The whole text is laid out even
 * when folded, and a wrapper with a maximum height cuts it off. The number of lines found in that
 * layout sets the height when unfolded and is also reported through `onTextLayout`; whether the
 * message overflows or is expanded comes in as props. A failed message changes its colours and
 * gets two buttons below, to retry or to delete it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo, useState } from 'react';
import { PixelRatio, Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { type GlyphName, Icon, Text } from '@/components/kit';
import { laidOutLines } from '@/platform/laidOutLines';
import { hexToRgba } from '@/utils/color';
import { palette } from '../palette';
import { type AiChatMessage, USER_BUBBLE_COLLAPSE_LINES } from '../records';
import { HoldToCopy } from './HoldToCopy';
import { messageGap } from './messageGap';
import { shifting } from './shifting';

type Props = {
  msg: AiChatMessage;
  isExpanded: boolean;
  /** It is longer than what a folded message shows. */
  isOverflow: boolean;
  /**
   * This and the other callbacks take the id, so the same functions can serve every message and
   * `memo` can skip those that did not change.
   */
  onToggleExpand: (id: string) => void;
  /**
   * Gets the count as laid out, which may be below the folding limit.
   */
  onTextLayout: (id: string, lines: number) => void;
  onRetry: (id: string) => void;
  onDelete: (id: string) => void;
};

/**
 * The text style, the measuring and the maximum height all share it. If they differed, the fold
 * would cut through a line.
 */
const LINE_HEIGHT = 24;
/**
 * Both the failed bubble and the end of its fade use it.
 */
const FAILED = '#FEE2E2';

/** Lets the last line end before the button over its corner. */
const besideButton = '\u00A0'.repeat(6);

/** What the employee has sent. */
export const UserMessage = memo(function UserMessage({
  msg: { id, text, status },
  isExpanded,
  isOverflow,
  onToggleExpand,
  onTextLayout,
  onRetry,
  onDelete,
}: Props) {
  // Until the layout has been reported, the folding limit stands in for the count.
  const [lines, setLines] = useState(USER_BUBBLE_COLLAPSE_LINES);
  // A text of 7 lines gets room for 8 when expanded, 192 at a font scale of 1, and 96 when folded.
  // The spare line leaves no empty space, since this is only a maximum.
  const shownLines = isExpanded ? lines + 1 : USER_BUBBLE_COLLAPSE_LINES; // one to spare: phones round up their height
  // Text grows with the font size set on the phone, so the limit must too: four lines need 144 at
  // a scale of 1.5.
  const maxHeight = shownLines * LINE_HEIGHT * PixelRatio.getFontScale();
  // A new maximum is approached over 250 ms, in both directions.
  const folding = useAnimatedStyle(() => ({ maxHeight: withTiming(maxHeight, { duration: 250 }) }));
  // A message still being sent looks like one that was sent.
  const hasFailed = status === 'error';
  // The fade starts from this same colour at zero opacity and ends in it, so it must match the
  // bubble or it would show as a patch.
  const ground = hasFailed ? FAILED : palette.bubble;
  // The fold button is a sibling of `HoldToCopy`, not a child, so holding it does not copy the
  // message. It comes later and therefore lies on top.
  return (
    <View style={styles.message}>
      <View style={styles.place}>
        <HoldToCopy text={text} style={[styles.bubble, hasFailed && styles.failedBubble]}>
          <Animated.View style={[styles.shown, folding]}>
            <Text
              {...laidOutLines(LINE_HEIGHT, (count) => {
                // Never below the folding limit, so a short text cannot shrink the maximum.
                setLines(Math.max(count, USER_BUBBLE_COLLAPSE_LINES));
                // Goes out without that lower bound. Once the message overflows, the count
                // includes the spaces added for the button; they may add a line but take none
                // away, so they cannot undo the overflow.
                onTextLayout(id, count);
              })}
              style={[styles.text, hasFailed && styles.failedText]}
            >
              {isOverflow ? text + besideButton : text}
            </Text>
          </Animated.View>
          {isOverflow && !isExpanded && (
            <LinearGradient
              colors={[hexToRgba(ground, 0), hexToRgba(ground, 0.85), ground]}
              locations={[0, 0.6, 1]}
              style={styles.fade}
            />
          )}
        </HoldToCopy>
        {isOverflow && (
          <Pressable
            role="button"
            aria-label={isExpanded ? 'Ringkas' : 'Tampilkan semua'}
            hitSlop={6}
            onPress={shifting(() => onToggleExpand(id))}
            style={({ pressed }) => [styles.fold, pressed && styles.pressed]}
          >
            <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} color={palette.secondary} />
          </Pressable>
        )}
      </View>
      {hasFailed && (
        <View style={styles.ways}>
          <Way label="Coba lagi" glyph="refresh" onPress={() => onRetry(id)} />
          <Way label="Hapus" glyph="trash-can-outline" onPress={() => onDelete(id)} />
        </View>
      )}
    </View>
  );
});

/**
 * `onPress` takes no id, as the message has already bound its own.
 */
type WayProps = { label: string; glyph: GlyphName; onPress: () => void };

/** Out of a failure. */
const Way = ({ label, glyph, onPress }: WayProps) => (
  <Pressable
    role="button"
    hitSlop={{ top: 4, bottom: 8 }}
    onPress={shifting(onPress)}
    style={({ pressed }) => [styles.way, pressed && styles.pressed]}
  >
    <Icon name={glyph} size={16} color={palette.danger} />
    <Text style={styles.wayLabel}>{label}</Text>
  </Pressable>
);

const failedEdge = { borderWidth: 1, borderColor: '#FCA5A5' };

/**
 * The fade keeps to the insets of the plain bubble, 20 and 14, so it covers text and not the rim.
 * It lets touches through, so the message can be held there too. The fold button is 32 wide, and
 * its `hitSlop` of 6 makes that 44 to press.
 */
const styles = StyleSheet.create({
  message: { alignItems: 'flex-end', marginBottom: messageGap },
  place: { minWidth: 74, maxWidth: '85%' },
  bubble: { paddingVertical: 14, paddingHorizontal: 20, borderRadius: 28, backgroundColor: palette.bubble },
  /** The edge takes its room from the insets, or the text would break anew. */
  failedBubble: { ...failedEdge, paddingVertical: 13, paddingHorizontal: 19, backgroundColor: FAILED },
  shown: { overflow: 'hidden' },
  text: { fontSize: 17, lineHeight: LINE_HEIGHT, color: '#000000' },
  failedText: { color: palette.text },
  fade: { position: 'absolute', right: 20, bottom: 14, left: 20, height: 55, pointerEvents: 'none' },
  fold: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: palette.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
  pressed: { opacity: 0.7 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, marginTop: 8 },
  way: {
    ...failedEdge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '#FEF2F2',
  },
  wayLabel: { fontSize: 13, fontWeight: '600', color: palette.danger },
});

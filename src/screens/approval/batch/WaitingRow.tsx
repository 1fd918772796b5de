/*
 * Draws one waiting row as a card, and the bar of column titles above the cards. The functions of
 * `kind` turn the raw row into texts, and `choice` decides which answer is marked and whether a
 * reason shows. Nothing is stored here: a press goes up through `onAnswer`, and the new choice
 * comes back as a prop. The memo compares props by identity, so the parent has to hand down the
 * same objects and functions for rows that haven't changed.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon, Text } from '@/components/kit';
import { cardShadow } from '@/theme/cardShadow';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { type Reply, textOf } from '@/utils/reply';
import { APPROVED, type BatchKind, type Choice, type Code, DEFERRED, REJECTED } from './batch';

type Props = {
  kind: BatchKind;
  row: Reply;
  /**
   * The place in the list, counted from 0; `onAnswer` finds the choice to change by it.
   */
  position: number;
  /**
   * Stays the same object while other rows are answered, since `useChoices` replaces just the one
   * at the pressed position.
   */
  choice: Choice;
  /** With the reason that the row has had until then. */
  onAnswer: (position: number, code: Code, lastReason: unknown) => void;
  /**
   * Called for a cell without `text`; if it is missing too, the cell stays empty.
   */
  drawCell?: (row: Reply) => ReactNode;
};

/** Names the cells of all rows, above them. */
export const Titles = ({ cells }: Pick<BatchKind, 'cells'>) => (
  <View style={styles.titles}>
    {cells.map(({ title, flex = 1 }, place) => (
      <Text key={String(place)} maxFontSizeMultiplier={columnFontLimit} style={[styles.title, { flex }]}>
        {title?.trim()}
      </Text>
    ))}
  </View>
);

/** Memorised: an answer draws its own row again, and no other. */
export const WaitingRow = memo(({ kind, row, position, choice, onAnswer, drawCell }: Props) => {
  // Kinds without `who`, such as the revision, name the person in a cell instead, and the card
  // starts with its cells.
  const who = kind.who?.(row, position);
  // Between the press on "Tidak" and the pick, the line is built with an empty reason. Undefined,
  // for a kind without `reasonLine`, leaves the line out altogether.
  const reason = choice.code === REJECTED ? kind.reasonLine?.(textOf(choice.reason)) : undefined;
  // Hands over the reason from before the press, because `choose` empties it on a rejection. A
  // revision that came with "Hujan" can thus get "Hujan" back through "Ok" in the dialog.
  const answer = (code: Code) => () => onAnswer(position, code, choice.reason);
  return (
    <View role="listitem" style={styles.card}>
      {who && <TwoLines lines={who} />}
      <View style={styles.cells}>
        {kind.cells.map(({ flex = 1, ...cell }, place) => (
          <View key={String(place)} style={[styles.cell, { flex }, cell.isFramed && styles.framed]}>
            {cell.text ? (
              <TwoLines lines={cell.text(row)} icon={cell.icon} fontLimit={columnFontLimit} />
            ) : (
              drawCell?.(row)
            )}
          </View>
        ))}
      </View>
      {kind.details?.(row, choice).map(([caption, text]) => (
        <View key={caption} style={styles.detail}>
          <Text style={styles.caption}>{caption}</Text>
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
      <Text style={styles.decisionLabel}>{kind.decisionLabel}</Text>
      <View role="radiogroup" aria-label={kind.decisionLabel.trim()} style={styles.answers}>
        <Answer look={defer} isChosen={choice.code === DEFERRED} onPress={answer(DEFERRED)} />
        <Answer
          look={approve}
          label={kind.approveLabel}
          isChosen={choice.code === APPROVED}
          onPress={answer(APPROVED)}
        />
        <Answer look={refuse} isChosen={choice.code === REJECTED} onPress={answer(REJECTED)} />
      </View>
      {reason !== undefined && <Text style={styles.reason}>{reason}</Text>}
    </View>
  );
});

/**
 * A plain string is one line; a pair is a bold line over a smaller one.
 */
type LinesProps = { lines: string | readonly [string, string]; icon?: GlyphName; fontLimit?: number };

/**
 * The icon is drawn for a pair alone, beside its first line. `who` passes no font limit, as it has
 * the whole width of the card, whereas cells share theirs.
 */
const TwoLines = ({ lines, icon, fontLimit }: LinesProps) =>
  typeof lines === 'string' ? (
    <Text maxFontSizeMultiplier={fontLimit} style={styles.line}>
      {lines}
    </Text>
  ) : (
    <View style={styles.lines}>
      <View style={styles.first}>
        {icon && <Icon name={icon} size={20} color={greys.muted} />}
        <Text maxFontSizeMultiplier={fontLimit} style={styles.name}>
          {lines[0]}
        </Text>
      </View>
      <Text maxFontSizeMultiplier={fontLimit} style={styles.under}>
        {lines[1]}
      </Text>
    </View>
  );

/**
 * `color` marks the chosen answer, on its icon and its border; an answer that isn't chosen is
 * grey.
 */
type Look = { label: string; icon: GlyphName; color: string };
/**
 * Marked from the start, since `firstChoice` defers every row.
 */
const defer: Look = { label: 'Tunda', icon: 'pause-circle', color: tailwindColors.blue300 };
/**
 * A kind can replace this label: the pre-use check says "Setuju".
 */
const approve: Look = { label: 'Ya', icon: 'checkbox-marked', color: tailwindColors.lightGreen400 };
const refuse: Look = { label: 'Tidak', icon: 'close-circle', color: tailwindColors.red300 };

/**
 * An undefined `label` falls back to the one of the look, so `kind.approveLabel` can be passed on
 * unchecked.
 */
type AnswerProps = { look: Look; label?: string; isChosen: boolean; onPress: () => void };

/**
 * Stays pressable when chosen, unlike a usual radio button: where `approvalToggles` is set, a
 * second press on "Ya" clears it, and none of the three is marked.
 */
const Answer = ({ look, label = look.label, isChosen, onPress }: AnswerProps) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={({ pressed }) => [styles.answer, isChosen && { borderColor: look.color }, pressed && styles.pressed]}
  >
    <Icon name={look.icon} size={24} color={isChosen ? look.color : tailwindColors.grey300} />
    <Text maxFontSizeMultiplier={columnFontLimit} style={[styles.answerLabel, isChosen && styles.chosen]}>
      {label}
    </Text>
  </Pressable>
);

/**
 * The 24 beside the titles equals the card's margin of 12 plus its padding of 12, and both rows
 * have a gap of 4. With the same `flex` shares, this keeps each title above its cells; change them
 * together.
 */
const styles = StyleSheet.create({
  titles: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 12,
    paddingVertical: 8,
    paddingHorizontal: 24,
    backgroundColor: tailwindColors.blue700,
  },
  title: { fontSize: 12, fontWeight: '500', letterSpacing: -0.3, color: '#fff' },
  card: {
    gap: 6,
    marginVertical: 6,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: '#fff',
    boxShadow: cardShadow,
  },
  cells: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  cell: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  framed: {
    justifyContent: 'center',
    minHeight: 30,
    padding: 4,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: greys.line,
  },
  line: { flexShrink: 1, fontSize: 13, letterSpacing: -0.3, color: greys.title },
  lines: { flexShrink: 1 },
  first: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: '600', letterSpacing: -0.3, color: greys.title },
  under: { fontSize: 12, color: greys.label },
  detail: { flexDirection: 'row', gap: 8 },
  caption: { minWidth: 84, fontSize: 13, color: greys.label },
  text: { flex: 1, fontSize: 13, color: greys.title },
  decisionLabel: {
    marginTop: 4,
    paddingTop: 8,
    borderTopWidth: 1,
    borderTopColor: greys.line,
    fontSize: 12,
    color: greys.label,
  },
  answers: { flexDirection: 'row', gap: 6 },
  answer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 46,
    borderWidth: 1.5,
    borderRadius: 10,
    borderColor: greys.line,
  },
  pressed: { opacity: 0.6 },
  answerLabel: { fontSize: 13, color: greys.muted },
  chosen: { fontWeight: '600', color: greys.title },
  reason: { fontSize: 13, color: tailwindColors.red600 },
});

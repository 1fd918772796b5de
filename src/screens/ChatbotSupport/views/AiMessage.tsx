/*
 * Draws one answer and, if asked to, a row of actions and the suggestions below it. It keeps no
 * state: the message and what may be done with it come in as props, and each press goes out
 * through a callback. What is copied is the markdown itself, not the text as drawn.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon } from '@/components/kit';
import type { AiChatMessage } from '../records';
import { Answer } from './Answer';
import { messageGap } from './messageGap';
import { Rising } from './Rising';
import { SuggestionChips } from './SuggestionChips';
import { shifting } from './shifting';

type Props = {
  msg: AiChatMessage;
  /** Under the latest answer, while no other is awaited. */
  showActions: boolean;
  suggestions: string[];
  suggestionsDisabled: boolean;
  /**
   * Takes the id of this answer, not of the question before it. With the id as argument, one
   * function can serve all answers, and `memo` is not undone by a new one for each.
   */
  onRetry: (id: string) => void;
  onCopy: (text: string) => void;
  onExport: () => void;
  onSuggestionTap: (text: string) => void;
};

/** An answer, across the whole page. */
export const AiMessage = memo(function AiMessage({
  msg: { id, text },
  showActions,
  suggestions,
  suggestionsDisabled,
  onRetry,
  onCopy,
  onExport,
  onSuggestionTap,
}: Props) {
  // The parts enter in turn: the actions start at 150 ms and are in place at 450, the first chip
  // follows at 500.
  return (
    <View style={styles.answer}>
      <Answer text={text} />
      {showActions && (
        <>
          <Rising duration={300} delay={150} style={styles.actions}>
            <Action label="Jawab ulang" glyph="refresh" onPress={shifting(() => onRetry(id))} />
            <Action label="Salin" glyph="content-copy" onPress={() => onCopy(text)} />
            <Action label="Ekspor PDF" glyph="download-outline" onPress={onExport} />
          </Rising>
          <SuggestionChips
            suggestions={suggestions}
            disabled={suggestionsDisabled}
            onTap={onSuggestionTap}
            startDelay={500}
          />
        </>
      )}
    </View>
  );
});

type ActionProps = { label: string; glyph: GlyphName; onPress: () => void };

/**
 * An icon alone has no text to read out, hence the label.
 */
const Action = ({ label, glyph, onPress }: ActionProps) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={5}
    onPress={onPress}
    style={({ pressed }) => [styles.action, pressed && styles.pressed]}
  >
    <Icon name={glyph} size={22} color="#161616" />
  </Pressable>
);

/**
 * A button of 36 with a `hitSlop` of 5 takes presses across 46. The gap of 10 lets neighbours meet
 * without overlapping.
 */
const styles = StyleSheet.create({
  answer: { marginBottom: messageGap },
  actions: { flexDirection: 'row', gap: 10 },
  action: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  pressed: { opacity: 0.7 },
});

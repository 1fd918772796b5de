/*
 * Draws the conversation as rows of question and answer, beginning with the last two and adding
 * earlier ones on the way up. Scrolling and every change of the content's height both lead to the
 * same check, so one added row can trigger the next until enough is drawn above the view. Rows get
 * stable handlers and a shared set of seen ids, while typing state, suggestions and extra height
 * go to particular rows only.
 */
import { memo, startTransition, useMemo, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView } from '@/platform/ScrollView';
import { toTurnRows } from './conversation';
import type { AiChatMessage } from './records';
import { s } from './styles';
import { type TurnHandlers, TurnRow } from './TurnRow';
import type { useScrolling } from './useScrolling';

type Props = {
  messages: AiChatMessage[];
  isAiTyping: boolean;
  suggestions: string[];
  suggestionsDisabled: boolean;
  handlers: TurnHandlers;
  scrolling: ReturnType<typeof useScrolling>['scrolling'];
};

/**
 * The conversation, which opens at its end. Earlier exchanges are drawn one by one as the user comes near them: all at once,
 * a long conversation would take seconds.
 */
export const Transcript = memo(function Transcript({ messages, scrolling, handlers, ...props }: Props) {
  const { isAiTyping, suggestions, suggestionsDisabled } = props;
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const rows = useMemo(() => toTurnRows(messages), [messages]);
  const latestAnswer = useMemo(() => messages.findLast(({ role }) => role === 'ai'), [messages]);
  // State without a setter, so the same object lasts as long as the component; the initialiser
  // collects the ids once, on the first drawing.
  const [seenRef] = useState(() => ({ current: new Set(messages.map(({ id }) => id)) })); // they are no news
  // Index of the earliest row drawn: with 10 rows it starts at 8 and falls to 0. It is not raised
  // when new rows arrive.
  const [first, setFirst] = useState(Math.max(rows.length - 2, 0));
  // A ref, since scroll events would otherwise redraw the list many times a second.
  const offset = useRef(0);
  const hasOpened = useRef(false);

  // Adds a single row if less than two screen heights remain above the view. As a transition, the
  // drawing can be interrupted by more urgent updates such as typing.
  function drawEarlier() {
    if (first > 0 && offset.current < 2 * height) startTransition(() => setFirst(first - 1));
  }
  return (
    <ScrollView
      ref={scrolling.ref}
      scrollEventThrottle={16}
      onScroll={(event) => {
        // Has to be stored first, as drawEarlier reads it.
        offset.current = event.nativeEvent.contentOffset.y;
        // at the very top, a browser would not keep in place what is in view
        if (offset.current <= 0 && first > 0) scrolling.ref.current?.scrollTo({ y: 1, animated: false });
        drawEarlier();
        scrolling.onScroll(event);
      }}
      onMomentumScrollEnd={scrolling.onMomentumScrollEnd}
      onContentSizeChange={() => {
        // Only the first layout jumps to the end; without the flag, each earlier row added would
        // throw the reader back down.
        if (!hasOpened.current) scrolling.ref.current?.scrollToEnd({ animated: false });
        hasOpened.current = true;
        drawEarlier();
      }}
      maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[s.conversation, { paddingTop: top + 100 }]}
    >
      {rows.slice(first).map(({ id, userMsg, aiMsg }, place, { length }) => {
        const isLast = place === length - 1;
        // Without the check for undefined, unanswered rows would count as the latest while there
        // is no answer at all.
        const isLatest = aiMsg !== undefined && aiMsg === latestAnswer;
        return (
          <TurnRow
            key={id}
            userMsg={userMsg}
            aiMsg={aiMsg}
            handlers={handlers}
            seenRef={seenRef}
            isTyping={isLast && isAiTyping}
            suggestions={isLatest && !isAiTyping ? suggestions : undefined}
            suggestionsDisabled={isLatest && suggestionsDisabled}
            minHeight={isLast ? height - top - 100 : undefined}
            paddingBottom={isLast ? bottom + 108 : undefined}
          />
        );
      })}
    </ScrollView>
  );
});

import { memo, type RefObject, useCallback, useState } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import type { ChatTurnRow } from './conversation';
import { type AiChatMessage, USER_BUBBLE_COLLAPSE_LINES } from './records';
import { AiMessage } from './views/AiMessage';
import { AnimatedBubble } from './views/AnimatedBubble';
import { TypingBubble } from './views/TypingBubble';
import { UserMessage } from './views/UserMessage';

/** They last from drawing to drawing. */
export type TurnHandlers = {
  onRetry: (id: string) => void;
  onDelete: (id: string) => void;
  onRetryAi: (id: string) => void;
  onCopyAi: (text: string) => void;
  onExport: () => void;
  onSuggestionTap: (text: string) => void;
};

type Props = Omit<ChatTurnRow, 'id'> & {
  handlers: TurnHandlers;
  seenRef: RefObject<Set<string>>;
  /** An answer is awaited here. */
  isTyping: boolean;
  /** Of the latest answer alone, which has its buttons too. */
  suggestions?: string[];
  suggestionsDisabled?: boolean;
  /** Of the newest exchange, which can be scrolled up to the top of the page. */
  minHeight?: number;
  paddingBottom?: number;
};

const isNew = (message?: AiChatMessage) => message?.status === 'sending';
const appearing = FadeIn.duration(300);
const NONE: string[] = [];

/** A question with its answer, which browsers read out when it comes: a log of all would tell of earlier ones, too. */
export const TurnRow = memo(function TurnRow({
  userMsg,
  aiMsg,
  handlers,
  seenRef,
  isTyping,
  suggestions,
  ...props
}: Props) {
  const { minHeight, paddingBottom, suggestionsDisabled = false } = props;
  const [isExpanded, setIsExpanded] = useState(false);
  const [isOverflow, setIsOverflow] = useState(false);
  const toggleUserExpand = useCallback(() => setIsExpanded((wasExpanded) => !wasExpanded), []);
  const handleUserTextLayout = useCallback((_: string, lineCount: number) => {
    if (lineCount > USER_BUBBLE_COLLAPSE_LINES) setIsOverflow(true);
  }, []);
  return (
    <Animated.View role="log" entering={isNew(userMsg) ? appearing : undefined} style={{ minHeight, paddingBottom }}>
      {userMsg && (
        <AnimatedBubble msgId={userMsg.id} seenRef={seenRef}>
          <UserMessage
            msg={userMsg}
            isExpanded={isExpanded}
            isOverflow={isOverflow}
            onToggleExpand={toggleUserExpand}
            onTextLayout={handleUserTextLayout}
            onRetry={handlers.onRetry}
            onDelete={handlers.onDelete}
          />
        </AnimatedBubble>
      )}
      {isTyping && !aiMsg && <TypingBubble />}
      {aiMsg && (
        <AnimatedBubble msgId={aiMsg.id} seenRef={seenRef}>
          <AiMessage
            msg={aiMsg}
            showActions={suggestions !== undefined}
            suggestions={suggestions ?? NONE}
            suggestionsDisabled={suggestionsDisabled}
            onRetry={handlers.onRetryAi}
            onCopy={handlers.onCopyAi}
            onExport={handlers.onExport}
            onSuggestionTap={handlers.onSuggestionTap}
          />
        </AnimatedBubble>
      )}
    </Animated.View>
  );
});

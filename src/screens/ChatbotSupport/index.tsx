/*
 * Shows one conversation with the assistant and passes the user's acts on to it. The conversation
 * lives in a store, which this page subscribes to; the page itself holds just the typed text, the
 * measured input height, the welcome line and which confirmation is open. Acts that send something
 * return whether they went out, and the page clears the input or scrolls only then. Leaving goes
 * through a guard that can ask first, and ending clears what is stored before the page is left.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { AccessibilityInfo, ActivityIndicator, View } from 'react-native';
import Animated, { FadeInDown, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { FocusedStatusBar, Text, useKeyboardHeight } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { keyboard } from '@/platform/keyboard';
import { ChatInput } from './ChatInput';
import { ExitConfirmModal, NewChatConfirmModal } from './ConfirmSheets';
import { hasErrorTail, isOpen } from './conversation';
import { FadeEdges, Lights } from './decoration';
import { exportChatToPdf } from './exportChat';
import { FloatingButton } from './FloatingButton';
import { openConversation } from './openConversation';
import { palette } from './palette';
import { ScrollDownButton } from './ScrollDownButton';
import { s } from './styles';
import { Transcript } from './Transcript';
import { useLeaveGuard } from './useLeaveGuard';
import { useScrolling } from './useScrolling';
import { copyMessage, toSpokenText, triggerHaptic } from './utilities';
import { WelcomeEmpty } from './views/WelcomeEmpty';
import { pickWelcome } from './welcomeMessages';

const AFTER_SENDING = 500;

/**
 * Announced to screen readers when waiting ends without an answer, which includes an answer the
 * user has stopped.
 */
const UNANSWERED = 'Belum terjawab. Coba lagi atau hapus pesannya.';

/** The keyboard pushes the page up by its own height and that of the status bar, which a browser doesn't have. */
const STATUS_BAR = 20;

/** The assistant, which answers questions about leave, pay and rosters. */
export default function ChatbotSupport() {
  const navigation = useStack();
  const { top, bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  // The function is passed, not called, so the conversation is opened on mount and the same store
  // serves later renders.
  const [chat] = useState(openConversation);
  const state = useStore(chat);
  const { messages, title, suggestions, isLoaded, isAiTyping } = state;
  const hasMessages = messages.length > 0;
  const hasAnswer = useMemo(() => messages.some(({ role }) => role === 'ai'), [messages]);

  const [welcomeLine] = useState(pickWelcome);
  const [input, setInput] = useState('');
  // Stands in until ChatInput reports its height; the scroll-down button is placed by it.
  const [barHeight, setBarHeight] = useState(68);
  const [question, setQuestion] = useState<'exit' | 'newChat'>();
  const { scrolling, scrollToEnd, isNearBottom } = useScrolling();
  const welcomeStyle = useWelcomeFade(input === '');

  // Both callbacks keep their identity, and the first reads the store when it is asked. After
  // chat.end() the messages are still in the state, so isOver is what tells that nothing is left
  // to ask about, even before the page has rendered again.
  const { leave, pressBack } = useLeaveGuard(
    useCallback(() => chat.getState().messages.length > 0 && !chat.getState().isOver, [chat]),
    useCallback(() => setQuestion('exit'), []),
  );

  useEffect(
    () =>
      chat.subscribe((now, before) => {
        // Passes only the step from waiting to not waiting. end() also stops the waiting, but sets
        // isOver with it, so nothing is announced then.
        if (!before.isAiTyping || now.isAiTyping || now.isOver) return;
        // Found by identity, since a status change copies just the message concerned and the
        // others stay the same objects. The last place would be wrong to look at: an answer asked
        // for anew stands under its question, which may be further up.
        const answer = now.messages.find((message) => message.role === 'ai' && !before.messages.includes(message));
        if (answer) triggerHaptic('notificationSuccess');
        AccessibilityInfo.announceForAccessibility(answer ? toSpokenText(answer.text) : UNANSWERED);
      }),
    [chat],
  );

  // Kept stable so that typing in the input doesn't hand the transcript new handlers on each
  // render.
  const handlers = useMemo(() => {
    // A refused act returns false and leaves the scroll position alone.
    const follow = (hasGoneOut: boolean) => hasGoneOut && scrollToEnd(AFTER_SENDING);
    return {
      onRetry: (id: string) => follow(chat.retry(id)),
      onDelete: chat.delete,
      onRetryAi: (id: string) => follow(chat.retryAnswer(id)),
      onCopyAi: copyMessage,
      // Reads the messages at the tap, so the handlers need not be rebuilt whenever a message
      // changes.
      onExport: () => exportChatToPdf(chat.getState().messages),
      onSuggestionTap(text: string) {
        if (follow(chat.sendSuggestion(text))) triggerHaptic('impactMedium');
      },
    };
  }, [chat, scrollToEnd]);

  function handleSend() {
    // Refused for blank text, while an answer is awaited, or after a failed last message. What was
    // typed then stays in the input.
    if (!chat.send(input)) return;
    keyboard.dismiss();
    triggerHaptic('impactMedium');
    setInput('');
    scrollToEnd(AFTER_SENDING);
  }
  const close = () => setQuestion(undefined);
  // The conversation must be over before leaving, or the guard would still find something to ask
  // about. Clearing the storage takes time, in which the user may have gone elsewhere; the focus
  // check keeps this from moving them off another page.
  async function end(go?: () => void) {
    close();
    await chat.end();
    if (navigation.isFocused()) leave(go);
  }

  const isKeyboardShown = keyboardHeight > 0;
  // With a bottom inset of 34 the input sits at 54, and at 24 while the keyboard is shown.
  const inputOffset = isKeyboardShown ? bottom - 10 : bottom + 20;
  const buttonsTop = top + 10;
  return (
    <View
      role="main"
      aria-label="Chat Support"
      style={[s.page, isKeyboardShown && { paddingBottom: keyboardHeight + (top || STATUS_BAR) }]}
    >
      <FocusedStatusBar style="dark" />
      <View style={s.page}>
        <FloatingButton
          name="Tutup chat"
          icon="close"
          onPress={pressBack}
          style={[s.closeButton, { top: buttonsTop }]}
        />
        {title !== '' && (
          <Animated.View key={title} entering={titleEntrance} style={[s.titleBar, { top: buttonsTop }]}>
            <Text role="heading" numberOfLines={1} style={s.title}>
              {title}
            </Text>
          </Animated.View>
        )}
        {hasMessages && (
          <FloatingButton
            name="Chat baru"
            icon="pencil-plus-outline"
            onPress={() => {
              keyboard.dismiss();
              setQuestion('newChat');
            }}
            style={[s.newChatButton, { top: buttonsTop }]}
          />
        )}

        {!isLoaded && <ActivityIndicator color={palette.accent} style={s.page} />}
        {isLoaded && !hasMessages && <WelcomeEmpty welcomeMessage={welcomeLine} animatedStyle={welcomeStyle} />}
        {hasMessages && (
          <Transcript
            messages={messages}
            isAiTyping={isAiTyping}
            suggestions={suggestions}
            suggestionsDisabled={isAiTyping || hasErrorTail(state)}
            handlers={handlers}
            scrolling={scrolling}
          />
        )}

        <FadeEdges topHeight={top + 100} bottomHeight={bottom + 120} />
        {title !== '' && <View style={[s.titleGround, { height: buttonsTop + 52 }]} />}
        <Lights hasMessages={hasMessages} hasAnswer={hasAnswer} />

        <ScrollDownButton
          isShown={!isNearBottom && hasMessages}
          bottom={inputOffset + barHeight - 18}
          onPress={() => scrollToEnd(0)}
        />
        <ChatInput
          value={input}
          onChangeText={setInput}
          hasErrorTail={hasErrorTail(state)}
          isAiTyping={isAiTyping}
          canSend={input.trim() !== '' && isOpen(state)}
          bottomOffset={inputOffset}
          onHeightChange={setBarHeight}
          onSend={handleSend}
          onStop={chat.stop}
        />
      </View>

      <ExitConfirmModal
        visible={question === 'exit'}
        onClose={close}
        onKeep={() => {
          // Leaves without ending, so the conversation stays stored and an awaited answer can
          // still join it.
          close();
          leave();
        }}
        onEnd={() => end()}
      />
      <NewChatConfirmModal
        visible={question === 'newChat'}
        onClose={close}
        onConfirm={() => end(() => navigation.replace('ChatbotSupport'))}
      />
    </View>
  );
}

/**
 * The title's view is keyed by its text, so a changed title mounts anew and plays this again.
 */
const titleEntrance = FadeInDown.duration(300).withInitialValues({ opacity: 0, transform: [{ translateY: 12 }] });

/** The welcome comes after a moment, and makes room for what is typed. */
function useWelcomeFade(isEmpty: boolean) {
  const opacity = useSharedValue(0);
  // Tells the first run of the effect from later ones. A ref will do, as nothing drawn depends on
  // it.
  const hasBegun = useRef(false);
  useEffect(() => {
    // Typing during the opening delay lands here too and replaces the delayed entrance, so the
    // welcome doesn't appear behind the text. It goes in 250 ms and returns in 150 ms once the
    // input is empty.
    if (hasBegun.current) opacity.set(withTiming(isEmpty ? 1 : 0, { duration: isEmpty ? 150 : 250 }));
    else opacity.set(withDelay(500, withTiming(1, { duration: 300 })));
    hasBegun.current = true;
  }, [isEmpty, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

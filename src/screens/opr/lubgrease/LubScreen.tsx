/*
 * Draws the form for one issue on top of `useIssue`, which holds the entries, the option lists and
 * the sending. The quantity is keyed in on a card whose selection is shared by the application,
 * and while it is open the page gives up the worker's name and the list of own issues to make
 * room. The foot shows the send bar once the issue is filled, and until then the earlier issues.
 * While sending, an indicator takes the place of the fields.
 */
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  AutoResizeCard,
  BackArrowPage,
  ErrorData,
  LoadingIndicator,
  MeterField,
  PickerBox,
  type ScrollView,
  SendBar,
  Text,
  useKeyboardHeight,
  ValueBox,
  Volume,
} from '@/components/kit';
import { useApp } from '@/context';
import { type PageProps, useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { textOf } from '@/utils/reply';
import { type Choices, MOST } from './issue';
import { OwnIssues } from './OwnIssues';
import { useIssue } from './useIssue';

/** The number of the quantity's card, which the application shares. */
const VOLUME_CARD = 3;

/** Books the oil and the grease that a crew gives to units from one storage. */
export default function LubScreen({ route }: PageProps<'Oil & Grease Transaction'>) {
  const { navigate } = useStack();
  const { nama, posisi } = useApp((app) => app.userData);
  const selectedCard = useApp((app) => app.selectedCard);
  const setSelectedCard = useApp((app) => app.setSelectedCard);
  // The parameter may be absent; the history page passes the reload of its list here.
  const issue = useIssue(route.params?.goLubHistory);
  const { form, options, choices, reading, volume, uom, history, isSending } = issue;
  // The card is drawn only once a lubricant type is chosen. As the selection is shared, it may
  // already be 3 before that, and the number alone would hide the name with no keypad open.
  const isKeying = selectedCard === VOLUME_CARD && choices.type !== undefined;
  const isTyping = useKeyboardHeight() > 0;

  /** The open keypad is as high as the window of a small phone. No key may move under the finger. */
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // Kept in a ref, because a new position has to be remembered but need not draw the page again.
  const fieldsTop = useRef(0);
  // The card's position counts from the top of the fields, and theirs is added to it. With the
  // fields at 120 and the card at 210, the page scrolls to 120 + 210 - 8 = 322, which leaves 8
  // points free above the card.
  const showKeypad = (top: number) =>
    isKeying && scroll.current?.scrollTo({ y: fieldsTop.current + top - 8, animated: false });

  // One key, `name`, picks the options, the current value and the entry to change, so the three
  // cannot drift apart. The types have a loading state of their own; the other lists arrive with
  // the form.
  const picker = (label: string, name: keyof Choices) => (
    <PickerBox
      label={label}
      options={options[name]}
      value={choices[name]}
      onChoose={(choice) => issue.choose(name, choice)}
      isLoading={name === 'type' ? issue.areTypesLoading : form.isLoading}
    />
  );

  // Called as a function and not used as a component. A component defined in here would be a new
  // one on every render, and React would mount the inputs afresh and lose their focus.
  const fields = () => (
    <View
      onLayout={({ nativeEvent }) => {
        // Measured again whenever the layout shifts, for instance when the worker's name above
        // disappears.
        fieldsTop.current = nativeEvent.layout.y;
      }}
      style={styles.fields}
    >
      {picker('Code Number', 'unit')}
      {reading ? (
        <MeterField
          reach={{ from: reading.lastHm, most: MOST }}
          label="HM"
          value={textOf(reading.hm)}
          onChangeText={issue.setHm}
          inputStyle={styles.reading}
        />
      ) : (
        <ValueBox label="HM" isLoading={issue.isReading} onPress={issue.getLastHm} />
      )}
      {picker('Lubrican Type', 'type')}
      {choices.type && (
        <View onLayout={({ nativeEvent }) => showKeypad(nativeEvent.layout.y)}>
          <AutoResizeCard
            id={VOLUME_CARD}
            selected={selectedCard}
            onPress={() => setSelectedCard(VOLUME_CARD)}
            idleVal={volume}
            idleTitle={uom}
          >
            <Volume val={volume} onSet={issue.setVolume} uom={uom} />
          </AutoResizeCard>
        </View>
      )}
      {picker('Component', 'component')}
      {picker('Position', 'position')}
      {picker('Status', 'status')}
      {picker('Location', 'location')}
    </View>
  );

  // `isFilled` goes first in the foot, so the send bar stays even with the keypad open. The own
  // issues need a non-empty list and give way to both the keypad and the system keyboard.
  return (
    <BackArrowPage
      title="Oil & Grease"
      onKeyPress={(home) => navigate(home)}
      scrollRef={scroll}
      contentContainerStyle={styles.content}
      foot={
        issue.isFilled ? (
          <SendBar
            label="Simpan & Kirim"
            color={colors.darkOrange}
            isSending={isSending}
            onPress={issue.showSendConfirm}
          />
        ) : (
          history.issues.length > 0 && !isKeying && !isTyping && <OwnIssues {...history} />
        )
      }
    >
      <Text style={styles.caption}>Transactions</Text>
      {!isKeying && (
        <View style={styles.worker}>
          <Text style={styles.name}>{nama}</Text>
          <Text style={styles.position}>{posisi}</Text>
        </View>
      )}
      <Text style={styles.storage}>{`STORAGE : ${issue.storage}`}</Text>
      {isSending ? <LoadingIndicator /> : form.hasFailed ? <ErrorData onRetry={issue.retry} /> : fields()}
    </BackArrowPage>
  );
}

/**
 * The greatest width of 632 leaves the fields 600, as they have a padding of 16 on either side.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignSelf: 'center', width: '100%', maxWidth: 632 },
  caption: { fontSize: 13, textAlign: 'center', color: greys.text },
  worker: { alignItems: 'center', marginVertical: 8 },
  name: { fontSize: 17, fontWeight: '700', textAlign: 'center', color: greys.title },
  position: { fontSize: 13, textAlign: 'center', color: greys.text },
  storage: {
    marginHorizontal: 16,
    marginBottom: 12,
    paddingVertical: 8,
    borderRadius: 12,
    fontSize: 15,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.forestBlue,
  },
  fields: { gap: 12, paddingHorizontal: 16 },
  reading: { fontSize: 20, fontWeight: '600' },
});

/*
 * Collects a daily declaration: a roster, three texts, a body temperature and the answers to the
 * roster's health questions. The entries live in `useDeclaration`, and the page keeps just what is
 * open and where it is scrolled to. Choosing a roster loads its questions, which have to be
 * answered before the declaration can be sent. The temperature is checked on leaving its field and
 * again on sending; what is missing is reported in a snackbar.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BackArrowPage,
  boxLook,
  Icon,
  LoadingModal,
  type ScrollView,
  StyledButton,
  Text,
  TypedField,
  useSnackbar,
} from '@/components/kit';
import { appStore, useApp } from '@/context';
import { type PageProps, useStack } from '@/context/navigation';
import { oneLine } from '@/platform/oneLine';
import { shield } from '@/platform/shield';
import type { RosterRecord } from '@/services/operation/crew';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { isOddTemperature } from './declaration';
import { QuestionPanel } from './QuestionPanel';
import { RosterDialog } from './RosterDialog';
import { useDeclaration } from './useDeclaration';

/**
 * Each `name` is a key of `Entries`. `as const` keeps the names as literal types, so that
 * `entries[name]` can be read as a text.
 */
const texts = [
  { name: 'kegiatan', label: 'Aktivitas', placeholder: 'Aktivitas' },
  { name: 'lokasi', label: 'Lokasi', placeholder: 'Lokasi' },
  {
    name: 'rekan',
    label: 'Rekan yang berkontak erat',
    placeholder: 'Nama -nama kontak yang berkontak erat (pisahkan setiap nama dengan koma)',
  },
] as const;

/** What an employee declares of the day's work and of the own health. */
export function SayaPeduliPage({ route }: PageProps<'SayaPeduli'>) {
  const { navigate } = useStack();
  const { nama, posisi } = useApp((app) => app.userData);
  const { snackbar, show } = useSnackbar({ position: 'top' });
  // The `goHome` from the route is called after a successful sending, before the page goes back.
  // It isn't the function of that name further down, which serves the back arrow.
  const { entries, enter, chooseRoster, questions, isSending, handleKirim } = useDeclaration({
    goHome: route.params?.goHome,
    // Also shown when the questions haven't been loaded or one of them is unanswered, not just for
    // an empty field.
    onIncomplete: () => show('Lengkapi isian!'),
  });
  // The temperature stays the text that was typed, since a number couldn't hold "36," halfway
  // through typing.
  const { roster, suhuBadan } = entries;
  const [isChoosing, setIsChoosing] = useState(false);
  const [isPanelOpen, setIsPanelOpen] = useState(false);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);

  // A new roster empties the answers and brings other questions, so the panel is closed and has to
  // be opened again to see them. The dialog stays open until it is confirmed or cancelled.
  function setRoster(roster?: RosterRecord) {
    chooseRoster(roster);
    setIsPanelOpen(false);
  }
  // Takes back the roster but leaves the answers. Nothing can be sent then, as `toDeclaration`
  // gives nothing without a roster.
  function cancel() {
    enter({ roster: undefined });
    setIsChoosing(false);
  }
  function togglePanel() {
    shield(); // a second tap would close again what has come, unseen
    // Without a roster no questions have been asked for, so the panel stays as it is.
    if (!roster) return show('Silakan pilih kegiatan terlebih dahulu!');
    setIsPanelOpen(!isPanelOpen);
    // `isPanelOpen` still has its value from before the tap, so this runs on opening and not on
    // closing. The questions aren't rendered yet at this point, and the delay gives the page time
    // to grow before it scrolls to 400.
    if (!isPanelOpen) setTimeout(() => scroll.current?.scrollTo({ y: 400 }), 300);
  }
  // Runs on leaving the field, and from `agree` in place of sending when the text is out of range.
  // "45" is emptied and reported, "36.5" is left alone. An empty temperature doesn't stop `agree`:
  // it goes on to `handleKirim`, which reports the entries as incomplete.
  function checkTemperature() {
    if (!isOddTemperature(suhuBadan)) return;
    // Undefined stays undefined here, while a typed text becomes an empty one.
    enter({ suhuBadan: suhuBadan && '' }); // a field that was typed into keeps its label
    show('Suhu badan tidak valid');
  }
  /** On a phone, a press leaves the field that is being typed into as it is, and so unchecked. */
  const agree = () => (suhuBadan && isOddTemperature(suhuBadan) ? checkTemperature() : handleKirim());
  // The figures of the home page are asked for first, and the page is left without waiting for
  // them.
  function goHome(home: 'Home') {
    appStore.getState().getSapMtd();
    navigate(home);
  }

  // The dialog, the loading sign and the snackbar stand beside the page and not in it, so they
  // don't scroll with its content.
  return (
    <>
      <BackArrowPage title="Saya Peduli" ke="Home" onKeyPress={goHome} scrollRef={scroll}>
        <View style={styles.declaration}>
          <View>
            <Text style={styles.text}>Saya yang bertanda tangan di bawah ini :</Text>
            <Text style={styles.name}>{nama}</Text>
            <Text style={styles.position}>{posisi}</Text>
            <Text style={styles.text}>Menyatakan bahwa pada saat membuat laporan ini :</Text>
          </View>
          <StyledButton
            rippleColor={colors.almostTransparentBlack}
            onPress={() => setIsChoosing(true)}
            style={styles.roster}
          >
            <Text style={styles.rosterText}>
              Roster kerja{roster && ' : '}
              <Text style={styles.rosterName}>{roster?.roster}</Text>
            </Text>
            <Icon name="menu-down" size={24} color={greys.muted} />
          </StyledButton>
          {texts.map(({ name, label, placeholder }) => (
            <TypedField
              key={name}
              aria-label={label}
              label={label}
              placeholder={placeholder}
              value={entries[name]}
              onChangeText={(text) => enter({ [name]: text })}
              multiline
              numberOfLines={2}
            />
          ))}
          <TypedField
            label="Suhu badan saya saat ini (°C)"
            placeholder="Suhu badan saat ini (°C) "
            keyboardType="numeric"
            value={suhuBadan}
            onChangeText={(suhuBadan) => enter({ suhuBadan })}
            onBlur={checkTemperature}
          />
          <QuestionPanel
            isOpen={isPanelOpen}
            onToggle={togglePanel}
            questions={questions}
            answers={entries.answers}
            onAnswer={(answers) => enter({ answers })}
          />
          <StyledButton onPress={agree} style={styles.send}>
            <Text {...oneLine} style={styles.sendLabel}>
              Setuju & Kirim
            </Text>
            <Icon name="send" size={20} color={colors.white} />
          </StyledButton>
        </View>
      </BackArrowPage>
      <RosterDialog
        visible={isChoosing}
        roster={roster}
        onChoose={setRoster}
        onClose={() => setIsChoosing(false)}
        onCancel={cancel}
      />
      <LoadingModal isVisible={isSending} />
      {snackbar}
    </>
  );
}

/**
 * With 16 of padding on both sides, the maximum of 632 leaves the fields 600. `boxLook` is spread
 * first so that what follows it wins.
 */
const styles = StyleSheet.create({
  declaration: { alignSelf: 'center', gap: 14, width: '100%', maxWidth: 632, paddingTop: 8, paddingHorizontal: 16 },
  text: { fontSize: 13, color: greys.text },
  name: { marginTop: 4, fontSize: 18, fontWeight: '700', color: colors.black },
  position: { marginBottom: 8, fontSize: 12, color: greys.text },
  roster: { ...boxLook, justifyContent: 'space-between', minHeight: 56 },
  rosterText: { flexShrink: 1, fontSize: 15, color: colors.black },
  rosterName: { fontWeight: '700' },
  send: {
    gap: 10,
    minHeight: 52,
    borderRadius: 12,
    backgroundColor: colors.darkOrange,
    boxShadow: '0 4px 8px rgba(238, 90, 36, 0.35)',
  },
  sendLabel: { fontSize: 16, fontWeight: '700', color: colors.white },
});

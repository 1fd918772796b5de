/*
 * Renders the alerts that other code opens through the alerts store. One is shown at a time; once
 * it is closed, the next one moves to the front and appears. Buttons report back through
 * closeAlert, which gets the button pressed, or none when the alert is dismissed.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { type AlertButton, closeAlert, useAlerts } from '@/platform/alerts';
import { ScrollView } from '@/platform/ScrollView';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { Overlay } from './Overlay';
import { Text } from './Text';

/** Shows the oldest open alert, above everything: of all open modals, the one mounted last lies on top. */
export function AlertHost() {
  const alert = useAlerts((alerts) => alerts[0]);
  if (!alert) return null;

  // The texts of one alert's buttons must differ, since they serve as keys.
  const { id, title, text, buttons, cancelable } = alert;
  // Closing the overlay or tapping its backdrop does nothing unless the alert is cancelable;
  // otherwise the user has to choose a button.
  const dismiss = () => {
    if (cancelable) closeAlert(alert);
  };
  // The key makes the next alert a new Overlay, so nothing like a scroll position carries over.
  return (
    <Overlay
      key={id}
      visible
      role="alertdialog"
      label={title}
      onClose={dismiss}
      onBackdropPress={dismiss}
      style={styles.card}
    >
      <Text style={styles.title}>{title}</Text>
      {text ? (
        <ScrollView style={styles.scroll}>
          <Text style={styles.text}>{text}</Text>
        </ScrollView>
      ) : null}
      <View style={styles.buttons}>
        {buttons.map((button) => (
          <Answer
            key={button.text}
            button={button}
            isWayOut={buttons.length > 1 && (button.style === 'cancel' || !button.onPress)}
            onPress={() => closeAlert(alert, button)}
          />
        ))}
      </View>
    </Overlay>
  );
}

type AnswerProps = {
  button: AlertButton;
  /** It changes nothing, and steps back beside the answers that do. */
  isWayOut: boolean;
  onPress: () => void;
};

/**
 * A way out wins over destructive. A lone button is never one: a single OK without onPress keeps
 * the main look, while beside another answer it turns plain.
 */
function Answer({ button: { text, style }, isWayOut, onPress }: AnswerProps) {
  const { ground, label } = looks[isWayOut ? 'wayOut' : style === 'destructive' ? 'destructive' : 'main'];
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, { backgroundColor: ground }, pressed && styles.pressed]}
    >
      <Text style={[styles.label, { color: label }]}>{text}</Text>
    </Pressable>
  );
}

const looks = {
  main: { ground: colors.primary, label: colors.white },
  destructive: { ground: '#FDE8E8', label: '#C81E1E' },
  wayOut: { ground: 'transparent', label: greys.text },
};

/**
 * The card stops at 90% of the height, and flexGrow 0 keeps the text area as low as a short text.
 */
const styles = StyleSheet.create({
  card: {
    width: '86%',
    maxWidth: 400,
    maxHeight: '90%',
    paddingTop: 22,
    paddingBottom: 20,
    borderRadius: 16,
    backgroundColor: '#fff',
    boxShadow: '0 12px 32px #00000040',
  },
  title: { paddingHorizontal: 24, fontSize: 18, lineHeight: 24, fontWeight: '700', color: '#111827' },
  scroll: { flexGrow: 0, marginTop: 8 },
  text: { paddingHorizontal: 24, fontSize: 15, lineHeight: 22, color: greys.text },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    marginTop: 20,
    paddingHorizontal: 20,
  },
  button: { minWidth: 80, minHeight: 48, justifyContent: 'center', paddingHorizontal: 20, borderRadius: 12 },
  pressed: { opacity: 0.7 },
  label: { fontSize: 15, fontWeight: '700', textAlign: 'center' },
});

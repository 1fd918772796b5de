import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { type AlertButton, closeAlert, useAlerts } from '@/platform/alerts';
import { colors } from '@/theme/colors';
import { Overlay } from './Overlay';
import { Text } from './Text';

/** Shows the oldest open alert, above everything: of all open modals, the one mounted last lies on top. */
export function AlertHost() {
  const alert = useAlerts((alerts) => alerts[0]);
  if (!alert) return null;

  const { id, title, text, buttons, cancelable } = alert;
  const dismiss = () => {
    if (cancelable) closeAlert(alert);
  };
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
          <Choice key={button.text} button={button} onPress={() => closeAlert(alert, button)} />
        ))}
      </View>
    </Overlay>
  );
}

const Choice = ({ button: { text, style }, onPress }: { button: AlertButton; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
    <Text style={[styles.label, style === 'cancel' && styles.cancel]}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    width: '86%',
    maxWidth: 400,
    maxHeight: '90%',
    paddingTop: 22,
    paddingBottom: 10,
    borderRadius: 16,
    backgroundColor: '#fff',
    boxShadow: '0 12px 32px #00000040',
  },
  title: { paddingHorizontal: 24, fontSize: 18, lineHeight: 24, fontWeight: '700', color: '#111827' },
  scroll: { flexGrow: 0, marginTop: 8 },
  text: { paddingHorizontal: 24, fontSize: 15, lineHeight: 22, color: '#4b5563' },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 4,
    marginTop: 14,
    paddingHorizontal: 12,
  },
  button: { minWidth: 64, minHeight: 48, justifyContent: 'center', paddingHorizontal: 14, borderRadius: 10 },
  pressed: { backgroundColor: '#0000000f' },
  label: { fontSize: 15, fontWeight: '700', textAlign: 'center', color: colors.primary },
  cancel: { color: '#4b5563' },
});

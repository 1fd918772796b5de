/*
 * Shows a titled sheet with four ways to get help, each leading to a screen of its own. Every
 * entry goes through the same helper, which first asks the caller to close the sheet and then
 * navigates. Whether the sheet is visible is the caller's state; nothing is kept here.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useStack } from '@/context/navigation';
import { greys } from '@/theme/greys';
import { Icon } from './kit/Icon';
import { Text } from './Text';
import { TitledSheet } from './TitledSheet';

/**
 * `onClose` must make `visible` false, since the sheet cannot hide itself.
 */
type Props = { visible: boolean; onClose: () => void };

/** The ways to get help: the chat assistant, one's own tickets, and the forms for new ones. */
export function HelpCenterModal({ visible, onClose }: Props) {
  const navigation = useStack();

  // The union admits just these four screens, so a misspelt name fails the type check. A press on
  // the second row, for example, runs `onClose()` and then `navigate('MyTickets')`.
  function open(screen: 'ChatbotSupport' | 'MyTickets' | 'HelpCenterFeedback' | 'HelpCenterReportProblem') {
    // Without this the caller would still hold the sheet as visible after the new screen has
    // opened, and it would be there on return.
    onClose();
    navigation.navigate(screen);
  }

  // In each style list the later entry wins: the highlighted row replaces the border colour of the
  // plain one, and the pressed style comes last.
  return (
    <TitledSheet
      visible={visible}
      onClose={onClose}
      icon="headset"
      color="#FF6B35"
      backgroundColor="#FFE8E0"
      title="Pusat Bantuan"
      subtitle="Pusat bantuan seputar aplikasi dan operasional"
    >
      <View style={styles.entries}>
        <Pressable
          role="button"
          onPress={() => open('ChatbotSupport')}
          style={({ pressed }) => [styles.row, styles.highlighted, pressed && styles.pressed]}
        >
          <Icon name="robot-happy-outline" size={28} color="#2196F3" />
          <View style={styles.texts}>
            <Text style={styles.title}>Chat Asisten Virtual</Text>
            <Text style={styles.description}>Tanya seputar informasi HCGA</Text>
          </View>
          <Icon name="chevron-right" size={24} color="#2196F3" />
        </Pressable>
        <Pressable
          role="button"
          onPress={() => open('MyTickets')}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <Icon name="chat-question" size={24} color={greys.label} />
          <Text style={[styles.texts, styles.label]}>Laporan saya</Text>
          <Icon name="chevron-right" size={24} color={greys.mark} />
        </Pressable>
        <View style={styles.tiles}>
          <Pressable
            role="button"
            onPress={() => open('HelpCenterFeedback')}
            style={({ pressed }) => [styles.tile, styles.feedback, pressed && styles.pressed]}
          >
            <Icon name="message-text-outline" size={28} color="#2196F3" />
            <Text style={[styles.label, styles.centred]}>Beri masukan</Text>
          </Pressable>
          <Pressable
            role="button"
            onPress={() => open('HelpCenterReportProblem')}
            style={({ pressed }) => [styles.tile, styles.problem, pressed && styles.pressed]}
          >
            <Icon name="alert-circle-outline" size={28} color="#FF9800" />
            <Text style={[styles.label, styles.centred]}>Laporkan masalah</Text>
          </Pressable>
        </View>
      </View>
    </TitledSheet>
  );
}

/**
 * `texts` takes the width left in a row and so pushes the arrow to the far edge. The two tiles
 * share their line equally: in a sheet 360 wide, 320 remain inside the padding, and less the gap
 * of 12 each tile gets 154.
 */
const styles = StyleSheet.create({
  entries: { gap: 12, paddingHorizontal: 20, paddingBottom: 24 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 16,
  },
  highlighted: { borderColor: '#90CAF9', backgroundColor: '#E3F2FD' },
  pressed: { opacity: 0.6 },
  texts: { flex: 1 },
  title: { fontSize: 15, fontWeight: '700', color: greys.title },
  description: { fontSize: 13, color: '#616161' },
  label: { fontSize: 14, fontWeight: '500', color: greys.title },
  centred: { textAlign: 'center' },
  tiles: { flexDirection: 'row', gap: 12 },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 96,
    padding: 12,
    borderRadius: 16,
  },
  feedback: { backgroundColor: '#E3F2FD' },
  problem: { backgroundColor: '#FFF3E0' },
});

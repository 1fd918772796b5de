/*
 * Shows a card over the screen with the known facts of one unit, one labelled line per fact, and a
 * button that closes it. StatusCard walks the table of labels and fields, turns the unit's value
 * into text and hands both to ViewStatus, which lays them out as label, colon and value. The card
 * keeps no state: the caller decides through visible and unit what is on show, and has to react to
 * onClose.
 */
import { StyleSheet, View } from 'react-native';
import { Overlay, ScrollView, StyledButton, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import type { EquipStatusItem } from './items';

const TITLE = 'EQUIPMENT STATUS';

/**
 * Top to bottom as on the card. The label doubles as the React key, so no two may be the same.
 * ViewStatus shows 'BD' as STATUS, so renaming that label here would also end the replacement
 * there.
 */
const lines: [string, keyof EquipStatusItem][] = [
  ['CODE NUMBER', 'cn'],
  ['Activity ID', 'act_id'],
  ['P2H', 'p2h'],
  ['BD', 'bd'],
  ['Operator', 'nama'],
  ['NRP', 'nrp'],
  ['Activity by operator', 'activity_opt'],
  ['Activity by dispatch', 'activity_quarn'],
];

type Line = { item: string; status: string };

/** Beyond it, long words would break in two. */
const FONT_LIMIT = 1.6;

/** A line of the card. */
export const ViewStatus = ({ item, status }: Line) => (
  <View style={styles.line}>
    <Text maxFontSizeMultiplier={FONT_LIMIT} style={[styles.text, styles.column]}>
      {item === 'BD' ? 'STATUS' : item}
    </Text>
    <Text style={[styles.text, styles.colon]}>:</Text>
    <Text maxFontSizeMultiplier={FONT_LIMIT} style={[styles.text, styles.column]}>
      {status === 'null null' ? '' : status}
    </Text>
  </View>
);

type Props = {
  visible: boolean;
  /**
   * Without a unit the card still opens, with its title and the button but no lines.
   */
  unit?: EquipStatusItem;
  /** "CLOSE" alone. */
  onClose: () => void;
};

/** All that the site knows of a unit. */
export const StatusCard = ({ visible, unit, onClose }: Props) => (
  <Overlay visible={visible} label={TITLE} style={styles.card}>
    <Text role="heading" style={styles.title}>
      {TITLE}
    </Text>
    <ScrollView style={styles.lines}>
      {unit && lines.map(([item, field]) => <ViewStatus key={item} item={item} status={String(unit[field])} />)}
    </ScrollView>
    <StyledButton onPress={onClose} style={styles.close}>
      <Text style={styles.closeLabel}>CLOSE</Text>
    </StyledButton>
  </Overlay>
);

/**
 * The list doesn't grow beyond its content, so a short one leaves no gap above the button.
 */
const styles = StyleSheet.create({
  card: { width: 344, maxWidth: '96%', maxHeight: '90%', padding: 12, borderRadius: 16, backgroundColor: colors.white },
  title: { marginBottom: 12, fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: greys.title },
  lines: { flexGrow: 0 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 23,
    paddingVertical: 3,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: greys.mark,
  },
  text: { fontSize: 11, color: colors.black },
  column: { flexShrink: 1, width: 140, minWidth: 0 },
  colon: { width: 20, textAlign: 'center' },
  close: { minHeight: 44, marginTop: 16, borderRadius: 12, backgroundColor: 'green' },
  closeLabel: { fontSize: 14, fontWeight: '900', color: colors.white },
});

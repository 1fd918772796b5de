import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { dateTimePicker } from '@/platform/dateTimePicker';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { _getTanggal, toDay } from '@/utils/date';
import { type GlyphName, Icon } from './Icon';

type Props = {
  /** Days like 2026-03-02. Without the last one, the page shows a single day. */
  beginDate: string;
  endDate?: string;
  beginDateConfirm: (tanggal: string) => void;
  endDateConfirm?: (tanggal: string) => void;
  /** The calendar opens on today, whatever day is shown. */
  opensToday?: boolean;
  /** Stands between the two boxes, as "To" does. The button then comes after them, and not between. */
  joint?: string;
  /** Stand over the two boxes. */
  captions?: readonly [begin: string, end: string];
  /** What the boxes show of their days, if not all. */
  format?: (tanggal: string) => string;
  /** Of the box whose day was picked last, and of the other one. */
  pickedColor?: string;
  boxColor?: string;
  /** Of the days in the boxes. */
  dateColor?: string;
  /** The button that loads the period: picking a day alone loads nothing. Without it the page sees to that. */
  label?: string;
  icon?: GlyphName;
  color?: string;
  onPress?: () => void;
};

/** The first and the last day of what a page shows. */
export function PeriodRow({
  beginDate,
  endDate,
  beginDateConfirm,
  endDateConfirm,
  opensToday = false,
  joint,
  captions,
  format = (tanggal) => tanggal,
  pickedColor = colors.kw7orange,
  boxColor = colors.elusiveblue,
  dateColor = colors.black,
  label,
  icon,
  color = colors.red,
  onPress,
}: Props) {
  const [lastPicked, setLastPicked] = useState('');
  const fontLimit = endDate === undefined ? undefined : columnFontLimit; // two days and a button share the row
  const boxOf = (name: string, tanggal: string, confirm?: (tanggal: string) => void) => {
    const pick = async () => {
      const day = await dateTimePicker.pick({ mode: 'date', value: opensToday ? new Date() : toDay(tanggal) });
      if (!day) return;
      setLastPicked(name);
      confirm?.(_getTanggal(day));
    };
    const backgroundColor = name === lastPicked ? pickedColor : boxColor;
    const borderColor = backgroundColor === colors.elusiveblue ? colors.forestBlue : backgroundColor;
    return (
      <View style={styles.side}>
        {captions && (
          <Text aria-hidden maxFontSizeMultiplier={fontLimit} style={styles.caption}>
            {name}
          </Text>
        )}
        <StyledButton
          aria-label={`${name}, ${format(tanggal)}`}
          rippleColor={colors.almostTransparentBlack}
          onPress={pick}
          style={[styles.box, { backgroundColor, borderColor }]}
        >
          <Text maxFontSizeMultiplier={fontLimit} style={[styles.date, { color: dateColor }]}>
            {format(tanggal)}
          </Text>
        </StyledButton>
      </View>
    );
  };
  const button = label && (
    <StyledButton onPress={onPress} style={[styles.executeBox, { backgroundColor: color }]}>
      {icon && <Icon name={icon} size={18} color={colors.white} />}
      <Text maxFontSizeMultiplier={fontLimit} style={styles.label}>
        {label}
      </Text>
    </StyledButton>
  );
  const [begin, end] = captions ?? ['Dari', 'Sampai'];
  return (
    <View style={[styles.row, joint && styles.joined, captions && styles.captioned]}>
      {boxOf(endDate === undefined ? 'Tanggal' : begin, beginDate, beginDateConfirm)}
      {joint ? (
        <Text maxFontSizeMultiplier={fontLimit} style={styles.joint}>
          {joint}
        </Text>
      ) : (
        button
      )}
      {endDate !== undefined && boxOf(end, endDate, endDateConfirm)}
      {joint && button}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 600,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  joined: { gap: 4 }, // a phone 320 wide holds each day in one line
  captioned: { alignItems: 'flex-end' },
  side: { flex: 1 },
  caption: { marginBottom: 4, fontSize: 12, textAlign: 'center', color: greys.label },
  box: { flexGrow: 1, minHeight: 44, paddingHorizontal: 2, borderWidth: 1, borderRadius: 12 },
  date: { flexShrink: 1, fontSize: 13, fontWeight: '600', textAlign: 'center' },
  joint: { paddingVertical: 12, fontSize: 13, color: colors.black },
  executeBox: { gap: 4, minWidth: 80, minHeight: 44, borderRadius: 12 },
  label: { fontSize: 14, fontWeight: '700', color: colors.white },
});

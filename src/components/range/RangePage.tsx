/*
 * Lays out a scrolling page with a button that names the chosen days, the caller's content beneath
 * it, and a sheet with the calendar. Only the sheet's visibility is kept here. The range passes
 * through to `RangeCalendar` untouched, and each tap there goes straight to the caller's setter,
 * so the button and the content can change while the sheet is still open.
 */
import { type ComponentProps, type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollView } from '@/platform/ScrollView';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { CustomHeader } from '../CustomHeader';
import { CloseButton } from '../kit/CloseButton';
import { Sheet } from '../kit/Sheet';
import { StyledButton } from '../StyledButton';
import { Text } from '../Text';
import { RangeCalendar } from './RangeCalendar';

type Props = PropsWithChildren<
  ComponentProps<typeof RangeCalendar> & {
    title: string;
    /** What the button says while the range lacks a day. */
    question?: string;
    /** The calendar comes into view. */
    onOpen?: () => void;
  }
>;

/** A page about a range of days, which are chosen on a calendar. The page keeps the range, and may ask by `useAskedRange`. */
export function RangePage({ title, question = 'Select Range Date', dateValue, setDateValue, onOpen, children }: Props) {
  // Added to the content's own padding so that its end stays clear of the system's bar: an inset
  // of 34 gives 58.
  const { bottom } = useSafeAreaInsets();
  const [isChoosing, setIsChoosing] = useState(false);
  // `onOpen` runs at every opening, not just the first.
  const open = () => {
    setIsChoosing(true);
    onOpen?.();
  };
  // Leaves the range as it is. Closed after one tap, it keeps that start, and the next tap in a
  // reopened calendar completes it.
  const close = () => setIsChoosing(false);
  // A tap on a complete range starts a new one without an end, so the button goes back to the
  // question until the second day is chosen.
  const { start, end } = dateValue;
  return (
    <View role="main" style={styles.page}>
      <CustomHeader title={title} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        <StyledButton hitSlop={6} onPress={open} style={styles.button}>
          <Text style={styles.days}>{start && end ? `${start.toDateString()} ~ ${end.toDateString()}` : question}</Text>
        </StyledButton>
        {children}
      </ScrollView>
      <Sheet visible={isChoosing} onClose={close} closesByTap={false} dim="rgba(0, 0, 0, 0.7)" label="Pilih tanggal">
        <View style={styles.close}>
          <CloseButton icon="close-thick" color={colors.red} backgroundColor={colors.white} onPress={close} />
        </View>
        <ScrollView>
          <RangeCalendar dateValue={dateValue} setDateValue={setDateValue} />
        </ScrollView>
      </Sheet>
    </View>
  );
}

/**
 * The button is at least 32 high, and its `hitSlop` of 6 above and below brings the touch area to
 * 44.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingTop: 12 },
  button: {
    alignSelf: 'center',
    minHeight: 32,
    marginHorizontal: 8, // a phone 320 wide holds both days in one line
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: tailwindColors.gray[400],
    backgroundColor: tailwindColors.blue700,
  },
  days: { flexShrink: 1, fontSize: 14, fontWeight: '500', textAlign: 'center', color: colors.white },
  close: { alignItems: 'flex-end', paddingTop: 16, paddingHorizontal: 16 },
});

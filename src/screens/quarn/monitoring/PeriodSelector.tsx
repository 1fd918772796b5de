import { StyleSheet } from 'react-native';
import { Icon, StyledButton, Text } from '@/components/kit';
import { dateTimePicker } from '@/platform/dateTimePicker';
import { colors } from '@/theme/colors';

type Props = {
  /** As it is shown. */
  date: string;
  dateConfirm: (date: Date) => void;
  /** What a screen reader calls it. */
  label?: string;
};

/** The day of a page. Its calendar opens on today; to load that day is the page's affair. */
export function PeriodSelector({ date, dateConfirm, label = 'Tanggal' }: Props) {
  const pick = async () => {
    const day = await dateTimePicker.pick({ mode: 'date', value: new Date() });
    if (day) dateConfirm(day);
  };
  return (
    <StyledButton
      aria-label={`${label}, ${date}`}
      rippleColor={colors.almostTransparentBlack}
      hitSlop={8}
      onPress={pick}
      style={styles.pill}
    >
      <Icon name="calendar" size={14} color={colors.azureBlue} />
      <Text style={styles.date}>{date}</Text>
      <Icon name="chevron-down" size={14} color={colors.azureBlue} />
    </StyledButton>
  );
}

const styles = StyleSheet.create({
  pill: {
    gap: 4,
    minHeight: 32,
    paddingVertical: 4,
    paddingHorizontal: 8, // two of them share a narrow phone
    borderWidth: 1,
    borderColor: colors.azureBlue,
    borderRadius: 16,
  },
  date: { fontSize: 14, fontWeight: 'bold', color: colors.azureBlue },
});

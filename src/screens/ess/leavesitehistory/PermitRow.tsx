/*
 * Draws one leave request as a row: its id and a coloured status pill on the first line, its two
 * dates below. Pressing the pill hands the id to the caller, and while isAwaited holds the pill is
 * disabled and shows a spinner in place of the status. Since the row is memoised, it renders again
 * only when a prop changes.
 */
import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { StyledButton, Text } from '@/components/kit';
import type { LeavePermitHistoryItem } from '@/services/ess/permits';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';

const pills: Record<string, string> = {
  Rejected: tailwindColors.harleyOrange,
  Approved: tailwindColors.blue,
  Confirmed: tailwindColors.darkGreen,
};

type Props = {
  permit: LeavePermitHistoryItem;
  /** Its detail is on its way. */
  isAwaited: boolean;
  /**
   * Keep this function the same between renders of the list, or memo can't spare the other rows.
   */
  onDetail: (id: string) => void;
};

/** One request to leave the site. What has become of it opens the detail. */
export const PermitRow = memo(({ permit, isAwaited, onDetail }: Props) => {
  const { id, tgl_berangkat, tgl_kembali, status } = permit;
  // A status without an entry in the table gives undefined here, which decides both colour and
  // label: "Approved" reads "Approved" on blue, while an unlisted or empty status reads "Waiting"
  // on grey.
  const color = pills[status];
  const label = color ? status : 'Waiting';
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text style={styles.id}>{id}</Text>
        <StyledButton
          aria-label={label}
          aria-busy={isAwaited}
          disabled={isAwaited}
          hitSlop={10}
          onPress={() => onDetail(id)}
          style={[styles.pill, { backgroundColor: color ?? tailwindColors.grey }]}
        >
          {isAwaited ? (
            <ActivityIndicator aria-hidden size="small" color={tailwindColors.white} />
          ) : (
            <Text style={styles.status}>{label}</Text>
          )}
        </StyledButton>
      </View>
      <Text style={styles.dates}>{`Tgl : ${tgl_berangkat} s/d ${tgl_kembali}`}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { paddingVertical: 12, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: greys.mark },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  id: { flexShrink: 1, minWidth: 0, fontSize: 16, fontWeight: '600', color: greys.title },
  /** Under the pill as well: two dates need the whole width of a narrow phone. */
  dates: { fontSize: 14, color: greys.text },
  pill: { minWidth: 100, minHeight: 30, paddingVertical: 3, paddingHorizontal: 12, borderRadius: 15 },
  status: { fontSize: 13, fontWeight: '600', color: tailwindColors.white },
});

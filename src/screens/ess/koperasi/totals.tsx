/*
 * Shows what each of three lists adds up to, in a box that can be pressed. The exported parts only
 * pick the field that holds the amount, `amount_shu` for SHU and `amount` for the others, and pass
 * the texts on to `Total`, which sums and formats them. `onPress` goes through untouched, so the
 * caller decides what is opened.
 */
import { StyleSheet, View } from 'react-native';
import { StyledButton, Text } from '@/components/kit';
import type { LoanEntry, SaldoEntry, ShuEntry } from '@/services/ess/cooperative';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { currencyFormat } from '@/utils/rupiah';
import { totalOf } from './amounts';

type Opening = { onPress: () => void };

export const SumSaldo = ({ saldo, onPress }: Opening & { saldo: SaldoEntry[] }) => (
  <Total label="SALDO" amounts={saldo.map(({ amount }) => amount)} onPress={onPress} />
);

export const SumShu = ({ shu, onPress }: Opening & { shu: ShuEntry[] }) => (
  <Total label="SHU" amounts={shu.map(({ amount_shu }) => amount_shu)} onPress={onPress} />
);

export const SumLoan = ({ loan, onPress }: Opening & { loan: LoanEntry[] }) => (
  <Total label="LOAN" amounts={loan.map(({ amount }) => amount)} onPress={onPress} />
);

/** What a list comes to. It opens the list. */
function Total({ label, amounts, onPress }: Opening & { label: string; amounts: string[] }) {
  // An entry that can't be read counts as 0, so a list of nothing else reads Rp 0 and not a dash.
  // The text is used twice, in the box and in its spoken label.
  const total = currencyFormat(totalOf(amounts));
  return (
    <StyledButton
      aria-label={`${label}, ${total}`}
      rippleColor={colors.almostTransparentBlack}
      onPress={onPress}
      style={styles.box}
    >
      <Text style={styles.label}>{label}</Text>
      <View style={styles.panel}>
        <Text style={styles.total}>{total}</Text>
      </View>
    </StyledButton>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'column', gap: 6, borderRadius: 16 },
  label: { fontSize: 16, fontWeight: '600', color: colors.black },
  panel: { minWidth: 200, padding: 16, borderRadius: 12, backgroundColor: tailwindColors.blue600 },
  total: { fontSize: 20, fontWeight: '700', textAlign: 'center', color: colors.white },
});

/*
 * Lets the user pick a period and lists the adjustments recorded in it. The picked days feed the
 * row of date fields and are also handed, with the days of the shown list, to `ShownDays`. The
 * button over the list opens the page `FinAct`.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackArrow, FabButton, Icon, List, PeriodRow, ShownDays } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { toLocalDate } from '@/utils/date';
import { AdjustmentCard } from './AdjustmentCard';
import { useAdjustments } from './useAdjustments';

/** The adjustments of account amounts that the head office has recorded over some days. */
export function Fin() {
  const { navigate } = useStack();
  const { bottom } = useSafeAreaInsets();
  // `shown` is undefined until a first request has been answered, as the opening period is not
  // asked for by itself. Its days and its adjustments come together, so the list and the days
  // named above it belong to the same request.
  const { shown, ask, picked } = useAdjustments();
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      <BackArrow ke="Home" title="Fin" onKeyPress={(home) => navigate(home)} />
      <PeriodRow
        {...picked}
        joint="~"
        captions={['Start date', 'End date']}
        format={toLocalDate}
        boxColor={colors.kw7orange}
        dateColor={colors.white}
        label="Reload"
        onPress={() => ask()}
      />
      <ShownDays asked={shown?.asked} picked={picked} />
      <View style={styles.page}>
        <List
          data={shown?.adjustments}
          keyExtractor={({ id }, place) => `${id} ${place}`}
          renderItem={({ item }) => <AdjustmentCard adjustment={item} />}
          contentContainerStyle={styles.cards}
        />
        <FabButton color={colors.primary} aria-label="Tambah" onPress={() => navigate('FinAct')}>
          <Icon name="plus" size={28} color={colors.white} />
        </FabButton>
      </View>
    </View>
  );
}

/**
 * `page` serves both the whole screen and the area below the period row, so the list takes the
 * height that is left.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  /** The last card can be scrolled out from under the button. */
  cards: { gap: 12, padding: 12, paddingBottom: 96 },
});

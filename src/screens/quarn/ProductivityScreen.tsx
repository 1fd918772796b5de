import { StyleSheet } from 'react-native';
import { BackArrowPage, PeriodRow } from '@/components/kit';
import { ProdtyChart } from '@/components/older/ProdtyChart';
import { useStack } from '@/context/navigation';
import { useSiteProductivity } from '@/context/siteProductivity';

/** What is asked for. The lists that come of it call the last one "CAT6015". */
const models = [
  'PC2000-8',
  '6020B',
  'PC1250-8R',
  'CAT395',
  'PC850-8R1',
  'PC500LC-10R',
  'PC400LCSE-8',
  'PC300-8MO',
  'HD785-7',
  'B015B',
];

/** What the loaders of seven sites have done over some days. No route opens it. */
export function ProductivityScreen() {
  const { navigate } = useStack();
  const { beginDate, endDate, setPeriodBegin, setPeriodEnd, getVajProdty, ...lists } = useSiteProductivity();
  return (
    <BackArrowPage title="PRODUCTIVITY" onKeyPress={(home) => navigate(home)} contentContainerStyle={styles.content}>
      <PeriodRow
        beginDate={beginDate}
        endDate={endDate}
        beginDateConfirm={setPeriodBegin}
        endDateConfirm={setPeriodEnd}
        label="Reload"
        icon="reload"
        onPress={() => getVajProdty(beginDate, endDate, models, 'Overburden')}
      />
      <ProdtyChart {...lists} />
    </BackArrowPage>
  );
}

export default ProductivityScreen;

const styles = StyleSheet.create({ content: { paddingBottom: 300 } });

import { StyleSheet } from 'react-native';
import { BackArrowPage, PeriodRow } from '@/components/kit';
import { ProdtyChart } from '@/components/older/ProdtyChart';
import { loaderModels, useSiteProductivity } from '@/components/older/siteProductivity';
import { useStack } from '@/context/navigation';

/** What is asked for. The lists that come of it call the last one "CAT6015". */
const models = [...loaderModels, 'B015B'];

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

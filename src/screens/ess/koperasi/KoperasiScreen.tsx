/*
 * Loads three lists by the employee's `nrp`, each on its own, and shows a total for each one that
 * has entries. A press on a total sets `shownDetail`, which opens the matching `Detail`; closing
 * sets it back to undefined. As one value holds the choice, no two details are open together.
 * Totals and details read the same lists, so a detail shows just the entries that its total was
 * reckoned from.
 */
import { useState } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';
import { PageContainer, ScrollView, Text, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import {
  fetchLoans,
  fetchSaldo,
  fetchShu,
  type LoanEntry,
  type SaldoEntry,
  type ShuEntry,
} from '@/services/ess/cooperative';
import { greys } from '@/theme/greys';
import { describeFailure } from '@/utils/failure';
import { Detail } from './Detail';
import { EntryRow } from './EntryRow';
import { SumLoan, SumSaldo, SumShu } from './totals';

/**
 * The index starts at 0, so the first row is number 1.
 */
const renderSaldo: ListRenderItem<SaldoEntry> = ({ item, index }) => (
  <EntryRow number={index + 1} title={item.trndate} amount={item.amount} />
);
const renderShu: ListRenderItem<ShuEntry> = ({ item, index }) => (
  <EntryRow number={index + 1} title={item.period} amount={item.amount_shu} />
);
/**
 * Loans have no running number: the reference is the title, with the description beneath.
 */
const renderLoan: ListRenderItem<LoanEntry> = ({ item }) => (
  <EntryRow title={item.refno} description={item.trndescr} amount={item.amount} />
);

const logFailure = (failure: unknown) => console.error('Loans failed to load:', describeFailure(failure));

/** So that the press is seen. */
const soon = (change: () => void) => setTimeout(change, 200);

/** What the employee has at the cooperative. A list that fails or is empty has no total. */
export function KoperasiScreen() {
  const { navigate } = useStack();
  const { nrp, nama } = useApp((app) => app.userData);
  const [shownDetail, setShownDetail] = useState<'saldo' | 'shu' | 'loan'>();

  const handleGetShu = () => fetchShu(nrp);
  const handleGetLoan = () => fetchLoans(nrp);
  const handleGetSaldo = () => fetchSaldo(nrp);
  // While `data` is undefined the empty list stands in for it, so `length` and the details'
  // `entries` can be read before an answer has come.
  const { data: shu = [] } = useLoad(handleGetShu, [nrp]);
  const { data: loan = [] } = useLoad(handleGetLoan, [nrp], { onFailure: logFailure });
  const { data: saldo = [] } = useLoad(handleGetSaldo, [nrp]);

  const viewDetail = () => setShownDetail('saldo');
  const viewDetailShu = () => setShownDetail('shu');
  const viewDetailLoan = () => setShownDetail('loan');
  const viewMain = () => setShownDetail(undefined);
  // Closing any of the three details waits the 200 ms of `soon`, as does opening the loans. Saldo
  // and SHU open at once.
  const closeSoon = () => soon(viewMain);

  // The name appears only when both SHU and saldo have entries; loans alone are shown without it.
  return (
    <PageContainer
      title="Data Koperasi"
      subtitle="View your cooperative account information"
      onBack={() => navigate('Home')}
    >
      <ScrollView contentContainerStyle={styles.account}>
        {shu.length > 0 && saldo.length > 0 && (
          <Text role="heading" aria-level={2} style={styles.name}>
            {nama}
          </Text>
        )}
        {saldo.length > 0 && <SumSaldo saldo={saldo} onPress={viewDetail} />}
        {shu.length > 0 && <SumShu shu={shu} onPress={viewDetailShu} />}
        {loan.length > 0 && <SumLoan loan={loan} onPress={() => soon(viewDetailLoan)} />}
      </ScrollView>
      <Detail
        visible={shownDetail === 'saldo'}
        label="SALDO"
        entries={saldo}
        renderItem={renderSaldo}
        onClose={closeSoon}
      />
      <Detail visible={shownDetail === 'shu'} label="SHU" entries={shu} renderItem={renderShu} onClose={closeSoon} />
      <Detail
        visible={shownDetail === 'loan'}
        label="LOAN"
        entries={loan}
        renderItem={renderLoan}
        onClose={closeSoon}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  account: { alignItems: 'center', gap: 16, paddingVertical: 32, paddingHorizontal: 16 },
  name: { marginBottom: 8, fontSize: 24, fontWeight: '700', textAlign: 'center', color: greys.title },
});

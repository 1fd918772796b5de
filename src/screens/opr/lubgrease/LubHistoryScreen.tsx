/*
 * Lists the oil and grease that the employee has issued and leads to the next issue by way of a
 * storage dialog. Issues and storages load side by side, and the table depends on the first alone.
 * After the storage is confirmed, the transaction page opens and receives `issues.load`, by which
 * it can have this list loaded again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Column, FabButton, Icon, LoadedContent, PageContainer, Table, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alertFailure } from '@/platform/alerts';
import { fetchOilGreaseHistory, fetchStorages, type OilGreaseHistoryEntry } from '@/services/operation/lubrication';
import { colors } from '@/theme/colors';
import { describeFailure } from '@/utils/failure';
import { orDash } from '@/utils/reply';
import { describeDay, describeVolume } from './issue';
import { StorageDialog } from './StorageDialog';

const style = { fontSize: 12 };

/**
 * The weights add up to 5.75, so the lubricant's name with its 2 gets about a third of the width.
 */
const columns: Column<OilGreaseHistoryEntry>[] = [
  { title: 'Date', flex: 0.75, cell: describeDay, style },
  { title: 'CN', flex: 1, cell: ({ unit }) => orDash(unit), style },
  { title: 'HM', flex: 1.1, cell: ({ hm }) => orDash(hm), style },
  { title: 'Volume', flex: 0.9, cell: describeVolume, style },
  { title: 'Jenis Pelumas', flex: 2, cell: ({ jenis_oilgrease }) => orDash(jenis_oilgrease), style },
];

/** What the signed-in employee has issued, and the way to the next issue. */
export function LubHistoryScreen() {
  const { navigate } = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const issues = useLoad(() => fetchOilGreaseHistory(nrp), [nrp], { onFailure: alertFailure, reloadsWhenLate: true });
  // A failure here is only logged, since the history can be read without storages.
  // `showStorageDialog` makes up for it by loading them again.
  const storages = useLoad(() => fetchStorages(nrp), [nrp], {
    onFailure: (failure) => console.warn('Failed to load the storages:', describeFailure(failure)),
  });
  const [isChoosing, setIsChoosing] = useState(false);
  // The dialog opens first and shows the loading through `isLoading`. Storages that have loaded
  // are not fetched again.
  function showStorageDialog() {
    setIsChoosing(true);
    if (storages.hasFailed) void storages.load(); // or nothing could be booked before the page is opened anew
  }
  return (
    <PageContainer title="Lubrication History" onBack={() => navigate('Home')}>
      <View style={styles.body}>
        <LoadedContent {...issues}>
          <Table data={issues.data} columns={columns} contentContainerStyle={styles.rows} />
        </LoadedContent>
        <FabButton color={colors.primary} aria-label="Transaksi baru" onPress={showStorageDialog}>
          <Icon name="plus" size={28} color={colors.white} />
        </FabButton>
      </View>
      <StorageDialog
        visible={isChoosing}
        storages={storages.data}
        isLoading={storages.isLoading}
        onClose={() => setIsChoosing(false)}
        onConfirm={() => navigate('Oil & Grease Transaction', { goLubHistory: issues.load })}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  rows: { paddingBottom: 72 }, // the last issue can be scrolled clear of the button
});

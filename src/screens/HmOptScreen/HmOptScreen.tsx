/*
 * Shows the operator's hours in a table whose text cells come from the describe functions,
 * followed by a column of download buttons. The records are loaded on opening, and a failure goes
 * to alertFailure. A press hands the row's path to downloadDocument, whose state and progress then
 * drive the modal beside the page.
 */
import { useMemo } from 'react';
import { type Column, DownloadModal, LoadedContent, PageContainer, Table, useLoad } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { alert, alertFailure } from '@/platform/alerts';
import { fetchHourMeters, type OperatingHoursRow } from '@/services/operation/hourMeters';
import { DocumentButton } from './DocumentButton';
import { describeDate, describeStart, describeStop, describeTotal, describeUnit } from './operatingHours';
import { useCheckDocument } from './useCheckDocument';

const style = { fontSize: 13 };

/** Wide enough for the readings of trucks, which count kilometres: 250,412.0. */
const texts: Column<OperatingHoursRow>[] = [
  { title: 'Date', flex: 1.03, cell: describeDate, style },
  { title: 'CN', flex: 1.15, cell: describeUnit, style },
  { title: 'HM Start', flex: 1.38, cell: describeStart, style },
  { title: 'HM Stop', flex: 1.38, cell: describeStop, style },
  { title: 'HM Total', flex: 0.72, cell: describeTotal, style },
];

/** The signed-in operator's hours on units, with the pre-use check that each began with. */
export function HmOptScreen() {
  const navigation = useStack();
  const records = useLoad(fetchHourMeters, [], { onFailure: alertFailure });
  const { downloadProgress, isDownloading, downloadDocument } = useCheckDocument();
  // The screen renders again with each step of the download's progress; the memo keeps the same
  // columns through that, as long as downloadDocument stays the same. The button column can't join
  // texts above, since it needs this callback from the hook.
  const columns = useMemo(
    (): typeof texts => [
      ...texts,
      { title: 'P2H', flex: 1.02, cell: (row) => <DocumentButton row={row} onPress={downloadDocument} /> },
    ],
    [downloadDocument],
  );
  return (
    <>
      <PageContainer
        title="Operating Hours"
        subtitle="View your equipment operating hours"
        onBack={() => navigation.navigate('Home')}
      >
        <LoadedContent {...records}>
          <Table data={records.data} columns={columns} />
        </LoadedContent>
      </PageContainer>
      <DownloadModal
        visible={isDownloading}
        progress={downloadProgress}
        onClose={() => alert('Modal has been closed.')}
      />
    </>
  );
}

/*
 * Lays the files of a report in a sideways row and owns the one viewer they share. A pressed tile
 * passes its url to setOpenUrl, the viewer receives it as openUrl, and closing sets it back to
 * undefined. The tiles and the viewer send the same nrp in their headers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureViewer, ScrollView, SectionHeader, Text } from '@/components/kit';
import { useApp } from '@/context';
import type { TarReportDetail } from '@/services/fin/technicalReports';
import { greys } from '@/theme/greys';
import { AttachmentItem } from './AttachmentItem';
import { useViewerHeaders } from './useViewerHeaders';

/** What was stored with the report. A photo opens over the page. */
export function Attachments({ tarDetail }: { tarDetail?: TarReportDetail }) {
  const nrp = useApp(({ userData }) => userData.nrp);
  const headers = useViewerHeaders(nrp);
  const [openUrl, setOpenUrl] = useState<string>();
  // A report that hasn't come and one without files both give an empty list, hence the same text.
  const attachments = tarDetail?.attachments ?? [];
  return (
    <View>
      <SectionHeader title="ATTACHMENT" />
      {attachments.length ? (
        <ScrollView horizontal style={styles.row} contentContainerStyle={styles.tiles}>
          {attachments.map((file, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
            <AttachmentItem key={place} {...file} onImagePress={setOpenUrl} nrp={nrp} />
          ))}
        </ScrollView>
      ) : (
        <Text style={styles.none}>No attachments available</Text>
      )}
      <PictureViewer url={openUrl} alt="Foto lampiran" headers={headers} onClose={() => setOpenUrl(undefined)} />
    </View>
  );
}

/**
 * The margin of -16 cancels the padding of the page in TarDetail, so tiles scroll to the screen's
 * edge; the inner 16 lines the first one up again.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: -16 },
  tiles: { gap: 12, paddingHorizontal: 16 },
  none: { fontSize: 14, color: greys.label },
});

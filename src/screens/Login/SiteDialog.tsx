/*
 * Lets the user pick a site from a searchable sheet. The parent owns the visibility; a choice goes
 * to the app store, and the sheet is then closed through the parent's callback.
 */
import { ListSelectionSheet } from '@/components/kit/ListSelectionSheet';
import type { SiteRecord } from '@/config/site';
import { useApp } from '@/context';
import { useSites } from '@/context/useSites';

type Props = { siteDialogVisible: boolean; hideSiteDialog: () => void };

/**
 * A site without an apiUrl gets an undefined second line instead of throwing.
 */
const toTexts = ({ name, apiUrl }: SiteRecord) => ({ primary: name, secondary: apiUrl?.publicName });
/**
 * Only the name is searched, in any letter case: "jak" finds "Jakarta". An empty search matches
 * every site.
 */
const matches = ({ name }: SiteRecord, search: string) => name.toLowerCase().includes(search.toLowerCase());

export function SiteDialog({ siteDialogVisible, hideSiteDialog }: Props) {
  const sites = useSites();
  const setSite = useApp((app) => app.setSite);
  return (
    <ListSelectionSheet
      visible={siteDialogVisible}
      onClose={hideSiteDialog}
      data={sites}
      onSelect={(_, position) => {
        // The store receives the position reported by the sheet, not the record.
        setSite(position);
        hideSiteDialog();
      }}
      title="Pilih Lokasi Kerja"
      subtitle={(count) => `${count} lokasi tersedia`}
      renderItem={toTexts}
      searchPlaceholder="Cari lokasi..."
      searchFilter={matches}
      headerIcon="map-marker"
      itemIcon="office-building"
      emptyIcon="map-marker-off"
      emptyText="Lokasi tidak ditemukan"
    />
  );
}

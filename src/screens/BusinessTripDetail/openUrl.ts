import { alert } from '@/platform/alerts';
import { links } from '@/platform/links';
import { isWebAddress } from '@/utils/webAddress';

/** Opens a document of the trip service outside the application. */
export async function openUrl(address: string) {
  if (!address) return alert('Lampiran tidak tersedia');
  const opening = isWebAddress(address) ? links.openURL(address) : Promise.reject();
  await opening.catch(() => alert('Gagal membuka tautan'));
}

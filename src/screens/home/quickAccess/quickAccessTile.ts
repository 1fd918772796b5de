/*
 * Turns a pinned id into what a quick access tile needs to draw itself and to answer a press. The
 * id finds its item in a map of the catalogue, then two tables keyed by the same ids may override
 * the colours and the label. An id that a table lacks falls back to the item's section colours or
 * full label, so a new service gets a usable tile without an entry in either.
 */
import type { TileLook } from '@/components/TileIcon';
import type { ServiceItem } from '../serviceCatalogue';

export type QuickAccessTile = TileLook & { id: string; label: string; shortLabel: string; onPress: () => void };

/** For services that shall stand out from their section, whose colours the others take. */
export const QUICK_ACCESS_COLOR_MAP: { [id: string]: { color: string; bgColor: string } } = {
  sign: { color: '#2196F3', bgColor: '#E3F2FD' },
  approval: { color: '#4CAF50', bgColor: '#E8F5E9' },
  attendance: { color: '#9C27B0', bgColor: '#F3E5F5' },
  claim: { color: '#c67bd3', bgColor: '#F3E5F5' },
  izin: { color: '#00BCD4', bgColor: '#E0F7FA' },
  safety: { color: '#FF5722', bgColor: '#FBE9E7' },
  dravik: { color: '#ff007b', bgColor: '#ffe7f2' },
  waterfall: { color: '#79a4ff', bgColor: '#c3fffc' },
  queue: { color: '#ff007b', bgColor: '#ffe7f2' },
  help: { color: '#FF6B35', bgColor: '#FFE8E0' },
};

/** For services whose name is too long for a tile. */
export const QUICK_ACCESS_SHORT_LABELS: { [id: string]: string } = {
  sos: 'SOS',
  'oil-grease': 'Oil',
  induksi: 'Induksi',
  'hourly-prod': 'Hourly',
  breakdown: 'Perbaikan',
  'start-stop-opr': 'Operasi',
  tar: 'TAR',
  sign: 'Sign',
  approval: 'Approval',
  attendance: 'Kehadiran',
  cuti: 'Cuti',
  claim: 'Claim',
  'hm-record': 'HM',
  izin: 'Izin',
  'business-trip': 'Trip',
  tta: 'TTA',
  kta: 'KTA',
  'inspeksi-k3l': 'Inspeksi',
  'observasi-k3l': 'Observasi',
  'safety-meeting': 'Meeting',
  'pekerjaan-kritis': 'Kritis',
  'wakeup-call': 'Wakeup',
  coaching: 'Coaching',
  'unit-status': 'Unit',
  'sap-achievement': 'SAP Ach',
  safety: 'Safety',
  'sap-closing': 'SAP Close',
  'dravik-device-status': 'DRAVIK Status',
  waterfall: 'Waterfall',
  queue: 'Queue',
  'hourly-prod-all': 'Hourly All',
  'equip-activity': 'Equip',
  'dokumen-k3plm': 'K3PLM',
  qcc: 'QCC',
  help: 'Bantuan',
};

/** The tile of a pinned id, out of `getServiceItemsMap`: none when the catalogue doesn't know the id. */
export function resolveTile(id: string, items: ReadonlyMap<string, ServiceItem>): QuickAccessTile | undefined {
  const item = items.get(id);
  // Pins are kept on the phone as bare ids, so one may name a service that the catalogue no longer
  // has.
  if (!item) return undefined;
  const { label, onPress, icon, iconImage, iconBackgroundColor, sectionColor, sectionBgColor } = item;
  // The pair is replaced as a whole: `claim` gets #c67bd3 on #F3E5F5, while `cuti`, absent from
  // the table, keeps the #4CAF50 on #E8F5E9 of ESS.
  const colors = QUICK_ACCESS_COLOR_MAP[id] ?? { color: sectionColor, bgColor: sectionBgColor };
  // `oil-grease` becomes Oil; `dar` has no short form and keeps its label.
  const shortLabel = QUICK_ACCESS_SHORT_LABELS[id] ?? label;
  return { id, label, shortLabel, onPress, icon, iconImage, iconBackgroundColor, ...colors };
}

import type { GlyphName, MenuItem } from '@/components/kit';
import type { LeaveHistoryItem } from '@/services/ess/leave';
import { tailwindColors } from '@/theme/tailwindColors';
import { hexToRgba } from '@/utils/color';
import { toTanggal } from '@/utils/FormatDate';

const { harleyOrange, blue, green, grey } = tailwindColors;

const statuses = new Map<string, [icon: GlyphName, color: string]>([
  ['Rejected', ['close-thick', harleyOrange]],
  ['Approved', ['check-bold', blue]],
  ['Confirmed', ['check-bold', green]],
]);

export type LeaveRow = MenuItem & { leaveId: string };

/** What the list says of one application. */
export function toLeaveRow({ id, tanggal_berangkat, tanggal_kembali, status }: LeaveHistoryItem): LeaveRow {
  const [icon, iconColor] = statuses.get(status) ?? ['help', grey];
  const description = `${toTanggal(tanggal_berangkat)} s/d ${toTanggal(tanggal_kembali)}`;
  return {
    leaveId: id,
    label: id,
    description,
    name: `${id} ${description} ${status}`,
    icon,
    iconColor,
    iconBackgroundColor: hexToRgba(iconColor, 0.15),
    show: true,
  };
}

import type { PickedFile } from '@/platform/types';
import type { HazardFollowUp, HazardFollowUpItem } from '@/services/approval/hazardFollowUps';

/** What can have become of a hazard, with the site's codes. */
export const statuses = [
  { id: 0, name: 'Progress', code: 1 },
  { id: 1, name: 'Closed', code: 3 },
] as const;

export type FollowUpEntries = { action: string; status?: (typeof statuses)[number]; image?: PickedFile };

/** What goes up; nothing while anything is missing. */
export function toFollowUp(
  report: HazardFollowUpItem | undefined,
  { action, status, image }: FollowUpEntries,
): HazardFollowUp | undefined {
  if (!report || !action || !status || !image) return;
  return {
    id: report.id,
    p_perbaikan: action,
    p_status: status.code,
    p_ft_perbaikan: image,
    hazard: report.hazard_type,
  };
}

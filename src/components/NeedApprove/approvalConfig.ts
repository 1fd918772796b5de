/*
 * Lists the kinds of approval as data, so that NeedApprove can filter, draw and open them without
 * a branch for each. A new entry is enough for a new tile, provided its key has a count and its
 * screen is a known route. The closing `as const satisfies` checks the entries against
 * ApprovalKind yet keeps their literal types, from which NeedApprove derives the screens it may
 * open.
 */
import type { ApprovalCounts } from '@/services/approval/counts';
import type { GlyphName } from '../kit/Icon';

type ApprovalKind = {
  /**
   * Looks up the count and is the tile's React key as well, so no two entries may share one.
   */
  key: keyof ApprovalCounts;
  label: string;
  icon: GlyphName;
  color: string;
  bgColor: string;
  screen: keyof ReactNavigation.RootParamList;
};

/** Every kind of approval with the page that decides it, in the order of the tiles. */
export const approvalConfig = [
  { key: 'absen', label: 'Absen', icon: 'calendar-check', color: '#4CAF50', bgColor: '#E8F5E9', screen: 'Approval' },
  { key: 'p2h', label: 'P2H', icon: 'clipboard-check', color: '#2196F3', bgColor: '#E3F2FD', screen: 'ApprovalP2h' },
  { key: 'nilai', label: 'Penilaian', icon: 'star', color: '#FF9800', bgColor: '#FFF3E0', screen: 'ApprovalPenilaian' },
  { key: 'cuti', label: 'Cuti', icon: 'beach', color: '#9C27B0', bgColor: '#F3E5F5', screen: 'ApprovalCuti' },
  {
    key: 'izin',
    label: 'Izin',
    icon: 'card-account-details',
    color: '#00BCD4',
    bgColor: '#E0F7FA',
    screen: 'ApprovalIzin',
  },
  { key: 'hazard', label: 'Hazard', icon: 'alert', color: '#F44336', bgColor: '#FFEBEE', screen: 'ApprovalHazard' },
  { key: 'dar', label: 'DAR', icon: 'file-document', color: '#3F51B5', bgColor: '#E8EAF6', screen: 'ApprovalDar' },
  { key: 'sk', label: 'SK', icon: 'file-certificate', color: '#009688', bgColor: '#E0F2F1', screen: 'ApprovalSk' },
  { key: 'rkb', label: 'RKB', icon: 'briefcase', color: '#795548', bgColor: '#EFEBE9', screen: 'ApprovalRkb' },
  {
    key: 'rkbApproval',
    label: 'List RKB',
    icon: 'format-list-bulleted',
    color: '#607D8B',
    bgColor: '#ECEFF1',
    screen: 'ListRkb',
  },
  { key: 'tar', label: 'TAR', icon: 'clipboard-text', color: '#E91E63', bgColor: '#FCE4EC', screen: 'ApprovalTar' },
] as const satisfies ApprovalKind[];

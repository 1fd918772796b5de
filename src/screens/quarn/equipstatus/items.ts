import type { UnitActivityRecord } from '@/services/quarn/equipmentActivity';
import { textOf, textsOf } from '@/utils/reply';

export type EquipStatusItem = ReturnType<typeof toItem>;

function markOf({ last_bd, opr_status }: UnitActivityRecord) {
  if (last_bd != null) return 'BD';
  return opr_status === 0 ? 'STB' : '';
}

const activityOf = (activity: unknown, subActivity: unknown) =>
  subActivity == null ? '' : `${textOf(activity)} ${textOf(subActivity)}`;

/** What the board tells of a unit. Numbers that come as texts don't count. */
export function toItem(unit: UnitActivityRecord, id: number) {
  const act_id = textOf(unit.abc_id_by_unit);
  return {
    /** Its place in the site's list. */
    id,
    ...textsOf(unit, ['nrp', 'nama', 'cn', 'type']),
    p2h: unit.is_p2h === 1 ? 'OK' : 'NOT OK',
    act_id,
    /** The group of the activity. */
    general_id: act_id.slice(0, 2),
    bd: markOf(unit),
    /** The operator does something else than dispatch believes. */
    fault: textOf(unit.abc_id_by_operator) !== act_id,
    activity_opt: activityOf(unit.abc_activity_by_operator, unit.abc_sub_activity_by_operator),
    activity_quarn: activityOf(unit.abc_activity_by_unit, unit.abc_sub_activity_by_unit),
  };
}

/** For whoever can't see a unit's colours. */
export const spokenName = ({ cn, bd, fault }: EquipStatusItem) =>
  [cn || 'Unit', { BD: 'breakdown', STB: 'standby', '': '' }[bd], fault && 'aktivitas operator tidak sesuai']
    .filter(Boolean)
    .join(', ');

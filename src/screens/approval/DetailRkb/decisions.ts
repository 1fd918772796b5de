import type { RkbItem, RkbItemDecision } from '@/services/approval/goodsRequests';

const approverLevels = ['SM', 'SH', 'DH', 'DVH'];

/** Whoever comes to a request as anybody else may only read it. */
export const isApprover = (level: string) => approverLevels.includes(level);

const everyChoice = ['Pending', 'Approved', 'Rejected'] as const;
/** What has been put off once is decided now. */
const finalChoices = ['Approved', 'Rejected'] as const;
const noChoice = [] as const;

export type Choice = (typeof everyChoice)[number];

/** What an approver of this level can say to an item of this status. */
export function choicesOf(level: string, status: unknown): readonly Choice[] {
  if (!isApprover(level)) return noChoice;
  if (status === `Waiting Approval ${level}`) return everyChoice;
  const canPutOff = level === 'SH' || level === 'SM';
  return canPutOff && status === `Pending ${level}` ? finalChoices : noChoice;
}

const newDecision = (id_item: RkbItem['id'], kuantitas: unknown, alasan: string, status: string): RkbItemDecision => ({
  id: crypto.randomUUID(),
  id_item,
  kuantitas,
  alasan,
  status,
});

/** Items that are not the approver's to decide are sent as well. */
export const firstDecisions = (items: RkbItem[]) =>
  items.map(({ id, kuantitas }) => newDecision(id, kuantitas, '-', 'Pending'));

/** Takes a choice or a reason into the decision on one of the items, or begins one. */
export function decide(
  decisions: RkbItemDecision[],
  items: RkbItem[],
  id_item: RkbItem['id'],
  change: Partial<Pick<RkbItemDecision, 'alasan' | 'status'>>,
) {
  const known = decisions.find((decision) => decision.id_item === id_item);
  if (known) return decisions.map((decision) => (decision === known ? { ...decision, ...change } : decision));
  const { kuantitas } = items.find(({ id }) => id === id_item) ?? {};
  return [...decisions, { ...newDecision(id_item, kuantitas, '', ''), ...change }];
}

import type { PickedFile } from '@/platform/types';
import type { ReimbursementApprover, ReimbursementSubmission } from '@/services/ess/reimbursement';
import { failureText, refusalOf } from '@/utils/failure';
import { isRecord, recordIn, textOf } from '@/utils/reply';

export type ReimbursementItem = {
  /** Tells it from the others while the form is open. */
  id: number;
  itemName: string;
  /** Digits alone. */
  amount: string;
  description: string;
  /** 2026-03-02, or "". */
  date: string;
  attachment?: PickedFile;
};

export const MOST_ITEMS = 20;

let count = 0;
export const emptyItem = (): ReimbursementItem => ({
  id: ++count,
  itemName: '',
  amount: '',
  description: '',
  date: '',
});

export const totalOf = (items: ReimbursementItem[]) => items.reduce((sum, { amount }) => sum + Number(amount), 0);

export type ReimbursementEntries = {
  title: string;
  bankName: string;
  accountNumber: string;
  items: ReimbursementItem[];
  /** In the order in which they decide. */
  approvers: ReimbursementApprover[];
};

/** The entry of a form, or that of one item. */
export type Entry = 'title' | 'items' | 'approvers' | `${'itemName' | 'amount'} ${ReimbursementItem['id']}`;

/** The first thing that is missing, for a draft as well; nothing when all is there. */
export function validate({
  title,
  items,
  approvers,
}: ReimbursementEntries): { entry: Entry; text: string } | undefined {
  if (!title.trim()) return { entry: 'title', text: 'Judul reimbursement wajib diisi' };
  if (items.length === 0) return { entry: 'items', text: 'Minimal 1 item' };
  for (const [position, { id, itemName, amount }] of items.entries()) {
    const n = position + 1;
    if (!itemName.trim()) return { entry: `itemName ${id}`, text: `Nama item #${n} wajib diisi` };
    if (!(Number(amount) > 0)) return { entry: `amount ${id}`, text: `Jumlah item #${n} harus lebih dari 0` };
  }
  if (approvers.length === 0) return { entry: 'approvers', text: 'Minimal 1 PIC approval' };
}

export const toSubmission = (
  { title, bankName, accountNumber, items, approvers }: ReimbursementEntries,
  { nrp, nama }: { nrp: string; nama: string },
  isDraft: boolean,
): ReimbursementSubmission => ({
  nrp,
  fullName: nama,
  title: title.trim(),
  items: items.map(({ itemName, amount, description, date }) => ({
    itemName: itemName.trim(),
    amount: Number(amount),
    description: description.trim(),
    date,
  })),
  itemAttachments: items.map(({ attachment }) => attachment),
  approvalConfigIds: approvers.map(({ id }) => id),
  bankName,
  accountNumber,
  isDraft,
});

/** Why the service has refused, in its own words where it gives any. */
export function reasonOf(failure: unknown) {
  const { data } = recordIn(failure);
  const { errors } = recordIn(data);
  const fromList = Array.isArray(errors)
    ? errors.map((one) => textOf(isRecord(one) ? one.message : one)).filter(Boolean)
    : [];
  return refusalOf(failure) || fromList.join(', ') || failureText(failure, 'Gagal mengirim reimbursement');
}

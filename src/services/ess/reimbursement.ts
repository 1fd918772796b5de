import { settings } from '@/config/settings';
import type { PickedFile } from '@/platform/types';
import { idOf, listOf, type Reply, recordIn, recordOf, textsOf } from '@/utils/reply';
import { http } from '../http';
import { asMultipart, type Parts, toMultipart } from '../multipart';

/** The banks to which money is paid. */
export const BANK_LIST = [
  'BCA',
  'BNI',
  'BRI',
  'Bank Mandiri',
  'BSI',
  'CIMB Niaga',
  'Bank Danamon',
  'Bank Permata',
  'OCBC NISP',
  'Bank Mega',
  'Bank BTN',
  'Bank Jago',
  'Bank Neo Commerce',
  'SeaBank',
  'Bank Muamalat',
  'Maybank Indonesia',
];

const service = `${settings.reimbursement.root}/reimbursement-service`;

let organizationId = settings.reimbursement.organizationId;
export const getReimbursementOrganizationId = () => organizationId;

/** Names the employee's organisation in the requests from now on; without one, that of the settings. */
export function setReimbursementOrganizationId(id?: string) {
  organizationId = id || settings.reimbursement.organizationId;
}

/** The service knows the caller by these alone. */
const headersOf = (userId: string) => ({ 'X-Organization-Id': organizationId, 'X-User-Id': userId });

/** An expense that somebody has asked to be paid back. */
export type ReimbursementRequest = ReturnType<typeof toRequest>;

const toRequest = (row: Reply) => ({
  ...textsOf(row, [
    'id',
    'fullName',
    'nrp',
    'status', // DRAFT, SUBMITTED, …
    'title',
    'createdAt', // the moment
  ]),
  totalReimbursement: Number(row.totalReimbursement) || 0,
  itemCount: Number(row.itemCount) || 0,
});

type Search = { page?: number; perPage?: number; status?: string; search?: string };

/** The employee's own requests, in `data` of the service's reply. */
export async function fetchMyReimbursements(
  userId: string,
  nrp: string,
  { page = 1, perPage = 20, status, search }: Search = {},
) {
  const params = { page, perPage, nrp, status: status || undefined, search: search || undefined };
  const reply = await http.get(`${service}/reimbursements`, { params, headers: headersOf(userId), timeout: 30_000 });
  const body = recordOf(reply.data || {});
  const own = listOf(body.data ?? []).filter((row) => row.nrp === String(nrp));
  return { ...body, data: own.map(toRequest) };
}

/** Somebody who can approve a request. */
export type ReimbursementApprover = ReturnType<typeof toApprover>;

const toApprover = ({ id, ...approver }: Reply) => ({
  /** Goes back as it came. */
  id: idOf(id),
  ...textsOf(approver, ['approverName', 'approverPosition', 'approverEmail']),
});

export async function fetchApprovalConfigs(userId: string) {
  const reply = await http.get(`${service}/approval-config`, { headers: headersOf(userId), timeout: 30_000 });
  const { data } = recordIn(reply.data);
  return listOf(data ?? []).map(toApprover);
}

export type ReimbursementSubmission = {
  nrp: string;
  fullName: string;
  title: string;
  items: { itemName: string; amount: number | string; description?: string; date?: string }[];
  /** Who decides, one after the other. */
  approvalConfigIds: ReimbursementApprover['id'][];
  /** Kept for later, and not yet sent to anybody. */
  isDraft?: boolean;
  bankName?: string;
  accountNumber?: string;
  /** At the place of its item. */
  itemAttachments?: (Partial<PickedFile> | undefined)[];
  /** For the whole request. */
  reimbursementAttachment?: Partial<PickedFile>;
};

const ANY_TYPE = 'application/octet-stream';

/** The parts in their order. What is optional and empty stays out. */
function toParts({ items, itemAttachments = [], reimbursementAttachment, ...request }: ReimbursementSubmission) {
  const files = items.flatMap(({ itemName }, place) => {
    const { uri, name, type } = itemAttachments[place] ?? {};
    if (!uri) return [];
    const file = { uri, name: name || `item-${place}.jpg`, type: type || ANY_TYPE };
    return [{ file, label: itemName || `Item ${place + 1}`, place }];
  });
  const sent = items.map(({ itemName, amount, description, date }) => ({
    itemName,
    amount: Number(amount) || 0,
    description: description || undefined,
    date: date || undefined,
  }));
  const { uri, name, type } = reimbursementAttachment ?? {};
  return [
    ['nrp', request.nrp],
    ['fullName', request.fullName],
    ['title', request.title],
    ['items', JSON.stringify(sent)],
    ['approvalConfigIds', JSON.stringify(request.approvalConfigIds)],
    request.isDraft !== undefined && ['isDraft', request.isDraft],
    request.bankName && ['bankName', request.bankName],
    request.accountNumber && ['accountNumber', request.accountNumber],
    ...files.map(({ file }) => ['attachments', file]),
    files.length > 0 && ['attachmentLabels', JSON.stringify(files.map(({ label }) => label))],
    files.length > 0 && ['attachmentMap', JSON.stringify(files.map(({ place }) => place))],
    uri && ['reimbursementAttachment', { uri, name: name || 'attachment.pdf', type: type || ANY_TYPE }],
  ].filter(Boolean) as Extract<Parts, unknown[]>;
}

export async function createReimbursement(userId: string, submission: ReimbursementSubmission) {
  const headers = { ...headersOf(userId), ...asMultipart.headers };
  return http.post(`${service}/reimbursements`, await toMultipart(toParts(submission)), { headers, timeout: 60_000 });
}

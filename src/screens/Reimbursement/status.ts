/**
 * Maps the status codes of a reimbursement request to a label and a pair of colours. Statuses of
 * similar standing share a pair, and an unknown code falls back to the draft badge.
 */
type Badge = { label: string; bg: string; color: string };

const amber = { bg: '#FEF3C7', color: '#92400E' };
const green = { bg: '#D1FAE5', color: '#065F46' };
const DRAFT = { label: 'Draft', bg: '#E5E7EB', color: '#374151' };

/**
 * A Map finds only its own keys, whereas a plain object would also answer to inherited names such
 * as "constructor".
 */
export const REIMBURSEMENT_STATUS_META = new Map<string, Badge>(
  Object.entries({
    DRAFT,
    SUBMITTED: { label: 'Submitted', bg: '#DBEAFE', color: '#1D4ED8' },
    IN_REVIEW: { label: 'In Review', ...amber },
    APPROVED: { label: 'Approved', ...green },
    REJECTED: { label: 'Rejected', bg: '#FEE2E2', color: '#B91C1C' },
    REVISION: { label: 'Revision', ...amber },
    ON_PROCESSED: { label: 'On Process', bg: '#E0E7FF', color: '#4338CA' },
    PAID: { label: 'Paid', ...green },
  }),
);

/** The badge of a request; what the service has no word for is a draft. */
export const badgeOf = (status: string) => REIMBURSEMENT_STATUS_META.get(status) ?? DRAFT;

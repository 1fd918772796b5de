import type { GlyphName } from '@/components/kit';
import type { Reply } from '@/utils/reply';

/** What is said to a row; the site knows these codes. */
export const APPROVED = 1;
export const REJECTED = 2;
export const DEFERRED = 3;
export type Code = typeof APPROVED | typeof REJECTED | typeof DEFERRED;

/** Without a code nothing is chosen. The reason is a text, or what the site has sent in its place. */
export type Choice = { code?: Code; reason: unknown };

type Cell = {
  /** Above all rows. */
  title?: string;
  /** Its share of the width. */
  flex?: number;
  /** A line, or one with a smaller one under it. Without it, the page draws something of its own. */
  text?: (row: Reply) => string | readonly [string, string];
  icon?: GlyphName;
  isFramed?: boolean;
};

/** One kind of approval: what its rows show, what can be said to them, and how that goes up. */
export type BatchKind = {
  title: string;
  /** The header. An older one has a bar, the oldest scrolls with the rows. */
  header?: 'bar' | 'oldest';
  list: string;
  send: string;

  /** Who asks, and what he is. */
  who?: (row: Reply, position: number) => readonly [string, string];
  cells: readonly Cell[];
  details?: (row: Reply, choice: Choice) => readonly (readonly [caption: string, text: string])[];

  decisionLabel: string;
  approveLabel?: string;
  /** Approving an approved row takes that back. */
  approvalToggles?: boolean;
  /** The reason that a row brings along. It outlives every choice but a rejection. */
  ownReason?: (row: Reply) => unknown;
  /** Under a rejected row. */
  reasonLine?: (reason: string) => string;
  /** Each with the text that is sent, where that is another. */
  reasons: readonly (readonly [label: string, stored?: string])[];
  /** "Ok" under the reasons doesn't take the row's last one. */
  forgetsReason?: boolean;
  pickFirst?: string;

  question?: string;
  okLabel?: string;
  /** When the question closes after its "Ok": with a success or a failure, at once, or never. */
  questionCloses?: 'at once' | 'never';
  /** How a success shows, if not in a dialog with a button. */
  success?: { delay?: number; duration?: number } | 'alert';
  /** To the home page, past what lies between. */
  leadsHome?: boolean;

  toDecision: (row: Reply, choice: Choice, approver: string) => Reply;
};

export const firstChoice = ({ ownReason }: BatchKind, row: Reply): Choice => ({
  code: DEFERRED,
  reason: ownReason ? ownReason(row) : '',
});

/** What a press on one of the three answers makes of a row's choice. */
export function choose({ approvalToggles, ownReason }: BatchKind, last: Choice, code: Code): Choice {
  if (code === REJECTED) return { code, reason: '' };
  const isTakenBack = approvalToggles && code === APPROVED && last.code === APPROVED;
  return { code: isTakenBack ? undefined : code, reason: ownReason ? last.reason : '' };
}

/** All that is sent: every row in its order, the deferred ones too. Nothing while a row is without an answer. */
export const toDecisions = ({ toDecision }: BatchKind, rows: Reply[], choices: Choice[], approver: string) =>
  choices.every(({ code }) => code)
    ? rows.map((row, position) => toDecision(row, choices[position] as Choice, approver))
    : undefined;

/** The row as it came, with the answer. Which page it was made for is never sent back. */
export function wholeRow({ component_name, ...row }: Reply, { code, reason }: Choice, approver: string): Reply {
  return { ...row, isReject: code, remark: reason, approver };
}

/** The reason of a rejection, beside a `pesan` that says the same whatever is decided. */
export const reasonOf = ({ code, reason }: Choice) => (code === REJECTED ? { remark: reason } : {});

import type { SapHistoryItem } from '@/components/kit';
// What the kinds of safety report are made of. A kind is a definition, without React: see `kinds`.
import type { PickedFile } from '@/platform/types';
import type { ChecklistRow } from '@/utils/checklist';
import { listOf, type Reply } from '@/utils/reply';
import { type ServerOption, toServerOptions } from '@/utils/serverOption';

/** One of the server's list that has the field's name. */
export const choice = (
  label: string,
  codeKey: string,
  nameKey: string | ((record: Reply) => string),
  tallFrom = 16,
) => ({
  kind: 'choice' as const,
  label,
  codeKey,
  nameKey,
  /** How many letters a name has that needs the tall box. */
  tallFrom,
});

type TextOptions = {
  /** What the empty field says, if not its label. */
  placeholder?: string;
  isMultiline?: boolean;
  /** The label stands over the field from the start. */
  isCaptioned?: boolean;
  /** The entries without which it doesn't show. */
  after?: string[];
};
export const text = (label: string, options: TextOptions = {}) => ({ kind: 'text' as const, label, ...options });

/** A number, beside its label. */
export const count = (label: string, placeholder: string) => ({ kind: 'count' as const, label, placeholder });

export const radios = (label: string, options: string[]) => ({ kind: 'radios' as const, label, options });

/** Any of these. What was never touched is neither ticked nor unticked. */
export const ticks = <Name extends string>(label: string, options: Record<Name, string>) => ({
  kind: 'ticks' as const,
  label,
  options,
});

type ChecklistOptions = {
  /** The choice on which the questions depend. */
  of: string;
  /** Where the site has them. */
  path: string;
  /** The caption over each question, and those of what else is read there. */
  captions: Record<string, string>;
  /** Under which name the answer goes back. */
  verdict: string;
  verdictLabel: string;
  /** As they are read. They go back without the spaces around them. */
  answers: string[];
  /** Each question wants a hazard code too. */
  hasHazard?: boolean;
  /** What of it stands in capitals. */
  inCapitals?: string;
};
export const checklist = (options: ChecklistOptions) => ({ kind: 'checklist' as const, ...options });

export type Field =
  | ReturnType<typeof choice | typeof text | typeof count | typeof radios | typeof checklist>
  | ReturnType<typeof ticks<string>>;
export type FieldOf<Kind extends Field['kind']> = Extract<Field, { kind: Kind }>;

/** A question with its answer, code and remark. */
export type Question = ChecklistRow<Record<string, string | null>>;

type Given<Of> = Of extends { kind: 'choice' }
  ? ServerOption
  : Of extends { kind: 'checklist' }
    ? Question[]
    : Of extends { kind: 'ticks'; options: infer Options }
      ? { [Name in keyof Options]?: boolean }
      : string;

/** What has been entered so far. What was never touched isn't there. */
type Entries<Fields> = { [Name in keyof Fields]?: Given<Fields[Name]> } & { photo?: PickedFile };

/** Once a report can be sent, its choices are all there. */
type Complete<Fields> = {
  [Name in keyof Fields]:
    | Given<Fields[Name]>
    | (Fields[Name] extends { kind: 'choice' | 'checklist' } ? never : undefined);
} & { photo: PickedFile };

type Sender = {
  nrp: string;
  dept: string;
  now: Date;
  /** Of now: 2024-03-09. */
  tanggal: string;
};

type Common<Fields> = {
  title: string;
  /** Where the site has the lists of the form, and where it takes the report. */
  form: string;
  path: string;
  /** Asks on the network that the user has chosen, not over the internet. */
  isOnChosenNetwork?: boolean;
  fields: Fields;
  /** Has to come with the lists, although nothing shows it. */
  alsoNeeds?: string;
  /** Otherwise the photo comes after the fields. */
  beginsWithPhoto?: boolean;
  /** The camera's photo is half as high as others, or as large as the camera makes it. */
  photoSize?: 'low' | 'any';
  sendLabel: string;
  success: string;
  history: {
    title: string;
    subtitle: string;
    path: string;
    /** The page of the form. */
    opens: keyof ReactNavigation.RootParamList;
    /** Which of the server's fields tells what; "" for nothing. */
    fields: Partial<Record<Exclude<keyof SapHistoryItem, 'id' | 'foto'>, string>>;
    showStatus?: boolean;
    /** The figures of the home page stay as they are, and so does the list until the page is opened again. */
    staysAsItIs?: boolean;
    failureText?: string;
  };
};

type Definition<Fields, Ready = Entries<Fields>, Whole = Complete<Fields>> = Common<Fields> & {
  /** Whether it can be sent, given a photo. */
  isReady: (entries: Ready) => unknown;
  /** The parts that go up, in their order. */
  toParts: (entries: Whole, sender: Sender) => Record<string, unknown>;
};

/** The entries of a report of whatever kind. */
export type Values = { photo?: PickedFile; [name: string]: unknown };
export type Report = Definition<Record<string, Field>, Values, Values>;

/** Checks the definition against its own fields. */
export const defineReport = <Fields extends Record<string, Field>>(definition: Definition<Fields>) =>
  definition as unknown as Report;

/** The code as the site takes some of them: a text in double quotes. */
export const quoted = (value: unknown) => JSON.stringify(value ?? null);

/** The choices of each list. A reply without one of them is a failure. */
export function toLists({ fields, alsoNeeds }: Report, reply: Reply): Record<string, ServerOption[]> {
  if (alsoNeeds) listOf(reply[alsoNeeds]);
  return Object.fromEntries(
    Object.entries(fields).flatMap(([name, field]) =>
      field.kind === 'choice' ? [[name, toChoices(reply[name], field)]] : [],
    ),
  );
}

function toChoices(list: unknown, { codeKey, nameKey }: FieldOf<'choice'>) {
  if (typeof nameKey === 'string') return toServerOptions(list, codeKey, nameKey);
  return toServerOptions(list, codeKey, codeKey).map((option) => ({ ...option, name: nameKey(option.record) }));
}

/** Whether an entry has been made. Of a checklist nothing may be missing but remarks. */
function isThere({ fields }: Report, name: string, entry: unknown) {
  const field = fields[name];
  if (field?.kind !== 'checklist') return Boolean(entry);
  const { verdict, hasHazard } = field;
  return (
    Array.isArray(entry) && entry.every(({ answer }: Question) => answer[verdict] && (answer.hazard || !hasHazard))
  );
}

/** A field that waits for other entries shows once they are there. */
export function isShown(report: Report, name: string, entries: Values) {
  const field = report.fields[name];
  return field?.kind !== 'text' || (field.after ?? []).every((other) => isThere(report, other, entries[other]));
}

/** What a kind needs, and always a photo and a whole checklist. */
export const canSend = (report: Report, entries: Values) =>
  Boolean(entries.photo && report.isReady(entries)) &&
  Object.entries(report.fields).every(
    ([name, { kind }]) => kind !== 'checklist' || isThere(report, name, entries[name]),
  );

export const toHistoryItem = ({ history }: Report, row: Reply): SapHistoryItem => ({
  id: row.id,
  foto: row.foto_evidance,
  ...Object.fromEntries(Object.entries(history.fields).map(([field, key]) => [field, key && row[key]])),
});

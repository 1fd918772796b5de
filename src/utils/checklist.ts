import { listOf, type Reply } from './reply';

/** A row of a server's checklist, with the answer that it takes. */
export type ChecklistRow<Answer extends object> = {
  /** The server's own fields. They go back as they came. */
  record: Reply;
  /** What is asked. */
  name: string;
  answer: Answer;
};

/** The rows of a server's list, each with the same answer to begin with. */
export const toChecklist = <Answer extends object>(list: unknown, answer: Answer): ChecklistRow<Answer>[] =>
  listOf(list).map((record) => ({ record, name: String(record.component_name ?? ''), answer }));

/** All answers as one JSON text: the server's fields in their order, but for what is only read, and then the answer's. */
export const toAnswerText = (rows: ChecklistRow<object>[]) =>
  JSON.stringify(rows.map(({ record: { component_name: _, ...record }, answer }) => ({ ...record, ...answer })));

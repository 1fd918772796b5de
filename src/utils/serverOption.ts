import { listOf, type Reply } from './reply';

/** A choice that a server offers. */
export type ServerOption = {
  /** Its position in the server's list. */
  id: number;
  /** What is sent back, as it came. */
  code: unknown;
  /** What is read. */
  name: string;
  /** All that the server has told of it. */
  record: Reply;
};

/** The choices of a server's list whose records keep the code and the name under these keys. */
export const toServerOptions = (list: unknown, codeKey: string, nameKey: string): ServerOption[] =>
  listOf(list).map((record, id) => ({ id, code: record[codeKey], name: String(record[nameKey] ?? ''), record }));

/** Finds a text in the name or the code. */
export const matchesOption = ({ name, code }: ServerOption, search: string) =>
  [name, String(code ?? '')].some((text) => text.toLowerCase().includes(search.toLowerCase()));

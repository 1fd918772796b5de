import type MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { listOf } from '@/utils/reply';
import type { GlyphName } from '../kit/Icon';

export type PickerOption = {
  name?: string | null;
  description?: string | null;
  /** What a choice results in; without one it is the name. */
  value?: string | null;
  id?: number | string;
  mIcon?: ComponentProps<typeof MaterialIcons>['name'];
  mcIcon?: GlyphName;
};

/** A choice that a server offers: its position in the server's list, what is sent back as it came, and what is read. */
export type ServerOption = PickerOption & { id: number; code: unknown; name: string };

/** The choices of a server's list whose records keep the code and the name under these keys. */
export const toServerOptions = (list: unknown, codeKey: string, nameKey: string): ServerOption[] =>
  listOf(list).map((entry, id) => ({ id, code: entry[codeKey], name: String(entry[nameKey] ?? '') }));

/** Finds a text in the name or the code. */
export const matchesOption = ({ name, code }: ServerOption, search: string) =>
  [name, String(code ?? '')].some((text) => text.toLowerCase().includes(search.toLowerCase()));

/** Searches the names only. */
export function searchOptions<Option extends PickerOption>(options: readonly Option[], search: string) {
  const wanted = search.toUpperCase();
  return options.filter(({ name }) =>
    String(name ?? '')
      .toUpperCase()
      .includes(wanted),
  );
}

type Flags = { useIndexReturn?: boolean; isSearchable?: boolean };

/** A search moves the rows, so a searchable list tells the option's own `id` in place of the row's position. */
export function resultOf({ id, value, name }: PickerOption, position: number, { useIndexReturn, isSearchable }: Flags) {
  if (!useIndexReturn) return value || name || '';
  return isSearchable ? id : position;
}

/** The first option speaks for all, so that opening a long list costs nothing. */
export const hasGlyphs = (options: readonly PickerOption[] = []) => Boolean(options[0]?.mIcon || options[0]?.mcIcon);

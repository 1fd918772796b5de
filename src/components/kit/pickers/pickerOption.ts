import type MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import type { GlyphName } from '../Icon';

export type PickerOption = {
  name?: string | null;
  description?: string | null;
  /** What a choice results in; without one it is the name. */
  value?: string | null;
  id?: number | string;
  mIcon?: ComponentProps<typeof MaterialIcons>['name'];
  mcIcon?: GlyphName;
};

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

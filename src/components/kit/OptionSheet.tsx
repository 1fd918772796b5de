import type { ColorValue } from 'react-native';
import { matchesOption, type ServerOption } from '@/utils/serverOption';
import type { GlyphName } from './Icon';
import { ListSelectionSheet, type SheetItemText } from './ListSelectionSheet';

type Props = {
  visible: boolean;
  onClose: () => void;
  options: readonly ServerOption[];
  /** Gets the place in the whole list, whatever the search has left. The caller closes the sheet. */
  onSelect: (option: ServerOption, index: number) => void;
  title: string;
  isSearchable?: boolean;
  /** What is offered: "lokasi". */
  noun?: string;
  /** What one looks for there, if that is called otherwise. */
  sought?: string;
  /** How an option reads, if not by its name alone. */
  renderItem?: (option: ServerOption) => SheetItemText;
  /** Otherwise a search looks through names and codes. */
  searchFilter?: (option: ServerOption, search: string) => boolean;
  icon?: GlyphName;
  itemIcon?: GlyphName;
  color?: ColorValue;
  backgroundColor?: ColorValue;
  emptyText?: string;
};

const toRow = ({ name }: ServerOption) => ({ primary: name });

/** One choice of a server's list. */
export const OptionSheet = ({
  options,
  noun = 'pilihan',
  sought = noun,
  renderItem = toRow,
  searchFilter = matchesOption,
  icon = 'format-list-bulleted',
  itemIcon = icon,
  color,
  backgroundColor,
  ...sheet
}: Props) => (
  <ListSelectionSheet
    {...sheet}
    data={options}
    renderItem={renderItem}
    subtitle={(count) => `${count} ${noun} tersedia`}
    searchPlaceholder={`Cari ${sought}...`}
    searchFilter={searchFilter}
    headerIcon={icon}
    headerIconColor={color}
    headerIconBackgroundColor={backgroundColor}
    itemIcon={itemIcon}
    itemIconColor={color}
    itemIconBackgroundColor={backgroundColor}
  />
);

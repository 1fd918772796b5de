import type { ColorValue } from 'react-native';
import { matchesOption, type ServerOption } from '@/utils/serverOption';
import type { GlyphName } from './Icon';
import { ListSelectionSheet } from './ListSelectionSheet';

type Props = {
  visible: boolean;
  onClose: () => void;
  options: readonly ServerOption[];
  /** Gets the place in the whole list, whatever the search has left. The caller closes the sheet. */
  onSelect: (option: ServerOption, index: number) => void;
  title: string;
  /** What is offered: "lokasi". */
  noun?: string;
  icon?: GlyphName;
  itemIcon?: GlyphName;
  color?: ColorValue;
  backgroundColor?: ColorValue;
  emptyText?: string;
};

const toRow = ({ name }: ServerOption) => ({ primary: name });

/** One choice of a server's list, by name. */
export const OptionSheet = ({
  options,
  noun = 'pilihan',
  icon = 'format-list-bulleted',
  itemIcon = icon,
  color,
  backgroundColor,
  ...sheet
}: Props) => (
  <ListSelectionSheet
    {...sheet}
    data={options}
    renderItem={toRow}
    subtitle={(count) => `${count} ${noun} tersedia`}
    searchPlaceholder={`Cari ${noun}...`}
    searchFilter={matchesOption}
    headerIcon={icon}
    headerIconColor={color}
    headerIconBackgroundColor={backgroundColor}
    itemIcon={itemIcon}
    itemIconColor={color}
    itemIconBackgroundColor={backgroundColor}
  />
);

/*
 * Finds and draws the icon for a unit's type code. Each entry of the list joins a name and the
 * codes it serves to a function that draws its outline at a given size and colour. `EquipmentIcon`
 * goes through the list in order and calls that function on the first entry that has the code.
 */
import type { ColorValue } from 'react-native';
import { Path, Svg } from 'react-native-svg';

/**
 * `outline` is path data for a square of 24 by 24, and `types` holds whole codes, several of which
 * may share an icon, as 'EE' and 'EX' do.
 */
const iconOf = (name: string, types: readonly string[], outline: string) => ({
  name,
  types,
  // The view box scales the outline to `size`: at 35, one unit of the path becomes about 1.46.
  // With `evenodd`, a shape inside another stays open whichever way it is drawn, which keeps cabin
  // windows visible. The icon is hidden from screen readers, so the caller has to name the type.
  svg: (size: number, color: ColorValue) => (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Path d={outline} fill={color} fillRule="evenodd" />
    </Svg>
  ),
});

/** What stands for each type of unit. */
export const EQUIPMENT_ICONS = [
  iconOf(
    'HD785',
    ['HD', 'HS'],
    'M.5 7H13l2-3.5h8.5v2h-6.8L14 13.5H4ZM17.2 6.7h4.3V11h1.8v5.5H22a4.5 4.5 0 0 0-8 0h-4a4.5 4.5 0 0 0-2-2h6.7ZM18.3 8.2l-.9 2.8h2.7V8.2ZM6 15a3.5 3.5 0 1 1 0 7a3.5 3.5 0 1 1 0-7ZM18 15a3.5 3.5 0 1 1 0 7a3.5 3.5 0 1 1 0-7Z',
  ),
  iconOf(
    'Dump Truck',
    ['DT'],
    'M.5 8.5 11.8 3.5l2.7 5.9L4.3 13.9ZM15.7 8h3.8L23 12.5v5.3h-1.3a3.4 3.4 0 0 0-6.6 0H9.5a3.4 3.4 0 0 0-6.6 0H1.5v-3.2h14.2ZM17.3 9.6v2.9h3.8l-2.3-2.9ZM6.2 16.2a2.5 2.5 0 1 1 0 5a2.5 2.5 0 1 1 0-5ZM18.4 16.2a2.5 2.5 0 1 1 0 5a2.5 2.5 0 1 1 0-5Z',
  ),
  iconOf(
    'Excavator',
    ['EE', 'EX'],
    'M3 17.3h10.5a2.2 2.2 0 0 1 0 4.4H3a2.2 2.2 0 0 1 0-4.4ZM3.3 18.9a.6.6 0 0 0 0 1.2h9.9a.6.6 0 0 0 0-1.2ZM1 11h4.2V6.5h5.3l1.5 4.8 4-8.3h2l5 6.5-.6 6.5a4.6 4.6 0 0 1-5.4-1.5l3.2-3.7L17 6.2l-4.2 9.9H1ZM6.7 8v3h3.4l-.9-3Z',
  ),
  iconOf(
    'Motor Grader',
    ['GD'],
    'M1 10h5.5V4.5h6V10l9.5 1.5v3.3h-2v-1.6l-7.5-.7V15H1ZM8 6v3.5h3V6ZM15.5 13.7h1.9l-2.9 7.8h-1.9ZM3.7 15.8a2.7 2.7 0 1 1 0 5.4a2.7 2.7 0 1 1 0-5.4ZM9.5 15.8a2.7 2.7 0 1 1 0 5.4a2.7 2.7 0 1 1 0-5.4ZM20.8 15.8a2.7 2.7 0 1 1 0 5.4a2.7 2.7 0 1 1 0-5.4Z',
  ),
  iconOf(
    'Bulldozer',
    ['DM', 'DZ'],
    'M4 14.8h11.5a3.3 3.3 0 0 1 3 2h1.7V9.5h1.5a13 13 0 0 0 1.9 12H21a8 8 0 0 1-.8-3h-1.4a3.3 3.3 0 0 1-3.3 3H4a3.3 3.3 0 0 1 0-6.7ZM4.5 17a1.2 1.2 0 0 0 0 2.4h10.5a1.2 1.2 0 0 0 0-2.4ZM3 3.5h7.5V8.5H17v5H3ZM4.6 5v3.5H9V5Z',
  ),
  iconOf(
    'Lighting Tower',
    ['TL', 'LM'],
    'M2.5 2H9v1.5h6V2h6.5l-1 5H16l-.7-2h-2.5v8.5h6V16H23v1.5H5v-4h6.2V5H8.7L8 7H3.5ZM8.3 18.2a1.9 1.9 0 1 1 0 3.8a1.9 1.9 0 1 1 0-3.8ZM15.5 18.2a1.9 1.9 0 1 1 0 3.8a1.9 1.9 0 1 1 0-3.8Z',
  ),
];

/**
 * `type` must match a code exactly, capitals included: 'HD' finds an icon, 'hd' and 'HD785' don't.
 */
type Props = { type: string; size: number; color: ColorValue };

/** Nothing for a type that has none. */
export const EquipmentIcon = ({ type, size, color }: Props) =>
  EQUIPMENT_ICONS.find(({ types }) => types.includes(type))?.svg(size, color) ?? null;

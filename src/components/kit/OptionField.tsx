/*
 * Shows a labelled box that opens a sheet with a server's options and hands the chosen one to the
 * page. The page keeps the choice and gives it back as `value`; the only state here is whether the
 * sheet is open. A press goes through `open`, which loads again first if the last load has failed.
 */
import { type ComponentProps, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { alert } from '@/platform/alerts';
import type { ServerOption } from '@/utils/serverOption';
import { ChoiceField } from './ChoiceField';
import { OptionSheet } from './OptionSheet';

type Props = Omit<ComponentProps<typeof OptionSheet>, 'visible' | 'onClose' | 'options' | 'onSelect' | 'title'> & {
  title?: string;
  label: string;
  value?: Pick<ServerOption, 'name'>;
  onChange: (option: ServerOption) => void;
  /** What `useLoad` has brought, or `data` that is there already. After a failure the next press asks again. */
  options: { data?: ServerOption[]; isLoading?: boolean; hasFailed?: boolean; load?: () => unknown };
  containerStyle?: StyleProp<ViewStyle>;
};

/** One of the server's choices, from a sheet with a search. */
export function OptionField({
  label,
  value,
  onChange,
  options,
  title = `Pilih ${label}`,
  containerStyle,
  ...sheet
}: Props) {
  const { data = [], isLoading, hasFailed, load } = options;
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  async function open() {
    // Without a failure this is `true` at once, even when the list is empty. After one, a truthy
    // result of `load` opens the sheet, `null` brings the alert, and `undefined`, as when no
    // `load` is given, does neither.
    const answer = !hasFailed || (await load?.());
    if (answer) setIsOpen(true);
    else if (answer === null) alert('Pilihan belum dapat dimuat', 'Periksa jaringan Anda, lalu coba lagi.');
  }
  return (
    <>
      <ChoiceField
        label={label}
        value={value?.name ?? ''}
        onPress={open}
        disabled={isLoading}
        placeholder={isLoading ? 'Loading...' : undefined}
        containerStyle={containerStyle}
      />
      <OptionSheet
        {...sheet}
        title={title}
        visible={isOpen}
        onClose={close}
        options={data}
        onSelect={(option) => {
          onChange(option);
          close();
        }}
      />
    </>
  );
}

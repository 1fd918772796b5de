import { type ComponentType, type ReactNode, useState } from 'react';
import { ActivityIndicator, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Overlay } from '@/components/Overlay';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { materialTheme } from '@/theme/themes';
import { Icon } from '../Icon';
import { OptionList } from './OptionList';
import { type PickerOption, resultOf } from './pickerOption';

/** The two flags decide what a choice is told by: the option's value, its position, or its own `id`. */
type Choice<Id> =
  | {
      useIndexReturn?: false;
      isSearchable?: boolean;
      optionData?: readonly PickerOption[];
      onOptionChoose: (value: string) => void;
    }
  | {
      useIndexReturn: true;
      isSearchable?: false;
      optionData?: readonly PickerOption[];
      onOptionChoose: (position: number) => void;
    }
  | {
      useIndexReturn: true;
      isSearchable: true;
      optionData?: readonly (PickerOption & { id: Id })[];
      onOptionChoose: (id: Id) => void;
    };

export type PickerProps<Id> = Choice<Id> & {
  label?: string;
  /** The current choice as shown. */
  value?: string | false | null;
  isLoading?: boolean;
  /** Keeps a line free under the field for `isError`. */
  hasHelper?: boolean;
  isError?: boolean;
  style?: StyleProp<ViewStyle>;
  optionModalStyle?: StyleProp<ViewStyle>;
};

export type FieldProps = {
  label: string;
  value?: string | false | null;
  /** Says that there is a list, or that it is on its way. */
  mark: ReactNode;
};

/** What tells the members of the family apart. */
type Look = {
  Field: ComponentType<FieldProps>;
  boxStyle?: StyleProp<ViewStyle>;
  fieldStyle: StyleProp<ViewStyle>;
  /** Otherwise the card is low, or fills the screen where there is a search. */
  growsWithRows?: boolean;
  /** Keeps options without a name from being chosen. */
  needsName?: boolean;
};

/** A field that shows the current choice and opens the list of options. The caller keeps the choice. */
export function OptionPicker<Id>({
  label = '',
  value,
  optionData,
  onOptionChoose,
  useIndexReturn,
  isSearchable = false,
  isLoading = false,
  hasHelper = true,
  isError = false,
  style,
  optionModalStyle,
  Field,
  boxStyle,
  fieldStyle,
  growsWithRows = false,
  needsName = false,
}: PickerProps<Id> & Look) {
  const [modal, setModal] = useState({ isVisible: false, openings: 0 });
  const minHeight = StyleSheet.flatten(style)?.height;

  const open = () => setModal((modal) => (modal.isVisible ? modal : { isVisible: true, openings: modal.openings + 1 }));
  const close = () => setModal(({ openings }) => ({ isVisible: false, openings }));
  const openSoon = () => setTimeout(open, 100); // so that the press is seen
  function choose(option: PickerOption, position: number) {
    const tell = onOptionChoose as (result: unknown) => void; // of the type that the flags promise
    tell(resultOf(option, position, { useIndexReturn, isSearchable }));
    close();
  }

  return (
    <View style={boxStyle}>
      <Pressable
        role="button"
        aria-label={[label.trim(), value].filter(Boolean).join(', ')}
        aria-busy={isLoading}
        onPress={openSoon}
        style={({ pressed }) => [
          fieldStyle,
          style,
          minHeight !== undefined && { height: 'auto', minHeight }, // large system texts need more than forms expect
          pressed && styles.pressed,
        ]}
      >
        <Field
          label={label}
          value={value}
          mark={
            isLoading ? (
              <ActivityIndicator aria-hidden size="small" color={colors.primary} style={styles.mark} />
            ) : (
              <Icon name="menu-down" size={25} color={materialTheme.colors.text} style={styles.mark} />
            )
          }
        />
      </Pressable>
      {hasHelper && (
        <Text role={isError ? 'alert' : undefined} style={styles.helper}>
          {isError ? '*error' : ' '}
        </Text>
      )}
      <Overlay
        visible={modal.isVisible}
        label={label.trim() || 'Pilihan'}
        onClose={close}
        onBackdropPress={close}
        style={[
          styles.card,
          growsWithRows ? styles.growing : isSearchable ? styles.full : styles.low,
          optionModalStyle,
        ]}
      >
        {isLoading ? (
          <View style={styles.loading}>
            <ActivityIndicator size="large" color={colors.primary} accessibilityLabel="Memuat" />
          </View>
        ) : (
          <OptionList
            key={modal.openings} // each opening begins without a search
            options={optionData}
            searchPlaceholder={isSearchable ? `Search ${label}` : undefined}
            onChoose={choose}
            needsName={needsName}
          />
        )}
      </Overlay>
    </View>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  mark: { width: 25, marginRight: 6.5 },
  helper: {
    marginVertical: -5,
    paddingVertical: 4,
    paddingHorizontal: 12,
    fontSize: 12,
    textAlign: 'right',
    color: materialTheme.colors.error,
  },
  card: {
    overflow: 'hidden',
    width: '90%',
    maxWidth: 560,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.3)',
  },
  growing: { flexShrink: 1, minHeight: 48, marginVertical: 48 },
  full: { flexShrink: 1, height: '100%', marginTop: 60, marginBottom: 48 },
  low: { height: 200, marginTop: 60 },
  /** 100 free on each side of the spinner, less where the card is lower. */
  loading: { flexGrow: 1, flexShrink: 1, flexBasis: 236, alignItems: 'center', justifyContent: 'center' },
});

/*
 * Draws one loader as a group of buttons, one for each entry of `activities`, with the current one
 * lit. The row keeps no state: a long press calls `setActivity`, and the new `activityId` comes
 * back in another `row` object, which gets past `memo`.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { pressFeedback, Text } from '@/components/kit';
import { haptics } from '@/platform/haptics';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { activities, isLit, type LoaderActivityRow } from './board';

type Props = { row: LoaderActivityRow; setActivity: (row: LoaderActivityRow, code: string) => void };

/** A loader and its activities. Only a long press switches: gloves touch a lot. */
export const LoaderRow = memo(({ row, setActivity }: Props) => {
  // The width a button starts from grows with the user's font size: 30 at scale 1, 45 at 1.5.
  // Buttons that no longer fit wrap to the next line, and `flexGrow` shares out the space left
  // over.
  const { fontScale } = useWindowDimensions();
  return (
    <View role="radiogroup" aria-label={row.cn} style={styles.row}>
      <Text style={styles.title}>{row.cn}</Text>
      <View style={styles.buttons}>
        {activities.map((activity) => {
          const { label, name, code } = activity;
          // A code that matches no activity leaves the whole row unlit, which is a valid state.
          const isOn = isLit(activity, row.activityId);
          // Vibrates first, so that the hand feels when the press has been long enough. The row
          // object itself is passed, because the board finds the loader by identity.
          const pressLong = () => {
            haptics.vibrate(30);
            setActivity(row, code);
          };
          const look = {
            flexBasis: 30 * fontScale,
            backgroundColor: tailwindColors[isOn ? 'lightGreen400' : 'grey300'],
          };
          return (
            <Pressable
              key={label}
              role="radio"
              aria-checked={isOn}
              aria-label={name}
              accessibilityHint="Tekan lama untuk mengganti"
              onLongPress={pressLong}
              {...pressFeedback(colors.almostTransparentBlack, [styles.button, look])}
            >
              <Text style={[styles.label, isOn && styles.lit]}>{label}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
});

/**
 * `lit` is applied after `label` and overrides its colour.
 */
const styles = StyleSheet.create({
  row: { gap: 6, paddingVertical: 10, paddingHorizontal: 12 },
  title: { fontSize: 15, fontWeight: '600', color: greys.title },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  button: { flexGrow: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  label: { fontSize: 13, color: greys.text },
  lit: { fontWeight: '700', color: colors.white },
});

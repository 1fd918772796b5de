import { type ColorValue, Pressable, StyleSheet } from 'react-native';
import { type GlyphName, Icon, useHasLasted } from '@/components/kit';
import type { Answer, CheckRow } from './answers';
import type { Need } from './Needed';

export type CheckRowProps = Need & {
  item: CheckRow;
  index: number;
  onSetDamage: (index: number, isDamage: Answer['isDamage']) => void;
  /** A damaged row needs a remark first. */
  onShowRemarkDialog: (index: number) => void;
};

export const NORMAL = '#10b981';
export const DAMAGED = '#ef4444';

/** The tick and the cross that answer a row. Pressed again, either takes its answer back. */
export const CheckMarks = ({ item, index, onSetDamage, onShowRemarkDialog }: CheckRowProps) => {
  const { isDamage } = item.answer;
  return (
    <>
      <Mark
        name="Normal"
        glyph="checkbox-marked-circle"
        color={NORMAL}
        isOn={isDamage === false}
        onPress={() => onSetDamage(index, isDamage === false ? null : false)}
      />
      <Mark
        name="Terjadi Kerusakan"
        glyph="close-circle"
        color={DAMAGED}
        isOn={isDamage === true}
        onPress={() => (isDamage ? onSetDamage(index, null) : onShowRemarkDialog(index))}
      />
    </>
  );
};

type MarkProps = { name: string; glyph: GlyphName; color: ColorValue; isOn: boolean; onPress: () => void };

function Mark({ name, glyph, color, isOn, onPress }: MarkProps) {
  /** The second tap of a double tap would take the answer back. */
  const isNew = !useHasLasted(isOn, 300) && isOn;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isOn}
      aria-label={name}
      onPress={isNew ? undefined : onPress} // taps that have queued up arrive all the same
      style={({ pressed }) => [styles.mark, pressed && styles.pressed, isNew && styles.deaf]}
    >
      <Icon name={glyph} size={34} color={isOn ? color : '#cbd5e1'} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  mark: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  pressed: { opacity: 0.5 },
  deaf: { pointerEvents: 'none' },
});

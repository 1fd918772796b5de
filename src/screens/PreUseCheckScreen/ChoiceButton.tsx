/*
 * Supplies Choice with a bordered button as its opener and passes the other props through,
 * children included. Choice hands over the open function, and a press on the button calls it.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { StyledButton, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { DAMAGED } from '../opr/preUseCheck/CheckMarks';
import { Choice } from '../opr/preUseCheck/Choice';

/**
 * opener is left out because it is set here. Item ties the types of the items and their callbacks
 * together.
 */
type Props<Item> = Omit<ComponentProps<typeof Choice<Item>>, 'opener'> & {
  /** What has been chosen, or what can be. */
  label: string;
  isAlarming?: boolean;
};

/**
 * The comma in <Item,> keeps TSX from reading it as a tag.
 */
export const ChoiceButton = <Item,>({ label, isAlarming, ...choice }: Props<Item>) => (
  <Choice
    {...choice}
    opener={(open) => (
      <StyledButton
        rippleColor={colors.almostTransparentBlack}
        onPress={open}
        style={[styles.button, isAlarming && styles.alarming]}
      >
        <Text style={[styles.label, isAlarming && styles.alarm]}>{label}</Text>
      </StyledButton>
    )}
  />
);

/**
 * The alarming styles come second in their arrays and so win over the plain ones.
 */
const styles = StyleSheet.create({
  button: { minHeight: 52, borderWidth: 1, borderColor: greys.line, borderRadius: 12, backgroundColor: colors.white },
  alarming: { borderColor: DAMAGED, backgroundColor: DAMAGED },
  label: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: greys.title },
  alarm: { color: colors.white },
});

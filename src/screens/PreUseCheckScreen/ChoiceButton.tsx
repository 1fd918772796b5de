import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { StyledButton, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { DAMAGED } from '../opr/preUseCheck/CheckMarks';
import { ChoiceDialog } from '../opr/preUseCheck/ChoiceDialog';

type Props<Item> = {
  /** Of the dialog. */
  title: string;
  /** What has been chosen, or what can be. */
  label: string;
  items: Item[];
  labelOf: (item: Item) => string;
  describe?: (item: Item) => string;
  onChoose: (item: Item) => void;
  isAlarming?: boolean;
  /** Over the choices. */
  children?: ReactNode;
};

export function ChoiceButton<Item>({ label, onChoose, isAlarming, ...dialog }: Props<Item>) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <StyledButton
        rippleColor={colors.almostTransparentBlack}
        onPress={() => setIsOpen(true)}
        style={[styles.button, isAlarming && styles.alarming]}
      >
        <Text style={[styles.label, isAlarming && styles.alarm]}>{label}</Text>
      </StyledButton>
      <ChoiceDialog
        {...dialog}
        visible={isOpen}
        onChoose={(item) => {
          onChoose(item);
          setIsOpen(false);
        }}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 52, borderWidth: 1, borderColor: greys.line, borderRadius: 12, backgroundColor: colors.white },
  alarming: { borderColor: DAMAGED, backgroundColor: DAMAGED },
  label: { flexShrink: 1, fontSize: 15, fontWeight: '600', color: greys.title },
  alarm: { color: colors.white },
});

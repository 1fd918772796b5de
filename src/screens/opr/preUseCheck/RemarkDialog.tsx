/*
 * Asks for a remark through `ChoiceDialog`: pressing a listed remark, or Ok under a typed one,
 * ends in `onChoose`. Visibility and typed text belong to the caller, so only the snackbar is kept
 * here.
 */
import { StyleSheet, View } from 'react-native';
import { Button, Text, TextInput, useSnackbar } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { remarks } from './answers';
import { ChoiceDialog } from './ChoiceDialog';

type Props = {
  visible: boolean;
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Gets the remark and not its label: 'NA' arrives as 'Not Availlable', typed text as it stands.
   */
  onChoose: (remark: string) => void;
  onClose: () => void;
};

/** What is wrong with a damaged row. */
export function RemarkDialog({ text, onChangeText, onChoose, ...dialog }: Props) {
  // Ok with an empty text chooses nothing; the message appears through `notice` and the dialog
  // stays open.
  const { snackbar, show } = useSnackbar();
  return (
    <ChoiceDialog
      {...dialog}
      title="Remark"
      items={remarks}
      labelOf={({ label }) => label}
      onChoose={({ remark }) => onChoose(remark)}
      notice={snackbar}
      foot={
        <View style={styles.other}>
          <TextInput label="Lainnya" value={text} onChangeText={onChangeText} />
          <Button
            label="Ok"
            backgroundColor={colors.primary}
            onPress={() => (text ? onChoose(text) : show('Pilih remark terlebih dahulu'))}
          />
        </View>
      }
    >
      <Text style={styles.hint}>Masukan keterangan</Text>
    </ChoiceDialog>
  );
}

const styles = StyleSheet.create({
  hint: { paddingHorizontal: 16, paddingBottom: 12, fontSize: 14, color: greys.muted },
  other: { gap: 12, padding: 16, borderTopWidth: 1, borderTopColor: greys.line },
});

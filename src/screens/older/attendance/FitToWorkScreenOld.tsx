/*
 * Joins the site's lists from `useOldFtwForm` with the answers kept by `useStatement` into one
 * statement. Each choice goes into `choices`, from which the functions of `outcome` derive the
 * badge, the questions about medicine and the right to sign. Signing calls `handleKirim`, which
 * sends the answers and leads on to the check-in.
 */
import { StyleSheet, View } from 'react-native';
import { Text, TextInput, useKeyboardHeight } from '@/components/kit';
import { useApp } from '@/context';
import { StatementPage } from '@/screens/tools/Calculator/StatementPage';
import { useOldFtwForm } from '@/screens/tools/Calculator/useOldFtwForm';
import { colors } from '@/theme/colors';
import type { ServerOption } from '@/utils/serverOption';
import { AnswerPicker } from './AnswerPicker';
import { Declaration } from './Declaration';
import { OutcomeBadge } from './OutcomeBadge';
import { asksForMedicine, canSign, outcomeOf } from './outcome';
import { useStatement } from './useStatement';

/** The older fit-to-work statement: the site's own lists, and a check-in once the employee has read its answer. */
export function FitToWorkScreenOld() {
  const { nama, jabatan } = useApp((app) => app.userData);
  const { lists, isLoading, isComplete, hasFailed, load } = useOldFtwForm();
  const { choices, choose, textObat, setTextObat, isSending, handleKirim } = useStatement();
  // An open keyboard hides the send button, so it isn't pressed while the medicine is still being
  // described.
  const isTyping = useKeyboardHeight() > 0;
  // Worked out anew on each render and not stored, so the badge can't lag behind the answers.
  const outcome = outcomeOf(choices);

  // One name serves both objects: `jam` reads `lists.jamOptions` and `choices.jam`. A picker shows
  // itself as loading only while its own list is missing, so those that have arrived can be used
  // before the rest.
  const answer = (name: 'lokasi' | 'jam' | 'sehat' | 'obat' | 'jenisObat') => ({
    options: lists[`${name}Options`],
    answer: choices[name],
    // An undefined answer overwrites the earlier one. For one of the four main choices this takes
    // away the badge and the declaration as well.
    onChoose: (answer?: ServerOption) => choose({ [name]: answer }),
    isLoading: !isComplete,
  });

  // The badge can appear without the declaration: with the first medicine row chosen and no kind
  // yet, there is an outcome but `canSign` is still false. The caption over the medicine text is a
  // space while the field is empty, which holds its line so that nothing jumps at the first
  // letter.
  return (
    <StatementPage isLoading={isLoading} hasFailed={hasFailed} load={load} isBusy={isSending}>
      <View style={styles.statement}>
        <View>
          <Text style={styles.text}>Saya yang bertanda dibawah ini ,</Text>
          <Text style={styles.name}>{nama}</Text>
          <Text style={styles.position}>{jabatan}</Text>
        </View>
        <AnswerPicker label=" Lokasi kerja" {...answer('lokasi')} grows />
        <Text style={styles.text}>Menyatakan bahwa dalam 24 jam terakhir ,</Text>
        <AnswerPicker label="Durasi waktu istirahat/tidur " {...answer('jam')} grows />
        <AnswerPicker label="Kondisi kesehatan         " {...answer('sehat')} />
        <AnswerPicker label="Konsumsi obat     " {...answer('obat')} />
        {asksForMedicine(choices) && (
          <>
            <AnswerPicker label="Jenis obat     " {...answer('jenisObat')} />
            <View>
              <Text style={styles.caption}>{textObat ? 'Deskripsi Obat' : ' '}</Text>
              <TextInput placeholder="Deskripsi Obat" value={textObat} onChangeText={setTextObat} />
            </View>
          </>
        )}
        {outcome && <OutcomeBadge outcome={outcome} />}
        {canSign(choices) && <Declaration onSign={() => void handleKirim()} canSend={!isTyping} />}
      </View>
    </StatementPage>
  );
}

const styles = StyleSheet.create({
  statement: { alignSelf: 'center', gap: 12, width: '100%', maxWidth: 600, paddingTop: 16, paddingHorizontal: 30 },
  text: { fontSize: 13, color: colors.blek },
  name: { marginTop: 4, fontSize: 18, fontWeight: '700', color: colors.darkOrange },
  position: { fontSize: 14, color: colors.deepgray },
  caption: { fontSize: 12, color: colors.deepgray },
});

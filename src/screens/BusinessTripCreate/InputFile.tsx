/*
 * Lets the employee attach the invitation and shows what was picked. The header's button and the
 * empty box start the same picking, and the file lands in the form's `trip_attachment`, replacing
 * the one before.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Icon, pickFile, pictureQuestion, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import type { FieldProps } from './businessTripForm';
import { EmptyBox } from './EmptyBox';
import { FieldHeader } from './FieldHeader';

const question = { ...pictureQuestion, documents: 'Document' };

/** The invitation that proves the trip. */
export function InputFile({ formData, handleSetFormData }: FieldProps) {
  // An empty uri shows the empty box. The type decides on the preview: 'application/pdf' gives an
  // icon with the file's name, any other type that isn't empty is drawn as a picture, and an empty
  // one gives no preview.
  const { uri, name, type } = formData.trip_attachment;
  const choose = () => pickFile(question, (file) => handleSetFormData('trip_attachment', file));
  return (
    <>
      <FieldHeader label="Bukti Undangan" button="Bukti Undangan" onPress={choose} />
      {!uri && <EmptyBox text="Silahkan Tambah Bukti Undangan" onPress={choose} />}
      {type === 'application/pdf' && (
        <View style={[styles.box, styles.document]}>
          <Icon name="file-pdf-box" size={32} color="#EF4444" />
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </View>
      )}
      {type !== '' && type !== 'application/pdf' && (
        <Image source={{ uri }} alt={name} resizeMode="cover" style={styles.box} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', height: 100, borderRadius: 12 },
  document: { alignItems: 'center', justifyContent: 'center', gap: 4, padding: 8, backgroundColor: greys.line },
  name: { fontSize: 13, textAlign: 'center', color: greys.text },
});

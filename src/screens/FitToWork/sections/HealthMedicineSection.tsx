/*
 * Asks for the waking time, the state of health and the medicine taken, and passes each answer
 * straight to its callback. Further fields open up by degrees: taking medicine brings the choice
 * of its kind, and one particular kind brings a free description.
 */
import { View } from 'react-native';
import { Card, OptionField, SectionHeader, TextInput, TimeField } from '@/components/kit';
import type { ServerOption } from '@/utils/serverOption';
import { type FtwFormState, isOtherMedicine } from '../rules';
import { type Choice, RadioGroup } from './RadioGroup';

/**
 * The two questions share the codes but not their meaning: for health 1 is the good answer, for
 * medicine 2 is. Hence sehat 2 or obat 1 each lead to OBSERVASI.
 */
type Code = 1 | 2;

type Props = Pick<FtwFormState, 'timeout' | 'sehat' | 'obat' | 'jenisObat' | 'jenisObatOptions' | 'textObat'> & {
  onTimeoutChange: (time: string) => void;
  onSehatChange: (sehat: Code) => void;
  /**
   * The description field below looks at jenisObat alone, so whoever handles this must clear
   * jenisObat when the answer becomes 2, as changeObat in useFtwForm does. Otherwise the
   * description would stay on the page without its medicine field.
   */
  onObatChange: (obat: Code) => void;
  onJenisObatChange: (jenisObat: ServerOption) => void;
  onTextObatChange: (text: string) => void;
};

const conditions: Choice<Code>[] = [
  { value: 1, label: 'Sehat' },
  { value: 2, label: 'Kurang Sehat' },
];
const answers: Choice<Code>[] = [
  { value: 1, label: 'Ya' },
  { value: 2, label: 'Tidak' },
];

export const HealthMedicineSection = ({
  timeout,
  sehat,
  obat,
  jenisObat,
  jenisObatOptions,
  textObat,
  onTimeoutChange,
  onSehatChange,
  onObatChange,
  onJenisObatChange,
  onTextObatChange,
}: Props) => (
  <View>
    <SectionHeader title="KESEHATAN & OBAT" indicatorColor="#F44336" />
    <Card>
      <TimeField label="Jam bangun" value={timeout} onChange={onTimeoutChange} />
      <RadioGroup question="Kondisi kesehatan" choices={conditions} value={sehat} onChange={onSehatChange} />
      <RadioGroup question="Mengkonsumsi obat-obatan" choices={answers} value={obat} onChange={onObatChange} />
      {obat === 1 && (
        <OptionField
          label="Jenis obat"
          value={jenisObat}
          onChange={onJenisObatChange}
          options={{ data: jenisObatOptions }}
          title="Pilih Jenis Obat"
          noun="jenis obat"
          icon="pill"
          color="#F44336"
          backgroundColor="#FEE2E2"
        />
      )}
      {isOtherMedicine(jenisObat) && (
        <TextInput placeholder="Deskripsi Obat" value={textObat} onChangeText={onTextObatChange} />
      )}
    </Card>
  </View>
);

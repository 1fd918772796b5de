import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, TextInput } from '@/components/kit';
import { SearchField } from '@/components/kit/SearchField';
import type { GroupLeader } from '@/services/operation/preUseCheck';
import { colors } from '@/theme/colors';
import { textOf } from '@/utils/reply';
import { type Code, hazards, statuses } from '../opr/preUseCheck/answers';
import { ChoiceButton } from './ChoiceButton';

type Props = {
  glListData: GroupLeader[];
  onSendPreUseCheck: (note: string, statusCode?: string, hazardCode?: string, gl?: unknown) => void;
};

const labelOf = ({ label }: Code) => label;

export function FooterComponent({ glListData, onSendPreUseCheck }: Props) {
  const [note, setNote] = useState('');
  const [hazard, setHazard] = useState<Code>();
  const [status, setStatus] = useState<Code>();
  const [leader, setLeader] = useState<GroupLeader>();
  const [search, setSearch] = useState('');
  const wanted = search.toUpperCase();

  return (
    <View style={styles.foot}>
      <ChoiceButton
        title="Kode Bahaya"
        label={hazard ? `Hazard: ${hazard.label}` : 'Kode Bahaya'}
        items={hazards}
        labelOf={labelOf}
        onChoose={setHazard}
        isAlarming={hazard?.isAlarming}
      />
      <ChoiceButton
        title="Status Operasional"
        label={status ? `Opr Status: ${status.label}` : 'Status Operasional'}
        items={statuses}
        labelOf={labelOf}
        onChoose={setStatus}
        isAlarming={status?.isAlarming}
      />
      <ChoiceButton
        title="Pilih GL"
        label={leader ? `GL: ${leader.nama}` : 'Pilih GL'}
        items={glListData.filter(({ nama }) => nama.toUpperCase().includes(wanted))}
        labelOf={({ nama }) => nama}
        describe={({ nrp }) => textOf(nrp)}
        onChoose={setLeader}
      >
        <SearchField value={search} onChangeText={setSearch} placeholder="   Search GL..." style={styles.search} />
      </ChoiceButton>
      <TextInput placeholder="Catatan operator" value={note} onChangeText={setNote} />
      <Button
        label="Kirim P2H"
        backgroundColor={colors.primary}
        onPress={() => onSendPreUseCheck(note, status?.code, hazard?.code, leader?.nrp)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ foot: { gap: 12 }, search: { marginHorizontal: 16, marginBottom: 12 } });

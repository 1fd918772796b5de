/*
 * Draws the end of the check form: hazard code, operational status, group leader, a note and the
 * button that sends it all. The answers live with the caller: entries supplies what is shown, and
 * a change goes back through onChange. The search text for leaders is the only state kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, SearchField, TextInput } from '@/components/kit';
import type { GroupLeader } from '@/services/operation/preUseCheck';
import { colors } from '@/theme/colors';
import { textOf } from '@/utils/reply';
import { type Code, hazards, statuses } from '../opr/preUseCheck/answers';
import { type FooterProps, Needed } from '../opr/preUseCheck/Needed';
import { ChoiceButton } from './ChoiceButton';

type Props = FooterProps & { glListData: GroupLeader[] };

/**
 * Hazards and statuses are both lists of Code, so one function labels the two.
 */
const labelOf = ({ label }: Code) => label;

/**
 * onChange gets an object with just the field that changed, such as { note }, so the receiver must
 * merge it into the other entries. Nothing is checked here before sending; needs supplies what
 * Needed shows around each field.
 */
export function FooterComponent({ glListData, entries, onChange, needs, onSendPreUseCheck }: Props) {
  const { hazard, status, leader, note } = entries;
  const [search, setSearch] = useState('');
  // Both sides are put in capitals, so "al" finds a nama with "Al" or "AL" in it. An empty search
  // is part of any string and leaves the list whole.
  const wanted = search.toUpperCase();

  return (
    <View style={styles.foot}>
      <Needed {...needs('hazard')}>
        <ChoiceButton
          title="Kode Bahaya"
          label={hazard ? `Hazard: ${hazard.label}` : 'Kode Bahaya'}
          items={hazards}
          labelOf={labelOf}
          onChoose={(hazard) => onChange({ hazard })}
          isAlarming={hazard?.isAlarming}
        />
      </Needed>
      <Needed {...needs('status')}>
        <ChoiceButton
          title="Status Operasional"
          label={status ? `Opr Status: ${status.label}` : 'Status Operasional'}
          items={statuses}
          labelOf={labelOf}
          onChoose={(status) => onChange({ status })}
          isAlarming={status?.isAlarming}
        />
      </Needed>
      <Needed {...needs('leader')}>
        <ChoiceButton
          title="Pilih GL"
          label={leader ? `GL: ${leader.nama}` : 'Pilih GL'}
          items={glListData.filter(({ nama }) => nama.toUpperCase().includes(wanted))}
          search={wanted}
          labelOf={({ nama }) => nama}
          describe={({ nrp }) => textOf(nrp)}
          onChoose={(leader) => onChange({ leader })}
        >
          <SearchField value={search} onChangeText={setSearch} placeholder="   Search GL..." style={styles.search} />
        </ChoiceButton>
      </Needed>
      <Needed {...needs('note')}>
        <TextInput placeholder="Catatan operator" value={note} onChangeText={(note) => onChange({ note })} />
      </Needed>
      <Button label="Kirim P2H" backgroundColor={colors.primary} onPress={onSendPreUseCheck} />
    </View>
  );
}

const styles = StyleSheet.create({ foot: { gap: 12 }, search: { marginHorizontal: 16, marginBottom: 12 } });

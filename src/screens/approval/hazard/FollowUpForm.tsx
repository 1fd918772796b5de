/*
 * Draws the follow-up sheet for one hazard: the report itself is read-only, and the action, the
 * status and the photo can be entered. It keeps no state of its own. Changes go up through
 * `enter`, come back as `entries`, and decide there whether `onSend` exists. Pressing the button
 * therefore hands over what the parent has already checked, and the parent asks for confirmation
 * before it sends.
 */
import { StyleSheet, View } from 'react-native';
import {
  BackRow,
  EvidenceField,
  FootButton,
  FormBody,
  PickerBox,
  ServerImage,
  Sheet,
  Text,
  TextInput,
} from '@/components/kit';
import { keyboard } from '@/platform/keyboard';
import type { HazardFollowUpItem } from '@/services/approval/hazardFollowUps';
import { greys } from '@/theme/greys';
import { type FollowUpEntries, statuses } from './followUp';

/**
 * `report` is undefined until one has been opened, hence the optional chaining below. It stays set
 * after closing, because useFollowUp only hides the sheet. `enter` takes just the changed fields,
 * which the hook merges into its latest entries.
 */
type Props = {
  report?: HazardFollowUpItem;
  visible: boolean;
  onClose: () => void;
  entries: FollowUpEntries;
  enter: (change: Partial<FollowUpEntries>) => void;
  isSending: boolean;
  /** Missing until everything is there. */
  onSend?: () => void;
};

/** Tells what has been done about a hazard, with a photo of it. */
export function FollowUpForm({ report, visible, onClose, entries, enter, isSending, onSend }: Props) {
  // The keyboard goes first: `onSend` opens a confirmation, and the fields are locked only once
  // `isSending` turns true.
  function send() {
    keyboard.dismiss(); // or the locked fields could still be typed into
    onSend?.();
  }
  // The button is missing while something is missing, but only disabled while sending. An empty
  // description shows as a dash, just like an absent one.
  return (
    <Sheet visible={visible} onClose={onClose} label="HAZARD FOLLOW UP">
      <View style={styles.back}>
        <BackRow color={greys.title} onPress={onClose} />
      </View>
      <FormBody
        isLocked={isSending}
        style={styles.fields}
        contentContainerStyle={styles.content}
        foot={onSend && <FootButton label="Kirim" disabled={isSending} onPress={send} />}
      >
        <View>
          <Text role="heading" style={styles.title}>
            HAZARD FOLLOW UP
          </Text>
          <Text style={styles.id}>{report?.id}</Text>
        </View>
        <ServerImage url={report?.foto} alt="Foto bahaya" style={styles.photo} />
        <View>
          <Text style={styles.caption}>Deskripsi</Text>
          <Text style={styles.description}>{report?.deskripsi || '-'}</Text>
        </View>
        <TextInput label="Kategori" value={report?.hazard_type ?? ''} readOnly multiline />
        <TextInput
          label="Tindakan Perbaikan"
          placeholder="Tindakan Perbaikan"
          value={entries.action}
          onChangeText={(action) => enter({ action })}
          multiline
          numberOfLines={3}
        />
        <PickerBox label="Status " options={statuses} value={entries.status} onChoose={(status) => enter({ status })} />
        <EvidenceField value={entries.image} onChange={(image) => enter({ image })} />
      </FormBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  back: { paddingTop: 12 },
  fields: { flexShrink: 1 },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  title: { fontSize: 18, fontWeight: '700', textAlign: 'center', color: greys.title },
  id: { fontSize: 13, textAlign: 'center', color: greys.label },
  photo: { width: '100%', height: 160, borderRadius: 12, backgroundColor: greys.fill },
  caption: { marginBottom: 4, fontSize: 14, fontWeight: '600', color: greys.title },
  description: { fontSize: 15, color: greys.text },
});

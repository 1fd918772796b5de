/*
 * Collects a ticket's title, description, optional picture and, for an issue, its department, then
 * sends it to the help desk. All answers live in one entries object, which the helpers in ticket
 * check and turn into the request. Success opens a dialog whose closing goes back, while a failure
 * shows a snackbar and leaves the entries as they are.
 */
import { type ComponentRef, useRef, useState } from 'react';
import {
  aboveSubmit,
  Card,
  evidenceSize,
  FormContainer,
  OptionField,
  PhotoField,
  type ScrollView,
  SuccessModal,
  TextInput,
  useScrollToEnd,
  useSending,
  useSnackbar,
} from '@/components/kit';
import { useApp } from '@/context';
import { helpDeskRoot } from '@/context/helpDeskRoot';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { submitHelpdeskTicket } from '@/services/helpCenter/tickets';
import { IN_DOUBT } from '@/services/http';
import { reasonText } from '@/utils/failure';
import { DepartmentField } from './DepartmentField';
import { type Entries, findObstacle, isComplete, type TicketType, toTicket } from './ticket';

const YES = 'Ya';
/**
 * Option records for the picture question. Only the name is compared, against YES, so the label
 * shown and the check can't drift apart.
 */
const answers = [YES, 'Tidak'].map((name, id) => ({ id, code: name, name, record: {} }));

const camera = { ...evidenceSize, quality: 0.8 };
/**
 * Gallery pictures get a lower quality than camera ones and no evidenceSize settings.
 */
const gallery = { quality: 0.5 };

type Props = {
  type: TicketType;
  title: string;
  subtitle: string;
  descriptionPlaceholder: string;
  pictureQuestion: string;
  pictureLabel: string;
  /** Where the help desk says nothing else. */
  success: string;
  failure: string;
};

/** Writes to the help desk, with a picture if there is one. */
export function TicketForm({ type, descriptionPlaceholder, pictureQuestion, pictureLabel, ...texts }: Props) {
  const navigation = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const { snackbar, show } = useSnackbar({ duration: 5000, actionText: 'Tutup', style: aboveSubmit });
  const [entries, setEntries] = useState<Entries>({ title: '', description: '' });
  // Merges into the latest state rather than the rendered one, so that a picture arriving late
  // doesn't undo what was typed meanwhile.
  const enter = (change: Partial<Entries>) => setEntries((entries) => ({ ...entries, ...change }));
  const { isSending, isLocked, send } = useSending();
  // Undefined keeps the success dialog hidden; any text opens it.
  const [thanks, setThanks] = useState<string>();
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);

  const { hasPicture, picture } = entries;
  useScrollToEnd(scroll, hasPicture === true); // on most phones its box comes below what is in view
  // Until the question is answered hasPicture is undefined, which equals neither true nor false,
  // so no option is selected. "Tidak" later gives false and also drops a picture already chosen.
  const answer = answers.find(({ name }) => hasPicture === (name === YES));

  function handleSubmit() {
    // The submit button depends on isComplete, which knows nothing of the employee number. This
    // check does, and tells the user when it is missing.
    const obstacle = findObstacle(type, entries, nrp);
    if (obstacle) return alert(obstacle[0], obstacle[1]);
    void send(() => submitHelpdeskTicket({ baseUrl: helpDeskRoot(), userId: nrp, ...toTicket(type, entries) }), {
      success: (message) => [texts.success, message],
      // The empty fallback matters: if the failure has no reason of its own, onFailure can tell
      // and uses the form's own text.
      failure: (cause) => [texts.failure, reasonText(cause, '')],
      // The help desk's own message wins, and the form's text stands in when that is empty.
      onSuccess: ([text, message]) => setThanks(message || text),
      // A reason ending in IN_DOUBT is cut down to that sentence, so that it isn't lost behind a
      // long beginning.
      onFailure: ([text, reason]) => show(reason.endsWith(IN_DOUBT) ? IN_DOUBT : reason || text), // three lines at most
    });
  }

  return (
    <>
      <FormContainer
        title={texts.title}
        subtitle={texts.subtitle}
        onBack={navigation.goBack}
        submitLabel="Kirim"
        onSubmit={handleSubmit}
        canSubmit={isComplete(type, entries)}
        isBusy={isSending}
        isLocked={isLocked}
        keepsFieldsOpen
        scrollRef={scroll}
      >
        <Card>
          <TextInput
            label="Judul"
            value={entries.title}
            onChangeText={(title) => enter({ title })}
            placeholder="Judul singkat"
          />
          {type === 'ISSUE' && (
            <DepartmentField value={entries.department} onChange={(department) => enter({ department })} />
          )}
          <TextInput
            label="Deskripsi"
            value={entries.description}
            onChangeText={(description) => enter({ description })}
            placeholder={descriptionPlaceholder}
            multiline
            numberOfLines={6}
          />
          <OptionField
            label={pictureQuestion}
            value={answer}
            onChange={({ name }) =>
              enter(name === YES ? { hasPicture: true } : { hasPicture: false, picture: undefined })
            }
            options={{ data: answers }}
            title="Pilih Opsi"
            noun="opsi"
            itemIcon="check-circle-outline"
          />
        </Card>
        {hasPicture && (
          <Card>
            <PhotoField
              label={pictureLabel}
              value={picture}
              onChange={(picture) => enter({ picture })}
              camera={camera}
              gallery={gallery}
              keepsName
            />
          </Card>
        )}
      </FormContainer>
      {snackbar}
      <SuccessModal visible={thanks !== undefined} message={thanks ?? ''} onClose={navigation.goBack} />
    </>
  );
}

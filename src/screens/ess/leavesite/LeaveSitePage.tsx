/*
 * Loads the permit form, gathers the entries and sends them as one request after a confirmation.
 * `toPermitRequest` turns `entries`, the loaded form and `nrp` into `request`, which is undefined
 * while anything is missing. Only with a `request` is there a send bar; it opens the dialog, and
 * the dialog's OK sends. If the form isn't applicable, a notice takes the place of the fields. The
 * frame and the function that loads the form come from the variant.
 */
import { type ComponentType, type PropsWithChildren, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmDialog, LoadedContent, SendBar, useLoad, useSending, ValueBox } from '@/components/kit';
import { useApp } from '@/context';
import type { PageProps } from '@/context/navigation';
import { useLeaving } from '@/context/useLeaving';
import { alert } from '@/platform/alerts';
import { type LeavePermitForm, submitPermit } from '@/services/ess/permits';
import { failureText } from '@/utils/failure';
import { InProcessNotice } from './InProcessNotice';
import { PermitFields } from './PermitFields';
import { type PermitEntries, toPermitRequest } from './permit';

export type FrameProps = PropsWithChildren<{ title: string; goBack: () => void; isLocked: boolean; foot: ReactNode }>;

/** In what the page and its older form differ. */
export type LeaveSiteVariant = {
  Frame: ComponentType<FrameProps>;
  getPermissionData: (nrp: string) => Promise<LeavePermitForm>;
};

type Props = PageProps<'LeaveSite'> & { variant: LeaveSiteVariant };

/** Asks the superiors for some days away from the site. */
export function LeaveSitePage({ route, variant: { Frame, getPermissionData } }: Props) {
  const { nrp, nama, posisi } = useApp((app) => app.userData);
  const form = useLoad(() => getPermissionData(nrp), [nrp, getPermissionData], {
    reloadsWhenLate: true, // a request from an earlier visit may be in process now
    onFailure: (failure) => alert(`terjadi kesalahan: ${failureText(failure)}`),
  });
  // Each change is merged over the earlier entries, so a field hands over only what it changes.
  // Loading the form again doesn't clear them.
  const [entries, setEntries] = useState<PermitEntries>({});
  const [isMessageVisible, showConfirmation] = useState(false);
  const { isSending, isLocked, send } = useSending();
  // Given by the page that opened this one, if at all. Both `useLeaving` and `send` get it.
  const onGoBack = route.params?.onGoBack;
  const goBack = useLeaving(onGoBack);

  // While the form loads again, and if that has failed, the last answer may be out of date.
  const isShown = !form.isLoading && !form.hasFailed;
  // Reckoned anew at each render, so it follows each keystroke, and the send bar comes and goes
  // with it.
  const request = isShown && form.data?.isApplicable ? toPermitRequest(entries, { nrp, ...form.data }) : undefined;
  // The dialog closes first, whatever follows. `request` is checked again because it can vanish
  // while the dialog is open, for instance when the form starts to load again.
  function handleKirim() {
    showConfirmation(false);
    if (!request) return;
    void send(() => submitPermit(request), {
      success: (message) => ['Pengajuan izin berhasil disimpan !', message],
      failure: (cause) => [`error${failureText(cause)}`],
      onRead: onGoBack,
    });
  }

  return (
    <>
      <Frame
        title="Permission To Leave Site"
        goBack={goBack}
        isLocked={isLocked}
        foot={request && <SendBar label="Kirim Data" isSending={isSending} onPress={() => showConfirmation(true)} />}
      >
        <View style={styles.fields}>
          <ValueBox label="Nama" value={nama} />
          <ValueBox label="NRP" value={String(nrp)} />
          <ValueBox label="JABATAN" value={posisi} />
          <LoadedContent {...form}>
            {form.data?.isApplicable ? (
              <PermitFields
                formOptions={form.data.formOptions}
                entries={entries}
                onEnter={(change) => setEntries((entries) => ({ ...entries, ...change }))}
              />
            ) : (
              <InProcessNotice />
            )}
          </LoadedContent>
        </View>
      </Frame>
      <ConfirmDialog
        visible={isMessageVisible}
        question="Yakin isian anda sudah benar ?"
        onOk={handleKirim}
        onClose={() => showConfirmation(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fields: { flexGrow: 1, alignSelf: 'center', gap: 12, width: '100%', maxWidth: 632, padding: 16 },
});

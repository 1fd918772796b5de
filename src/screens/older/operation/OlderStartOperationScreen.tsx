/*
 * Leads an operator through starting a unit: parking place, unit, activity, then sending.
 * `useStartOperation` holds the form's state, its loading and its checks, and this page only
 * arranges the inputs and decides when each appears. Sending goes through `useSending`, whose
 * success message leads on to the "PreUse" page once it is acknowledged.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { BackArrowPage, Icon, StyledButton, Text, useSending } from '@/components/kit';
import { appStore, useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { siteList } from '@/screens/opr/activitySource';
import { ActivityInput } from '@/screens/opr/startopr/ActivityInput';
import { InputAlat } from '@/screens/opr/startopr/InputAlat';
import { InputLokasi } from '@/screens/opr/startopr/InputLokasi';
import { LastParkLocation } from '@/screens/opr/startopr/LastParkLocation';
import { ModalAlat } from '@/screens/opr/startopr/ModalAlat';
import { OperationInformation } from '@/screens/opr/startopr/OperationInformation';
import { useStartOperation } from '@/screens/opr/startopr/useStartOperation';
import { colors } from '@/theme/colors';

/** Starts a unit on any of the site's activities. Its check follows on a page of its own. */
export function OlderStartOperationScreen() {
  const navigation = useStack();
  const start = useStartOperation(siteList);
  const { isSending, send } = useSending({ servesAgain: true }); // whoever comes back from the check finds the form
  // Each selector picks a single value, so other changes in the store do not redraw the form.
  const nama = useApp((app) => app.userData.nama);
  const simper = useApp((app) => app.formattedValidSimper);
  const mcu = useApp((app) => app.formattedValidMcu);

  // Runs once, on mounting. The actions are taken from `getState` because they are only called
  // here, which needs no subscription.
  useEffect(() => {
    const { setValidSimper, setValidMcu } = appStore.getState();
    setValidSimper();
    setValidMcu();
  }, []);

  // Missing entries end it before anything is sent. Otherwise the operator's data are refreshed on
  // success without waiting for them, so the message is not held up. The move to "PreUse" sits in
  // `onOk` and not in `success`, so that the message can be read first.
  async function handleKirim() {
    const entries = start.readEntries();
    if (!entries) return;
    await send(() => start.submitStart(entries), {
      success(message) {
        void appStore.getState().getOprData();
        return ['Data aktivitas tersimpan , silakan melakukan P2H !', message];
      },
      failure: () => undefined, // the form is there again
      onOk: () => navigation.navigate('PreUse'),
    });
  }

  // The form opens up step by step. The last parking place needs `parked`, the activities need
  // `isInRange`, and KIRIM needs a chosen activity as well, so it cannot be pressed earlier.
  // Loading and sending share one flag for the page, and its retry repeats the loading, not the
  // sending. The unit dialog is a sibling of the page, so it does not scroll with the form.
  return (
    <>
      <BackArrowPage
        title="Mulai Operasi"
        icon="paper-plane"
        color={colors.darkOrange}
        onKeyPress={(home) => navigation.navigate(home)}
        loaded={{ isLoading: start.isLoading || isSending, hasFailed: start.hasFailed, load: start.retry }}
        contentContainerStyle={styles.content}
      >
        <InputLokasi {...start.parking} />
        <OperationInformation nama={nama} exp_simper={simper} exp_mcu={mcu} />
        <InputAlat EquipmentObj={start.EquipmentObj} showCNDialog={start.showCNDialog} />
        {start.parked && <LastParkLocation {...start.parked} placeholder="HM/KM" />}
        {start.isInRange && <ActivityInput {...start.choice} isGeneral />}
        {start.isInRange && start.isChosen && (
          <StyledButton onPress={handleKirim} style={styles.send}>
            <Icon name="send" size={20} color={colors.white} />
            <Text style={styles.label}>KIRIM</Text>
          </StyledButton>
        )}
      </BackArrowPage>
      <ModalAlat {...start.unitDialog} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 16 },
  send: { gap: 10, minHeight: 56, borderRadius: 16, backgroundColor: colors.darkOrange },
  label: { fontSize: 17, fontWeight: '700', color: colors.white },
});

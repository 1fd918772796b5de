import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { LoadedContent, PageContainer, ScrollView, useSending, useSnackbar } from '@/components/kit';
import { appStore, useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { siteApiOf } from '@/context/useSites';
import { alert } from '@/platform/alerts';
import { describeFailure } from '@/utils/failure';
import type { ServerOption } from '@/utils/serverOption';
import { unitMasterData } from '../activitySource';
import type { Answered } from '../preUseCheck/usePreUseCheck';
import { ActivityInput } from './ActivityInput';
import { InputAlat } from './InputAlat';
import { InputLokasi } from './InputLokasi';
import { LastParkLocation } from './LastParkLocation';
import { ModalAlat } from './ModalAlat';
import { OperationInformation } from './OperationInformation';
import { PreUseCheckScreen } from './PreUseCheckScreen';
import { useStartOperation } from './useStartOperation';

const INCOMPLETE = 'Lengkapi isian!';

/** Starts a unit: which one, at which reading, for what work, and that it has been checked. */
export function StartOperationScreen() {
  const navigation = useStack();
  const sending = useSending();
  const start = useStartOperation(unitMasterData, sending.isLocked);
  const info = useApp(({ userInfo }) => userInfo || {});
  const { isLoading, hasFailed, retry, parking, EquipmentObj, showCNDialog, parked, isChosen, choice } = start;
  const { snackbar, show } = useSnackbar();

  /** What is entered into the check outlasts a failure, also one that takes the choices away. The user's own change ends it. */
  const kept = useRef<Answered>(undefined);
  const forget = useEffectEvent(() => {
    if (!isLoading && !hasFailed) kept.current = undefined;
  });
  const due = isChosen ? 'check' : EquipmentObj?.code_number;
  useEffect(() => {
    if (due !== 'check') forget();
  }, [due]);

  /**
   * The last choice brings the check, which would begin below the window. After a failure its button is wanted: while the rows
   * come back, the page stays at its end until it is touched.
   */
  const wanted = useRef<'beginning' | 'end'>(undefined);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  function chooseSubActivity(subActivity?: ServerOption) {
    if (!isChosen) wanted.current = 'beginning';
    choice.chooseSubActivity(subActivity);
  }
  function showCheck({ nativeEvent }: LayoutChangeEvent) {
    if (wanted.current === 'end') return scroll.current?.scrollToEnd({ animated: false });
    if (wanted.current) scroll.current?.scrollTo({ y: nativeEvent.layout.y - 140 });
    wanted.current = undefined;
  }
  function handleTouch() {
    wanted.current = undefined;
    return false; // it goes on to what lies there
  }

  function tellIncomplete() {
    show(INCOMPLETE);
    return new Promise<void>((resolve) => alert(INCOMPLETE, undefined, [{ text: 'OK', onPress: resolve }]));
  }

  /** After a start or a check that has failed, the unit's form is asked for anew. */
  const [attempt, setAttempt] = useState(0);
  function checkAnew() {
    wanted.current = 'end';
    setAttempt((attempt) => attempt + 1);
  }

  /** Says whether the start is on record, once the home data know the new operation. */
  async function handleKirim() {
    const entries = start.readEntries();
    if (!entries) return false;
    const app = appStore.getState();
    try {
      await start.submitStart(entries, siteApiOf(app));
    } catch (failure) {
      console.warn('Failed to start the operation:', describeFailure(failure));
      checkAnew();
      return false;
    }
    // By them the check names its operation.
    if (!(await app.getOprData({ isQuiet: true }))) await app.getOprData();
    return true;
  }

  return (
    <>
      <PageContainer
        title="Mulai Operasi"
        subtitle="Start your operation activity"
        onBack={() => navigation.navigate('Home')}
      >
        <LoadedContent isLoading={isLoading} hasFailed={hasFailed} load={retry}>
          <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <InputLokasi {...parking} />
            <OperationInformation {...info} />
            <InputAlat EquipmentObj={EquipmentObj} showCNDialog={showCNDialog} />
            {parked && <LastParkLocation {...parked} placeholder="Masukkan HM/KM" />}
            {start.isInRange && <ActivityInput {...choice} chooseSubActivity={chooseSubActivity} />}
            {isChosen && (
              <View onLayout={showCheck} onStartShouldSetResponderCapture={handleTouch}>
                <PreUseCheckScreen
                  key={attempt}
                  sending={sending}
                  kept={kept}
                  scroll={scroll}
                  kirim={handleKirim}
                  onIncomplete={tellIncomplete}
                  onFailure={checkAnew}
                />
              </View>
            )}
          </ScrollView>
        </LoadedContent>
      </PageContainer>
      <ModalAlat {...start.unitDialog} />
      {snackbar}
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: 12, padding: 16, paddingBottom: 32 } });

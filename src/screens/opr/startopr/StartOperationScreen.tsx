import { type ComponentRef, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { LoadedContent, PageContainer, ScrollView } from '@/components/kit';
import { appStore, useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { siteApiOf } from '@/context/useSites';
import { describeFailure } from '@/utils/failure';
import type { ServerOption } from '@/utils/serverOption';
import { unitMasterData } from '../activitySource';
import { ActivityInput } from './ActivityInput';
import { InputAlat } from './InputAlat';
import { InputLokasi } from './InputLokasi';
import { LastParkLocation } from './LastParkLocation';
import { ModalAlat } from './ModalAlat';
import { OperationInformation } from './OperationInformation';
import { PreUseCheckScreen } from './PreUseCheckScreen';
import { useStartOperation } from './useStartOperation';

/** Starts a unit: which one, at which reading, for what work, and that it has been checked. */
export function StartOperationScreen() {
  const navigation = useStack();
  const start = useStartOperation(unitMasterData);
  const info = useApp(({ userInfo }) => userInfo || {});
  const { isLoading, hasFailed, retry, parking, EquipmentObj, showCNDialog, parked, choice } = start;

  /** The last choice brings the check, which would begin below the window. */
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const isCheckDue = useRef(false);
  function chooseSubActivity(subActivity?: ServerOption) {
    isCheckDue.current = !start.isChosen;
    choice.chooseSubActivity(subActivity);
  }
  function showCheck({ nativeEvent }: LayoutChangeEvent) {
    if (isCheckDue.current) scroll.current?.scrollTo({ y: nativeEvent.layout.y - 140 });
    isCheckDue.current = false;
  }

  /** After a start or a check that has failed, the unit is checked anew. */
  const [attempt, setAttempt] = useState(0);
  const checkAnew = () => setAttempt((attempt) => attempt + 1);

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
    await app.getOprData();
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
            {start.isChosen && (
              <View onLayout={showCheck}>
                <PreUseCheckScreen key={attempt} kirim={handleKirim} onFailure={checkAnew} />
              </View>
            )}
          </ScrollView>
        </LoadedContent>
      </PageContainer>
      <ModalAlat {...start.unitDialog} />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: 12, padding: 16, paddingBottom: 32 } });

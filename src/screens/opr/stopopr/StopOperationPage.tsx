import { type ComponentType, type PropsWithChildren, type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator, SendBar } from '@/components/kit';
import { type AppContextValue, appStore, useApp } from '@/context';
import { type PageProps, useStack } from '@/context/navigation';
import { events } from '@/platform/events';
import { type Operator, OperatorCard } from './OperatorCard';
import { StopFields } from './StopFields';
import { meterLabels } from './stopRules';
import { UnitBoxes } from './UnitBoxes';
import { STOP, useStop } from './useStop';

export type FrameProps = PropsWithChildren<{ title: string; goBack: () => void; foot: ReactNode }>;

/** In what the page and its older form differ. */
export type StopVariant = {
  Frame: ComponentType<FrameProps>;
  operatorOf: (app: AppContextValue) => Operator;
  /** The whole address of the API that is told; "" for the client's base. */
  siteApiOf: (app: AppContextValue) => string;
};

type Props = PageProps<'StopOpr'> & { variant: StopVariant };

/** Ends the operation of the running unit, with its last reading and the place where it is parked. */
export function StopOperationPage({ route, variant }: Props) {
  const navigation = useStack();
  const operator = useApp(variant.operatorOf);
  const mcu = useApp((app) => app.formattedValidMcu);
  const oprData = useApp((app) => app.oprData);
  const labels = meterLabels(oprData);
  const goHome = () => route.params?.goHome();
  const { isSending, isUnderway, handleKirim, ...entries } = useStop({
    siteApiOf: variant.siteApiOf,
    goHome,
    onStopped: navigation.goBack,
  });

  useEffect(() => {
    const { setValidSimper, setValidMcu, getOprData } = appStore.getState();
    setValidSimper();
    setValidMcu();
    void getOprData();
  }, []);

  /** Closes the page once the stop of an earlier visit has arrived: a second reading would go up for a unit that stands. */
  const closeWhenStopped = useEffectEvent(async () => {
    const isLoaded = await appStore.getState().getOprData({ isQuiet: true });
    const isRunning = appStore.getState().oprData.isOperatingUnit === 1;
    if (isLoaded && !isRunning && navigation.isFocused()) navigation.goBack();
  });
  useEffect(() => events.on('form:arrivedLate', (subject) => void (subject === STOP && closeWhenStopped())), []);

  function goBack() {
    goHome();
    navigation.goBack();
  }

  const canSend = entries.hmStop !== undefined && !isSending;
  return (
    <variant.Frame
      title="Stop Operasi"
      goBack={goBack}
      foot={canSend && <SendBar isSending={isUnderway} onPress={handleKirim} />}
    >
      <View style={styles.content}>
        <OperatorCard {...operator} mcu={mcu} />
        <UnitBoxes {...oprData} startLabel={labels.start} />
        {isSending ? (
          <View style={styles.sending}>
            <LoadingIndicator />
          </View>
        ) : (
          <StopFields
            {...entries}
            reach={{ from: oprData.hmStart, most: oprData.max_running }}
            stopLabel={labels.stop}
          />
        )}
      </View>
    </variant.Frame>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  sending: { height: 320 }, // about that of the fields, so that nothing jumps
});

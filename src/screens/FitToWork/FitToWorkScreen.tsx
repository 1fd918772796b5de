import { useEffect, useEffectEvent, useState } from 'react';
import { LoadedContent, PageContainer, useLoad } from '@/components/kit';
import { appStore, useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { events } from '@/platform/events';
import { INCOMPLETE } from '@/utils/reply';
import { FitToWorkForm } from './FitToWorkForm';
import { isFullForm } from './rules';

async function loadForm() {
  await appStore.getState().getFtwData();
  if (!isFullForm(appStore.getState().ftwData)) throw new Error(INCOMPLETE);
}

const FormLoader = () => <LoadedContent {...useLoad(loadForm, [])} />;

export function FitToWorkScreen() {
  const navigation = useStack();
  const newest = useApp(({ ftwData }) => (isFullForm(ftwData) ? ftwData : undefined));
  const [ftwData, setFtwData] = useState(newest);
  // The first that any load brings, the home page's included. It stays: it is being filled in.
  if (!ftwData && newest) setFtwData(newest);

  function close() {
    void appStore.getState().getOprData();
    navigation.popTo('Home');
  }

  /** A check-in from an earlier visit to the page has arrived: there is no second one to send. */
  const closeWhenDone = useEffectEvent(() => {
    if (appStore.getState().oprData.isCheckedIn === 1) close();
  });
  useEffect(() => events.on('form:arrivedLate', closeWhenDone), []);

  const header = { title: 'Fit Statement', subtitle: 'Pernyataan kesiapan kerja', onBack: close };
  if (ftwData) return <FitToWorkForm {...header} ftwData={ftwData} />;
  return (
    <PageContainer {...header} showSafeAreaBorder={false} safeAreaBackgroundColor="#FFFFFF">
      <FormLoader />
    </PageContainer>
  );
}

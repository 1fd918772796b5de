import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyData, PageContainer, PeriodRow, Text, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { getHourlyProd } from '@/services/quarn/hourlyProduction';
import { greys } from '@/theme/greys';
import { _getTanggal } from '@/utils/date';
import { HourlyProdByOpt } from './HourlyProdByOpt';

/** The signed-in operator's own production of a day, hour by hour against the plan. */
export function HourlyProdScreen() {
  const { navigate } = useStack();
  const nrp = useApp((app) => app.userData.nrp);
  const [day, setDay] = useState(() => _getTanggal(new Date()));
  const [asked, setAsked] = useState({ day });
  const { data } = useLoad(() => getHourlyProd(asked.day, nrp), [asked, nrp], { onFailure: () => alert('NO DATA!') });
  return (
    <PageContainer title="Hourly Production" subtitle="View production data by hour" onBack={() => navigate('Home')}>
      <PeriodRow beginDate={day} beginDateConfirm={setDay} label="Reload" onPress={() => setAsked({ day })} />
      {data && asked.day !== day && <Text style={styles.day}>{`Data ${asked.day}`}</Text>}
      {data ? <HourlyProdByOpt data={data} /> : <EmptyData text="NO DATA" />}
    </PageContainer>
  );
}

const styles = StyleSheet.create({ day: { fontSize: 12, textAlign: 'center', color: greys.label } });

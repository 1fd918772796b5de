import { LoadingIndicator, PageContainer, ScrollView, Spacer, useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useBackOrHome } from '@/context/navigation';
import { getStatusData } from '@/services/quarn/equipmentActivity';
import { EquipStatus } from './EquipStatus';

/** What each unit of the chosen site does today. It stays empty without a word when the site fails. */
export function EquipActivityScreen() {
  const leave = useBackOrHome();
  const site = useApp(({ sites, siteId }) => sites[siteId ?? -1]);
  const publicName = site?.apiUrl?.publicName ?? '';
  const { data, isLoading } = useLoad(() => getStatusData(publicName), [publicName]);
  return (
    <PageContainer title="Equipment Activity" subtitle={`SITE ${site?.name ?? ''}`} onBack={leave}>
      {isLoading && <LoadingIndicator />}
      {data?.length ? (
        <ScrollView>
          <EquipStatus data={data} />
          <Spacer height={300} />
        </ScrollView>
      ) : null}
    </PageContainer>
  );
}

/*
 * Joins the history, its reload and the way to a new report on one page. Going back replaces this
 * page with Home instead of popping the stack, whatever page came before.
 */
import { CreateButton, PageContainer } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { Items } from './Items';
import { useGetListTar } from './useGetListTar';

/** The technical analysis reports that the user has written of breakdowns. */
export function TechnicalAnalysisReport() {
  const navigation = useStack();
  const { listTar, refetch } = useGetListTar();
  return (
    <PageContainer title="TAR History" onBack={() => navigation.replace('Home')}>
      <Items listTar={listTar} onRefresh={refetch} />
      <CreateButton label="Tambah TAR" color="#D23F31" onPress={() => navigation.navigate('TarCreate')} />
    </PageContainer>
  );
}

import { useApp } from '@/context';
import { StatementPage } from './StatementPage';
import { useOldFtwForm } from './useOldFtwForm';

/** Holds the place of a fit-to-work page: it loads what that page would need, and shows the header alone. */
export default function Calculator() {
  const { isLoading, hasFailed, load } = useOldFtwForm();
  const isBusy = useApp((app) => app.isLoading);
  return <StatementPage isLoading={isLoading} hasFailed={hasFailed} load={load} isBusy={isBusy} />;
}

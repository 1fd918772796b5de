import { useState } from 'react';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { decideTars, type TarDecision } from '@/services/approval/technicalReports';
import { describeFailure, failureText } from '@/utils/failure';

type Outcome = { success: boolean; data?: unknown; message: string };

/** Sends decisions on technical analysis reports. It never throws: the outcome says how it went. */
export function useUpdateBulkGl() {
  const publicName = useApp(publicNameOf);
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<string>();

  async function updateBulkGl(body: { taReports: TarDecision[] }): Promise<Outcome> {
    setLoading(true);
    setError(undefined);
    try {
      return { success: true, data: await decideTars(publicName, body), message: 'Bulk GL update successful' };
    } catch (failure) {
      console.error('Error updating bulk GL:', describeFailure(failure));
      const message = failureText(failure, 'Failed to update bulk GL');
      setError(message);
      return { success: false, message };
    } finally {
      setLoading(false);
    }
  }
  return { updateBulkGl, loading, error };
}

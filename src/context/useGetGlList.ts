import { useEffect, useState } from 'react';
import { fetchTarList, type TarListItem } from '@/services/approval/technicalReports';
import { readToken } from '@/services/auth/session';
import { describeFailure } from '@/utils/failure';
import { decodeJWTPayload } from '@/utils/jwt';
import { useApp } from './AppContext';
import { publicNameOf } from './useSites';

async function load(publicName: string) {
  const token = await readToken();
  return fetchTarList(publicName, token, decodeJWTPayload(token).level === 'GL');
}

/** The technical analysis reports that wait for the signed-in group leader or section head. It loads once. */
export function useGetGlList() {
  const publicName = useApp(publicNameOf);
  const [glList, setGlList] = useState<TarListItem[]>([]);
  useEffect(() => {
    load(publicName)
      .then(setGlList)
      .catch((failure) => console.error('error in list tar', describeFailure(failure)));
  }, [publicName]);
  return { glList };
}

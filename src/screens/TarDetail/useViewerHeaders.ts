import { useMemo } from 'react';

/** The service shows its pictures to whoever says who looks. They want no token. */
export const useViewerHeaders = (nrp: string) => useMemo(() => ({ 'x-user-nrp': String(nrp) }), [nrp]);

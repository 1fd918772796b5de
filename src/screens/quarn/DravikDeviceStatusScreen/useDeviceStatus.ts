/*
 * Keeps which site is asked for and loads its devices. A choice sets the asked site, which is the
 * dependency of useLoad; that fetches, and failures go to the caller as text. Each new list of
 * sites asks for the default site again, if it is among those offered.
 */
import { useCallback, useMemo, useState } from 'react';
import { useLoad } from '@/components/kit';
import type { SiteRecord } from '@/config/site';
import { useSites } from '@/context/useSites';
import { getRealTimeEquipmentStatusData } from '@/services/quarn/deviceData';
import { failureText } from '@/utils/failure';
import { within } from '@/utils/within';
import { type DeviceStatusRecord, toDevices } from './devices';

export const DEFAULT_SITE = 'LOV';

/** They have no devices. */
const otherSites = ['RUT', 'TIB', 'YEL', 'HO', 'QRN', 'PUD', 'ORVEL', 'PEL', 'VUK', 'BOG', 'NAK'];

const TIMEOUT_MS = 10_000;

/**
 * One shared array, so devices keeps its identity between renders without data.
 */
const none: DeviceStatusRecord[] = [];

async function fetchDevices(publicName: string) {
  // Replaces whatever went wrong by one text. The error for an empty site is thrown after this and
  // keeps its own.
  const body = await within(TIMEOUT_MS, getRealTimeEquipmentStatusData(publicName)).catch(() => {
    throw new Error('Request timed out or failed. Please try again.');
  });
  const devices = toDevices(body);
  if (!devices.length) throw new Error('No data available for this site.');
  return devices;
}

/** The devices of the site that was chosen last, which is the same one at first whoever the user is. */
export function useDeviceStatus(onFailure: (text: string) => void) {
  const offered = useSites();
  const sites = useMemo(() => offered.filter(({ name }) => !otherSites.includes(name)), [offered]);

  // A fresh object for each choice, so even the same site chosen again changes the dependency of
  // useLoad.
  const [asked, setAsked] = useState<{ publicName: string; name: string }>();
  const loadDeviceStatus = useCallback(
    ({ apiUrl, name }: SiteRecord) => setAsked({ publicName: apiUrl?.publicName ?? '', name }),
    [],
  );
  // Starts undefined, so the first list counts as new, too. Lists are compared by identity: a
  // useSites that returned a new array at each render would make this set state without end.
  const [known, setKnown] = useState<typeof offered>();
  if (known !== offered) {
    setKnown(offered); // another list begins anew
    const first = sites.find(({ name }) => name === DEFAULT_SITE);
    if (first) loadDeviceStatus(first);
  }

  const { data: devices = none, isLoading } = useLoad(async () => asked && fetchDevices(asked.publicName), [asked], {
    onFailure: (failure) => onFailure(failureText(failure)),
  });
  return { sites, siteName: asked?.name, devices, isLoading: isLoading && Boolean(asked), loadDeviceStatus };
}

import { useEffect, useRef, useState } from 'react';
import { useActivityChoice, useLoad } from '@/components/kit';
import { appStore } from '@/context';
import { alert, alertFailure } from '@/platform/alerts';
import { keyboard } from '@/platform/keyboard';
import { readToken } from '@/services/auth/session';
import { submitStartOpr } from '@/services/operation/run';
import { type AvailableUnit, fetchLastHm, fetchLastParking, fetchParkedUnits } from '@/services/operation/units';
import { describeFailure } from '@/utils/failure';
import { advanceOf } from '@/utils/meterReading';
import { textOf } from '@/utils/reply';
import type { ActivitySource } from '../activitySource';

/** How far a reading at the start may lie above the unit's last one, in hours or kilometres. */
const MOST = 200;

const loadParkOptions = async () =>
  (await fetchParkedUnits()).map(({ cn, parking }, id) => ({ id, name: `${cn} , Lokasi : ${parking}` }));

const warn = (failure: unknown) => console.warn('Failed to load the start of operation:', describeFailure(failure));

/**
 * What is to be known before a unit starts. Everything about a unit, the typed reading included, belongs to that unit
 * alone: another one begins without it, and late replies for the last one are not read. While a start is being sent, what
 * fails beside it waits: it may not be needed any more.
 */
export function useStartOperation(source: ActivitySource, isStarting = false) {
  const { isGeneral } = source;
  const parkedUnits = useLoad(loadParkOptions, [], { onFailure: warn });
  const [parkId, setParkId] = useState<number>();

  const [unitDialogVisible, setUnitDialogVisible] = useState(false);
  const [picked, setPicked] = useState<AvailableUnit>();
  const listed = isGeneral ? '' : picked?.code_number;
  const activities = useLoad(
    async () => (listed === undefined ? [] : source.getActivityList(listed)),
    [source, listed],
    { onFailure: warn },
  );

  /** A unit is held once its activities are there. */
  const EquipmentObj = isGeneral || activities.data ? picked : undefined;
  const cn = EquipmentObj?.code_number ?? '';

  /** Its place and reading are asked for when the dialog has closed, and anew whenever that closes again. */
  const [asked, setAsked] = useState('');
  if (!unitDialogVisible && asked !== cn) setAsked(cn);
  const place = useLoad(async () => asked && fetchLastParking(asked), [asked], { onFailure: warn });
  const readingFailure = useRef<unknown>(undefined);
  const reading = useLoad(async () => asked && fetchLastHm(asked), [asked], {
    onFailure(failure) {
      readingFailure.current = failure;
    },
  });

  /** Nothing needs the list of parked units: its failure counts until "Retry", or until a unit is picked. */
  const [needsParkedUnits, setNeedsParkedUnits] = useState(true);
  /** After "Retry" the page does without a place or a reading that has failed: it is there to pick another unit, too. */
  const [hasRetried, setHasRetried] = useState(false);
  const isMissing = ({ hasFailed }: { hasFailed: boolean }) => hasFailed && !isStarting && !hasRetried;
  const isReadingMissing = isMissing(reading);
  useEffect(() => {
    if (isReadingMissing) alertFailure(readingFailure.current);
  }, [isReadingMissing]);

  function hideUnitDialog() {
    setUnitDialogVisible(false);
    setHasRetried(false);
    if (cn === '' || cn !== asked) return;
    void place.load();
    void reading.load();
  }

  // The check of the unit finds it there.
  useEffect(() => {
    const { activityData, setActivityData } = appStore.getState();
    setActivityData(cn, activityData.subActivity, activityData.hmStart);
  }, [cn]);

  const choice = useActivityChoice((activity) => source.getSubActivityList(cn, activity));
  const { activity, subActivity, chooseActivity } = choice;

  const [typed, setTyped] = useState({ cn: '', hmStart: '' });
  const hmStart = typed.cn === cn ? typed.hmStart : '';
  const setHmStart = (hmStart: string) => setTyped({ cn, hmStart });
  const advance = advanceOf(hmStart, asked === cn ? reading.data : undefined);
  const isInRange = advance >= 0 && advance <= MOST;

  function setUnit(unit?: AvailableUnit) {
    setPicked(unit);
    setNeedsParkedUnits(false);
    if (!isGeneral) void chooseActivity();
  }

  function retry() {
    setNeedsParkedUnits(false);
    setHasRetried(true);
    void chooseActivity();
    void (isGeneral || picked ? activities : parkedUnits).load();
  }

  /** What is to be sent; nothing, once the user has been told that something is missing. */
  function readEntries() {
    if (cn && activity && subActivity && isInRange) return { unit: cn, activity: subActivity.code, hmStart };
    alert('Oops!', 'Invalid Input !');
  }

  /** Fails unless the site has recorded the start. */
  async function submitStart(entries: NonNullable<ReturnType<typeof readEntries>>, siteApi?: string) {
    keyboard.dismiss();
    const { unit, activity, hmStart } = entries;
    appStore.getState().setActivityData(unit, textOf(activity), hmStart);
    return submitStartOpr({ token: await readToken(), ...entries }, siteApi);
  }

  const isLoadingActivities = (isGeneral || picked !== undefined) && (activities.isLoading || activities.isRefreshing);
  return {
    isLoading: isLoadingActivities || (asked !== '' && reading.isLoading),
    hasFailed:
      activities.hasFailed || isMissing(place) || isReadingMissing || (needsParkedUnits && parkedUnits.hasFailed),
    retry,
    parking: { parkId, setParkId, parkOptions: parkedUnits.data },
    unitDialog: {
      unitDialogVisible,
      EquipmentObj,
      setUnit,
      hideUnitDialog,
    },
    showCNDialog: () => setUnitDialogVisible(true),
    EquipmentObj,
    /** Nothing while the unit's place is unknown: then it can't be started. */
    parked:
      asked === cn && place.data
        ? {
            lastParkLocation: place.data,
            hmStart,
            setHmStart,
            reach: { from: reading.data, most: MOST },
          }
        : undefined,
    isInRange,
    choice: { ...choice, activities: activities.data },
    isChosen: cn !== '' && activity !== undefined && subActivity !== undefined && hmStart !== '',
    readEntries,
    submitStart,
  };
}

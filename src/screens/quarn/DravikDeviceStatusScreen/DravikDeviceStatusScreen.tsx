/*
 * Ties the site wheel, the filter chips, the grid and the detail card together. A site chosen on
 * the wheel goes to `loadDeviceStatus`; the resulting devices pass through `filterDevices` and
 * `toTiles` to the grid, and through `countTiles` to the summary and the badge. The chips
 * therefore change the counts and the online share as well as the tiles. Selections, wheel
 * visibility and the opened tile live here, and the children report back through callbacks.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, LoadingModal, PageContainer, useSnackbar } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { countTiles, type DeviceTile, onlineShare, toTiles } from './board';
import { DeviceCard } from './DeviceCard';
import { DeviceGrid } from './DeviceGrid';
import { DeviceSummary } from './DeviceSummary';
import { ModuleChips, TypeChips } from './FilterChips';
import { ALL, filterDevices, optionsOf } from './filter';
import { OnlineBadge } from './OnlineBadge';
import { SiteWheel } from './SiteWheel';
import { DEFAULT_SITE, useDeviceStatus } from './useDeviceStatus';

/** Which of a site's units have a device, and which of these have gone silent. */
export function DravikDeviceStatusScreen() {
  const { goBack } = useStack();
  const { snackbar, show } = useSnackbar({ duration: 3000, actionText: 'OK', style: styles.snackbar });
  // The hook is handed `show` for its messages, so the snackbar has to be created before it.
  const { sites, siteName, devices, isLoading, loadDeviceStatus } = useDeviceStatus(show);
  const [types, setTypes] = useState([ALL]);
  const [modules, setModules] = useState([ALL]);
  const [isWheelVisible, setIsWheelVisible] = useState(true);
  const [opened, setOpened] = useState<DeviceTile>();

  // The options come from the unfiltered devices, so choosing one chip doesn't take the others off
  // the row.
  const typeOptions = useMemo(() => optionsOf(devices.map(({ type }) => type)), [devices]);
  const moduleOptions = useMemo(() => optionsOf(devices.map(({ module }) => module)), [devices]);
  // `DeviceGrid` is memoised and takes this element as its header. Built afresh on each render, it
  // would make the grid render again whenever a card opens or the wheel hides.
  const filters = useMemo(
    () => (
      <View style={styles.filters}>
        <TypeChips options={typeOptions} selection={types} onChange={setTypes} />
        <ModuleChips options={moduleOptions} selection={modules} onChange={setModules} />
      </View>
    ),
    [typeOptions, types, moduleOptions, modules],
  );
  const tiles = useMemo(() => toTiles(filterDevices(devices, types, modules)), [devices, types, modules]);
  const counts = useMemo(() => countTiles(tiles), [tiles]);
  // Kept stable for the same reason as the header; `setOpened` is stable by itself.
  const hideWheel = useCallback(() => setIsWheelVisible(false), []);
  return (
    <>
      <PageContainer
        title={`Dravik Device Status${siteName ? ` - ${siteName}` : ''}`}
        onBack={goBack}
        rightActions={<OnlineBadge onlinePercentage={onlineShare(counts)} />}
      >
        <DeviceSummary {...counts} />
        <Divider />
        <DeviceGrid tiles={tiles} header={filters} isLoading={isLoading} onPress={setOpened} onDrag={hideWheel} />
        <SiteWheel
          sites={sites}
          defaultSite={DEFAULT_SITE}
          onSelect={loadDeviceStatus}
          visible={isWheelVisible}
          onShow={() => setIsWheelVisible(true)}
        />
      </PageContainer>
      <LoadingModal isVisible={isLoading} onClose={goBack} />
      <DeviceCard device={opened} onClose={() => setOpened(undefined)} />
      {snackbar}
    </>
  );
}

/**
 * 250 is also the height of the grid's footer, so the two belong together.
 */
const styles = StyleSheet.create({
  filters: { gap: 8, paddingBottom: 4 },
  snackbar: { bottom: 250 }, // where the wheel stays free
});

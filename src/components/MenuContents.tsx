/*
 * Shows a page with one button that opens a sheet with a grid of menu entries. The entries are
 * built anew in each render from the check-in status in the app store, so the one for operating a
 * unit follows that status. Pressing an entry closes the sheet first and then runs the entry's own
 * action, if it has one.
 */
import { useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { appStore, useApp } from '@/context';
import { type StackNavigation, useStack } from '@/context/navigation';
import type { CheckInStatus } from '@/context/record';
import { alert } from '@/platform/alerts';
import { FramedSheet } from './FramedSheet';
import { ImageMenuItem } from './ImageMenuItem';
import { Divider } from './kit/Divider';
import { PageContainer } from './kit/PageContainer';
import { TextButton } from './kit/TextButton';
import { StatusBand } from './StatusBand';

/**
 * The label also serves as the React key, so no two entries may share one.
 */
type Entry = { label: string; image: ImageSourcePropType; onPress?: () => void };

/**
 * A reading of 0 counts as taken; only null and undefined mean that there is none.
 */
const isTaken = (reading: CheckInStatus['hmStart']) => reading !== null && reading !== undefined;

/** Starts or stops the operation of a unit, whichever comes next. */
function operationEntry({ isCheckedIn, hmStart, hmStop }: CheckInStatus, navigation: StackNavigation): Entry {
  // Checked in with a start of 1200 and no stop gives true; once a stop is there too, it is false
  // again.
  const isOperating = Boolean(isCheckedIn) && isTaken(hmStart) && !isTaken(hmStop);
  function onPress() {
    // The order matters: without a check-in nothing else is looked at. A start that is taken while
    // the unit is not operating means that the stop is taken as well, so the parking location is
    // asked for before a new start. `goHome` reads the store when it is called, not when the entry
    // is built.
    if (!isCheckedIn) alert('check in terlebih dahulu');
    else if (isOperating) navigation.navigate('StopOpr', { goHome: () => void appStore.getState().getOprData() });
    else if (isTaken(hmStart)) alert('isi parking location terlebih dahulu');
    else navigation.navigate('StartOpr');
  }
  const label = isOperating ? 'Stop Operasi' : 'Mulai Operasi';
  return { label, image: require('@/assets/image/menu/stop3D.png'), onPress };
}

/**
 * Those marked `isNonOpr` get no operation entry; for others it comes last.
 */
const toEntries = (status: CheckInStatus, navigation: StackNavigation): Entry[] => [
  {
    label: 'Formulir P2H',
    image: require('@/assets/image/menu/preusecheck3D.png'),
    onPress: () => navigation.navigate('PreUse'),
  },
  {
    label: 'Minta Perbaikan',
    image: require('@/assets/image/menu/repair3D.png'),
    onPress: () => navigation.navigate('Breakdown'),
  },
  {
    label: 'Laporkan Bahaya',
    image: require('@/assets/image/menu/hazard3D.png'),
    onPress: () => navigation.navigate('Hazard'),
  },
  {
    label: 'Catatan Kehadiran',
    image: require('@/assets/image/menu/hadir3D.png'),
    onPress: () => navigation.navigate('Absen'),
  },
  {
    label: 'Catatan HM Operasi',
    image: require('@/assets/image/menu/hourmeter3D.png'),
    onPress: () => navigation.navigate('Hourmeter'),
  },
  {
    label: 'Pengajuan Cuti',
    image: require('@/assets/image/menu/leave3D.png'),
    onPress: () => navigation.navigate('LeaveHistory'),
  },
  {
    label: 'Saya Peduli',
    image: require('@/assets/image/menu/care.png'),
    onPress: () => navigation.navigate('SayaPeduli'),
  },
  { label: 'Peraturan Perusahaan', image: require('@/assets/image/menu/pp_3d.png') },
  {
    label: 'Medical Claim',
    image: require('@/assets/image/menu/medic.png'),
    onPress: () => navigation.navigate('Medical'),
  },
  ...(status.isNonOpr ? [] : [operationEntry(status, navigation)]),
];

/** The older menu, on a page of its own. */
export function MenuContents() {
  const navigation = useStack();
  // Selecting the status alone spares the page a render when other parts of the store change.
  const status = useApp((app) => app.status);
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <PageContainer title="Laporan Bahaya" onBack={navigation.goBack}>
      <StatusBand color="#0F4C75" />
      <View style={styles.middle}>
        <TextButton title="OPEN BOTTOM SHEET" onPress={() => setIsOpen(true)} />
      </View>
      <FramedSheet visible={isOpen} onClose={close} label="Menu" height={600}>
        <View style={styles.content}>
          <Divider />
          <ScrollView contentContainerStyle={styles.grid}>
            {toEntries(status, navigation).map(({ label, image, onPress }) => (
              <ImageMenuItem
                key={label}
                label={label}
                image={image}
                onPress={() => {
                  // Closes before navigating, so that the sheet is not left open on this page. An
                  // entry without an action just closes it.
                  close();
                  onPress?.();
                }}
                style={styles.entry}
              />
            ))}
          </ScrollView>
          <Divider />
        </View>
      </FramedSheet>
    </PageContainer>
  );
}

export default MenuContents;

/**
 * Three entries of 33.3% make 99.9% and fit on one line; a horizontal gap would push the third to
 * the next, so the grid has a row gap only.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { flexShrink: 1, height: 500, paddingTop: 70 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, paddingVertical: 20 },
  entry: { width: '33.3%' },
});

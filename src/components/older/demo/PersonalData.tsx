/*
 * Lists fixed labels under a heading and calls the store's `getStatus` once, at mount. No store
 * value is read for display.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { appStore } from '@/context';

/**
 * The texts double as keys, so no label may occur twice.
 */
const LABELS = ['Posisi', 'NRP', 'Nama', 'Jabatan', 'Nomer HP', 'Tanggal lahir', 'Status Pernikahan', 'No BPJS TK'];

/** The labels alone: the page of the route "PersonalData" has the values. */
export function PersonalData() {
  // `getState` reads the store without subscribing to it, so later changes do not render this list
  // again.
  useEffect(() => appStore.getState().getStatus(), []);
  return (
    <View>
      <Text role="heading" aria-level={2} style={styles.title}>
        Personal Data
      </Text>
      {LABELS.map((label) => (
        <Text key={label}>{label}</Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ title: { fontSize: 24, fontWeight: 'bold' } });

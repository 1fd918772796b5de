/*
 * Tries out the kit's sheets and modals, each opened by a button, and below them its placeholders
 * for uploads, waiting, empty data and errors. One state value names the overlay that is open, and
 * every overlay closes by clearing it. The selection sheets share their callbacks and differ in
 * their data: thousands of places, two options or nothing at all. What is chosen or pressed in
 * them is reported through tell.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native-gesture-handler';
import {
  Button,
  EmptyData,
  ErrorData,
  FileUploadPlaceholder,
  ListSelectionSheet,
  Sheet,
  SuccessModal,
  Text,
  Waiting,
} from '@/components/kit';
import { Example, Examples } from './Example';
import { tell } from './tell';

type Place = { code: string; name: string };

/**
 * The modulo in places counts on exactly four names here. A fifth would never be used, and with
 * three every fourth place would read "undefined".
 */
const companies = ['Bara Jaya', 'Tambang Sentosa', 'Energi Nusantara', 'Batu Hitam'];
/**
 * Position 5 gives code SITE-6 and name "Tambang Sentosa Pit 6", since 5 % 4 is 1. Codes count up
 * from 1 and don't repeat, which lets the draggable sheet use them as React keys.
 */
const places: Place[] = Array.from({ length: 2000 }, (_, position) => ({
  code: `SITE-${position + 1}`,
  name: `${companies[position % 4]} Pit ${position + 1}`,
}));
const few: Place[] = [
  { code: '', name: 'Ya' },
  { code: '', name: 'Tidak' },
];

/**
 * Code and name are searched as one text, so "site-6 tambang" finds SITE-6 although it spans both.
 * Case is ignored on either side, and an empty search matches every place.
 */
const matches = ({ code, name }: Place, search: string) =>
  `${code} ${name}`.toLowerCase().includes(search.toLowerCase());

export function Sheets() {
  // A single value instead of a flag for each overlay, so two can't be open at once. Undefined
  // means that all are closed.
  const [open, setOpen] = useState<'many' | 'few' | 'none' | 'dragged' | 'success' | 'warning'>();
  const close = () => setOpen(undefined);
  // Spread into each selection sheet before its own props, so a sheet can still override any of
  // these.
  const choice = {
    onClose: close,
    // Reports the name and the position that the sheet hands over, then closes it: "Tidak" at
    // position 1 reads "onSelect Tidak 1". The sheet relies on this call to close, as its
    // visibility is decided here alone.
    onSelect: ({ name }: Place, position: number) => {
      tell('onSelect', name, position);
      close();
    },
    renderItem: ({ code, name }: Place) => ({ primary: name, secondary: code }),
    searchFilter: matches,
  };
  // The draggable sheet takes its ScrollView from gesture-handler, whose scrolling can be
  // coordinated with other gestures, as React Native's own can't be directly. Pressing one of its
  // 30 rows only reports the name and leaves the sheet open.
  return (
    <Examples title="Sheets">
      <Example title="ListSelectionSheet">
        <Button label="2.000 lokasi" onPress={() => setOpen('many')} />
        <Button label="Dua opsi" onPress={() => setOpen('few')} />
        <Button label="Tanpa data" onPress={() => setOpen('none')} />
      </Example>
      <ListSelectionSheet
        {...choice}
        visible={open === 'many'}
        data={places}
        title="Pilih Lokasi Kerja"
        subtitle={(count) => `${count} lokasi tersedia`}
        searchPlaceholder="Cari lokasi..."
        headerIcon="map-marker"
        itemIcon="map-marker"
      />
      <ListSelectionSheet {...choice} visible={open === 'few'} data={few} title="Pilih Opsi" />
      <ListSelectionSheet
        {...choice}
        visible={open === 'none'}
        data={[]}
        title="Pilih Alasan"
        subtitle="Alasan revisi"
      />
      <Example title="Sheet, closesByDrag">
        <Button label="Tarik ke bawah" onPress={() => setOpen('dragged')} />
      </Example>
      <Sheet visible={open === 'dragged'} onClose={close} label="Lokasi" closesByDrag style={{ paddingTop: 40 }}>
        <ScrollView>
          {places.slice(0, 30).map(({ code, name }) => (
            <Text key={code} onPress={() => tell('onPress', name)} style={{ padding: 16 }}>
              {name}
            </Text>
          ))}
        </ScrollView>
      </Sheet>
      <Example title="SuccessModal">
        <Button label="Kirim" backgroundColor="#2196F3" onPress={() => setOpen('success')} />
        <Button label="Kirim lagi" backgroundColor="#2196F3" onPress={() => setOpen('warning')} />
      </Example>
      <SuccessModal
        visible={open === 'success'}
        message="Terima kasih, laporan Anda sudah kami terima dan segera ditindaklanjuti."
        onClose={close}
      />
      <SuccessModal
        visible={open === 'warning'}
        isWarning
        message="Laporan untuk hari ini sudah pernah dikirim."
        onClose={close}
      />
      <Example title="FileUploadPlaceholder">
        <FileUploadPlaceholder label="Foto kejadian" required onPress={() => tell('onPress upload')} />
        <FileUploadPlaceholder
          label="Lampiran"
          optional
          height={120}
          image={{ path: '/favicon.ico' }}
          helperText="Format JPG atau PNG, paling besar 5 MB."
        />
      </Example>
      <Example title="Waiting">
        <Waiting text="Memuat data..." />
      </Example>
      <Example title="EmptyData">
        <EmptyData icon="package-variant" text="Belum ada riwayat" />
      </Example>
      <Example title="ErrorData">
        <ErrorData onRetry={() => tell('onRetry')} />
      </Example>
    </Examples>
  );
}

/*
 * Shows the form controls and small display parts, each in the states it can take: filled,
 * disabled, read-only, loading or in error. The controls get their value from state held here and
 * hand changes back through a callback, so what is shown follows the state. Examples with a fixed
 * value don't change when used. Actions without a visible result go to tell, which gets the name
 * of the callback.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  Button,
  CreateButton,
  Icon,
  InfoRow,
  MeterField,
  PictureViewer,
  PriceField,
  RadioListTile,
  SectionHeader,
  SegmentedControl,
  SelectField,
  ServerImage,
  StatusBadge,
  TextInput,
} from '@/components/kit';
import { settings } from '@/config/settings';
import { colors } from '@/theme/colors';
import { Example, Examples } from './Example';
import { tell } from './tell';

/**
 * Gives both pictures the same box, so that one with a picture and one without an address can be
 * compared.
 */
const picture = { width: 60, height: 60 };
/**
 * Isn't handed to the viewer until the button in the PictureViewer example is pressed.
 */
const banner = 'https://employee.tvo-vuk.alt/tarvo-employee-api/api/cico/jumbotron/distance.png';
/**
 * An element without state, made once and passed as a suffix.
 */
const arrow = <Icon name="menu-down" color="#6B7280" />;

/**
 * Each piece of state serves a single example, apart from the price, whose setter is passed to two
 * fields. All of it lives in this one component, so a change in any example renders the whole page
 * again.
 */
export function Controls() {
  // Bound to the first text field only; the others in that example have fixed values.
  const [text, setText] = useState('');
  // Kept as text, as the field hands it over, so a half-typed number can stand in it.
  const [reading, setReading] = useState('');
  // Shown by the editable field. The read-only one beside it always displays 25000, whatever this
  // holds.
  const [price, setPrice] = useState('');
  // The position of the chosen option, not its text: 0 is "Membawa Keluarga" and 1 is "Tidak
  // Membawa Keluarga". Reordering the options changes what a position means.
  const [segment, setSegment] = useState(0);
  // The KIRIM button switches its own size: each press turns compact on or off.
  const [isCompact, setIsCompact] = useState(false);
  // Undefined until a tile is pressed, so none is selected at first. It holds the label itself,
  // which also serves as key, so the labels in the group have to differ. Pressing the selected
  // tile again leaves it selected.
  const [answer, setAnswer] = useState<string>();
  const [color, setColor] = useState('');
  // Holds both which picture to show and whether one is open: undefined means closed. The button
  // sets the address, and onClose has to clear it, or the viewer would keep getting the same
  // picture.
  const [openUrl, setOpenUrl] = useState<string>();
  return (
    <Examples title="Controls">
      <Example title="SectionHeader">
        <SectionHeader title="INFORMASI UMUM" />
        <SectionHeader title="WAKTU KEJADIAN" indicatorColor="#FF9800" />
      </Example>
      <Example title="InfoRow">
        <InfoRow icon="calendar-start" label="Mulai" value="Senin, 2 Maret 2026, 08:30" />
        <InfoRow icon="map-marker-outline" iconColor="#1565C0" label="Lokasi" value="Workshop" />
      </Example>
      <Example title="TextInput">
        <TextInput label="Nama" value={text} onChangeText={setText} placeholder="Nama lengkap" />
        <TextInput label="Jumlah hari" value="abc" keyboardType="numeric" error errorMessage="Tidak valid!" />
        <TextInput
          label="Alasan"
          value=""
          placeholder="Pilih"
          readOnly
          suffix={arrow}
          onPress={() => tell('onPress Alasan')}
        />
        <TextInput
          label="Tanggal masuk"
          value="07 Mar 2025"
          readOnly
          disabled
          suffix={<Icon name="calendar" color="#6B7280" />}
          onPress={() => tell('onPress Tanggal masuk')}
        />
        <TextInput label="Posisi" value="Operator Excavator PC 2000" disabled />
        <TextInput
          label="Keterangan"
          value="Unit berhenti di tanjakan karena suhu mesin naik, lalu didinginkan selama lima belas menit sebelum jalan lagi."
          multiline
        />
      </Example>
      <Example title="MeterField">
        <MeterField label="HM" value={reading} onChangeText={setReading} reach={{ from: 18250.4, most: 14 }} />
      </Example>
      <Example title="PriceField">
        <PriceField label="Harga" price={price} onChange={setPrice} />
        <PriceField label="Diminta" price="25000" onChange={setPrice} readOnly />
      </Example>
      <Example title="SegmentedControl">
        <SegmentedControl
          label="Keluarga"
          options={['Membawa Keluarga', 'Tidak Membawa Keluarga']}
          selectedIndex={segment}
          onValueChange={(position) => {
            // Reports the position that the control handed over, before the state changes.
            tell('onValueChange', position);
            // The control gets selectedIndex from this state, so without this call the old
            // position would be passed back to it.
            setSegment(position);
          }}
        />
      </Example>
      <Example title="RadioListTile">
        <View role="radiogroup" aria-label="Jam tidur" style={{ flexDirection: 'row' }}>
          {['lebih 6 jam', '5 jam', 'kurang 5 jam'].map((hours) => (
            <RadioListTile
              key={hours}
              label={hours}
              selected={answer === hours}
              onPress={() => setAnswer(hours)}
              variant="small"
              spacerWidth={4}
              style={{ flex: hours === '5 jam' ? 0.75 : 1 }}
              labelStyle={{ fontWeight: '600' }}
            />
          ))}
        </View>
        <RadioListTile label="Sehat" selected onPress={() => {}} />
        <RadioListTile label="Semua" selected icon="check-circle" onPress={() => {}} />
      </Example>
      <Example title="SelectField">
        <SelectField
          label="Warna"
          value={color}
          options={['Putih', 'Hitam', 'Silver']}
          onChange={setColor}
          placeholder="Pilih warna"
        />
      </Example>
      <Example title="StatusBadge">
        <StatusBadge label="In Review" color="#92400E" backgroundColor="#FEF3C7" />
        <StatusBadge label="Eligible" icon="check-decagram" color="#047857" backgroundColor="#D1FAE5" />
        <StatusBadge label="Aktif" dotColor="#10B981" color="#047857" backgroundColor="#ECFDF5" />
        <StatusBadge label="Rejected" color="#DC2626" backgroundColor="#DC262622" borderColor="#DC262666" />
      </Example>
      <Example title="ServerImage">
        <ServerImage url={settings.vendorLogo} alt="Logo" contentFit="contain" style={picture} />
        <ServerImage url="" alt="Logo" style={picture} />
      </Example>
      <Example title="PictureViewer">
        <Button label="Buka gambar" onPress={() => setOpenUrl(banner)} />
        <PictureViewer
          url={openUrl}
          alt="Jaga jarak aman"
          closesByTap
          closeSide="left"
          onClose={() => setOpenUrl(undefined)}
        />
      </Example>
      <Example title="CreateButton">
        <View style={{ height: 100 }}>
          <CreateButton label="Tambah Business Trip" onPress={() => tell('onPress create')} />
        </View>
      </Example>
      <Example title="Button">
        <Button label="KIRIM" compact={isCompact} onPress={() => setIsCompact(!isCompact)} />
        <Button label="AJUKAN CUTI" disabled onPress={() => tell('never')} />
        <Button label="LOGIN" loading onPress={() => tell('onPress while loading')} />
        <Button label="Simpan" backgroundColor={colors.primary} foregroundColor={colors.white} />
      </Example>
    </Examples>
  );
}

/*
 * Lays out the hazard form, while the entries, the lists and the sending live in useHazardReport.
 * The fields open in steps: a chosen department reveals the location, and a chosen location
 * reveals the rest. Fields hand their change to enter, which merges it into the entries; the
 * department goes through handleSetDept instead, so that a person chosen under the earlier
 * department is cleared with it. The submit button appears once the form's lists are there and
 * isDescribed is satisfied, and its press checks what isDescribed leaves out, such as the photo.
 */
import { StyleSheet, View } from 'react-native';
import {
  anySize,
  EvidenceField,
  InputOption,
  LoadedContent,
  ScrollingPage,
  SendBar,
  TextInput,
  TopBar,
} from '@/components/kit';
import { useStack } from '@/context/navigation';
import { tailwindColors } from '@/theme/tailwindColors';
import { Choice, pickerLook } from './Choice';
import { isDescribed } from './hazardReport';
import { useHazardReport } from './useHazardReport';

/**
 * The entry holds the letter and not the name, and toSubmission sends it unchanged as kode: High
 * goes up as "H".
 */
const codes = [
  { value: 'H', name: 'High', mcIcon: 'circle-slice-8' },
  { value: 'M', name: 'Medium', mcIcon: 'circle-slice-4' },
  { value: 'L', name: 'Low', mcIcon: 'circle-slice-2' },
] as const;
/**
 * These have no value apart from the name, and toSubmission passes the chosen status on as it is,
 * so a changed wording here would change what the site receives.
 */
const statuses = [
  { name: 'Open', mcIcon: 'package-variant' },
  { name: 'Close', mcIcon: 'package-variant-closed' },
] as const;

/** Reports a hazard to somebody of the department that has to remove it. */
export function HazardTest() {
  const { navigate } = useStack();
  // Two loads with different lives: form is asked for once and stands behind the whole
  // LoadedContent, while people is asked for again with each choice of a department and only marks
  // the PIC picker as loading.
  const { form, people, entries, enter, handleSetDept, isSending, handleKirim } = useHazardReport();
  return (
    <View style={styles.page}>
      <TopBar title="Laporan Hazrd" onBack={() => navigate('UnsafeActHistory')} statusColor="#0F4C75" />
      <ScrollingPage
        contentContainerStyle={styles.content}
        isLocked={isSending}
        foot={
          form.data &&
          isDescribed(entries) && (
            <SendBar label="Submit" color={tailwindColors.orange700} isSending={isSending} onPress={handleKirim} />
          )
        }
      >
        <EvidenceField value={entries.image} onChange={(image) => enter({ image })} camera={anySize} />
        <LoadedContent {...form}>
          <Choice label="Kepada Dept " options={form.data?.dept} value={entries.dept} onChoose={handleSetDept} />
          {entries.dept && (
            <Choice
              label="Lokasi"
              options={form.data?.lokasi}
              value={entries.lokasi}
              onChoose={(lokasi) => enter({ lokasi })}
            />
          )}
          {entries.lokasi && (
            <>
              <TextInput
                label="Detail Lokasi"
                placeholder="Isikan lokasi kejadian"
                value={entries.detailLokasi}
                onChangeText={(detailLokasi) => enter({ detailLokasi })}
              />
              <Choice
                label="Kategori"
                options={form.data?.kta}
                value={entries.kta}
                onChoose={(kta) => enter({ kta })}
                isSearchable
              />
              <TextInput
                label="Detail KTA"
                placeholder="Kodisi atau tidakan tidak aman yang ditemui"
                value={entries.detailKta}
                onChangeText={(detailKta) => enter({ detailKta })}
              />
              <Choice
                label="PIC"
                options={people.data}
                value={entries.pic}
                onChoose={(pic) => enter({ pic })}
                isSearchable
                isLoading={people.isLoading}
              />
              <InputOption
                label="Kode Bahaya"
                value={entries.kodeBahaya}
                optionData={codes}
                onOptionChoose={(kodeBahaya) => enter({ kodeBahaya })}
                hasHelper={false}
                style={pickerLook}
              />
              <TextInput
                label="Tindakan Perbaikan"
                placeholder="Tindakan Perbaikan"
                value={entries.tindakanPerbaikan}
                onChangeText={(tindakanPerbaikan) => enter({ tindakanPerbaikan })}
                multiline
                numberOfLines={3}
              />
              <InputOption
                label="Status"
                value={entries.status}
                optionData={statuses}
                onOptionChoose={(status) => enter({ status })}
                hasHelper={false}
                style={pickerLook}
              />
            </>
          )}
        </LoadedContent>
      </ScrollingPage>
    </View>
  );
}

/**
 * With flexGrow the content fills the page while few fields are open, and can still grow beyond it
 * and scroll once all are.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, gap: 14, paddingTop: 16, paddingHorizontal: 20 },
});

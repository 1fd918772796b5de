/*
 * Puts the claim form together from one useClaimEntry, which the treatment and receipt fields
 * share. The form has to load first, as the fields need its options and balance. Sending starts
 * from the foot through `handleKirim`.
 */
import { StyleSheet, View } from 'react-native';
import { FormBody, LoadedContent, LoadingModal, PageContainer, SendBar, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { greys } from '@/theme/greys';
import { textOf } from '@/utils/reply';
import { ReceiptFields, TreatmentFields } from './ClaimFields';
import { useClaimEntry } from './useClaimEntry';

/** Adds one receipt to the employee's open medical claim. */
export function MedicalClaimEntryScreen() {
  const { goBack } = useStack();
  // Called once, here: a second call further down would keep entries of its own that the send
  // button doesn't see.
  const claim = useClaimEntry();
  const { data } = claim.form;
  // The button is there only when `canSend` holds, and it shows `isUnderway`, whereas the modal
  // follows `isSending`. The modal sits outside the loaded content, and closing it leaves the
  // page.
  return (
    <PageContainer title="Reimburse Form" subtitle="Medical claim reimbursement" onBack={goBack}>
      <LoadedContent {...claim.form} message={claim.errorMessage}>
        {data && (
          <FormBody
            scrollRef={claim.scroll}
            contentContainerStyle={styles.content}
            foot={claim.canSend && <SendBar label="Tambah" isSending={claim.isUnderway} onPress={claim.handleKirim} />}
          >
            <View style={styles.claim}>
              <Text style={styles.label}>NOMOR CLAIM :</Text>
              <Text style={styles.number}>{textOf(data.id_claim)}</Text>
            </View>
            <TreatmentFields claim={claim} form={data} />
            <ReceiptFields claim={claim} form={data} />
          </FormBody>
        )}
      </LoadedContent>
      <LoadingModal isVisible={claim.isSending} onClose={goBack} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  claim: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 8 },
  label: { fontSize: 14, color: greys.muted },
  number: { fontSize: 14, fontWeight: '700', color: greys.title },
});

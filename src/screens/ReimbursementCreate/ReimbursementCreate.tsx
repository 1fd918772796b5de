/*
 * Shows the form in which an employee claims expenses back, and sends it as a draft or for
 * approval. The fields write into one entries object, which validate checks on each render; the
 * first gap decides which entry is marked and what a press on either button reports. With no gap
 * and a known nrp, handleSubmit turns the entries into a submission and hands it to send, whose
 * outcome opens the dialog. Closing the dialog leaves the form after a success and returns to the
 * same entries after a failure. Approvers load separately, so the rest can be filled in meanwhile.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentRef, type RefObject, useCallback, useRef, useState } from 'react';
import { ActivityIndicator, type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { Card, CustomDialog, FormContainer, Text, TextInput, useMistake, useSending } from '@/components/kit';
import { useApp } from '@/context';
import type { StackNavigation } from '@/context/navigation';
import { resolveOrganizationIdFromContext } from '@/context/organization';
import { alert } from '@/platform/alerts';
import { BANK_LIST, createReimbursement, setReimbursementOrganizationId } from '@/services/ess/reimbursement';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { failureText, replyBehind } from '@/utils/failure';
import { formatIdr } from '@/utils/rupiah';
import { ApproverPicker } from './ApproverPicker';
import { BankPicker } from './BankPicker';
import { ItemList } from './ItemList';
import { QuietButton } from './QuietButton';
import {
  emptyItem,
  MOST_ITEMS,
  type ReimbursementEntries,
  type ReimbursementItem,
  reasonOf,
  toSubmission,
  totalOf,
  validate,
} from './reimbursementForm';
import { useApprovers } from './useApprovers';

/**
 * A function, so that useState calls it when the form opens rather than on every render, and each
 * form starts with an item that has its own id. validate asks for at least one item, hence the
 * empty one.
 */
const nothing = (): ReimbursementEntries => ({
  title: '',
  bankName: '',
  accountNumber: '',
  items: [emptyItem()],
  approvers: [],
});

/** Asks for the money back that the employee has spent, expense by expense. */
export function ReimbursementCreate() {
  const navigation = useNavigation<StackNavigation>();
  const nrp = useApp((app) => app.userData.nrp);
  const nama = useApp((app) => app.userData.nama ?? '');
  const organizationId = useApp(resolveOrganizationIdFromContext);
  const approvers = useApprovers(nrp, organizationId);
  const { isSending, isLocked, send } = useSending();
  const [dialog, setDialog] = useState<{ type: 'success' | 'error'; message: string }>();

  const [entries, setEntries] = useState(nothing);
  // Merges into the latest entries rather than those of this render, so two changes in quick
  // succession both stay.
  const enter = (change: Partial<ReimbursementEntries>) => setEntries((entries) => ({ ...entries, ...change }));
  const { title, bankName, accountNumber, items } = entries;

  // The empty dependency list holds because the updater form of setEntries needs nothing from the
  // render. That in turn keeps setItem and removeItem the same functions from render to render.
  const changeItems = useCallback(
    (change: (items: ReimbursementItem[]) => ReimbursementItem[]) =>
      setEntries((entries) => ({ ...entries, items: change(entries.items) })),
    [],
  );
  // Matches by id, since positions shift when an item is removed. The other items stay the same
  // objects, and an id that is gone changes nothing.
  const setItem = useCallback(
    (id: number, change: Partial<ReimbursementItem>) =>
      changeItems((items) => items.map((item) => (item.id === id ? { ...item, ...change } : item))),
    [changeItems],
  );
  const removeItem = useCallback(
    (id: number) => changeItems((items) => items.filter((item) => item.id !== id)),
    [changeItems],
  );
  // Worked out anew on each render, so the mark moves on as gaps are filled. An item's entry
  // carries its id, as in "amount 7", and so stays with that item when one above it is removed.
  const missing = validate(entries);
  const { scroll, show, markOf } = useMistake(missing?.entry);
  const newItem = useNewItem(scroll);
  // expect has to come before the layout that the new item causes; otherwise bringIntoView would
  // take the taller list for an ordinary change and not scroll.
  function addItem() {
    newItem.expect();
    changeItems((items) => [...items, emptyItem()]);
  }

  // Both buttons end up here, and a draft has to pass the same checks as a final request. Gaps in
  // the entries are reported before a missing nrp, and either one ends the call before anything is
  // sent.
  function handleSubmit(isDraft: boolean) {
    if (missing) return alert('Lengkapi Data', missing.text, [{ text: 'OK', onPress: show }]);
    if (!nrp) return alert('Error', 'NRP tidak ditemukan, silakan login ulang.');
    // Handed over before createReimbursement runs, the same order that useApprovers keeps before
    // it fetches.
    setReimbursementOrganizationId(organizationId);
    void send(() => createReimbursement(nrp, toSubmission(entries, { nrp, nama }, isDraft)), {
      success: () => ['Success', isDraft ? 'Reimbursement tersimpan sebagai draft' : 'Reimbursement berhasil dikirim'],
      failure(cause) {
        console.error(
          'create reimbursement error',
          ...replyBehind(cause).map((part) => JSON.stringify(part)),
          failureText(cause),
        );
        return ['Error', reasonOf(cause)];
      },
      // The pair is the title and message built above. Just the message goes on, since the dialog
      // takes a type in place of the title.
      onSuccess: ([, message = '']) => setDialog({ type: 'success', message }),
      onFailure: ([, message = '']) => setDialog({ type: 'error', message }),
    });
  }

  function closeDialog() {
    // Clearing the state first is fine: dialog in the next line still holds the value of this
    // render.
    setDialog(undefined);
    if (dialog?.type === 'success') navigation.replace('Reimbursement'); // a new list, above the one that led here
  }

  // An account number pasted as "12-34 5" is stored as "12345". Adding stops at MOST_ITEMS and the
  // last item left can't be removed, which keeps the list between 1 and 20. While dialog is
  // undefined its spread adds nothing, so the empty message stands.
  return (
    <>
      <FormContainer
        title="Request Reimbursement"
        subtitle="Buat pengajuan reimbursement baru"
        onBack={navigation.goBack}
        submitLabel="Submit"
        onSubmit={() => handleSubmit(false)}
        secondary={{ label: 'Simpan Draft', onPress: () => handleSubmit(true) }}
        canSubmit={title.trim() !== '' && items.length > 0}
        isBusy={isSending}
        isLocked={isLocked}
        summary={
          <View style={styles.total}>
            <Text style={styles.totalLabel}>Total</Text>
            <Text style={styles.sum}>{formatIdr(totalOf(items))}</Text>
          </View>
        }
        scrollRef={scroll}
      >
        <View style={styles.profile}>
          <Text style={styles.name}>{nama || '-'}</Text>
          <Text style={styles.nrp}>{`NRP ${nrp || '-'}`}</Text>
        </View>
        <Card>
          <TextInput
            label="Judul Reimbursement"
            value={title}
            onChangeText={(title) => enter({ title })}
            placeholder="Masukkan judul reimbursement"
            maxLength={255}
          />
          <BankPicker banks={BANK_LIST} value={bankName} onChange={(bankName) => enter({ bankName })} />
          <TextInput
            label="Nomor Rekening"
            value={accountNumber}
            onChangeText={(text) => enter({ accountNumber: text.replace(/\D/g, '') })}
            placeholder="Masukkan nomor rekening"
            keyboardType="number-pad"
          />
        </Card>
        <View style={styles.header}>
          <Heading text="Item Reimbursement" />
          <QuietButton label="+ Tambah Item" disabled={items.length >= MOST_ITEMS} onPress={addItem} />
        </View>
        <View style={styles.items} onLayout={newItem.bringIntoView}>
          <ItemList
            items={items}
            markOf={markOf}
            onChangeItem={setItem}
            onRemoveItem={removeItem}
            canRemove={items.length > 1}
          />
        </View>
        <Card>
          <Heading text="PIC Approval" />
          {approvers.isLoading ? (
            <ActivityIndicator size="large" color={colors.primary} accessibilityLabel="Memuat PIC" />
          ) : (
            <ApproverPicker
              available={approvers.data ?? []}
              selected={entries.approvers}
              onChange={(approvers) => enter({ approvers })}
              mark={markOf('approvers')}
            />
          )}
          {approvers.hasFailed && <QuietButton label="Coba lagi" onPress={approvers.load} />}
        </Card>
      </FormContainer>
      <CustomDialog message="" {...dialog} visible={dialog !== undefined} onClose={closeDialog} />
    </>
  );
}

const Heading = ({ text }: { text: string }) => (
  <Text role="heading" aria-level={2} style={styles.heading}>
    {text}
  </Text>
);

/** Scrolls to an item that was added: it comes after all others, below what is in view. */
function useNewItem(scroll: RefObject<ComponentRef<typeof ScrollView> | null>) {
  // Held in a ref, because changing it must not cause a render and both functions have to see the
  // same values from one render to the next.
  const state = useRef({ isExpected: false, height: 0 }).current;
  return {
    expect() {
      state.isExpected = true;
    },
    // Runs at the first layout too, so the height before an addition is known. The new item begins
    // where the list used to end: with y 400 and an old height of 300 it scrolls to 700. Clearing
    // the flag keeps the page still when the list later grows for another reason.
    bringIntoView({ nativeEvent }: LayoutChangeEvent) {
      const { y, height } = nativeEvent.layout;
      if (state.isExpected) scroll.current?.scrollTo({ y: y + state.height });
      Object.assign(state, { isExpected: false, height });
    },
  };
}

const styles = StyleSheet.create({
  profile: { padding: 16, borderRadius: 16, backgroundColor: greys.line },
  name: { fontSize: 15, fontWeight: '600', color: greys.title },
  nrp: { fontSize: 13, color: greys.text },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  heading: { flexShrink: 1, fontSize: 15, fontWeight: '700', color: greys.title },
  items: { gap: 16 },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: greys.line,
    backgroundColor: colors.white,
  },
  totalLabel: { fontSize: 14, color: greys.label },
  sum: { flexShrink: 1, fontSize: 16, fontWeight: '700', color: greys.title },
});

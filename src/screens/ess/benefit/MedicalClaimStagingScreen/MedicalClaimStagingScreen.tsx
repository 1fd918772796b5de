/*
 * Shows the waiting receipts and switches the page between two states. Normally the header goes
 * back or sends everything, and a button adds a receipt. A long press selects a row and swaps in
 * the selection header, where taps then select further rows and a single one can be deleted.
 * useOpenClaim supplies the receipts and the requests, useSelection what is selected among them,
 * and both states end up in the same list.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Divider, EmptyData, FabButton, Icon, List, LoadedContent, Lockable } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { haptics } from '@/platform/haptics';
import { shield } from '@/platform/shield';
import type { MedicalClaimItem } from '@/services/ess/claims';
import { colors } from '@/theme/colors';
import { Action, ActionBar } from './ActionBar';
import { ClaimItemRow } from './ClaimItemRow';
import { SelectionMenu } from './SelectionMenu';
import { SendAction } from './SendAction';
import { useOpenClaim } from './useOpenClaim';
import { useSelection } from './useSelection';

/** The receipts that wait in the open claim: more are added, one is removed, or all are sent. */
export function MedicalClaimStagingScreen() {
  const { goBack, navigate } = useStack();
  const { bottom } = useSafeAreaInsets();
  // `isUnderway` locks the list below. The send button shows progress only if the claim isn't
  // loading at the same time.
  const { claim, items, deleteStagingClaim, handleFinish, isUnderway, isLocked } = useOpenClaim();
  // `selected` also goes to the list as `extraData`, since `items` stays the same when only the
  // selection changes. Rows are matched by identity, so it has to hold the very objects of
  // `items`.
  const { selected, isSelecting, clear, handleSelect, selectAll } = useSelection(items);

  // A tap does nothing until a long press has begun a selection.
  const press = useCallback((item: MedicalClaimItem) => isSelecting && handleSelect(item), [isSelecting, handleSelect]);
  // Selects whether or not a selection is going on, with a short vibration to confirm it. Kept
  // stable for the sake of the memoized rows.
  const pressLong = useCallback(
    (item: MedicalClaimItem) => {
      haptics.vibrate(30);
      handleSelect(item);
    },
    [handleSelect],
  );

  function endSelection() {
    shield(); // the way out of the page lies there then
    clear();
  }

  // Two entries are enough to tell one from several: one gives "1 Item" with the delete button,
  // two give "2 Items" without it.
  const [only, second] = selected;
  // The item comes as an argument, so it is still at hand after the selection has been cleared.
  function remove(item: MedicalClaimItem) {
    endSelection();
    deleteStagingClaim(item.id);
  }
  return (
    <View role="main" style={[styles.page, { paddingBottom: bottom }]}>
      {isSelecting ? (
        <ActionBar title={`${selected.length} Item${second ? 's' : ''}`} isSelecting onLeave={endSelection}>
          {only && !second && <Action icon="delete" label="Hapus" onPress={() => remove(only)} />}
          <SelectionMenu onSelectAll={selectAll} />
        </ActionBar>
      ) : (
        <ActionBar title="Pengajuan Sementara" isSelecting={false} onLeave={goBack}>
          <SendAction
            isSending={isUnderway && !claim.isLoading}
            disabled={isLocked || !items.length}
            onPress={handleFinish}
          />
        </ActionBar>
      )}
      <LoadedContent {...claim}>
        <Lockable isLocked={isUnderway} style={styles.page}>
          <List
            data={items}
            extraData={selected}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => (
              <ClaimItemRow
                item={item}
                isSelected={selected.includes(item)}
                isSelecting={isSelecting}
                onPress={press}
                onLongPress={pressLong}
              />
            )}
            ItemSeparatorComponent={Divider}
            ListEmptyComponent={<EmptyData text="No data" />}
            contentContainerStyle={styles.list}
          />
          {!isSelecting && (
            <FabButton color={colors.primary} aria-label="Tambah kwitansi" onPress={() => navigate('MedicalEntry')}>
              <Icon name="plus" size={28} color={colors.white} />
            </FabButton>
          )}
        </Lockable>
      </LoadedContent>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  /** The last row can be scrolled out from under the button. */
  list: { flexGrow: 1, paddingBottom: 96 },
});

/*
 * Shows the paged audits of one type and opens an audit's detail page on a press. The hook below
 * owns the loading: it ties the pages to the type and the user, keeps the last failure for the
 * message, and reloads when the list is shown or the page regains focus. The component then
 * chooses between nothing, a skeleton, and the list with its empty or failed message.
 */
import { useCallback, useRef, useState } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';
import { PagedList, ScrollView, SkeletonPlaceholder, Spacer, usePagedLoad } from '@/components/kit';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { useOnFocus } from '@/context/useOnFocus';
import { type AuditType, errorMessageFrom, getAuditHistory, type MdpAudit } from '@/services/mdp';
import { greys } from '@/theme/greys';
import { AuditCard } from './AuditCard';
import { look } from './look';
import { Message } from './Message';

type Props = { type: AuditType; isShown: boolean };

/**
 * The position keeps keys apart when an id is repeated: two audits with id 7 in the first places
 * get "7 0" and "7 1".
 */
const keyOf = ({ id }: MdpAudit, position: number) => `${id} ${position}`;

/** The audits of one type. They stay here while the other type is shown. */
export function AuditHistory({ type, isShown }: Props) {
  const { navigate } = useStack();
  // The failure is taken out, so that PagedList receives just the list's own fields.
  const { failure, ...list } = useAuditHistory(type, isShown);
  // Kept stable between renders, as is renderItem, so the memoised cards are not drawn again for
  // nothing.
  const open = useCallback(
    ({ id }: MdpAudit) => navigate('MDPDetail', { auditId: id, auditType: type }),
    [navigate, type],
  );
  const renderItem: ListRenderItem<MdpAudit> = useCallback(
    ({ item }) => <AuditCard data={item} onPress={open} />,
    [open],
  );

  // Has to stay below the hooks: they run while the list is hidden too, which preserves the loaded
  // pages and keeps the hook order constant.
  if (!isShown) return null;
  // Only an empty list gives way to the skeleton. A refresh with items on screen leaves them
  // there.
  if (!list.items.length && (list.isLoading || list.isRefreshing))
    return (
      <ScrollView>
        <SkeletonPlaceholder />
        <Spacer height={8} />
        <SkeletonPlaceholder />
      </ScrollView>
    );
  return (
    <PagedList
      list={list}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListEmptyComponent={
        list.hasFailed ? (
          <Message title="Gagal memuat data" text={errorMessageFrom(failure)} />
        ) : (
          <Message
            icon="clipboard-text-search-outline"
            color={greys.hint}
            title={`Belum ada riwayat ${type}`}
            text={`Riwayat audit ${type} milik kamu akan muncul di sini.`}
          />
        )
      }
      onEndReachedThreshold={0.3}
      refreshColor={look.blue}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    />
  );
}

/** Begins anew whenever its type is chosen, or the user comes back to it. */
function useAuditHistory(type: AuditType, isShown: boolean) {
  const nrp = useApp(({ userData }) => userData.nrp);
  const [failure, setFailure] = useState<unknown>();
  const list = usePagedLoad(
    async (page) => {
      // Throwing turns a missing number into an ordinary failed load, with a text the user can act
      // on.
      if (!nrp) throw new Error('NRP user belum tersedia. Silakan masuk ulang.');
      return getAuditHistory(type, { page, limit: 10 });
    },
    [type, nrp],
    { onFailure: setFailure },
  );

  const { load } = list;
  // True only for MLC, so its first showing does not load a second time. MLU starts with false and
  // loads when first shown.
  const isOpening = useRef(type === 'MLC'); // with the page, whose first load is under way
  useOnFocus(
    useCallback(() => {
      // Returns before the flag is touched, so a hidden list does not use up its one skipped load.
      if (!isShown) return;
      if (!isOpening.current) void load();
      isOpening.current = false;
    }, [isShown, load]),
  );
  return { ...list, failure };
}

const styles = StyleSheet.create({ cards: { flexGrow: 1, gap: 12, padding: 16, paddingTop: 4 } });

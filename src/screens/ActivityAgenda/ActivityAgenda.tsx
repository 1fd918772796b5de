/*
 * Lists the events that match the search and leads on to their details, to registration and to the
 * check-in scanner. The typed text becomes a search term, the term drives the query, and the
 * query's data, loading flag and error decide what is drawn. Registration state is kept outside
 * this component and looked up per event, so a card gets a plain yes or no. The detail modal is
 * steered by one piece of state, the event that was pressed.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type GlyphName, Icon, List, PageContainer, SkeletonPlaceholder, Text, useSearchTerm } from '@/components/kit';
import { useApp } from '@/context';
import { useBackOrHome, useStack } from '@/context/navigation';
import type { AgendaEvent } from '@/services/ess/events';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { EmptyAgenda } from './EmptyAgenda';
import { EventCard } from './EventCard';
import { EventDetailModal } from './EventDetailModal';
import { SearchBar } from './SearchBar';
import { useGetEvents } from './useGetEvents';
import { onRegister, useIsRegistering } from './useRegistration';

const keyOf = ({ id }: AgendaEvent) => String(id);

/** What is on at the site: the employee looks for an event, takes a place, and checks in at the entrance. */
export function ActivityAgenda() {
  const { navigate } = useStack();
  // Text in any case, and '' while userData has no nrp, so the cards can rely on a string.
  const userId = useApp(({ userData }) => String(userData.nrp ?? ''));
  const [text, setText] = useState('');
  // The field shows text at once, while the query, the empty notice and the check-in button go by
  // search.
  const search = useSearchTerm(text, 350);
  const { data, askedAt, isLoading, error, refetch } = useGetEvents({ search });
  const isRegistering = useIsRegistering(askedAt);
  // Holds the event as it was when pressed, so a refetch doesn't change an open detail. Undefined
  // means that the modal is closed.
  const [detail, setDetail] = useState<AgendaEvent>();
  const openScanner = () => navigate('JoinEventScanner');

  // The skeleton stands in just while there is nothing to show; a later load keeps the cards and
  // turns the refresh spinner instead. The floating check-in button stays away when the list is
  // empty without a search, since EmptyAgenda has a button of its own for that.
  return (
    <PageContainer
      title="Activity Agenda"
      subtitle="Event pribadi & event organisasi kamu"
      onBack={useBackOrHome()}
      bottom={
        <View style={styles.search}>
          <SearchBar value={text} onChangeText={setText} />
        </View>
      }
    >
      {isLoading && data.length === 0 ? (
        <SkeletonPlaceholder />
      ) : (
        <List
          data={data}
          search={search}
          keyExtractor={keyOf}
          initialNumToRender={4}
          maxToRenderPerBatch={2} // a slow phone draws these within a frame, not the usual ten
          renderItem={({ item }) => (
            <EventCard
              data={item}
              currentUserId={userId}
              onRegisterPress={onRegister}
              onDetailPress={setDetail}
              isRegistering={isRegistering(item.id)}
            />
          )}
          ListEmptyComponent={<NoEvents error={error} search={search} onJoinPress={openScanner} />}
          refreshing={isLoading}
          onRefresh={refetch}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.cards}
        />
      )}
      {(data.length > 0 || search !== '') && (
        <Pressable
          role="button"
          onPress={openScanner}
          style={({ pressed }) => [styles.checkIn, pressed && styles.pressed]}
        >
          <Icon name="qrcode-scan" size={20} color={colors.white} />
          <Text style={styles.checkInText}>Check-in</Text>
        </Pressable>
      )}
      <EventDetailModal visible={detail !== undefined} event={detail} onClose={() => setDetail(undefined)} />
    </PageContainer>
  );
}

type NoEventsProps = { error: string | null; search: string; onJoinPress: () => void };

/**
 * The order matters: an error comes first, because a failed load also leaves the list empty and
 * would otherwise read as "no events". Without a search term the agenda itself is empty; with one,
 * the term is quoted back, so the employee sees what was looked for.
 */
function NoEvents({ error, search, onJoinPress }: NoEventsProps) {
  if (error) return <Notice icon="alert-circle-outline" color="#991B1B" text={error} />;
  if (!search) return <EmptyAgenda onJoinPress={onJoinPress} />;
  const text = `Tidak ditemukan event dengan kata kunci "${search}".`;
  return <Notice icon="text-search" title="Tidak ada hasil" text={text} />;
}

/**
 * The colour applies to icon and text alike, but the title keeps its own.
 */
type NoticeProps = { icon: GlyphName; title?: string; text: string; color?: string };

const Notice = ({ icon, title, text, color = greys.muted }: NoticeProps) => (
  <View role="alert" style={styles.notice}>
    <Icon name={icon} size={44} color={color} />
    {title && <Text style={styles.noticeTitle}>{title}</Text>}
    <Text style={[styles.noticeText, { color }]}>{text}</Text>
  </View>
);

/**
 * The check-in button reaches 76 above the bottom edge (24 + 52), so the list's padding of 120
 * lets the last card scroll clear of it. flexGrow lets the content fill the list even when there
 * are few cards.
 */
const styles = StyleSheet.create({
  search: { paddingTop: 12, paddingBottom: 14 },
  cards: { flexGrow: 1, gap: 14, padding: 16, paddingBottom: 120 },
  checkIn: {
    position: 'absolute',
    right: 20,
    bottom: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingHorizontal: 20,
    borderRadius: 26,
    backgroundColor: tailwindColors.blue600,
    boxShadow: '0 6px 16px rgba(33, 150, 245, 0.4)',
  },
  pressed: { opacity: 0.85 },
  checkInText: { fontSize: 15, fontWeight: '700', color: colors.white },
  notice: { alignItems: 'center', gap: 8, paddingTop: 56, paddingHorizontal: 24 },
  noticeTitle: { fontSize: 16, fontWeight: '700', color: greys.title },
  noticeText: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
});

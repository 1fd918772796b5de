/*
 * Draws the attendance days as a scrolling column of cards and lays a fade over its lower edge.
 * The list props pass straight through to the list, while the highlighted date is compared with
 * each item's own date, so a card learns just whether it is the one.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { List } from '@/components/kit';
import { greys } from '@/theme/greys';
import { hexToRgba } from '@/utils/color';
import { AttendanceCard } from './AttendanceCard';
import type { DaysProps } from './AttendanceTable';
import { keyOf } from './attendanceDay';

/**
 * Both ends of the fade use this colour, the upper one at zero opacity, so the cards seem to sink
 * into the page.
 */
const PAGE = greys.page;

export const AttendanceCards = ({ highlightedDate, onItemLongPress, ...list }: DaysProps) => (
  <>
    <List
      {...list}
      keyExtractor={keyOf}
      renderItem={({ item }) => (
        <AttendanceCard item={item} onLongPress={onItemLongPress} shouldHighlight={item.tanggal === highlightedDate} />
      )}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    />
    <LinearGradient colors={[hexToRgba(PAGE, 0), PAGE]} locations={[0, 0.75]} style={styles.fading} />
  </>
);

/**
 * The fade is solid from 0.75 of its 150, so it hides the lowest 37.5; the bottom padding of 100
 * lets the last card scroll above that. Without pointerEvents 'none' the fade would swallow
 * touches meant for the cards.
 */
const styles = StyleSheet.create({
  cards: { gap: 12, padding: 16, paddingBottom: 100 },
  fading: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 150, pointerEvents: 'none' },
});

/*
 * Lists the entries of `oprData.history` from the app's store in a titled card, or shows a picture
 * with a short text when there are none. An entry's status decides whether its row can be pressed,
 * and a press opens the last parking dialog through the same store.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/kit/Icon';
import { ListItem } from '@/components/kit/ListItem';
import { Text } from '@/components/Text';
import { TitledCard } from '@/components/TitledCard';
import { appStore, useApp } from '@/context';
import { greys } from '@/theme/greys';
import { recordsOf } from '@/utils/reply';
import { toText } from './personal/toText';

/**
 * Reads the store at the press instead of subscribing to it. It takes nothing from the row: each
 * open entry leads to the same dialog.
 */
const showLastParking = () => appStore.getState().setLastParkingLocationDialogVisible(true);

/** The units that the employee has operated lately. One that is still open tells where it was parked. */
export function CheckInHistory() {
  const history = useApp((app) => app.oprData.history);
  const entries = recordsOf(history);
  return (
    <TitledCard title="Check In History" style={styles.card}>
      {entries.map(({ unit, created_date, status }, position) => {
        // The status may come as the number 0 or the text '0', and both mean open. A missing one
        // becomes 'undefined' or 'null', so its row stays closed: pale arrow, no press handler.
        const isOpen = String(status) === '0';
        return (
          <ListItem
            // biome-ignore lint/suspicious/noArrayIndexKey: a site may send the same entry twice
            key={position}
            title={toText(unit)}
            description={toText(created_date)}
            right={<Icon name="chevron-right" color={isOpen ? greys.title : '#CBD5E1'} />}
            onPress={isOpen ? showLastParking : undefined}
            style={styles.entry}
          />
        );
      })}
      {entries.length === 0 && (
        <View style={styles.empty}>
          <Icon name="inbox-outline" size={60} color={greys.label} style={styles.picture} />
          <Text style={styles.emptyText}>No Operating History</Text>
        </View>
      )}
    </TitledCard>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 180 },
  entry: { minHeight: 60, marginVertical: 6, paddingHorizontal: 12, borderRadius: 12, backgroundColor: '#f8fafc' },
  empty: { alignItems: 'center', gap: 12, marginVertical: 32 },
  picture: { opacity: 0.5 },
  emptyText: { fontSize: 14, color: greys.label },
});

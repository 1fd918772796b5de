import { StyleSheet, View } from 'react-native';
import { type GlyphName, Icon } from '@/components/kit/Icon';
import { Text } from '@/components/Text';
import { useTimer } from '../useTimer';

type Props = { networkType: string; networkIcon: GlyphName; readStatusText: () => string };

export const Header = ({ networkType, networkIcon, readStatusText }: Props) => (
  <View style={styles.row}>
    <View style={styles.network}>
      <Icon name={networkIcon} size={16} color="#64748b" />
      <Text style={styles.networkText}>{networkType}</Text>
    </View>
    <StatusText read={readStatusText} />
  </View>
);

/** A component of its own: while a shift runs it is drawn every second. */
function StatusText({ read }: { read: () => string }) {
  return <Text style={styles.status}>{useTimer(read)}</Text>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, marginBottom: 14 },
  network: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  networkText: { flexShrink: 1, fontSize: 12, fontWeight: '500', color: '#64748b' },
  /** As wide as the widest time: the font's digits differ, and a text that ends at the edge would tremble. */
  status: { flexShrink: 0, minWidth: 54, fontSize: 12, fontWeight: '500', color: '#10b981' },
});

/*
 * Lists the ways to pay as plain, static rows. Neither row can be pressed and no choice is kept:
 * the paylater row always looks chosen, and the topup form sends 'PAYLATER' by itself. Making the
 * second row selectable would therefore take state shared with that form, not just a change here.
 */
import { StyleSheet, View } from 'react-native';
import { Card, Icon, StatusBadge, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { look } from '../look';

/** Who pays the money in. There is one way so far. */
export const PaymentMethods = () => (
  <Card style={styles.card}>
    <Text style={styles.title}>Metode Pembayaran</Text>
    <View style={[styles.method, styles.chosen]}>
      <Icon name="calendar-clock" size={24} color={look.accent} />
      <View style={styles.texts}>
        <Text style={styles.name}>Paylater</Text>
        <Text style={styles.description}>Diproses admin organisasi</Text>
      </View>
      <Icon name="check-circle" size={24} color={look.accent} />
    </View>
    <View style={styles.method}>
      <Icon name="bank-transfer" size={24} color={greys.hint} />
      <View style={styles.texts}>
        <View style={styles.badged}>
          <Text style={[styles.name, styles.off]}>Direct Transfer</Text>
          <StatusBadge label="Segera" color={greys.text} backgroundColor={greys.line} />
        </View>
        <Text style={styles.description}>Transfer ke rekening Murvex</Text>
      </View>
    </View>
  </Card>
);

/**
 * Both rows have a border of the same width, and on the plain one it has the colour of the fill.
 * The chosen row thus differs in colour only and keeps the same size. `chosen` must come after
 * `method` in the style array to override its colours.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  title: { fontSize: 14, fontWeight: '600', color: '#333' },
  method: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1.5,
    borderColor: greys.fill,
    borderRadius: 12,
    backgroundColor: greys.fill,
  },
  chosen: { borderColor: look.accent, backgroundColor: '#FFFFFF' },
  texts: { flex: 1 },
  badged: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  name: { fontSize: 15, fontWeight: '600', color: greys.title },
  off: { color: greys.muted },
  description: { fontSize: 12, color: greys.muted },
});

import type { ComponentRef, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

type Props = { ref: Ref<ComponentRef<typeof View>>; username?: string };

/** Who gets the voucher, to be read before it is paid. Empty until then: what comes into it is read out. */
export const FoundAccount = ({ ref, username }: Props) => (
  <View ref={ref} aria-live="polite">
    {username && (
      <View style={styles.box}>
        <Icon name="check-circle" size={24} color="#2E7D32" />
        <View style={styles.texts}>
          <Text style={styles.label}>Username</Text>
          <Text style={styles.username}>{username}</Text>
        </View>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: '#E8F5E9',
  },
  texts: { flex: 1 },
  label: { fontSize: 12, color: greys.label },
  username: { fontSize: 16, fontWeight: '700', color: greys.title },
});

/*
 * Draws the profile tab: a card with the user's name, position and number, a menu of three pages,
 * and a row that logs out. The user comes from the store and the menu entries lead to screens of
 * the stack. Logging out has its own component with its own hook, so its progress is drawn in that
 * row and the rest of the page takes no part in it.
 */
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/kit/Icon';
import { type MenuItem, MenuList } from '@/components/kit/MenuList';
import { Text } from '@/components/Text';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { useLogout } from '@/context/useLogout';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';
import { toText } from './personal/toText';
import { TabHeader } from './TabHeader';

export function ProfileTab() {
  const navigation = useStack();
  // These values pass through `toText` before they are drawn, as the other personal values on the
  // home pages do.
  const { nama, posisi, nrp } = useApp((app) => app.userData);
  // The entries are built in the component because their handlers need its `navigation`. `show` is
  // true for all three, so they do not depend on the user's role or site.
  const entries: MenuItem[] = [
    {
      label: 'My Identity',
      description: 'Your detailed personal information',
      icon: 'card-account-details',
      // The name must be a route of the stack that `useStack` returns; the same holds for the two
      // entries below.
      onPress: () => navigation.navigate('MyIdentity'),
      show: true,
    },
    {
      label: 'Family Info',
      description: 'Your family information',
      icon: 'account-multiple',
      onPress: () => navigation.navigate('FamilyInfo'),
      show: true,
    },
    {
      label: 'Settings',
      description: 'Manage your signature, notification, and security',
      icon: 'cog',
      onPress: () => navigation.navigate('SettingsScreen'),
      show: true,
    },
  ];
  return (
    <View role="main" style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <TabHeader title="Profile" subtitle="Manage your profile and settings" />
        <View style={styles.cards}>
          <View style={[styles.card, styles.user]}>
            <View style={styles.avatar}>
              <Icon name="account" size={40} color="#2196F3" />
            </View>
            <Text style={styles.name}>{toText(nama)}</Text>
            <Text style={styles.position}>{toText(posisi)}</Text>
            <Text style={styles.nrp}>NRP: {toText(nrp)}</Text>
          </View>
          <MenuList items={entries} iconColor="#4CAF50" iconBackgroundColor="#E8F5E9" />
          <View style={styles.card}>
            <LogoutRow />
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * While the logout runs, the row is disabled, so a second press can't start another one. The
 * spinner takes the place of the icon in a tile of fixed size, which keeps the label from moving,
 * and the arrow goes. The spinner is hidden from screen readers because `aria-busy` and the
 * changed label already tell them.
 */
function LogoutRow() {
  const { logoutAsync, isLoading } = useLogout();
  return (
    <Pressable
      role="button"
      aria-busy={isLoading}
      disabled={isLoading}
      onPress={logoutAsync}
      style={({ pressed }) => [styles.logout, pressed && styles.pressed]}
    >
      <View style={styles.tile}>
        {isLoading ? (
          <ActivityIndicator aria-hidden size="small" color="#F44336" />
        ) : (
          <Icon name="logout" color="#F44336" />
        )}
      </View>
      <Text style={styles.logoutLabel}>{isLoading ? 'Logging out...' : 'Logout'}</Text>
      {!isLoading && <Icon name="chevron-right" color={greys.mark} />}
    </Pressable>
  );
}

/**
 * `overflow: 'hidden'` cuts the content of a card at its round corners, which matters for the
 * logout row that fills its card to the edges. The avatar's radius is half its side of 80, which
 * makes it a circle. The label's `flex: 1` pushes the arrow to the far end of the row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: greys.page },
  cards: { gap: 16, padding: 16, paddingBottom: 36 },
  card: {
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
  user: { alignItems: 'center', padding: 20 },
  avatar: {
    width: 80,
    height: 80,
    marginBottom: 12,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#E3F2FD',
  },
  name: { fontSize: 18, fontWeight: '600', textAlign: 'center', color: greys.title },
  position: { fontSize: 14, textAlign: 'center', color: greys.label },
  nrp: { fontSize: 13, textAlign: 'center', color: '#9E9E9E' },
  logout: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  pressed: { opacity: 0.6 },
  tile: {
    width: 40,
    height: 40,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFEBEE',
  },
  logoutLabel: { flex: 1, fontSize: 15, fontWeight: '600', color: '#F44336' },
});

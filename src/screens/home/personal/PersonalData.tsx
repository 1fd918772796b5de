/*
 * Builds the profile page: a bar with a back button, a card with the user's name, number and
 * email, and the menu entries below it. Three entries navigate to other screens and the last one
 * logs out. The details come from the app store and pass through `toText`, which turns a missing
 * value into an empty string. While `useLogout` reports loading, a waiting view replaces the whole
 * page.
 */
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/kit/Icon';
import { type MenuItem, MenuList } from '@/components/kit/MenuList';
import { Text } from '@/components/Text';
import { type UserInfo, useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { useLogout } from '@/context/useLogout';
import { cardShadow } from '@/theme/cardShadow';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { toText } from './toText';

export function PersonalData() {
  const navigation = useStack();
  const { bottom } = useSafeAreaInsets();
  // With no stored user the card still renders: `toText(undefined)` is an empty string, so the
  // name stays blank while number and email fall back to '-'.
  const info: UserInfo = useApp((app) => app.userInfo) || {};
  const { logoutAsync, isLoading } = useLogout();

  // This return has to stay below the hooks, since React needs the same hooks in the same order at
  // each render. It also takes the menu off the screen, so Logout cannot be tapped again while it
  // is loading.
  if (isLoading)
    return (
      <View role="main" style={[styles.page, styles.waiting]}>
        <Text style={styles.loading}>Loading...</Text>
        <ActivityIndicator aria-hidden size="large" color={colors.primary} />
      </View>
    );

  // `label` is also the React key in the list below, so it must be unique among the entries. Each
  // entry is handed to a `MenuList` of its own, which lets the 12 gap of `column` separate them.
  const entries: MenuItem[] = [
    {
      label: 'My identity',
      description: 'Your detailed personal information',
      icon: 'card-account-details',
      iconColor: '#4CAF50',
      iconBackgroundColor: '#E8F5E9',
      onPress: () => navigation.navigate('MyIdentity'),
      show: true,
    },
    {
      label: 'Family Info',
      description: 'Your family information',
      icon: 'account-group',
      iconColor: '#FF9800',
      iconBackgroundColor: '#FFF3E0',
      onPress: () => navigation.navigate('FamilyInfo'),
      show: true,
    },
    {
      label: 'Settings',
      description: 'Manage your signature, notification, and account security settings',
      icon: 'cog',
      iconColor: '#9C27B0',
      iconBackgroundColor: '#F3E5F5',
      onPress: () => navigation.navigate('SettingsScreen'),
      show: true,
    },
    {
      label: 'Logout',
      labelColor: '#F44336',
      icon: 'logout',
      iconColor: '#F44336',
      iconBackgroundColor: '#FFEBEE',
      // `void` drops the promise so that the handler returns nothing. Progress comes back through
      // `isLoading`, not through this call.
      onPress: () => void logoutAsync(),
      show: true,
    },
  ];
  // The empty `side` view at the end of the bar is as wide as the back button, 44, which keeps the
  // title centred on the screen and not on the space left over. The scroll content ends 16 above
  // the bottom safe area: an inset of 34 gives a padding of 50, so the last entry can be scrolled
  // clear of the system's own bar.
  return (
    <View role="main" style={styles.page}>
      <View style={styles.bar}>
        <Pressable
          role="button"
          aria-label="Kembali"
          onPress={() => navigation.popTo('Home')}
          style={({ pressed }) => [styles.side, pressed && styles.pressed]}
        >
          <Icon name="chevron-left" size={32} color={greys.title} />
        </Pressable>
        <Text role="heading" style={styles.title}>
          My Profile
        </Text>
        <View style={styles.side} />
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.column, { paddingBottom: bottom + 16 }]}
      >
        <View style={styles.profile}>
          <View style={styles.avatar}>
            <Icon name="account" size={48} color="#9E9E9E" />
          </View>
          <Text style={styles.name}>{toText(info.nama)}</Text>
          <View style={styles.line}>
            <Icon name="card-account-details-outline" size={18} color={greys.label} />
            <Text style={styles.detail}>{toText(info.nrp) || '-'}</Text>
            <Icon name="check-circle" size={18} color="#4CAF50" />
          </View>
          <View style={styles.line}>
            <Icon name="email-outline" size={18} color={greys.label} />
            <Text style={styles.detail}>{toText(info.email) || '-'}</Text>
          </View>
        </View>
        {entries.map((entry) => (
          <MenuList key={entry.label} items={[entry]} />
        ))}
      </ScrollView>
    </View>
  );
}

export default PersonalData;

/**
 * `line` is no wider than the card and `detail` may shrink below its natural width, so a long
 * email wraps between the card's edges and does not push its icon out.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: greys.fill },
  waiting: { alignItems: 'center', justifyContent: 'center', gap: 16 },
  loading: { fontSize: 16, color: greys.label },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 8, backgroundColor: '#FFFFFF' },
  side: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  title: { flex: 1, fontSize: 18, fontWeight: '700', textAlign: 'center', color: greys.title },
  column: { gap: 12, padding: 16 },
  profile: {
    alignItems: 'center',
    gap: 4,
    padding: 20,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
  avatar: {
    width: 80,
    height: 80,
    marginBottom: 8,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: greys.line,
  },
  name: { fontSize: 18, fontWeight: '600', textAlign: 'center', color: greys.title },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  detail: { flexShrink: 1, minWidth: 0, fontSize: 14, color: greys.label },
});

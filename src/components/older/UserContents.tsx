/*
 * Shows the user's name in a bottom sheet with two actions, changing the password and logging out.
 * The open flag lives here: the owner can only raise it through `open`, while `onClose` and
 * `changePassword` lower it. The name comes from the app store, and the logout with its progress
 * from `useLogout`.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { FramedSheet } from '@/components/FramedSheet';
import { Icon } from '@/components/kit/Icon';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import { useApp } from '@/context';
import { useStack } from '@/context/navigation';
import { useLogout } from '@/context/useLogout';
import { colors } from '@/theme/colors';
import { Divider } from '../kit/Divider';
import { ListItem } from '../kit/ListItem';

/** The older sheet of the signed-in user. It keeps its own flag, so its owner opens it by the `ref`. */
export function UserContents({ ref }: { ref: Ref<{ open: () => void }> }) {
  const navigation = useStack();
  // Selecting the name alone keeps other changes in the store from rendering the sheet again.
  const nama = useApp((app) => app.userData.nama);
  // `isLoading` both marks the logout button as loading and disables it, so a second press cannot
  // start another logout.
  const { logoutAsync, isLoading } = useLogout();
  const [isMenuSheetOpen, setIsMenuSheetOpen] = useState(false);
  // The empty list is enough, since a state setter stays the same for the life of the component.
  useImperativeHandle(ref, () => ({ open: () => setIsMenuSheetOpen(true) }), []);

  // The flag must fall before the timer starts, so that the sheet has 150 ms to go before the next
  // page is opened over it.
  function changePassword() {
    setIsMenuSheetOpen(false);
    setTimeout(() => navigation.navigate('ChangePassword'), 150); // the sheet leaves first
  }

  return (
    <FramedSheet visible={isMenuSheetOpen} onClose={() => setIsMenuSheetOpen(false)} label="User" height={500}>
      <ScrollView contentContainerStyle={styles.content}>
        <Divider />
        <ListItem title="User" description={nama} left={<Icon name="account" size={24} />} style={styles.user} />
        <StyledButton onPress={changePassword} style={styles.change}>
          <Text style={styles.label}>Change Password</Text>
        </StyledButton>
        <Divider />
        <StyledButton loading={isLoading} disabled={isLoading} onPress={logoutAsync} style={styles.logout}>
          <Icon name="power" />
          <Text style={styles.label}>Logout</Text>
        </StyledButton>
      </ScrollView>
    </FramedSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 75 },
  user: { gap: 12, marginTop: 70, paddingHorizontal: 16 },
  change: { alignSelf: 'center', width: 220, minHeight: 40, marginTop: 35, marginBottom: 20, borderRadius: 20 },
  logout: {
    alignSelf: 'center',
    gap: 8,
    width: 200,
    minHeight: 55,
    marginTop: 25,
    marginBottom: 20,
    borderRadius: 28,
    backgroundColor: '#FFA41B',
  },
  label: { fontSize: 14, fontWeight: '600', color: colors.black },
});

/*
 * Lets a signed-in employee replace the password, with a page that only lays out the card and a
 * form inside it that holds all the state. The three entries live in local state and are checked
 * on the device before anything is sent. The employee number comes from the app store, not from
 * the form. Sending runs through useSending, whose callbacks choose the texts to show and leave
 * the screen on success.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormPage, Icon, StyledButton, Text, TextInput, useSending } from '@/components/kit';
import { appStore } from '@/context';
import { useStack } from '@/context/navigation';
import { alert } from '@/platform/alerts';
import { keyboard } from '@/platform/keyboard';
import { submitPassword } from '@/services/auth/accounts';
import { RequestFailure } from '@/services/http';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { failureText } from '@/utils/failure';

/**
 * The icon is the page's only title, so its wrapper carries the heading role and the label for
 * screen readers.
 */
export default function ChangePasswordScreen() {
  return (
    <FormPage
      backgroundColor={colors.white}
      footColor={tailwindColors.grey100} // the card goes on to the foot of the screen
      contentContainerStyle={styles.column}
    >
      <View accessible role="heading" aria-label="Ubah Password" style={styles.glyph}>
        <Icon name="lock-open" size={40} color={colors.deepgray} />
      </View>
      <View style={styles.card}>
        <ChangePassword />
      </View>
    </FormPage>
  );
}

/**
 * Typing redraws this component alone, because the state sits here and not in the page around it.
 */
function ChangePassword() {
  const navigation = useStack();
  const { send } = useSending({ setsLoading: true });
  const [oldPassword, setOldPassword] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');

  // Runs from the Submit button and from the keyboard's go key on the last field, so the checks
  // have to be in here and not on the button.
  async function handleSubmit() {
    // An empty field ends the attempt without a message; the comparison below therefore only sees
    // filled entries.
    if (!oldPassword || !newPassword || !confirmation) return;
    // A mismatch keeps all three entries and leaves the keyboard open for correcting them.
    if (newPassword !== confirmation) return alert('Konfirmasi password tidak sesuai');
    keyboard.dismiss();
    // Read at the moment of sending, without subscribing the form to the store.
    const { nrp } = appStore.getState().userData;
    await send(() => submitPassword(nrp, oldPassword, newPassword), {
      // With || an empty message also gives way to the fixed text, which ?? would let through.
      success: (message) => [message || 'Password berhasil diubah'],
      failure(cause) {
        const text = failureText(cause, 'Something went wrong');
        // A RequestFailure gets a heading with the text beneath it; any other cause shows its text
        // alone.
        return cause instanceof RequestFailure ? ['Oops!', text] : [text]; // a refusal speaks for itself
      },
      onSuccess([title]) {
        alert(title);
        navigation.goBack();
      },
    });
  }
  // Goes to Home by name, whereas a successful change returns to the screen before this one.
  const backHome = () => navigation.navigate('Home');

  return (
    <>
      <TextInput
        label="Old Password"
        placeholder="Isikan password lama anda"
        secureTextEntry
        autoComplete="current-password"
        value={oldPassword}
        onChangeText={setOldPassword}
      />
      <TextInput
        label="New Password"
        placeholder=" Masukkan password baru anda"
        secureTextEntry
        autoComplete="new-password"
        value={newPassword}
        onChangeText={setNewPassword}
      />
      <TextInput
        label="Confirm New Password"
        placeholder=" Konfirmasi password baru anda"
        secureTextEntry
        autoComplete="new-password"
        value={confirmation}
        onChangeText={setConfirmation}
        returnKeyType="go"
        onSubmitEditing={handleSubmit}
      />
      <View style={styles.buttons}>
        <StyledButton onPress={handleSubmit} style={styles.button}>
          <Text style={styles.title}>Submit</Text>
        </StyledButton>
        <StyledButton onPress={backHome} style={styles.button}>
          <Text style={styles.title}>Cancel</Text>
        </StyledButton>
      </View>
    </>
  );
}

/**
 * Both column and card grow, so the card's grey meets the equal footColor of the page. The buttons
 * need 130 + 12 + 130 = 272 in a row; the card offers at most 370 - 2 * 20 = 330, and where it
 * offers less than 272 they wrap.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, alignSelf: 'center', width: '100%', maxWidth: 370 },
  glyph: { alignItems: 'center', marginTop: 100, marginBottom: 20 },
  card: {
    flexGrow: 1,
    gap: 16,
    paddingVertical: 24,
    paddingHorizontal: 20,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: tailwindColors.grey100,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 12, marginTop: 16 },
  button: { minWidth: 130, minHeight: 50, borderRadius: 25, backgroundColor: '#FFA41B' },
  title: { fontSize: 16, fontWeight: '600', color: colors.white },
});

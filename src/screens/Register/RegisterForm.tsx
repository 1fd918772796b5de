/*
 * Draws the registration form: the site button, three text fields, a link to the login page and
 * the submit button. It keeps no state of its own; values and setters come from the parent and are
 * spread to the small components below, each of which picks what it needs. The text fields share
 * PillField, which gives them the same look.
 */
import { Pressable, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { type GlyphName, Icon, pressFeedback, Spacer, StyledButton, Text, Typography } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { keyboard } from '@/platform/keyboard';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';

/**
 * Each value travels with its setter, so the parent stays the single owner of what is typed.
 */
type Props = {
  nrp: string;
  setNrp: (nrp: string) => void;
  email: string;
  setEmail: (email: string) => void;
  password: string;
  setPassword: (password: string) => void;
  /** The chosen site's public domain. */
  site: string;
  showSiteDialog: () => void;
  /**
   * Run both by the REGISTER button and by the "go" key of the password field.
   */
  login: () => void;
  loading: boolean;
};

export function RegisterForm(props: Props) {
  const navigation = useStack();
  return (
    <View style={styles.form}>
      <TouchableLogin {...props} />
      <TextInputNRP {...props} />
      <TextInputEmail {...props} />
      <TextInputPassword {...props} />
      <Pressable
        role="link"
        hitSlop={10}
        onPress={() => navigation.navigate('Login')}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <Typography text="Sudah Punya Akun?" fontFamily="Poppins-Medium" extendStyle={styles.underlined} />
        <Typography text="Login" color="blue" fontFamily="Poppins-Medium" extendStyle={styles.underlined} />
      </Pressable>
      <Spacer height={60} />
      <StyledButton aria-label="REGISTER" loading={props.loading} onPress={props.login} style={styles.button}>
        <Text style={styles.buttonLabel}>REGISTER</Text>
      </StyledButton>
    </View>
  );
}

/** "tvo-vuk.alt" is the site VUK. */
const siteCode = (domain: string) => /-([^.]*)/.exec(domain)?.[1]?.toUpperCase() || 'SITE';

/**
 * Opens the choice of a site. The label is what stands between the first hyphen and the next dot,
 * in capitals. A domain without a hyphen, or with nothing between the two, shows "SITE", and so
 * does the form before a site is chosen.
 */
const TouchableLogin = ({ site, showSiteDialog }: Pick<Props, 'site' | 'showSiteDialog'>) => (
  <Pressable
    role="button"
    onPress={() => {
      // The keyboard goes first, so that it does not stay up over the list of sites.
      keyboard.dismiss();
      showSiteDialog();
    }}
    {...pressFeedback(tailwindColors.green300, [styles.pill, styles.siteButton])}
  >
    <Icon name="map-marker" size={GLYPH} color={tailwindColors.grey500} />
    <Text style={styles.text}>{siteCode(site)}</Text>
  </Pressable>
);

const TextInputNRP = ({ nrp, setNrp }: Pick<Props, 'nrp' | 'setNrp'>) => (
  <PillField glyph="account" placeholder="NRP" keyboardType="numeric" value={nrp} onChangeText={setNrp} />
);

/**
 * PillField spreads these props after its own defaults, so a field can override them, for instance
 * autoCapitalize. The style comes after the spread and cannot be replaced from here. The
 * placeholder doubles as the label for screen readers.
 */
const TextInputEmail = ({ email, setEmail }: Pick<Props, 'email' | 'setEmail'>) => (
  <PillField glyph="email" placeholder="EMAIL" autoComplete="email" value={email} onChangeText={setEmail} />
);

/**
 * Stands in a wrapper of its own, because the hint has to lie below the pill and not inside it.
 */
const TextInputPassword = ({ password, setPassword, login }: Pick<Props, 'password' | 'setPassword' | 'login'>) => (
  <View style={styles.field}>
    <PillField
      glyph="lock"
      placeholder="PASSWORD"
      secureTextEntry
      autoComplete="new-password"
      value={password}
      onChangeText={setPassword}
      returnKeyType="go"
      onSubmitEditing={login}
    />
    <Text style={styles.hint}>* Password should contain at least 8 letter, 1 uppercase, 1 lowercase 1 character</Text>
  </View>
);

/** The glyph lies on the entry, so that a tap anywhere is meant for the text. */
const PillField = ({ glyph, ...input }: TextInputProps & { glyph: GlyphName }) => (
  <View style={styles.pill}>
    <TextInput
      aria-label={input.placeholder}
      placeholderTextColor={tailwindColors.grey500}
      autoCapitalize="none"
      autoCorrect={false}
      {...input}
      style={[styles.text, styles.entry]}
    />
    <Icon name={glyph} size={GLYPH} color={tailwindColors.grey500} style={styles.glyph} />
  </View>
);

/**
 * Declared below the components that use it. That works because they read it only when they are
 * drawn, after the whole module has run.
 */
const GLYPH = 22;

/**
 * The texts of all four pills start at the same place. In a field the entry is padded by 52; in
 * the site button 18 of padding, 22 of glyph and 12 of gap also make 52. A change to GLYPH, to the
 * gap or to one of the paddings must keep this sum. The glyph in a field takes no touches, so a
 * tap on it reaches the entry beneath.
 */
const styles = StyleSheet.create({
  form: { alignSelf: 'center', alignItems: 'center', gap: 10, width: 280 },
  field: { width: '100%' },
  pill: {
    justifyContent: 'center',
    width: '100%',
    minHeight: 50,
    borderRadius: 25,
    backgroundColor: colors.white,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.12)',
  },
  siteButton: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', gap: 12, paddingLeft: 18 },
  text: { flexShrink: 1, fontFamily: 'Poppins', includeFontPadding: false, fontSize: 16, color: colors.black },
  entry: { minHeight: 50, paddingVertical: 0, paddingLeft: 52, paddingRight: 18, borderRadius: 25 },
  glyph: { position: 'absolute', left: 18, pointerEvents: 'none' },
  hint: { marginTop: 6, fontSize: 12, color: tailwindColors.red700 },
  link: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6, alignSelf: 'flex-end' },
  pressed: { opacity: 0.6 },
  underlined: { textDecorationLine: 'underline' },
  button: { width: 260, minHeight: 50, borderRadius: 25, backgroundColor: colors.goldenTangerine },
  buttonLabel: { fontSize: 16, fontWeight: 'bold', color: colors.white },
});

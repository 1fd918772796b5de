/*
 * Shows the company's mark above two captions from the settings, for the top of the login page.
 */
import { StyleSheet, View } from 'react-native';
import { CompanyLogo } from '@/components/CompanyLogo';
import { Text } from '@/components/Text';
import { settings } from '@/config/settings';
import { greys } from '@/theme/greys';

/**
 * Read once, when the module loads, so a later change to the settings object would not reach the
 * captions.
 */
const { small, large } = settings.companyCaptions;

/**
 * The large caption is kept to one line: text too wide for it shrinks from 50 instead of wrapping.
 */
export const Logo = () => (
  <View style={styles.column}>
    <CompanyLogo size={80} />
    <Text style={styles.small}>{small}</Text>
    <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.large}>
      {large}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  small: { marginTop: 12, fontFamily: 'monserrat', fontSize: 18, color: greys.muted },
  large: { fontFamily: 'DancingScript-Bold', fontSize: 50, color: '#111827' },
});

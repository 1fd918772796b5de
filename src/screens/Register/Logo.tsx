/*
 * Draws the company logo with its two captions, and sets them lower on a wide window.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CompanyLogo } from '@/components/CompanyLogo';
import { Text } from '@/components/kit';
import { settings } from '@/config/settings';
import { colors } from '@/theme/colors';

const { small, large } = settings.companyCaptions;

export function Logo() {
  // Exactly 700 still counts as narrow. The hook draws anew when the window changes, so a rotation
  // can switch the padding from 20 to 200.
  const isWide = useWindowDimensions().width > 700;
  return (
    <View style={[styles.column, isWide && styles.lowered]}>
      <CompanyLogo size={60} />
      <Text style={styles.small}>{small}</Text>
      <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.large}>
        {large}
      </Text>
    </View>
  );
}

/**
 * The negative margin pulls the large caption 12 up under the small one, and zIndex keeps the
 * small one in front.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: 20, paddingHorizontal: 20 },
  lowered: { paddingTop: 200 },
  small: { zIndex: 1, marginTop: 6, marginBottom: -12, fontFamily: 'monserrat', fontSize: 20, color: colors.softBlack },
  large: { fontFamily: 'DancingScript-Regular', fontSize: 85, color: colors.softBlack },
});

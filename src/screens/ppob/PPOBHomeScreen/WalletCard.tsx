/*
 * Draws the balance on a gradient that runs from the top left corner to the bottom right, between
 * a row with the logo and the QR button and a row with the status and the organisation. It holds
 * no state: balanceText words the balance, and a press on the button goes out through onShowQr.
 * The pill reads Aktif whatever the props are; the home screen draws its dashboard only when
 * access is ready.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Icon, StyledButton, Text } from '@/components/kit';
import { oneLine } from '@/platform/oneLine';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { balanceText } from '../balanceText';
import { look } from '../look';
import { SvgBrantelLogo, SvgMurvexWordmark } from './brand';

/**
 * An undefined balance is passed on to balanceText as it is; nothing here turns it into zero.
 */
type Props = { balance?: number; organizationName: string; onShowQr: () => void };

/** The money that the employee has in one organisation. */
export const WalletCard = ({ balance, organizationName, onShowQr }: Props) => (
  <LinearGradient
    colors={['#0D1452', look.deep, look.accent]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.card}
  >
    <View style={styles.row}>
      <SvgBrantelLogo width={36} height={36} color="#FFFFFF" />
      <View style={styles.wordmark}>
        <SvgMurvexWordmark width="100%" height={20} preserveAspectRatio="xMinYMid meet" color="#FFFFFF" />
      </View>
      <StyledButton hitSlop={6} onPress={onShowQr} style={styles.qr}>
        <Icon name="qrcode" size={18} color="#FFFFFF" />
        <Text maxFontSizeMultiplier={columnFontLimit} style={styles.qrText}>
          QR Saya
        </Text>
      </StyledButton>
    </View>
    <Text {...oneLine} style={styles.balance}>
      {balanceText(balance)}
    </Text>
    <View style={styles.row}>
      <View style={styles.pill}>
        <Icon name="shield-check" size={14} color="#A5D6A7" />
        <Text maxFontSizeMultiplier={columnFontLimit} style={styles.pillText}>
          Aktif
        </Text>
      </View>
      <Text numberOfLines={1} maxFontSizeMultiplier={columnFontLimit} style={styles.organization}>
        {organizationName}
      </Text>
    </View>
  </LinearGradient>
);

/**
 * wordmark and organization take the width that their row has left, which holds the QR button at
 * the right edge. That button is at least 36 high, and a hitSlop of 6 above and below makes 48 to
 * press; its radius of 18 is half the height, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  card: { gap: 18, padding: 18, borderRadius: 20, boxShadow: '0 8px 20px rgba(26, 35, 126, 0.25)' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  wordmark: { flex: 1, paddingRight: 4 },
  qr: {
    gap: 6,
    minHeight: 36,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.18)',
  },
  qrText: { fontSize: 13, fontWeight: '600', color: '#FFFFFF' },
  balance: { fontSize: 32, lineHeight: 42, fontWeight: '700', color: '#FFFFFF' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: 'rgba(255, 255, 255, 0.14)',
  },
  pillText: { fontSize: 12, fontWeight: '600', color: '#FFFFFF' },
  organization: { flex: 1, fontSize: 13, color: 'rgba(255, 255, 255, 0.85)' },
});

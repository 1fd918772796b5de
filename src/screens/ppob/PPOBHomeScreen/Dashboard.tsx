/*
 * Draws the wallet page from values that have been loaded already: the balance card, four actions,
 * the products and the latest transactions. It loads nothing and keeps no state. Taps either open
 * a page through the navigation stack or go back to the screen by a callback, which is how
 * scanning, the QR code, the history sheet and the refresh are reached.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { type GlyphName, GridCell, Icon, ScrollView, StyledButton, Text, TileIcon } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { RefreshControl } from '@/platform/RefreshControl';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';
import { look } from '../look';
import { LatestTransactions } from './LatestTransactions';
import { getConfigForType, getServiceDisplayName } from './labels';
import { WalletCard } from './WalletCard';
import type { Dashboard as Values } from './walletHome';

type Props = {
  values: Values;
  /**
   * When this is undefined or empty, the card shows a fixed wallet name instead.
   */
  organizationName?: string;
  /**
   * The home screen takes this page away while isLoading is set, so the pull's own spinner can
   * stay at false.
   */
  onRefresh: () => void;
  onScan: () => void;
  onShowQr: () => void;
  onShowHistory: () => void;
};

/** Who has been let in finds his money here, and all that he can do with it. */
export function Dashboard({ values, organizationName, onRefresh, onScan, onShowQr, onShowHistory }: Props) {
  const { navigate } = useStack();
  const { balance, productTypes, transactions } = values;
  // A tuple for each tile: label, icon, its colour, the ground behind it, and the tap. The label
  // is the key as well, so it has to be unique. Scan and Riwayat call back, as the layers they
  // open are drawn by the screen and not here.
  const actions: [label: string, icon: GlyphName, color: string, bgColor: string, onPress: () => void][] = [
    ['Scan', 'qrcode-scan', look.accent, look.tint, onScan],
    ['Top Up', 'plus-circle-outline', '#2E7D32', '#E8F5E9', () => navigate('PPOBTopup')],
    ['Transfer', 'send', '#1565C0', '#E3F2FD', () => navigate('PPOBTransfer')],
    ['Riwayat', 'history', '#E65100', '#FFF3E0', onShowHistory],
  ];
  // A product without an id takes its place in the list as key. The whole productType goes along
  // to the product list, not just the name shown here.
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
    >
      <WalletCard balance={balance} organizationName={organizationName || 'Murvex Wallet'} onShowQr={onShowQr} />
      <View style={[styles.card, styles.grid]}>
        {actions.map(([label, icon, color, bgColor, onPress]) => (
          <View key={label} style={styles.quarter}>
            <GridCell label={label} onPress={onPress}>
              <TileIcon look={{ icon, color, bgColor }} size="medium" />
            </GridCell>
          </View>
        ))}
      </View>

      <SectionHeading caption="Pembayaran" title="Bayar & Beli" />
      <View style={[styles.card, styles.grid]}>
        {productTypes.map((productType, place) => (
          <View key={productType.id || place} style={styles.third}>
            <GridCell
              label={getServiceDisplayName(productType.name)}
              numberOfLines={2}
              onPress={() => navigate('PPOBProductList', { productType })}
            >
              <TileIcon look={getConfigForType(productType.name)} size="medium" />
            </GridCell>
          </View>
        ))}
      </View>

      <SectionHeading caption="Aktivitas" title="Transaksi Terakhir">
        <StyledButton hitSlop={4} onPress={() => navigate('PPOBTransactionHistory')} style={styles.link}>
          <Text style={styles.linkText}>Lihat Semua</Text>
          <Icon name="chevron-right" size={18} color={look.accent} />
        </StyledButton>
      </SectionHeading>
      <View style={styles.card}>
        <LatestTransactions transactions={transactions} />
      </View>
    </ScrollView>
  );
}

/**
 * The titles grow, which pushes a child such as the link to the far edge; when both no longer fit
 * on one line, the child wraps below.
 */
const SectionHeading = ({ caption, title, children }: PropsWithChildren<{ caption: string; title: string }>) => (
  <View style={styles.heading}>
    <View style={styles.titles}>
      <Text style={styles.caption}>{caption}</Text>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

/**
 * Four quarters of 25% fill a row; three thirds of 33.33% come to 99.99%, just under the width, so
 * the third one does not wrap.
 */
const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, paddingBottom: 32 },
  card: { overflow: 'hidden', borderRadius: 16, backgroundColor: '#FFFFFF', boxShadow: cardShadow },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  quarter: { width: '25%' },
  third: { width: '33.33%' },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', marginTop: 8 },
  titles: { flexGrow: 1 },
  caption: {
    fontSize: 11,
    lineHeight: 16,
    fontWeight: '600',
    letterSpacing: 1,
    textTransform: 'uppercase',
    color: look.accent,
  },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '700', color: greys.title },
  link: { minHeight: 36, padding: 0, paddingLeft: 8, borderRadius: 8 },
  linkText: { fontSize: 13, fontWeight: '600', color: look.accent },
});

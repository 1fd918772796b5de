/*
 * Shows one of three things below the header: a loading indicator, the gate while access is not
 * ready, or the dashboard once it is. They follow from one store, created with the screen; gate
 * and dashboard call its methods, and what these change comes back through useStore. The history
 * sheet and the QR layers lie beside the page, so they do not depend on which of the three is
 * shown.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { CountBadge, Icon, LoadingIndicator, PageContainer } from '@/components/kit';
import { type PageProps, useStack } from '@/context/navigation';
import { useOnFocus } from '@/context/useOnFocus';
import { greys } from '@/theme/greys';
import { useWalletQr } from '../qr/useWalletQr';
import { Dashboard } from './Dashboard';
import { Gate } from './Gate';
import { HistorySheet } from './HistorySheet';
import { createWalletHome } from './walletHome';

type Props = Partial<PageProps<'PPOBHome'>> & { title?: string; subtitle?: string };

/** The employee's wallet, with the ways to pay from it. */
export function PPOBHomeScreen({ title = 'PPOB', subtitle = 'Pembayaran & Pembelian' }: Props) {
  const { goBack, navigate } = useStack();
  // The function is handed over uncalled, so React calls it when the screen mounts and later
  // drawings keep the same store.
  const [home] = useState(createWalletHome);
  // What open returns is the effect's cleanup, run when the screen goes.
  useEffect(() => home.open(), [home]);
  useOnFocus(home.enter);
  const { access, dashboard, isLoading, isAccepting } = useStore(home);
  const { scan, showOwn, layers } = useWalletQr();
  const [isHistoryOpen, setIsHistoryOpen] = useState(false);
  const isReady = access.state === 'ready';
  const { organizationId, unreadCount } = dashboard;
  // Looked up by the organisation that the dashboard's values belong to. No match gives undefined;
  // the header then shows the subtitle, and the card its own fallback.
  const organizationName = access.organizations.find(({ id }) => id === organizationId)?.name;
  return (
    <>
      <PageContainer
        title={title}
        subtitle={(isReady && organizationName) || subtitle}
        onBack={goBack}
        // Whoever leaves while the balance loads goes back to the last organisation, and would see its notifications.
        rightActions={
          isReady && <Bell count={unreadCount} disabled={isLoading} onPress={() => navigate('PPOBNotification')} />
        }
      >
        {isLoading && <LoadingIndicator />}
        {!isLoading && isReady && (
          <Dashboard
            values={dashboard}
            organizationName={organizationName}
            onRefresh={home.run}
            onScan={scan}
            onShowQr={showOwn}
            onShowHistory={() => setIsHistoryOpen(true)}
          />
        )}
        {!isLoading && !isReady && (
          <Gate
            access={access}
            isAccepting={isAccepting}
            onPick={home.pickOrganization}
            onAccept={home.acceptTerms}
            onRetry={home.run}
          />
        )}
      </PageContainer>
      <HistorySheet visible={isHistoryOpen} onClose={() => setIsHistoryOpen(false)} />
      {layers}
    </>
  );
}

/**
 * A count of zero leaves out both the badge and the number in the spoken label.
 */
const Bell = ({ count, disabled, onPress }: { count: number; disabled: boolean; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={count > 0 ? `Notifikasi, ${count} belum dibaca` : 'Notifikasi'}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.bell, (pressed || disabled) && styles.faded]}
  >
    <View style={styles.glyph}>
      <Icon name="bell-outline" size={24} color={greys.title} />
      {count > 0 && <CountBadge text={String(count)} />}
    </View>
  </Pressable>
);

/**
 * 24 for the icon and 5 + 5 of padding on either side make a target 44 across.
 */
const styles = StyleSheet.create({
  bell: { padding: 5 },
  glyph: { padding: 5 },
  faded: { opacity: 0.5 },
});

/*
 * Leads through the purchase of a voucher on one page, where each section appears once the choice
 * before it is made. The state lives in `useVoucher`: opening a game drops the nominal and the
 * order, which closes the sections that hang on them, while the typed IDs stay. The bar for paying
 * needs both an order and the name found for it, and passes them on to the purchase page.
 */
import { type ComponentRef, type RefObject, useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  FormBody,
  LoadingIndicator,
  LoadingModal,
  type ScrollView,
  SectionHeader,
  SendBar,
  scrollToField,
} from '@/components/kit';
import { useStack } from '@/context/navigation';
import { RefreshControl } from '@/platform/RefreshControl';
import type { PpobProduct, PpobProvider } from '@/services/wallet/catalogue';
import { look } from '../../look';
import { NoProducts } from '../NoProducts';
import { ProductCard } from '../ProductCard';
import type { LayoutProps } from '../products';
import { AccountCard } from './AccountCard';
import { FoundAccount } from './FoundAccount';
import { GameCard } from './GameCard';
import { useVoucher } from './useVoucher';

/**
 * `reloadGames` serves a pull on the page while no game is open. With one open, a pull asks for
 * its nominals again instead.
 */
type Props = LayoutProps & { games: PpobProvider[]; reloadGames: () => void };

/** One choice leads to the next: the game, what is bought for it, and the account that gets it. */
export function VoucherForm({ productType, games, reloadGames }: Props) {
  const { goBack, navigate } = useStack();
  const voucher = useVoucher(productType);
  const { opened, nominals, isLoading, nominal, order, username, isChecking, openGame, change } = voucher;
  // The very record from the list, which is why the grid can find the selected card by identity.
  // The pull doesn't reload the list while a game is open, so it doesn't put other records in its
  // place.
  const game = opened?.game;
  // Another nominal drops the order as well, so the account has to be checked again before the bar
  // for paying comes back.
  const choose = useCallback((nominal: PpobProduct) => change({ nominal }), [change]);

  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // A pull opens the same game anew with `isPulled` set, which makes this `false`: the page stays
  // where the user pulled it. A tap makes a new record each time, so even a second tap on the same
  // game brings its nominals into view.
  const nominalBlock = useReveal(scroll, !opened?.isPulled && opened);
  const accountBlock = useReveal(scroll, nominal);
  // The block of the found account is mounted along with its card, before there is a name, so it
  // can be scrolled to as soon as one arrives.
  const found = useReveal(scroll, username);

  // The refresh spinner turns only for nominals that were pulled for, not for those of a tapped
  // game. Closing the layer over a running check leaves the whole page through `goBack`; it
  // doesn't just cancel the check.
  return (
    <>
      <FormBody
        scrollRef={scroll}
        foot={
          order &&
          username && (
            <SendBar
              label="Bayar Sekarang"
              icon="shield-check"
              color={look.deep}
              onPress={() => navigate('PPOBPurchase', { ...order, productType, gameUsername: username })}
            />
          )
        }
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl
            refreshing={isLoading && opened?.isPulled === true}
            onRefresh={() => (game ? openGame(game, true) : reloadGames())}
            colors={[look.accent]}
          />
        }
      >
        <View>
          <Title text="Pilih Game" />
          {games.length > 0 ? (
            <View style={styles.grid}>
              {games.map((each, place) => (
                <View key={each.id || place} style={styles.third}>
                  <GameCard game={each} isSelected={each === game} onPress={openGame} />
                </View>
              ))}
            </View>
          ) : (
            <NoProducts
              icon="gamepad-variant-outline"
              title="Game Tidak Tersedia"
              text="Belum ada provider voucher game"
            />
          )}
        </View>
        {game && (
          <View ref={nominalBlock} style={isLoading && styles.waiting}>
            <Title text="Pilih Nominal" />
            {isLoading && <LoadingIndicator size="small" />}
            {!isLoading && nominals.length === 0 && (
              <NoProducts
                icon="package-variant"
                title="Nominal Tidak Tersedia"
                text="Belum ada produk untuk game ini"
              />
            )}
            <View style={styles.nominals}>
              {nominals.map((each, place) => (
                <ProductCard key={each.id || place} product={each} onPress={choose} isSelected={each === nominal} />
              ))}
            </View>
          </View>
        )}
        {nominal && (
          <View ref={accountBlock}>
            <Title text="Data Akun Game" />
            <AccountCard nominal={nominal} voucher={voucher} />
            <FoundAccount ref={found} username={username} />
          </View>
        )}
      </FormBody>
      <LoadingModal isVisible={isChecking} text="Mengecek username..." onClose={goBack} />
    </>
  );
}

const Title = ({ text }: { text: string }) => <SectionHeader title={text} indicatorColor={look.accent} />;

/** For what a choice brings: it comes into view, however much stands above it. */
function useReveal(scroll: RefObject<ComponentRef<typeof ScrollView> | null>, choice: unknown) {
  // The caller has to put this ref on the block that the choice brings. Effects run after the
  // commit, so a block that first appears with the choice is already there to be scrolled to.
  const block = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (choice) scrollToField(scroll.current, block.current);
  }, [scroll, choice]);
  return block;
}

/**
 * The grid's margin of -4 takes back the padding of 4 around each cell: cards stand 8 apart, yet
 * the outer ones keep in line with the rest of the page.
 */
const styles = StyleSheet.create({
  content: { gap: 24, padding: 16, paddingBottom: 32 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  third: { width: '33.33%', padding: 4 },
  /** Room for the first nominals. */
  waiting: { minHeight: 300 },
  nominals: { gap: 12 },
});

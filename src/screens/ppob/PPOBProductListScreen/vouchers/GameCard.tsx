/*
 * Shows one game of the grid as a cell that can be pressed, framed while it is the chosen one. An
 * icon holds the place of the picture until that has loaded.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GridCell, Icon, ServerImage } from '@/components/kit';
import type { PpobProvider } from '@/services/wallet/catalogue';
import { cardShadow } from '@/theme/cardShadow';
import { look } from '../../look';

/**
 * `onPress` gets the game, so the form can give one unchanging function to every card. A new
 * closure for each card would make `memo` useless, and all cards would render again with every
 * letter typed below them.
 */
type Props = { game: PpobProvider; isSelected: boolean; onPress: (game: PpobProvider) => void };

export const GameCard = memo(function GameCard({ game, isSelected, onPress }: Props) {
  // Set only by a picture that has loaded: where loading fails, the icon stays.
  const [hasPicture, setHasPicture] = useState(false);
  return (
    <View style={[styles.card, isSelected && styles.selected]}>
      <GridCell label={game.name} numberOfLines={2} isSelected={isSelected} onPress={() => onPress(game)}>
        <View style={styles.picture}>
          {!hasPicture && <Icon name="gamepad-variant" size={32} color={look.accent} />}
          <ServerImage
            url={game.img}
            alt=""
            contentFit="contain"
            onLoad={() => setHasPicture(true)}
            style={StyleSheet.absoluteFill}
          />
        </View>
      </GridCell>
    </View>
  );
});

/**
 * The border is there without a selection too, only transparent, so choosing a card doesn't shift
 * its content by 2.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    paddingHorizontal: 4,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
  selected: { borderColor: look.accent, backgroundColor: look.tint },
  picture: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
});

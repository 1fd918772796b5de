import { useEffectEvent, useMemo, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SiteRecord } from '@/config/site';
import { degreesPerSegment, segmentInFront, snap, startTurn, toWheelList } from './geometry';
import { TouchDisc } from './TouchDisc';
import { useWheelTurn } from './useWheelTurn';
import { Wheel } from './Wheel';

type Props = {
  sites: readonly SiteRecord[];
  onSelect: (site: SiteRecord) => void;
  /** The code of the site that starts in front. */
  defaultSite?: string;
  /** A hidden wheel is dim, lies lower and takes no touches. */
  visible?: boolean;
  /** The user has tapped where the hidden wheel lies. */
  onShow?: () => void;
};

/** The wheel's centre lies so far below the caller's area: neither its lower half nor its hub ever shows. */
const BELOW = 120;

/** Chooses a site by turning a disc at the foot of the caller's area, of which the top shows. */
export function SiteWheel({ sites, onSelect, defaultSite, visible = true, onShow }: Props) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isWide = width > 1000;
  const radius = 0.7 * (isWide ? 0.4 : 0.8) * width;
  const shownHeight = Math.max(0, radius - BELOW);
  const hiddenShift = bottom + 20;

  const wheelList = useMemo(() => toWheelList(sites, defaultSite), [sites, defaultSite]);
  const count = wheelList.length;

  const [start] = useState(() => startTurn(wheelList, defaultSite));
  const [chosen, setChosen] = useState(defaultSite);
  /** Where the disc stands still, or will soon. */
  const [restingRotation, setRestingRotation] = useState(start);
  const front = segmentInFront(restingRotation, count);

  const handleSelectSite = useEffectEvent((rotation: number) => {
    setRestingRotation(rotation);
    const site = wheelList[segmentInFront(rotation, count)];
    if (!site) return;
    setChosen(site.name);
    onSelect(site);
  });

  const { drag, turnTo, discStyle, sweepStyle } = useWheelTurn({
    start,
    radius,
    count,
    onStop: setRestingRotation,
    onSwept: handleSelectSite,
  });

  /** For whoever can't drag: to the next site or the one before. */
  const turnBy = (slices: 1 | -1) => {
    const rotation = snap(restingRotation - slices * degreesPerSegment(count), count);
    setRestingRotation(rotation);
    turnTo(rotation);
  };

  return (
    <View style={styles.layer}>
      <Wheel
        wheelList={wheelList}
        radius={radius}
        isWide={isWide}
        chosen={chosen}
        shownHeight={shownHeight}
        sunk={visible ? 0 : hiddenShift}
        discStyle={discStyle}
        sweepStyle={sweepStyle}
      />
      {visible ? (
        <View
          accessible
          tabIndex={0}
          role="slider"
          aria-label="Site"
          aria-valuenow={front}
          aria-valuetext={wheelList[front]?.name}
          aria-live="polite"
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => turnBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
          onKeyDown={({ nativeEvent: { key } }) => {
            if (key === 'ArrowRight' || key === 'ArrowUp') turnBy(1);
            if (key === 'ArrowLeft' || key === 'ArrowDown') turnBy(-1);
          }}
          style={styles.control}
        >
          <GestureDetector gesture={drag}>
            <TouchDisc radius={radius} height={shownHeight} />
          </GestureDetector>
        </View>
      ) : (
        <Pressable
          role="button"
          aria-label="Pilih site"
          onPress={onShow}
          style={[styles.strip, { width: 2 * radius, height: Math.max(44, shownHeight - hiddenShift) }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', pointerEvents: 'box-none' },
  control: { alignSelf: 'stretch', alignItems: 'center', pointerEvents: 'box-none' },
  strip: { maxWidth: '100%' },
});

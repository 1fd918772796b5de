/*
 * Draws the disc's slices and site names as one picture. `toSegments` supplies the geometry, and
 * this component adds what marks the chosen site. `memo` compares `wheelList` by identity, so the
 * caller has to keep the same array between renders, as `SiteWheel` does with `useMemo`.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { G, Path, Text } from 'react-native-svg';
import type { SiteRecord } from '@/config/site';
import { toSegments } from './geometry';

type Props = { wheelList: readonly SiteRecord[]; radius: number; isWide: boolean; chosen?: string };

/** The sites on the disc. Only another choice draws them anew: on Android, each time makes a whole picture. */
export const Slices = memo(function Slices({ wheelList, radius, isWide, chosen }: Props) {
  return (
    <Svg width={2 * radius} height={2 * radius} style={styles.upright}>
      {toSegments(wheelList, radius).map(({ item: { name }, index, textAngle, textX, textY, d, color }) => {
        // Compared by name, so both slices of the chosen site stand out, as the list holds each
        // site twice. That is also why the key below is the index.
        const isChosen = name === chosen;
        const fontSize = isChosen ? (isWide ? 18 : 14) : isWide ? 14 : 12;
        return (
          <G key={index}>
            <Path
              d={d}
              fill={color}
              stroke={isChosen ? '#FFFFFF' : 'rgba(0,0,0,0.05)'}
              strokeWidth={isChosen ? 4 : 1}
            />
            <Text
              x={textX}
              y={textY}
              dy={fontSize * 0.35} // half the height of its capitals
              textAnchor="middle"
              transform={`rotate(${textAngle} ${textX} ${textY})`}
              fontFamily="Poppins"
              fontWeight={600}
              fontSize={fontSize}
              opacity={isChosen ? 1 : 0.8}
            >
              {name}
            </Text>
          </G>
        );
      })}
    </Svg>
  );
});

/**
 * `toSegments` puts angle 0 at the right, while the pointer stands at the top. This quarter turn
 * back brings the two together.
 */
const styles = StyleSheet.create({ upright: { transform: [{ rotate: '-90deg' }] } });

/*
 * Lays two ramps of the page's ground colour over the top and bottom ends of the screen. The
 * caller gives the heights; the stops below decide how strong the colour is at each part of them.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { palette } from '../palette';
import { Ramp, type Stops } from './Ramp';

type Props = { topHeight: number; bottomHeight: number };

/** The conversation fades into the page under what floats at its ends. */
export const FadeEdges = memo(({ topHeight, bottomHeight }: Props) => (
  <>
    <Ramp color={palette.ground} stops={top} style={[styles.edge, { top: 0, height: topHeight }]} />
    <Ramp color={palette.ground} stops={bottom} style={[styles.edge, { bottom: 0, height: bottomHeight }]} />
  </>
));

/**
 * Solid towards the screen's edge and clear towards the middle: with a height of 200, the opacity
 * is 0.85 at 100 and 0 at 200.
 */
const top: Stops = [
  [0, 0.9],
  [0.5, 0.85],
  [0.75, 0.5],
  [0.9, 0.2],
  [1, 0],
];
const bottom: Stops = [
  [0, 0],
  [0.2, 0.2],
  [0.45, 0.6],
  [0.75, 0.9],
  [1, 1],
];

const styles = StyleSheet.create({
  edge: { position: 'absolute', right: 0, left: 0, zIndex: 5, pointerEvents: 'none' },
});

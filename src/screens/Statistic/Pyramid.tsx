/*
 * Draws the incident totals of a site as a stack of levels, each filled according to its ratio,
 * with its count on the left and its label on the right. `toLevels` gives the corners in units of
 * `FRAME`. The SVG scales them through its view box, while the texts lie over it as ordinary views
 * and are scaled by hand. Both have to use the same scale, or the texts drift away from their
 * levels.
 */
import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { numberFormat } from '@/utils/number';
import type { SiteIncidentTotals } from './incidentRates';
import { type Corners, FRAME, innerOf, toLevels } from './pyramidLevels';

/** The rarer something is, the higher it stands. */
export const Pyramid = ({ data }: { data?: SiteIncidentTotals }) => (
  <View style={styles.view}>
    <Text role="heading" aria-level={2} style={styles.heading}>
      Incident Pyramid
    </Text>
    {data && (
      <>
        <Text role="heading" aria-level={3} style={styles.site}>
          {data.name}
        </Text>
        <ShowPyramid {...data} />
      </>
    )}
  </View>
);

/**
 * The drawing shrinks with a narrow window but doesn't grow beyond `FRAME.width`, so the scale is
 * at most 1. At half that width, texts have a size of 6.5 and a line height of 9.
 */
export function ShowPyramid(totals: SiteIncidentTotals) {
  const window = useWindowDimensions();
  const width = Math.min(FRAME.width, window.width);
  const scale = width / FRAME.width;
  const lineHeight = 18 * scale; // the texts are as large as the room beside the pyramid
  const levels = toLevels(totals);
  // Dashes at the start of a label are left out of what is read aloud: "-- X" with a count of 3
  // becomes "X: 3".
  const toWords = ({ label, count }: (typeof levels)[number]) => `${label.replace(/^-+ ?/, '')}: ${count}`;
  return (
    <>
      <View accessible role="img" aria-label={levels.map(toWords).join(', ')} style={{ width }}>
        <Svg width={width} height={FRAME.height * scale} viewBox={`0 0 ${FRAME.width} ${FRAME.height}`}>
          {levels.map(({ label, count, ...level }) => (
            <PyramidWithInnerShape key={label} {...level} />
          ))}
        </Svg>
        {levels.map(({ label, count, ratio, points: [topLeft, top, topRight, , right, bottom, left] }) => {
          const place = { top: ((top + bottom) / 2) * scale - lineHeight / 2, fontSize: 13 * scale, lineHeight };
          // A ratio above 1 fills more than the level itself, so the texts get a pale ground to
          // stay readable.
          const look = [styles.text, ratio > 1 && styles.overfull, place];
          // The count ends at the middle of the slanting left side, which is why it is placed from
          // the right. The label starts at the middle of the right side. Labels serve as keys, so
          // no two levels may share one.
          return (
            <Fragment key={label}>
              <Text allowFontScaling={false} style={[look, { right: width - ((topLeft + left) / 2) * scale }]}>
                {count}
              </Text>
              <Text allowFontScaling={false} style={[look, { left: ((topRight + right) / 2) * scale }]}>
                {label}
              </Text>
            </Fragment>
          );
        })}
      </View>
      <View style={styles.reports}>
        <Text>{`TTA ${numberFormat(totals.tta)}`}</Text>
        <Text>{`KTA ${numberFormat(totals.kta)}`}</Text>
      </View>
    </>
  );
}

/**
 * `color2` is the ground of the whole level and `color1` the part that is filled. With a ratio of
 * 0 the ground is drawn alone.
 */
type LevelProps = { points: Corners; ratio: number; color1: string; color2: string };

/**
 * The corners are a flat list of x and y in turn. In an SVG path the pairs after the first one of
 * an `M` are read as lines, so they need no letter of their own.
 */
const toOutline = (corners: Corners) => `M${corners.join(' ')}z`;

/** One level, filled as far as its ratio says. */
export const PyramidWithInnerShape = ({ points, ratio, color1, color2 }: LevelProps) => (
  <>
    <Path d={toOutline(points)} fill={color2} stroke="grey" strokeWidth={0.5} />
    {ratio > 0 && <Path d={toOutline(innerOf(points, ratio))} fill={color1} stroke="black" strokeWidth={0.3} />}
  </>
);

/**
 * The texts are positioned absolutely within the view that holds the drawing, so they take up no
 * room in it.
 */
const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 12 },
  heading: { fontSize: 16, fontWeight: '600', color: greys.title },
  site: { fontSize: 14, fontWeight: '600', color: greys.title },
  text: { position: 'absolute', marginHorizontal: 2, paddingHorizontal: 2, borderRadius: 4, color: colors.black },
  /** The level lies behind them then. */
  overfull: { backgroundColor: 'rgba(255, 255, 255, 0.8)' },
  reports: { flexDirection: 'row', gap: 40 },
});

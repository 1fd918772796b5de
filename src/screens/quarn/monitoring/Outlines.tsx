import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { type Layer, outlineBetween } from './boxes';
import { useIsNear } from './WideList';

type Props = { width: number; height: number; layers: readonly Layer[] };

/**
 * Many boxes as one outline a colour: a view for each would take seconds. What is wider than the window comes in pieces of its
 * width, and only those near it are drawn, since Android keeps each as a picture. In a `WideList` it begins at the left edge.
 */
export const Outlines = memo(function Outlines({ width, height, layers }: Props) {
  const piece = useWindowDimensions().width;
  const isNear = useIsNear();
  const pieces = Array.from({ length: Math.ceil(width / piece) }, (_, place) => place * piece);
  return (
    <View aria-hidden style={{ width, height }}>
      {pieces
        .filter((from) => pieces.length === 1 || isNear(from))
        .map((from) => (
          <Piece key={from} from={from} width={Math.min(piece, width - from)} height={height} layers={layers} />
        ))}
    </View>
  );
});

const Piece = memo(function Piece({ from, width, height, layers }: Props & { from: number }) {
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`${from} 0 ${width} ${height}`}
      style={{ position: 'absolute', left: from, top: 0 }}
    >
      {layers.map((layer) => (
        <Path
          key={`${layer.color} ${layer.line}`}
          d={outlineBetween(layer, from, from + width)}
          {...(layer.line ? { stroke: layer.color, strokeWidth: layer.line, fill: 'none' } : { fill: layer.color })}
        />
      ))}
    </Svg>
  );
});

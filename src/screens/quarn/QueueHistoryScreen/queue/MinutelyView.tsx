import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { HourTexts } from '../../monitoring/HourTexts';
import { Outlines } from '../../monitoring/Outlines';
import { useCellWidth } from './Cells';
import { describeHour, drawHours, type HourChart, type StatusColors } from './minutes';
import type { FleetInBoundMinute } from './records';

type Props = { hours: readonly HourChart[]; color: StatusColors };

/** Hours side by side, in one drawing: with one for each, a slow phone couldn't keep up with a scrolling finger. */
export function HourCharts({ hours, color }: Props) {
  const width = useCellWidth();
  const drawing = useMemo(() => drawHours(hours, color, width), [hours, color, width]);
  const figures = useMemo(() => hours.map(({ minutes }) => describeHour(minutes)), [hours]);
  return (
    <View>
      <View style={styles.hours}>
        {hours.map(({ name = '' }, place) => {
          const [hang = '', match = ''] = figures[place] ?? [];
          const label = [name && `Jam ${name}`, hang, match].filter(Boolean).join(', ');
          return (
            <Text
              // biome-ignore lint/suspicious/noArrayIndexKey: an hour may come twice
              key={place}
              role="img"
              aria-label={label}
              aria-hidden={!label}
              style={[styles.figures, { width }]}
            >
              {` ${hang} \n ${match} `}
            </Text>
          );
        })}
      </View>
      <Outlines {...drawing} width={hours.length * width} />
      <HourTexts texts={hours.map(({ name = '' }) => name)} column={width} style={styles.name} />
    </View>
  );
}

type MinutelyProps = { data: readonly FleetInBoundMinute[]; color: StatusColors };

/** The trucks on their way to a loader in each minute of one hour. */
export const MinutelyView = memo(function MinutelyView({ data, color }: MinutelyProps) {
  return <HourCharts hours={useMemo(() => [{ minutes: data }], [data])} color={color} />;
});

const styles = StyleSheet.create({
  hours: { flexDirection: 'row' },
  figures: { fontSize: 10, textAlign: 'center', color: greys.text },
  name: { fontSize: 10, color: greys.label },
});

/*
 * Draws seven fixed values as a line and spells them out in the label for those who cannot see it.
 */
import { axisOver } from '@/components/chart/outline';
import { Chart } from '@/components/kit';

const days = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];
/**
 * Matched to `days` by index, which is also the x position: Wed is at 2 with 224.
 */
const values = [150, 230, 224, 218, 135, 147, 260];

/** A fixed line. No route opens it. */
const EChartTest = () => (
  <Chart
    label={days.map((day, place) => `${day} ${values[place]}`).join(', ')}
    width={400}
    height={400}
    series={[{ type: 'line', points: values.map((y, x) => ({ x, y })), color: '#5470c6' }]}
    x={{ range: [0, 6], room: 20, ticks: days.map((text, at) => ({ at, text })) }}
    y={axisOver([0, 300], (value) => `${value} `)}
  />
);

export default EChartTest;

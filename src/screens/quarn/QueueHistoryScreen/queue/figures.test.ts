/*
 * Checks the path from a raw reply to what is read and drawn: toFleetInBound makes records of it,
 * and from these come the figures of a loader, those of a group, and the boxes of the charts.
 * Small helpers write the minutes of an hour as short texts, so that most cases fit in a table of
 * expected lines.
 */
import { expect, test } from '@playwright/test';
import { calculateDailyTotalSummary, calculateHourlySummary, describeGroup, describeLoader } from './figures';
import { describeHour, drawHours, statusColors, toHourChart } from './minutes';
import { toFleetInBound } from './records';

/** "READY 0 1 2" are three minutes with so many trucks on their way. */
const minutesOf = (text: string) => {
  // The text is cut at each space, so a status of two words can't be written this way: its second
  // word would be taken for a number of trucks.
  const [status, ...trucks] = text.split(' ');
  return trucks.map((in_bound) => ({ in_bound: Number(in_bound), status }));
};

/**
 * An object lists keys like "52" before those like "07", whatever order they were written in,
 * which is why "52" comes first in the expected hours. The status is that of the whole hour, and
 * READY has it framed instead of drawn by the minute.
 */
const loader = (hours: Record<string, string[]>, status = 'DELAY') => ({
  name: 'EX2041',
  data: Object.entries(hours).map(([hour, minutes]) => ({ hour, status, rawData: minutes.flatMap(minutesOf) })),
});

/**
 * Of the four ready minutes one hangs, and 0 + 1 + 2 trucks queue: H is 1 / 4, Q is 3 / 4 and MF
 * is (3 - 1) / 4 + 1 = 1.5. The DELAY minute stays out of these.
 */
const example = { '07': ['READY 0 1 2 3', 'DELAY 2'] };

// Each case gives the line of the first loader, then the hours and the day of the group. In the
// last one, "07" has five ready minutes, so its MF is (3 - 1) / 5 + 1 = 1.40; "08" is no hour of
// the first loader and adds its two hanging minutes to the day alone.
for (const [what, loaders, row, group] of [
  ['a loader', [loader(example)], 'H:25% Q:75% MF:1.50', '07 H:1 Q:3 MF:1.50 | H:1Q: 3 B:4 MF:1.5'],
  [
    'a truck each minute',
    [loader({ '07': ['READY 1 1'] })],
    'H:0% Q:0% MF:1.00',
    '07 H:0 Q:0 MF:1.00 | H:0Q: 0 B:2 MF:1.0',
  ],
  ['no ready minute', [loader({ '07': ['DOWN 0 3'] })], 'H:0% Q:0% MF:0.00', '07 H:0 Q:0 MF: | H:0Q: 0 B:0 MF:0'],
  ['no hours', [loader({})], 'H:0% Q:0% MF:0.00', '| H:0Q: 0 B:0 MF:0'],
  [
    'an hour that is framed',
    [loader(example, 'READY')],
    'H:25% Q:75% MF:1.50',
    '07 H:1 Q:3 MF:1.50 | H:1Q: 3 B:4 MF:1.5',
  ],
  [
    'a single minute',
    [loader({ '07': ['READY 3'] })],
    'H:0% Q:200% MF:3.00',
    '07 H:0 Q:2 MF:3.00 | H:0Q: 2 B:1 MF:3.0',
  ],
  [
    'the hour "52", in the totals of the day alone not',
    [loader({ ...example, '52': ['READY 0'] })],
    'H:40% Q:60% MF:1.20',
    '52 H:1 Q:0 MF:0.00 07 H:1 Q:3 MF:1.50 | H:1Q: 3 B:4 MF:1.5',
  ],
  [
    'an hour that only the second loader has',
    [loader(example), loader({ '08': ['READY 0 0'], '07': ['READY 1'] })],
    'H:25% Q:75% MF:1.50',
    '07 H:1 Q:3 MF:1.40 | H:3Q: 3 B:7 MF:1.0',
  ],
] as const)
  test(`figures of ${what}`, () => {
    const records = toFleetInBound(loaders);
    const { hours, day } = describeGroup(records);
    expect(describeLoader(records[0]?.data ?? []).join(' ')).toBe(row);
    expect([...hours.flatMap(({ hour, lines }) => [hour, ...lines]), '|', ...day].join(' ')).toBe(group);
  });

test('one hour counts whatever its status, a day only what was ready', () => {
  const records = toFleetInBound([loader(example)]);
  // The DELAY minute with two trucks counts here: it makes the bar 5 instead of 4 and the queue 4
  // instead of 3.
  expect(calculateHourlySummary(records, '07')).toEqual({ hour: '07', hang: 1, queue: 4, bar: 5 });
  expect(calculateDailyTotalSummary(records)).toEqual({ totalBar: 4, totalHang: 1, totalQueue: 3 });
});

test('an hour is drawn minute by minute, and what goes on as it was is one box', () => {
  const [{ data } = { data: [] }] = toFleetInBound([
    loader({ '07': ['READY 0 1 2 3 6', 'DELAY 2 2', 'DOWN 1', 'STANDBY 1'] }),
  ]);
  const hours = data.map(toHourChart);
  expect(hours.map(({ minutes }) => describeHour(minutes))).toEqual([['H 20%', 'MF 2.4']]);
  const { layers, height } = drawHours(hours, statusColors, 60);
  // Six trucks of 15 each need 90, more than the usual 60, and the gap and the strip below add 5
  // each.
  expect(height).toBe(100);
  const drawn = layers.flatMap(({ color, boxes }) =>
    boxes.map(({ x, y, width, height }) => `${color} ${x}+${width} ${y}+${height}`),
  );
  expect(drawn.sort()).toEqual([
    '#badc58 0+5 95+5',
    '#badc58 8+1 95+5',
    '#dfe6e9 5+2 60+30',
    '#dfe6e9 8+1 75+15',
    'black 7+1 95+5',
    'brown 4+1 0+90',
    'green 1+1 75+15',
    'orange 2+1 60+30',
    'orange 5+2 95+5',
    'red 3+1 45+45',
    'skyblue 7+1 75+15',
  ]);
  // A minute is now 1.1 wide, and sums of such widths are not exact. The boxes must still join as
  // they did at a width of 1.
  expect(drawHours(hours, statusColors, 66).layers.flatMap(({ boxes }) => boxes)).toHaveLength(drawn.length);
});

test('an hour that was ready has an empty frame, and one with a single minute no name', () => {
  const ready = toFleetInBound([loader({ '07': ['READY 1 1'], '08': ['READY 1 1'], '09': ['READY 1'] }, 'READY')]);
  const hours = (ready[0]?.data ?? []).map(toHourChart);
  expect(hours.map(({ name }) => name)).toEqual(['07', '08', undefined]);
  const [frames] = drawHours(hours, statusColors, 60).layers;
  // A frame is four lines, each 1 thick, so two framed hours make eight boxes and none that is
  // filled.
  expect(frames?.boxes.filter(({ width, height }) => width > 1 && height > 1)).toEqual([]);
  expect(frames?.boxes).toHaveLength(8);
});

test('what a reply lacks is no loader, no minute and no truck', () => {
  expect(toFleetInBound({ message: 'none' })).toEqual([]);
  // Entries that are no objects, here null and 'x', are dropped, while a minute without a number
  // stays and counts as no truck. Numbers for a name or an hour become text.
  expect(toFleetInBound([null, { name: 2041, data: [{ hour: 7 }, { rawData: [{ in_bound: null }, 'x'] }] }])).toEqual([
    {
      name: '2041',
      region: '',
      pengawas: '',
      data: [
        { hour: '7', status: '', rawData: [] },
        { hour: '', status: '', rawData: [{ in_bound: 0, status: '' }] },
      ],
    },
  ]);
});

/*
 * Builds three variants of the application, measures them in one shared browser and prints each
 * figure beside its target. Opening times are judged as ratios between variants, so a slow machine
 * weighs on both sides. Frames and kept elements are measured afterwards, on the full application
 * alone.
 */
import { elementGrowth, homeFrames } from './homePage.ts';
import { browser, employee } from './newPage.ts';
import { timeOpenings } from './opening.ts';
import { serveBuild } from './serveBuild.ts';

/**
 * Of nine values it takes the fifth, of an even number the upper of the middle two, and of none
 * NaN.
 */
const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? Number.NaN;
/**
 * Divides within a round before taking the median, since the openings of one round ran close
 * together: 900 against 500 ms gives 1.8.
 */
const ratio = (times: number[], others: number[]) =>
  median(times.map((time, round) => time / (others[round] ?? Number.NaN)));

function print(what: string, figure: string, target: string, isMet: boolean) {
  console.log(`${isMet ? '✓' : '✗'} ${what.padEnd(58)} ${figure.padStart(8)}   ${target}`);
}
/**
 * NaN is not below any target, so a figure that couldn't be worked out gets a cross.
 */
const printRatio = (what: string, figure: number, target: number) =>
  print(what, figure.toFixed(2), `at most ${target}`, figure <= target);
const printFrame = (what: string, figure: number) =>
  print(what, figure ? `${Math.round(figure)} ms` : '< 50 ms', 'below 50 ms', !figure);

console.log('Building the application, an empty one, and one with ten routes.\n');
/**
 * One after another, because serveBuild names its variant in process.env, which all builds share.
 */
const application = await serveBuild('application');
const empty = await serveBuild('empty');
const tenRoutes = await serveBuild('tenRoutes');

const home = { landmark: '[role=tab]', remembered: employee };
/**
 * A disabled button doesn't match, so the time runs on until check-in can be pressed.
 */
const checkIn = {
  landmark: '[aria-label="Kehadiran hari ini"] [role=button]:not([aria-disabled=true])',
  remembered: employee && { ...employee, isPublicNetwork: 'false' }, // the public one knows no check-in
};
const latency = 150;
const times = await timeOpenings({
  empty: { address: empty, landmark: '[role=heading]' },
  signIn: { address: application, landmark: 'input' },
  home: { address: application, ...home },
  checkIn: { address: application, ...checkIn },
  farCheckIn: { address: application, ...checkIn, latency },
  homeOfTen: { address: tenRoutes, ...home },
});
printRatio('Opening the home page, against an empty application', ratio(times.home, times.empty), 2);
printRatio('Opening the sign-in page, against an empty application', ratio(times.signIn, times.empty), 2);
printRatio('Until one can check in, against an empty application', ratio(times.checkIn, times.empty), 2);
// No machine makes the network quicker: its share is counted in requests, and not held against an empty application.
const waits = Math.round((median(times.farCheckIn) - median(times.checkIn)) / latency);
// Medians of 2000 and 2600 ms give 600 / 150 = 4. Requests that run side by side share one delay
// and count once.
print('Requests that wait for each other until then', String(waits), 'at most 4', waits <= 4);
console.log(`  With ${latency} ms on each, a cheap phone takes ${Math.round(median(times.farCheckIn))} ms.`);
printRatio('Opening the home page with all routes, against ten', ratio(times.home, times.homeOfTen), 1.1);

printRatio('Elements kept after opening 100 pages twice, against once', await elementGrowth(application), 1.1);

const frames = [];
for (let round = 0; round < 5; round++) frames.push(await homeFrames(application));
printFrame('Longest frame while the home page scrolls', median(frames.map(({ scroll }) => scroll)));
printFrame('Longest frame while its tabs open', median(frames.map(({ firstTabs }) => firstTabs)));
printFrame('Longest frame while its tabs change', median(frames.map(({ nextTabs }) => nextTabs)));

await browser.close();
// Nothing here stops the three servers, so the process is ended outright.
process.exit(0);

/*
 * Times two loading cycles on the Stopwatch page with a clock that moves only when the test moves
 * it. Every four laps make up one cycle, and times run on from one cycle to the next but not
 * through a pause. Later steps cover Reset, a list longer than the screen and a return to the
 * page.
 */
import { button, expect, openPage, pressBack, test } from '../journey.ts';

test('two cycles of a loader are timed, with a pause between them', async ({ page, open }) => {
  await open({ nrp: '17052' });
  await openPage(page, 'Stopwatch');
  const time = page.getByRole('timer');
  const list = page.getByRole('main').filter({ has: time });
  let now = new Date('2026-03-02T10:00:00+07:00').getTime();
  async function wait(milliseconds: number) {
    now += milliseconds;
    await page.clock.setFixedTime(now);
  }
  const press = (name: string) => button(page, name).dblclick(); // as gloves often do
  async function saveCycle(phases: number[]) {
    for (const phase of phases) {
      await wait(phase);
      await press('Save Lap');
    }
  }

  // Fixes the clock before Start, so that the first lap is measured from an exact moment.
  await wait(0);
  await press('Start');
  // The phases add up: 9.12 s, 15.12 s, 18.57 s and 24.07 s, shown as minutes, seconds and
  // hundredths. A double press must save one lap, or the phases would shift.
  await saveCycle([9_120, 6_000, 3_450, 5_500]);
  await press('Stop');
  await wait(60_000);
  await expect(time).toHaveAccessibleName('00 : 24 : 07');
  await press('Start');
  await saveCycle([8_930, 6_000, 3_000, 5_000]);
  await expect(time).toHaveAccessibleName('00 : 47 : 00');
  await expect(list).toContainText(
    [
      'Putaran ke 1diging :00 : 09 : 12swing :00 : 15 : 12menumpahkan :00 : 18 : 57swing mau diging :00 : 24 : 07',
      'Putaran ke 2diging :00 : 33 : 00swing :00 : 39 : 00menumpahkan :00 : 42 : 00swing mau diging :00 : 47 : 00',
    ].join(''),
  );

  await press('Reset');
  await wait(5000);
  await expect(time).toHaveAccessibleName('00 : 00 : 00');
  await expect(page.getByText('Putaran ke')).toHaveCount(0);

  // 14 laps are three full cycles and two more, so the list must have scrolled to the swing of
  // cycle 4.
  for (let lap = 0; lap < 14; lap++) await button(page, 'Save Lap').click(); // while it stands, too
  await expect(page.getByText('Putaran ke 4')).toBeInViewport();
  await expect(page.getByText('swing :').last()).toBeInViewport();

  await pressBack(page);
  await openPage(page, 'Stopwatch');
  await expect(page.getByText('Putaran ke')).toHaveCount(0);
});

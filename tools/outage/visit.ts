import type { Browser } from '@playwright/test';
import { openApplication } from './application.ts';
import type { Disturbance } from './disturbances.ts';
import { newUser } from './user.ts';

type Routes = ReactNavigation.RootParamList;
type Opening = { [Name in keyof Routes]: { route: Name; params?: Routes[Name] } }[keyof Routes];

export type Visit = Opening & {
  /** A page that has to be opened first, and stays below. */
  over?: keyof Routes;
  /** Who is signed in, if not the operator; "" for nobody. */
  nrp?: string;
  /** "Field: entry > Button". What is pressed after the last entry sends the form. */
  steps?: string;
  /** How many of the requests that follow have to succeed for it, if not one. */
  needs?: number;
  /** What would be a fault elsewhere, with the reason why it is none here. */
  excused?: { [Fault in 'is blank' | "can't be left while it waits"]?: string };
};

/** What a visitor does, one after the other. Each part has requests of its own. */
const parts = ['starting', 'opening', 'filling', 'sending'] as const;
type Part = (typeof parts)[number];

/** Requests that go wrong together, from the beginning of a part on. */
export type Outage = { visit: Visit; part: Part; calls: string[]; isBare: boolean };

/** These come with the start: nothing leads there, and nothing away. */
const isFirst = ({ route }: Visit) => route === 'Home' || route === 'Login';

const isEntry = (step: string) => step.includes(': ');

/** Visits the application's pages, in a browser page of its own. */
export async function newVisitor(browser: Browser) {
  const app = await openApplication(browser);
  const user = newUser(app);
  /** Who is on the home page, with nothing open and nothing changed. */
  let atHome: string | undefined;

  async function act(visit: Visit, part: Part, disturb = () => {}) {
    const { route, params, over, nrp = '12345' } = visit;
    const steps = visit.steps?.split(' > ') ?? [];
    const sending = steps.findLastIndex(isEntry) + 1;
    if (part === 'opening' && over) {
      await app.page.evaluate(`navigation.navigate('${over}')`);
      await app.settle();
    }
    if (part === 'starting') await app.start(nrp, disturb);
    else disturb();
    if (part === 'opening' && !isFirst(visit))
      await app.page.evaluate(`navigation.navigate('${route}', ${JSON.stringify(params)})`);
    if (part === 'filling') for (const step of steps.slice(0, sending)) await user.take(step);
    if (part === 'sending') for (const step of steps.slice(sending)) await user.take(step);
    await app.settle();
  }

  /** Learns what a visit asks of the servers while they work. */
  async function findOutages(visit: Visit) {
    atHome = undefined;
    const outages: Omit<Outage, 'isBare'>[] = [];
    const known = new Set<string>();
    let isBare = false;
    for (const part of parts) {
      let count = 0;
      await act(visit, part, () => {
        if (part !== 'starting') count = app.calls().length;
      });
      if (part === 'opening') isBare = await user.findsNothing();
      const asked = [...new Set(app.calls().slice(count))];
      if (part === 'starting' && !isFirst(visit)) {
        // The page will open on what a broken home page has left.
        const signIn = asked.findIndex((call) => call.endsWith('/validate'));
        outages.push({ visit, part, calls: asked.slice(signIn + 1) });
        continue;
      }
      const calls = asked.filter((call) => !known.has(call));
      if (part === 'sending') calls.splice(visit.needs || 1); // what follows is the next page's
      for (const call of calls) outages.push({ visit, part, calls: [call] });
      for (const call of calls) known.add(call);
      if (calls.length > 1 && part !== 'sending') outages.push({ visit, part, calls });
    }
    return outages.map((outage): Outage => ({ ...outage, isBare }));
  }

  /** Brings the page to where the outage begins, and through it. */
  async function reach(outage: Outage, disturbance: Disturbance, isReused: boolean) {
    const { visit, part, calls } = outage;
    let opened: string[] = [];
    for (const earlier of parts.slice(isReused ? 1 : 0, parts.indexOf(part))) {
      await act(visit, earlier);
      if (earlier === 'opening') opened = await user.read();
    }
    if (part === 'starting') await app.page.goto('about:blank');
    const before = await user.read();
    const entries = isEntry(visit.steps ?? '') ? before.filter((line) => !opened.includes(line)) : [];
    const dialogs = await user.countDialogs();
    const trouble = app.prepareTrouble(calls, disturbance);
    await act(visit, part, trouble.begin).catch(() => {}); // without its data, a step may have become impossible
    if (part === 'starting') await act(visit, 'opening');
    return { trouble, before, entries, dialogs };
  }

  /** Pays the visit while the servers are disturbed, and tells what is wrong with the page. */
  async function suffer(outage: Outage, disturbance: Disturbance, screenshot: string) {
    const { visit, part, isBare } = outage;
    const { nrp = '12345', needs = 1, excused = {} } = visit;
    const isReused = atHome === nrp && part !== 'starting';
    atHome = undefined;
    const { trouble, before, entries, dialogs } = await reach(outage, disturbance, isReused);
    if (!trouble.hits) throw new Error('The page has asked for nothing of it.'); // the answer may be known by now

    const faults: string[] = [];
    async function check(isFine: boolean, fault: string) {
      if (isFine || fault in excused) return;
      if (!faults.length) await app.page.screenshot({ path: screenshot });
      faults.push(fault);
    }

    async function checkLateAnswer() {
      const hasLeft = await user.leave();
      await check(hasLeft, "can't be left while it waits");
      const route = await user.findRoute();
      trouble.end();
      await app.settle();
      const isLedAway = hasLeft && needs > 0 && (await user.findRoute()) !== route;
      await check(!isLedAway, 'opens another page when the user has left');
    }

    async function checkForm() {
      await user.closeDialogs(dialogs);
      const left = await user.read();
      const lost = entries.filter((line) => !left.includes(line));
      await check(!lost.length, `loses ${lost.join(', ')}`);
      const { hits } = trouble;
      await act(visit, 'sending').catch(() => {});
      await check(trouble.hits > hits, "doesn't send again");
      await user.waitForLoading();
    }

    async function checkPage() {
      await user.waitForLoading();
      const news = (await user.read()).filter((line) => !before.includes(line));
      const rubbish = news.find((line) =>
        /\b(undefined|NaN|null|Invalid Date)\b|\[object |Cannot read|is not /.test(line),
      );
      await check(!rubbish, `says "${rubbish}"`);
      if (part === 'sending' && disturbance.isFailure && needs) {
        const praise = news.find((line) => /sukses|success|berhasil/i.test(line));
        await check(!praise, `calls the failure a success: "${praise}"`);
        await checkForm();
      }
      await user.closeDialogs(dialogs);
      await check(await user.waitForLoading(), 'loads for ever');
      await check(isBare || !(await user.findsNothing()), 'is blank');
      await check(await user.leave(), "can't be left");
    }

    if (disturbance.isLate && !isFirst(visit)) await checkLateAnswer();
    else {
      if (disturbance.isLate) trouble.end();
      await app.settle();
      await checkPage();
    }
    for (const error of app.thrown) await check(false, `throws ${error}`);
    trouble.end();

    const isUnchanged = part === 'opening' || part === 'filling' || (part === 'sending' && disturbance.isFailure);
    if (isUnchanged && !faults.length && (await user.findRoute()) === 'HomeTab') atHome = nrp;
    return faults;
  }

  return { findOutages, suffer };
}

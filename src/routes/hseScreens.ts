/*
 * Registers the pages for safety work: the forms, their histories and the summaries. The type
 * decides what an opener may pass, and the record decides which module is loaded for the name. A
 * route marked `Refresh` may receive `goHome`, with which the screen has the opener's data loaded
 * again; the others accept no parameters. At run time only the record counts, as the types are
 * gone by then.
 */
import { type Refresh, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type HseRoutes = {
  /**
   * `Refresh` includes undefined, so a screen has to check its parameters before it calls
   * `goHome`. If an object is passed, `goHome` must be in it.
   */
  SayaPeduli: Refresh;
  InspeksiK3: undefined;
  ObservasiK3: undefined;
  InspeksiK3History: undefined;
  WakeUpCall: undefined;
  UnsafeCond: undefined;
  UnsafeAct: undefined;
  SafetyMeeting: undefined;
  Coaching: undefined;
  CriticalTask: undefined;
  Induksi: undefined;
  InduksiHistory: undefined;
  /**
   * Unlike `UnsafeCondHistory` below, this history takes no parameters, so passing `goHome` to it
   * doesn't compile.
   */
  UnsafeActHistory: undefined;
  UnsafeCondHistory: Refresh;
  IncidentHappened: Refresh;
  WakeUpCallHistory: Refresh;
  Inspection: Refresh;
  MeetingHistory: Refresh;
  ObservasiHistory: Refresh;
  CriticalTaskHistory: Refresh;
  CoachingHistory: Refresh;
  SafetyPerformance: undefined;
  SummaryKtaTta: undefined;
  DokumenK3PLM: undefined;
  ShePerform: undefined;
};

/**
 * Names and modules often differ, so look a page up by its key here: `Inspection` loads
 * `InspectionHistory`, `IncidentHappened` loads `IncidentReport`, and `ShePerform` loads
 * `Statistic`.
 */
export const hseScreens = routeTable<HseRoutes>({
  SayaPeduli: { componentPath: 'src/screens/SayaPeduliPage', load: () => import('@/screens/SayaPeduliPage') },
  InspeksiK3: {
    componentPath: 'src/screens/hse/InspeksiK3Screen',
    load: () => import('@/screens/hse/InspeksiK3Screen'),
  },
  ObservasiK3: {
    componentPath: 'src/screens/hse/ObservasiK3Screen',
    load: () => import('@/screens/hse/ObservasiK3Screen'),
  },
  InspeksiK3History: {
    componentPath: 'src/screens/InspeksiK3History',
    // This history lies directly under `screens`, not in `hse` like most of its neighbours. When a
    // module moves, change `componentPath` and the import together, or the route test fails.
    load: () => import('@/screens/InspeksiK3History'),
  },
  WakeUpCall: {
    componentPath: 'src/screens/hse/WakeUpCallScreen',
    load: () => import('@/screens/hse/WakeUpCallScreen'),
  },
  UnsafeCond: {
    componentPath: 'src/screens/hse/UnsafeConditionScreen',
    load: () => import('@/screens/hse/UnsafeConditionScreen'),
  },
  UnsafeAct: { componentPath: 'src/screens/hse/UnsafeActScreen', load: () => import('@/screens/hse/UnsafeActScreen') },
  SafetyMeeting: {
    componentPath: 'src/screens/hse/SafetyMeetingScreen',
    load: () => import('@/screens/hse/SafetyMeetingScreen'),
  },
  Coaching: { componentPath: 'src/screens/hse/CoachingScreen', load: () => import('@/screens/hse/CoachingScreen') },
  CriticalTask: {
    componentPath: 'src/screens/hse/CriticalTaskScreen',
    load: () => import('@/screens/hse/CriticalTaskScreen'),
  },
  Induksi: {
    componentPath: 'src/screens/InduksiScreen',
    load: () => import('@/screens/InduksiScreen'),
  },
  InduksiHistory: {
    componentPath: 'src/screens/InduksiHistoryScreen',
    load: () => import('@/screens/InduksiHistoryScreen'),
  },
  UnsafeActHistory: {
    componentPath: 'src/screens/hse/UnsafeActHistory',
    load: () => import('@/screens/hse/UnsafeActHistory'),
  },
  UnsafeCondHistory: {
    componentPath: 'src/screens/hse/UnsafeCondHistory',
    load: () => import('@/screens/hse/UnsafeCondHistory'),
  },
  IncidentHappened: { componentPath: 'src/screens/IncidentReport', load: () => import('@/screens/IncidentReport') },
  WakeUpCallHistory: {
    componentPath: 'src/screens/hse/WakeUpCallHistory',
    load: () => import('@/screens/hse/WakeUpCallHistory'),
  },
  Inspection: {
    componentPath: 'src/screens/hse/InspectionHistory',
    load: () => import('@/screens/hse/InspectionHistory'),
  },
  MeetingHistory: {
    componentPath: 'src/screens/hse/MeetingHistory',
    load: () => import('@/screens/hse/MeetingHistory'),
  },
  ObservasiHistory: {
    componentPath: 'src/screens/hse/ObservasiHistory',
    load: () => import('@/screens/hse/ObservasiHistory'),
  },
  CriticalTaskHistory: {
    componentPath: 'src/screens/hse/CriticalTaskHistory',
    load: () => import('@/screens/hse/CriticalTaskHistory'),
  },
  CoachingHistory: {
    componentPath: 'src/screens/hse/CoachingHistory',
    load: () => import('@/screens/hse/CoachingHistory'),
  },
  SafetyPerformance: {
    componentPath: 'src/screens/SafetyPerformance',
    load: () => import('@/screens/SafetyPerformance'),
  },
  SummaryKtaTta: { componentPath: 'src/screens/SummaryKtaTta', load: () => import('@/screens/SummaryKtaTta') },
  DokumenK3PLM: { componentPath: 'src/screens/DokumenK3PLM', load: () => import('@/screens/DokumenK3PLM') },
  ShePerform: { componentPath: 'src/screens/Statistic', load: () => import('@/screens/Statistic') },
});

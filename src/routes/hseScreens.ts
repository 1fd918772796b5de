import { pendingScreen, type Refresh, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type HseRoutes = {
  SayaPeduli: undefined;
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

export const hseScreens = routeTable<HseRoutes>({
  SayaPeduli: pendingScreen('src/screens/SayaPeduliPage'),
  InspeksiK3: pendingScreen('src/screens/hse/InspeksiK3Screen'),
  ObservasiK3: pendingScreen('src/screens/hse/ObservasiK3Screen'),
  InspeksiK3History: pendingScreen('src/screens/InspeksiK3History'),
  WakeUpCall: pendingScreen('src/screens/hse/WakeUpCallScreen'),
  UnsafeCond: {
    componentPath: 'src/screens/hse/UnsafeConditionScreen',
    load: () => import('@/screens/hse/UnsafeConditionScreen'),
  },
  UnsafeAct: pendingScreen('src/screens/hse/UnsafeActScreen'),
  SafetyMeeting: pendingScreen('src/screens/hse/SafetyMeetingScreen'),
  Coaching: pendingScreen('src/screens/hse/CoachingScreen'),
  CriticalTask: pendingScreen('src/screens/hse/CriticalTaskScreen'),
  Induksi: pendingScreen('src/screens/InduksiScreen'),
  InduksiHistory: pendingScreen('src/screens/InduksiHistoryScreen'),
  UnsafeActHistory: pendingScreen('src/screens/hse/UnsafeActHistory'),
  UnsafeCondHistory: {
    componentPath: 'src/screens/hse/UnsafeCondHistory',
    load: () => import('@/screens/hse/UnsafeCondHistory'),
  },
  IncidentHappened: pendingScreen('src/screens/IncidentReport'),
  WakeUpCallHistory: pendingScreen('src/screens/hse/WakeUpCallHistory'),
  Inspection: pendingScreen('src/screens/hse/InspectionHistory'),
  MeetingHistory: pendingScreen('src/screens/hse/MeetingHistory'),
  ObservasiHistory: pendingScreen('src/screens/hse/ObservasiHistory'),
  CriticalTaskHistory: pendingScreen('src/screens/hse/CriticalTaskHistory'),
  CoachingHistory: pendingScreen('src/screens/hse/CoachingHistory'),
  SafetyPerformance: pendingScreen('src/screens/SafetyPerformance'),
  SummaryKtaTta: pendingScreen('src/screens/SummaryKtaTta'),
  DokumenK3PLM: pendingScreen('src/screens/DokumenK3PLM'),
  ShePerform: pendingScreen('src/screens/Statistic'),
});

/** The safety reports and their histories by their names. Route tables load each screen's own file, late. */
export { default as ScreenUnsafeAct } from '@/screens/older/hse/ScreenUnsafeAct';
export { default as CoachingHistory } from './CoachingHistory';
export { default as CoachingScreen } from './CoachingScreen';
export { default as CriticalTaskHistory } from './CriticalTaskHistory';
export { default as CriticalTaskScreen } from './CriticalTaskScreen';
export { default as InspectionHistory } from './InspectionHistory';
export { default as InspeksiK3Screen } from './InspeksiK3Screen';
export { default as MeetingHistory } from './MeetingHistory';
export { default as ObservasiHistory } from './ObservasiHistory';
export { default as ObservasiK3Screen } from './ObservasiK3Screen';
export { default as SafetyMeetingScreen } from './SafetyMeetingScreen';
export { default as UnsafeActHistory } from './UnsafeActHistory';
export { default as UnsafeActScreen } from './UnsafeActScreen';
export { default as UnsafeCondHistory } from './UnsafeCondHistory';
export { default as UnsafeConditionScreen } from './UnsafeConditionScreen';
export { default as WakeUpCallHistory } from './WakeUpCallHistory';
export { default as WakeUpCallScreen } from './WakeUpCallScreen';

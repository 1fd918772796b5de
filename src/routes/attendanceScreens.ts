import { pendingScreen, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type AttendanceRoutes = {
  Absen: undefined;
  AttendanceRecordDetail: undefined;
  Absensi: undefined;
  AttendanceRevision: { initialDate: string; initialTimeIn: string };
};

export const attendanceScreens = routeTable<AttendanceRoutes>({
  Absen: pendingScreen('src/screens/AttendanceScreen'),
  AttendanceRecordDetail: pendingScreen('src/screens/AttendanceRecordDetail'),
  Absensi: pendingScreen('src/screens/Absensi'),
  AttendanceRevision: pendingScreen('src/screens/AttendanceRevision'),
});

import { routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type AttendanceRoutes = {
  Absen: undefined;
  AttendanceRecordDetail: undefined;
  /** Set by the revision form: what to tell, and which day to point out. */
  Absensi: { revisionSuccess?: boolean; revisionMessage?: string; revisedDate?: string } | undefined;
  AttendanceRevision: { initialDate: string; initialTimeIn: string } | undefined;
};

export const attendanceScreens = routeTable<AttendanceRoutes>({
  Absen: { componentPath: 'src/screens/AttendanceScreen', load: () => import('@/screens/AttendanceScreen') },
  AttendanceRecordDetail: {
    componentPath: 'src/screens/AttendanceRecordDetail',
    load: () => import('@/screens/AttendanceRecordDetail'),
  },
  Absensi: { componentPath: 'src/screens/Absensi', load: () => import('@/screens/Absensi') },
  AttendanceRevision: {
    componentPath: 'src/screens/AttendanceRevision',
    load: () => import('@/screens/AttendanceRevision'),
  },
});

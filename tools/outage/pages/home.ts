/*
 * Lists visits to the home, menu and personal pages, which visit.ts replays while some requests go
 * wrong.
 */
import { PRACTICE_PASSWORD } from '../../../sandbox/people.ts';
import type { Visit } from '../visit.ts';

/**
 * The password is the last entry, so `Continue` alone falls into the sending part.
 */
const verify = `Tampilkan data > Enter password: ${PRACTICE_PASSWORD} > Continue`;

export const homePages: Visit[] = [
  { route: 'Home', nrp: '20871', steps: 'Absen Keluar > Confirm' },
  { route: 'Menu' },
  { route: 'PersonalData', steps: 'Logout', needs: 0 },
  { route: 'MyIdentity', steps: verify },
  { route: 'FamilyInfo', steps: verify },
  { route: 'SettingsScreen' },
  { route: 'AllServices' },
  { route: 'ArrangeQuickAccess' },
  { route: 'Dravik', nrp: '35118' },
];

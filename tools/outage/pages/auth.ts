/*
 * The visits around passwords; `Login` and `Register` have "" for `nrp`, as nobody is signed in
 * there.
 */
import { PRACTICE_PASSWORD } from '../../../sandbox/people.ts';
import type { Visit } from '../visit.ts';

/**
 * The same constant as in the entry for `Login`, so the two can't differ.
 */
const oldPassword = `Old Password: ${PRACTICE_PASSWORD}`;

export const authPages: Visit[] = [
  { route: 'Login', nrp: '', steps: `Select Site: VUK > NRP: 12345 > Password: ${PRACTICE_PASSWORD} > LOGIN` },
  { route: 'Register', nrp: '', steps: 'NRP: 41777 > EMAIL: a@b.id > PASSWORD: Rahasia#1 > SITE: VUK > REGISTER' },
  { route: 'ChangePassword', steps: `${oldPassword} > New Password: Baru#1 > Confirm New Password: Baru#1 > Submit` },
];

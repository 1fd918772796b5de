/*
 * Answers sign-in, token checks and password changes for one site, and beside them the
 * registration of accounts. Both routers are built on the same Site and share its passwords map,
 * so a password set by registration or by a change is what the next sign-in is compared with.
 * Sign-in hands out a token made from the person, and /validate looks the person up again from a
 * token.
 */
import { Hono } from 'hono';
import { settings } from '../src/config/settings.ts';
import { tokenOf } from './people.ts';
import type { Site } from './site.ts';

const { registration, logoutRecord } = settings.siteHostLabels;

export const SIGNED_OUT = { message: 'Sesi Anda telah berakhir. Silakan masuk kembali.' };

/** What a site's own server knows of its users: signing in, resuming, and new passwords. */
export const accountApi = (site: Site) =>
  new Hono()
    .post('/integratedLogin', async (c) => {
      const { nrp, password } = (await c.req.json()) as { nrp: string; password: string };
      const person = site.people.find((someone) => someone.nrp === nrp);
      if (person && site.passwords.get(nrp) === password) return c.json({ token: tokenOf(person) });
      return c.json({ status: 401, message: 'NRP atau password salah' }, 401);
    })
    .post('/validate', async (c) => {
      const person = site.personOf(((await c.req.json()) as { token: string }).token);
      return person ? c.json({ data: person }) : c.json(SIGNED_OUT, 401);
    })
    .put('/changePassword', async (c) => {
      const { nrp, old_password, new_password } = (await c.req.json()) as Record<string, string>;
      // A refusal goes out with HTTP 200 and status 0 in the body, so a caller has to read status,
      // not the response code.
      if (!nrp || !new_password || site.passwords.get(nrp) !== old_password)
        return c.json({ status: 0, message: 'Password lama salah' });
      site.passwords.set(nrp, new_password);
      return c.json({ status: 1, message: 'Password berhasil diubah' });
    });

/** The two services beside each site's own server: one opens accounts, one takes note of logouts. */
export const accountServices = (site: Site) =>
  new Hono()
    .post(`/https/:host{${registration}\\..+}/register-user/new`, async (c) => {
      const { nrp = '', password = '' } = (await c.req.json()) as Record<string, string>;
      const refuse = (message: string) => c.json({ message }, 400);
      // The first failing check decides the message: the number must belong to a person, must have
      // no password yet, and only then is the password judged.
      if (!site.people.some((person) => person.nrp === nrp)) return refuse('NRP tidak terdaftar sebagai karyawan');
      if (site.passwords.has(nrp)) return refuse('NRP sudah memiliki akun');
      // The lookaheads ask for a small letter, a capital and one character that is no letter, in
      // any order, and the rest for eight characters or more. Tambang7 passes with exactly eight;
      // tambang77 fails for want of a capital.
      if (!/^(?=.*[a-z])(?=.*[A-Z])(?=.*[^a-zA-Z]).{8,}$/.test(password)) return refuse('Password terlalu lemah');
      site.passwords.set(nrp, password);
      return c.json({ message: 'OK' });
    })
    .delete(`/https/:host{${logoutRecord}\\..+}/auth/mobile`, (c) => c.json({ message: 'OK' }));

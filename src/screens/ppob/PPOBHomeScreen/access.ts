import { storage } from '@/platform/storage';
import { isWebPage } from '@/services/http';
import {
  getCurrentTerms,
  getMyOrganizations,
  type PpobOrganization,
  type PpobTermsVersion,
  toTermsVersion,
} from '@/services/wallet/access';
import { setPpobAuth } from '@/services/wallet/client';
import { failureText } from '@/utils/failure';
import { recordIn, textOf } from '@/utils/reply';

export type PpobGateState =
  'checking' | 'needsOrganization' | 'needsAcceptance' | 'inactive' | 'missingTerms' | 'error' | 'ready';

/** How far an employee is let into the wallet. */
export type Access = {
  state: PpobGateState;
  /** Why; "" where the state's own words say enough. */
  message: string;
  /** The last list received. */
  organizations: PpobOrganization[];
  terms?: PpobTermsVersion;
};

type Run = {
  nrp: string;
  /** Of the chosen site. It comes before what the employee has picked earlier. */
  siteOrganizationId?: string;
  /** What the employee has picked just now. */
  picked?: PpobOrganization;
  /** Only the newest run tells the service who asks, and forgets what it refuses. */
  isNewest: () => boolean;
};

/** Under this key the phone keeps the organisation that an employee has picked. */
export const getOrgStorageKey = (nrp: string) => `ppob_selected_org:${nrp}`;

const bodyOf = (failure: unknown) => recordIn(recordIn(failure).data);

export const getPpobErrorReason = (failure: unknown) => textOf(recordIn(bodyOf(failure).details).reason);

/** What the service says itself, "" included. */
function wordsOf(failure: unknown) {
  const { message } = bodyOf(failure);
  return typeof message === 'string' ? message : undefined;
}

export const getPpobErrorMessage = (failure: unknown, fallback: string) =>
  wordsOf(failure) ?? failureText(failure, fallback);

/** Whether the employee has no access to the organisation in whose name he has asked. A web page comes from a firewall. */
export const isForbiddenOrgError = (failure: unknown) =>
  recordIn(failure).status === 403 &&
  !isWebPage(recordIn(failure).data) &&
  !['TERMS_NOT_ACCEPTED', 'ORG_NOT_PPOB_ELIGIBLE'].includes(getPpobErrorReason(failure));

async function resolveOrganization({ nrp, siteOrganizationId }: Run, organizations: PpobOrganization[]) {
  const find = (id?: string | null) => organizations.find((one) => id && one.id === id && one.isActive);
  return find(siteOrganizationId) ?? find(await storage.getItem(getOrgStorageKey(nrp)));
}

/** Finds the organisation in which an employee pays, and whether he may: `last` is what the run before has found. */
export async function runGate(run: Run, last: Access): Promise<Access> {
  const { nrp, picked, isNewest } = run;
  const found = { organizations: last.organizations, terms: last.terms };
  const leadTo = (state: PpobGateState, message = ''): Access => ({ ...found, state, message });
  if (!nrp) return leadTo('error', 'Data user belum tersedia. Silakan masuk ulang.');
  try {
    if (!picked) found.organizations = await getMyOrganizations(nrp);
    if (!picked && !found.organizations.length)
      return leadTo('inactive', 'Anda belum terdaftar di organisasi PPOB manapun.');
    const organization = picked ?? (await resolveOrganization(run, found.organizations));
    if (!organization) return leadTo('needsOrganization');
    if (!isNewest()) return last;
    setPpobAuth({ userId: nrp, organizationId: organization.id });
    const { eligibility, currentVersion, userAcceptance } = await getCurrentTerms();
    found.terms = currentVersion;
    if (!eligibility.isEligible) return leadTo('inactive', eligibility.message);
    if (!currentVersion) return leadTo('missingTerms');
    return leadTo(userAcceptance.versionId === currentVersion.id ? 'ready' : 'needsAcceptance');
  } catch (failure) {
    if (!isForbiddenOrgError(failure)) return leadTo('error', getPpobErrorMessage(failure, ''));
    if (isNewest()) await storage.removeItem(getOrgStorageKey(nrp)).catch(() => {}); // it would be refused again
    const refusal = 'Anda tidak memiliki akses ke organisasi ini. Silakan pilih organisasi lain.';
    return leadTo('needsOrganization', wordsOf(failure) ?? refusal);
  }
}

/** Where a refused request leads who has been let in; nowhere, if it failed for another reason. */
export function accessAfter(failure: unknown, last: Access): Access | undefined {
  const reason = getPpobErrorReason(failure);
  if (reason === 'TERMS_NOT_ACCEPTED') {
    const terms = toTermsVersion(recordIn(bodyOf(failure).details).currentVersion) ?? last.terms;
    const message = wordsOf(failure) ?? 'Anda perlu menyetujui Syarat & Ketentuan PPOB.';
    return { ...last, terms, message, state: 'needsAcceptance' };
  }
  if (reason === 'ORG_NOT_PPOB_ELIGIBLE') return { ...last, message: wordsOf(failure) ?? '', state: 'inactive' };
}

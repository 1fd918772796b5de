/*
 * Finds out where a user has a wallet and how matters stand with the terms of use, reading the
 * replies into fixed shapes. The organisations are asked for with headers given on the spot. The
 * terms go through the wallet's own client, which adds the user and organisation set there, so
 * these must be set beforehand.
 */
import { isRecord, type Reply, recordIn, recordsOf, textOf, textsOf } from '@/utils/reply';
import { http } from '../http';
import { clientHeaders, getRecord, post, TIMEOUT, walletRoot } from './client';

/**
 * Only a literal false makes an organisation inactive; a missing flag counts as active.
 */
const toOrganization = (organization: Reply) => ({
  ...textsOf(organization, ['id', 'name']),
  isActive: organization.isActive !== false,
});

export type PpobOrganization = ReturnType<typeof toOrganization>;

export const toTermsVersion = (version: unknown) =>
  isRecord(version) ? textsOf(version, ['id', 'title', 'version', 'content']) : undefined;

/** The terms of use, with their text as HTML. */
export type PpobTermsVersion = NonNullable<ReturnType<typeof toTermsVersion>>;

/**
 * Here a missing flag counts against the user: only a literal true is eligible. Without an
 * acceptance, `versionId` is "".
 */
function toTermsStatus({ eligibility, currentVersion, userAcceptance }: Reply) {
  const { isEligible, message } = recordIn(eligibility);
  return {
    eligibility: { isEligible: isEligible === true, message: textOf(message) },
    currentVersion: toTermsVersion(currentVersion),
    userAcceptance: textsOf(recordIn(userAcceptance), ['versionId']),
  };
}

export type PpobTermsStatus = ReturnType<typeof toTermsStatus>;

/** Where an employee has a wallet. Asked before anything else: it goes through the global client, without an organisation. */
export async function getMyOrganizations(identifier: string) {
  console.log('Wallet service:', walletRoot);
  const { data: reply } = await http.get<unknown>(`${walletRoot}/ppob/share/me/organizations`, {
    params: { identifier },
    headers: { 'x-user-id': identifier, ...clientHeaders },
    timeout: TIMEOUT,
  });
  return recordsOf(recordIn(recordIn(reply).data).organizations).map(toOrganization);
}

export const getCurrentTerms = async () => toTermsStatus(await getRecord('/terms/current'));
export const acceptTerms = (versionId: PpobTermsVersion['id']) => post('/terms/accept', { versionId });

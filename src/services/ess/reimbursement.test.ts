/*
 * Sets and then clears the one organisation that the module keeps for all callers, which also
 * leaves the settings' value in place for later tests.
 */
import { expect, test } from '@playwright/test';
import { settings } from '@/config/settings';
import { getReimbursementOrganizationId, setReimbursementOrganizationId } from './reimbursement';

test('without an organisation of the employee, that of the settings is named', () => {
  setReimbursementOrganizationId('org-vuk');
  expect(getReimbursementOrganizationId()).toBe('org-vuk');
  setReimbursementOrganizationId(undefined);
  expect(getReimbursementOrganizationId()).toBe(settings.reimbursement.organizationId);
});

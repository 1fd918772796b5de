/*
 * Notes the request and answers with what `phone.permissions` holds at that moment.
 */
import { phone } from './phone';
import type { Permissions } from './types';

export const permissions: Permissions = {
  async request(name) {
    phone.asked.push(`permission: ${name}`);
    return phone.permissions[name];
  },
};

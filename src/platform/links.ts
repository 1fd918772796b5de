import { phone } from './phone';
import type { Links } from './types';

export const links: Links = {
  async openURL(url) {
    phone.asked.push(`link: ${url}`);
    // Addresses come from servers, and a page would run a "javascript:" one.
    if (!/^(https?|mailto|tel|sms|whatsapp):/i.test(url)) throw new Error(`Nothing opens ${url}`);
    window.open(url, '_blank', 'noopener');
  },
  openSettings: async () => void phone.asked.push('settings'),
};

import { alert } from '@/platform/alerts';
import { links } from '@/platform/links';

/** Opens an address in whatever application the phone has for it. Asked beforehand, newer phones deny having any. */
export async function openLinkOutside(url: string) {
  try {
    await links.openURL(url);
  } catch {
    alert(`Don't know how to open this URL: ${url}`);
  }
}

/** Loaded at first use: it needs a phone or a browser, and what may copy is tested without. */
const clipboard = () => require('expo-clipboard') as typeof import('expo-clipboard');

/** Rejects where the system doesn't let it. */
export async function copyText(text: string) {
  if (!(await clipboard().setStringAsync(text))) throw new Error('Nothing was copied');
}

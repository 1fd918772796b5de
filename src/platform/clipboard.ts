/** Loaded at first use: it needs a phone or a browser, and what may copy is tested without. */
const clipboard = () => require('expo-clipboard') as typeof import('expo-clipboard');

/** Rejects where the system doesn't let it. What is sensitive doesn't show in the system's preview, nor above the keyboard. */
export async function copyText(text: string, android?: { isSensitive: true }) {
  if (!(await clipboard().setStringAsync(text, { android }))) throw new Error('Nothing was copied');
}

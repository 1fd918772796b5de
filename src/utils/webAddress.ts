/**
 * Whether an address that a server names may open within the application. In a browser, a "javascript:" one would run in the
 * application's own page, where the token lies.
 */
export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

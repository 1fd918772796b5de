/**
 * Whether an address that a server names may open within the application. In a browser, a "javascript:" one would run in the
 * application's own page, where the token lies.
 */
export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

/**
 * Whether an address in an answer may become a link that leads out of the application: a page, a mail, a call, or one without
 * a scheme. Any other scheme could run a script or start any application, also where signs hide it.
 */
export const isLinkAddress = (address: string) => /^((https?|mailto|tel):|[^:&/?#]*([/?#]|$))/i.test(address.trim());

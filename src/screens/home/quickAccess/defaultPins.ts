/** The places for pins on the home page. */
export const QUICK_ACCESS_SLOT_COUNT = 7;

export const DEFAULT_QUICK_ACCESS_IDS = ['murvex', 'sos', 'help', 'sign', 'approval', 'attendance', 'claim'];
export const WFA_QUICK_ACCESS_IDS = ['murvex', 'sos', 'help', 'sign', 'approval', 'attendance', 'waterfall'];

/** The pins of those who have chosen none, by what `getShowWfaMenu` and `getShowDevMenu` say of them. */
export function getDefaultQuickAccessIds(showWfaMenu: boolean, showDevMenu = false) {
  const ids = showWfaMenu ? WFA_QUICK_ACCESS_IDS : DEFAULT_QUICK_ACCESS_IDS;
  return showDevMenu ? ids.map((id) => (id === 'sign' ? 'dravik-device-status' : id)) : ids;
}

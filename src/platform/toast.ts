/*
 * Draws a toast as a fixed strip near the page's bottom and removes it after two seconds.
 */
import type { Toast } from './types';

const look = {
  position: 'fixed',
  zIndex: '99999',
  bottom: '80px',
  left: '50%',
  maxWidth: '80%',
  transform: 'translateX(-50%)',
  padding: '10px 20px',
  borderRadius: '24px',
  background: '#323232',
  color: '#fff',
  font: '14px Poppins',
  pointerEvents: 'none',
};

/** Above everything, as the system's own. */
export const toast: Toast = (text) => {
  const strip = document.createElement('div');
  strip.role = 'status';
  // Set as text, so markup within a message is shown literally and never parsed.
  strip.textContent = text;
  Object.assign(strip.style, look);
  document.body.append(strip);
  setTimeout(() => strip.remove(), 2000);
};

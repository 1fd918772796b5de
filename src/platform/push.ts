/*
 * Plays the push service without a network: the token, the events and the opening message come
 * from the shared `phone`, and topic requests are only noted in `phone.asked`.
 */
import { phone } from './phone';
import type { Push } from './types';

export const push: Push = {
  requestPermission: async () => 'authorized',
  getToken: async () => phone.pushToken,
  subscribeToTopic(topic) {
    phone.asked.push(`subscribe: ${topic}`);
    return new Promise(() => {}); // a phone without Google's services answers hours later: nothing may wait for it
  },
  unsubscribeFromTopic: async (topic) => void phone.asked.push(`unsubscribe: ${topic}`),
  onTokenRefresh: (listener) => phone.on('token', listener),
  onMessage: (listener) => phone.on('message', listener),
  onOpened: (listener) => phone.on('opened', listener),
  async getInitial() {
    const message = phone.initialMessage;
    // Emptied before the return, so a second call gets null.
    phone.initialMessage = null;
    return message;
  },
  setBackgroundHandler: () => {},
};

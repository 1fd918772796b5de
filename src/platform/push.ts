import { phone } from './phone';
import type { Push } from './types';

export const push: Push = {
  requestPermission: async () => 'authorized',
  getToken: async () => phone.pushToken,
  subscribeToTopic: async (topic) => void phone.asked.push(`subscribe: ${topic}`),
  unsubscribeFromTopic: async (topic) => void phone.asked.push(`unsubscribe: ${topic}`),
  onTokenRefresh: (listener) => phone.on('token', listener),
  onMessage: (listener) => phone.on('message', listener),
  onOpened: (listener) => phone.on('opened', listener),
  async getInitial() {
    const message = phone.initialMessage;
    phone.initialMessage = null;
    return message;
  },
  setBackgroundHandler: () => {},
};

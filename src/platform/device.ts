/*
 * Copies the simulated phone's description at load, keeping `id` behind `getUniqueId`.
 */
import { phone } from './phone';
import type { Device } from './types';

const { id, ...described } = phone.device;

export const device: Device = { ...described, getUniqueId: async () => id };

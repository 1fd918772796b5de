/*
 * Leaves subscriptions to the back button entirely to the `phone` module.
 */
import { phone } from './phone';
import type { OnBack } from './types';

export const onBack: OnBack = phone.onBack;

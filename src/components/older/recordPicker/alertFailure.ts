/*
 * Shows a failure as an alert, worded by `failureText`.
 */
import { alert } from '@/platform/alerts';
import { failureText } from '@/utils/failure';

export const alertFailure = (failure: unknown) => alert(failureText(failure));

import { PermissionsAndroid } from 'react-native';
import type { Permissions } from './types';

let lastQuestion: Promise<unknown> = Promise.resolve();

/** Android shows one question at a time and takes a second one as refused. */
export function askInTurn<T>(ask: () => Promise<T>): Promise<T> {
  const answer = lastQuestion.then(ask);
  lastQuestion = answer.catch(() => {});
  return answer;
}

export const permissions: Permissions = {
  request: (name, rationale) =>
    askInTurn(() =>
      PermissionsAndroid.request(
        PermissionsAndroid.PERMISSIONS[name],
        rationale && { ...rationale, buttonPositive: 'OK' },
      ),
    ),
};

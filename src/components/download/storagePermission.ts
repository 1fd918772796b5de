import { alert } from '@/platform/alerts';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import { describeFailure, failureText } from '@/utils/failure';

const rationale = {
  title: 'Storage Permission Required',
  message: 'This app needs access to your storage to download files',
  buttonNeutral: 'Ask Me Later',
  buttonNegative: 'Cancel',
};

/** Whether the caller may write to the downloads folder. It never fails: an alert has told the user what is wrong. */
export async function requestStoragePermission() {
  // From Android 10 on, an application may always add its own files there.
  if (device.os !== 'android' || (device.apiLevel ?? 0) >= 29) return true;
  try {
    const answer = await permissions.request('WRITE_EXTERNAL_STORAGE', rationale);
    if (answer === 'never_ask_again') openSettingsAlert();
    else if (answer === 'denied') alert('Permission Required', 'Storage permission is required to download files');
    return answer === 'granted';
  } catch (failure) {
    console.error('Failed to request storage permission:', describeFailure(failure));
    alert('Error', `Failed to request storage permission: ${failureText(failure)}`);
    return false;
  }
}

export function openSettingsAlert() {
  const openSettings = () => {
    links.openSettings().catch((failure) => console.error('Failed to open settings:', describeFailure(failure)));
  };
  alert('Required permission.', 'Storage permission required to download the data', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Go To Settings', onPress: openSettings },
  ]);
}

import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { shield } from './shield';
import type { DateTimePicker } from './types';

export const dateTimePicker: DateTimePicker = {
  pick: (options) =>
    new Promise((resolve) => {
      function close(picked: Date | null) {
        shield();
        resolve(picked);
      }
      const dismiss = () => close(null);
      DateTimePickerAndroid.open({
        ...options,
        is24Hour: true,
        onValueChange: (_, picked) => close(picked),
        onDismiss: dismiss,
        onError: dismiss, // the application is not on the screen
      });
    }),
};

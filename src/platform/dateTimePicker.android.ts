import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type { DateTimePicker } from './types';

export const dateTimePicker: DateTimePicker = {
  pick: (options) =>
    new Promise((resolve) => {
      const dismiss = () => resolve(null);
      DateTimePickerAndroid.open({
        ...options,
        is24Hour: true,
        onValueChange: (_, picked) => resolve(picked),
        onDismiss: dismiss,
        onError: dismiss, // the application is not on the screen
      });
    }),
};

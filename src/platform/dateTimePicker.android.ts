import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { shield } from './shield';
import type { DateTimePicker } from './types';

/**
 * A time of day goes to the clock as one of today. Texts become times of 1970, when West Kalimantan was an hour ahead:
 * Android reckons with that, the engine doesn't.
 */
const onToday = (time: Date) => new Date(new Date().setHours(time.getHours(), time.getMinutes(), 0, 0));

export const dateTimePicker: DateTimePicker = {
  pick: ({ value, ...options }) =>
    new Promise((resolve) => {
      function close(picked: Date | null) {
        shield();
        resolve(picked);
      }
      const dismiss = () => close(null);
      DateTimePickerAndroid.open({
        ...options,
        value: options.mode === 'time' ? onToday(value) : value,
        is24Hour: true,
        onValueChange: (_, picked) => close(picked),
        onDismiss: dismiss,
        onError: dismiss, // the application is not on the screen
      });
    }),
};

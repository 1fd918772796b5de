import { type Ref, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { ConfirmDialog } from '../kit/ConfirmDialog';

type Props = { ref?: Ref<{ showConfirmation: (isMessageVisible: boolean) => void }> };

/** Asks whether an approval shall be saved. Nothing is behind it yet: every answer only closes it. */
export function SendDataDialog({ ref }: Props) {
  const [isMessageVisible, showConfirmation] = useState(false);
  useImperativeHandle(ref, () => ({ showConfirmation }), []);
  const hide = () => showConfirmation(false);
  return (
    <View>
      <Text>DIALOG !!</Text>
      <ConfirmDialog
        visible={isMessageVisible}
        question="Anda akan menyimpan persetujuan ini ?"
        onOk={hide}
        onClose={hide}
      />
    </View>
  );
}

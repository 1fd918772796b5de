/*
 * Takes the ID of a game account, with a server where there is one, and starts the lookup of its
 * name. The card keeps nothing itself: typing and the button both write through `change` into the
 * state of `useVoucher`, and it is the new order there that sets off the request.
 */
import { Card, TextInput } from '@/components/kit';
import { keyboard } from '@/platform/keyboard';
import type { PpobProduct } from '@/services/wallet/catalogue';
import { CheckButton } from '../CheckButton';
import type { useVoucher } from './useVoucher';

type Props = { nominal: PpobProduct; voucher: ReturnType<typeof useVoucher> };

/** Finds out whose account it is, before anything is paid for it. */
export function AccountCard({ nominal, voucher }: Props) {
  const { gameId, serverId, username, isChecking, change } = voucher;
  // Blanks alone leave the button disabled. The field goes on showing what was typed, while the
  // order gets the trimmed ID.
  const customerNumber = gameId.trim();

  function check() {
    keyboard.dismiss(); // it would go on typing under the layer that covers the page
    const server = serverId.trim();
    // `change` clears the order before it applies what it is given, so this one survives. An empty
    // server leaves no key behind.
    change({ order: { product: nominal, customerNumber, ...(server && { serverId: server }) } });
  }

  return (
    <Card>
      <TextInput
        label="Game ID / User ID"
        placeholder="Masukkan Game ID / User ID"
        value={gameId}
        onChangeText={(gameId) => change({ gameId })}
        autoCapitalize="none"
        autoCorrect={false}
      />
      <TextInput
        label="Server ID"
        placeholder="Opsional"
        value={serverId}
        onChangeText={(serverId) => change({ serverId })}
        autoCapitalize="none"
        autoCorrect={false}
      />
      <CheckButton
        label="Cek Username"
        icon="account-search"
        onPress={check}
        disabled={!customerNumber}
        isChecking={isChecking}
        isAnswered={Boolean(username)}
      />
    </Card>
  );
}

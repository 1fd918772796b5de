import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { Icon } from '@/components/kit/Icon';
import { TextInput } from '@/components/kit/TextInput';
import { Text } from '@/components/Text';
import { useApp } from '@/context';
import { useSites } from '@/context/useSites';
import { keyboard } from '@/platform/keyboard';
import { greys } from '@/theme/greys';
import { NetworkStatus } from './NetworkStatus';
import { TextInputPassword } from './TextInputPassword';

type Props = {
  nrp: string;
  setNrp: (nrp: string) => void;
  password: string;
  setPassword: (password: string) => void;
  login: () => void;
  loading: boolean;
  onCancel?: () => void;
  showSiteDialog: () => void;
};

export const LoginForm = ({ nrp, setNrp, password, setPassword, login, loading, onCancel, showSiteDialog }: Props) => (
  <View style={styles.form}>
    <TouchableLogin showSiteDialog={showSiteDialog} />
    <TextInputNRP nrp={nrp} setNrp={setNrp} />
    <TextInputPassword password={password} setPassword={setPassword} onSubmit={loading ? undefined : login} />
    <NetworkStatus />
    <Button label="LOGIN" loading={loading} disabled={loading} onPress={login} />
    {loading && onCancel && (
      <Pressable role="button" hitSlop={12} onPress={onCancel} style={({ pressed }) => pressed && styles.pressed}>
        <Text style={styles.cancel}>Cancel</Text>
      </Pressable>
    )}
  </View>
);

/** The site's name on a button that looks like the fields under it. */
function TouchableLogin({ showSiteDialog }: Pick<Props, 'showSiteDialog'>) {
  const siteId = useApp((app) => app.siteId);
  const site = useSites()[siteId ?? -1];
  return (
    <TextInput
      value={site?.name ?? ''}
      placeholder="Select Site"
      readOnly
      onPress={() => {
        keyboard.dismiss();
        showSiteDialog();
      }}
      prefix={<Icon name="map-marker" color={greys.muted} />}
      suffix={<Icon name="chevron-down" color={greys.muted} />}
    />
  );
}

const TextInputNRP = ({ nrp, setNrp }: Pick<Props, 'nrp' | 'setNrp'>) => (
  <TextInput
    value={nrp}
    onChangeText={setNrp}
    placeholder="NRP"
    keyboardType="numeric"
    autoComplete="username"
    prefix={<Icon name="badge-account-horizontal-outline" color={greys.muted} />}
  />
);

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: 400, gap: 12 },
  cancel: { fontSize: 15, fontWeight: '500', textAlign: 'center', color: greys.muted },
  pressed: { opacity: 0.6 },
});

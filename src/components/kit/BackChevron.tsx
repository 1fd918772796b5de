import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { BackRow } from './BackRow';

type Props = { judul: string; ke?: string };

/** A page's large title under a way back to the page before. */
export function BackChevron({ judul, ke }: Props) {
  const { goBack } = useStack();
  return (
    <View style={styles.header}>
      <BackRow label={ke} color={colors.black} onPress={goBack} />
      <Text role="heading" style={styles.title}>
        {judul}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 30, marginBottom: 20 },
  title: { width: 350, maxWidth: '100%', fontSize: 25, fontWeight: '700', textAlign: 'center', color: colors.black },
});

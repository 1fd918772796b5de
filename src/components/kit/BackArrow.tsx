import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { BackRow } from './BackRow';

type Props = {
  /** Gets the route to open. It is "Home", whatever the row says. */
  onKeyPress: (route: 'Home') => void;
  /** What the back row says. */
  ke?: string;
  title: string;
  icon?: ComponentProps<typeof Ionicons>['name'];
  color?: string;
};

/** A page's title under the way home. */
export const BackArrow = ({ onKeyPress, ke, title, icon, color }: Props) => (
  <View style={styles.header}>
    <BackRow label={ke} color="#341f97" onPress={() => onKeyPress('Home')} />
    <View style={styles.titleLine}>
      {icon && <Ionicons aria-hidden name={icon} size={23} color={color} />}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: { minHeight: Dimensions.get('window').width > 1000 ? 120 : 80, paddingTop: 10 },
  titleLine: {
    flexGrow: 1,
    flexDirection: 'row',
    gap: 10,
    alignItems: 'center',
    alignSelf: 'center',
    maxWidth: 330,
  },
  title: {
    flexShrink: 1,
    fontSize: 23,
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.black,
  },
});

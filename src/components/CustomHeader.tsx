/*
 * Shows a page's title and a way back to the home page over a wallpaper. The picture fills the
 * header and comes before the controls, so they are drawn over it.
 */
import { Image } from 'expo-image';
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { Icon } from './kit/Icon';
import { StatusBand } from './StatusBand';
import { Text } from './Text';

type Props = {
  title: string;
  /** Where the way back to the home page leads. */
  back?: string;
  /** Of the system's status bar. */
  color?: ColorValue;
};

/** A page's header over a picture. */
export function CustomHeader({ title, back = 'Back to Home', color = '#0F4C75' }: Props) {
  // The press goes back to Home in the stack, however many pages lie between. The back prop
  // changes only the words on the button, not where it leads.
  const navigation = useStack();
  return (
    <View style={styles.header}>
      <StatusBand color={color} />
      <Image
        source={require('@/assets/image/wallpaper_phone.jpg')}
        accessibilityLabel=""
        contentFit="cover"
        contentPosition={{ top: '30%', left: 0 }} // the dusk above the sun, on which white can be read
        style={StyleSheet.absoluteFill}
      />
      <Pressable
        role="button"
        hitSlop={8}
        onPress={() => navigation.popTo('Home')}
        style={({ pressed }) => [styles.back, pressed && styles.pressed]}
      >
        <Icon name="chevron-left" size={30} color={colors.white} />
        <Text style={styles.label}>{back}</Text>
      </Pressable>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

/**
 * The height is a minimum, so the header grows with a long title or large text, and the picture,
 * tied to its edges, grows along.
 */
const styles = StyleSheet.create({
  header: { justifyContent: 'space-between', minHeight: 125, padding: 16 },
  back: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginLeft: -8 },
  pressed: { opacity: 0.6 },
  label: { flexShrink: 1, fontSize: 14, color: colors.white },
  title: { fontSize: 20, fontWeight: '600', color: colors.white },
});

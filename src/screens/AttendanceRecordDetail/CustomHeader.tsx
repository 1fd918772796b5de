/*
 * Draws a header with a picture behind a back button and the page title. The picture is laid out
 * absolutely and comes before both in the tree, so it is painted beneath them and takes no room.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, StatusBand, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';
import { colors } from '@/theme/colors';

export function CustomHeader() {
  // The back press goes to Home by name, not to whichever page came before.
  const navigation = useStack();
  return (
    <View style={styles.header}>
      <StatusBand color="#C01825" />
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
        <Text style={styles.label}>Back to ESS Menu</Text>
      </Pressable>
      <Text role="heading" style={styles.title}>
        Attendance Record Detail
      </Text>
    </View>
  );
}

/**
 * A minimum height, not a fixed one, so larger text can stretch the header; `space-between` keeps
 * the button at the top and the title at the bottom.
 */
const styles = StyleSheet.create({
  header: { justifyContent: 'space-between', minHeight: 125, padding: 16 },
  back: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginLeft: -8 },
  pressed: { opacity: 0.6 },
  label: { flexShrink: 1, fontSize: 14, color: colors.white },
  title: { fontSize: 20, fontWeight: '600', color: colors.white },
});

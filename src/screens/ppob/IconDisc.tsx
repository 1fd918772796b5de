/*
 * Draws one icon in the accent colour, centred on a round, tinted ground.
 */
import { StyleSheet, View } from 'react-native';
import { type GlyphName, Icon } from '@/components/kit';
import { look } from './look';

/** Says at a glance what a page is for. */
export const IconDisc = ({ icon }: { icon: GlyphName }) => (
  <View style={styles.disc}>
    <Icon name={icon} size={32} color={look.accent} />
  </View>
);

/**
 * A radius of 32, half of the 64 by 64 box, makes it a circle.
 */
const styles = StyleSheet.create({
  disc: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    borderRadius: 32,
    backgroundColor: look.tint,
  },
});

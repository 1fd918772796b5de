import { StyleSheet, View } from 'react-native';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { Text } from './Text';

/** How many wait, at the upper right corner of an icon box. For the eye: the control around it says it in its name. */
export const CountBadge = ({ text }: { text: string }) => (
  <View aria-hidden style={styles.badge}>
    <Text maxFontSizeMultiplier={columnFontLimit} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 20,
    minHeight: 20,
    paddingHorizontal: 3,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: '#FFFFFF',
    backgroundColor: '#F44336',
  },
  text: { fontSize: 10, lineHeight: 14, fontWeight: 'bold', color: '#FFFFFF' },
});

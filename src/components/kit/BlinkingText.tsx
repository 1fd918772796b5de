import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';

type Props = { text: string; label?: string };

/** A red badge that calls for attention. */
export function BlinkingText({ text, label }: Props) {
  const isStill = useReducedMotion();
  const [isShown, setIsShown] = useState(true);

  useEffect(() => {
    if (isStill) return;
    const blinking = setInterval(() => setIsShown((shown) => !shown), 500);
    return () => clearInterval(blinking);
  }, [isStill]);

  return (
    <View style={styles.column}>
      <View role="img" aria-label={text} style={styles.badge}>
        <Text style={styles.text}>{isShown ? text : '  '}</Text>
      </View>
      {label ? <Text style={styles.label}>{label}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  badge: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.red,
  },
  text: { fontSize: 13, fontWeight: 'bold', color: colors.white },
  label: { fontSize: 10, color: colors.black },
});

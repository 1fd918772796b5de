import { memo, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { formatTime } from './cycles';

/** The time that has passed since a moment. It alone is drawn again at each tick. */
export function RunningTime({ since }: { since: number }) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 10); // a phone calls it once a frame at most
    return () => clearInterval(timer);
  }, []);
  return <Time elapsed={now - since} />;
}

/** As large as the window allows, whatever the size of the system's text. */
export function Time({ elapsed }: { elapsed: number }) {
  const { width } = useWindowDimensions();
  const size = Math.min(width, 480) / 6.2;
  const text = formatTime(elapsed);
  return (
    <View accessible role="timer" aria-label={text} style={styles.time}>
      {Array.from(text, (sign, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a sign is its place
        <Sign key={place} sign={sign} size={size} />
      ))}
    </View>
  );
}

/** The font's figures differ in width: each gets a box, or the time would tremble. */
const Sign = memo(({ sign, size }: { sign: string; size: number }) => (
  <Text
    aria-hidden
    allowFontScaling={false}
    style={[styles.sign, { width: size * (/\d/.test(sign) ? 0.68 : 0.25), fontSize: size }]}
  >
    {sign}
  </Text>
));

const styles = StyleSheet.create({
  time: { flexDirection: 'row', justifyContent: 'center' },
  sign: { fontWeight: '600', textAlign: 'center', color: colors.black },
});

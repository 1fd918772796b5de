/*
 * Draws a heading as a tab whose ground runs on as a thin line to a small cap at the right end.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';

/** Heads a section of the report. */
export const TitleWithLine = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    <View style={styles.line} />
    <View style={styles.cap} />
  </View>
);

/**
 * Shared by tab, line and cap, which would fall apart into three shapes if their colours differed.
 */
const GROUND = '#DCE5F0';

/**
 * All three stand on the same bottom edge, and the line fills the width that is left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  title: {
    flexShrink: 1,
    paddingVertical: 6,
    paddingLeft: 16,
    paddingRight: 20,
    borderTopRightRadius: 16,
    fontSize: 16,
    fontWeight: '700',
    color: '#1F4068',
    backgroundColor: GROUND,
  },
  line: { flex: 1, height: 2, backgroundColor: GROUND },
  cap: { width: 4, height: 12, borderTopLeftRadius: 2, backgroundColor: GROUND },
});

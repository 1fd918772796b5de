/*
 * Lists the five rating bands with the range each covers for the goal whose limits are given. The
 * sheet is visible exactly while there are limits, and scaleOf turns them into pairs of band and
 * range, with a dash where a limit is missing. The pressable around the content is kept out of the
 * accessibility tree and the tab order, so that the texts and the CLOSE button inside can be
 * reached one by one.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { ScrollView, Sheet, StyledButton, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { type KpiLimits, scaleOf } from './rating';

/**
 * onClose has to clear the limits, as nothing else hides the sheet.
 */
type Props = { limits?: KpiLimits; onClose: () => void };

/** What a goal's ratings mean. A tap anywhere closes it. */
export const ScaleSheet = ({ limits, onClose }: Props) => (
  <Sheet visible={limits !== undefined} onClose={onClose} label="KPI SCALE">
    <ScrollView style={styles.scroll}>
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={styles.content}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            KPI SCALE
          </Text>
          <StyledButton rippleColor={colors.almostTransparentBlack} onPress={onClose} style={styles.close}>
            <Text style={styles.closeText}>CLOSE</Text>
          </StyledButton>
        </View>
        {limits &&
          scaleOf(limits).map(([band, range]) => (
            <View key={band}>
              <Text style={styles.band}>{band}</Text>
              <Text style={styles.range}>{range}</Text>
            </View>
          ))}
      </Pressable>
    </ScrollView>
  </Sheet>
);

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { gap: 12, padding: 20 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 18, fontWeight: '700', color: greys.title },
  close: { marginRight: -10, borderRadius: 8 },
  closeText: { fontSize: 13, fontWeight: '700', color: colors.primary },
  band: { fontSize: 14, fontWeight: '600', color: greys.title },
  range: { fontSize: 14, color: greys.text },
});

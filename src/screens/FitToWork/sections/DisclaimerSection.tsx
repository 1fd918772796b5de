/*
 * Draws an amber box with a warning icon beside the given text. The bold lead word is nested
 * inside the same text element, so the disclaimer runs on after it and wraps as one paragraph.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components/kit';

export const DisclaimerSection = ({ disclaimerText }: { disclaimerText: string }) => (
  <View style={styles.box}>
    <Icon name="alert-circle-outline" color="#F59E0B" />
    <Text style={styles.text}>
      <Text style={styles.bold}>Perhatian: </Text>
      {disclaimerText}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: '#F59E0B',
    borderRadius: 12,
    backgroundColor: '#FEF3C7',
  },
  text: { flex: 1, fontSize: 13, lineHeight: 20, color: '#92400E' },
  bold: { fontWeight: 'bold' },
});

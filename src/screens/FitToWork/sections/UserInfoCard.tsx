/*
 * Opens the statement by showing who makes it: a line of introduction over the employee's name and
 * position in a dashed frame. Both props are optional, and an absent one leaves its text element
 * empty while the frame and the other line remain.
 */
import { StyleSheet, View } from 'react-native';
import { Card, Text } from '@/components/kit';
import { greys } from '@/theme/greys';

type Props = { userName?: string; userPosition?: string };

export const UserInfoCard = ({ userName, userPosition }: Props) => (
  <Card>
    <Text style={styles.opening}>Saya yang bertanda dibawah ini</Text>
    <View style={styles.person}>
      <Text style={styles.name}>{userName}</Text>
      <Text style={styles.position}>{userPosition}</Text>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  opening: { fontSize: 14, textAlign: 'center', color: greys.muted },
  person: {
    alignItems: 'center',
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: greys.mark,
    borderRadius: 12,
  },
  name: { fontSize: 20, fontWeight: 'bold', textAlign: 'center', color: greys.title },
  position: { fontSize: 12, textAlign: 'center', color: greys.muted },
});

import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { useStack } from '@/context/navigation';
import { storage } from '@/platform/storage';
import PendingScreen from '@/screens/PendingScreen';

/** Holds the place of the home page and leads to the one thing that is there. */
export default function HomeTabNavigator() {
  const navigation = useStack();
  useFocusEffect(
    useCallback(() => {
      void storage.getItem('userToken').then((token) => token || navigation.replace('Login'));
    }, [navigation]),
  );
  return (
    <View style={styles.page}>
      <PendingScreen />
      <Button label="My Profile" onPress={() => navigation.navigate('PersonalData')} containerStyle={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  button: { width: 'auto', margin: 24 },
});

/*
 * Keeps one piece of state, whether the sheet is open, and draws the rest from two fixed lists.
 * The button opens the sheet; inside it a box shows the names from one list, and below it the
 * other list becomes image tiles. A press on a tile closes the sheet first and then hands the
 * tile's route to the navigation object that the caller passed in. Nothing is loaded or computed
 * here, so a new entry is only a new element in a list.
 */
import { useState } from 'react';
import { Dimensions, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { ImageMenuItem } from '@/components/ImageMenuItem';
import { Icon } from '@/components/kit/Icon';
import { Sheet } from '@/components/kit/Sheet';
import { StyledButton } from '@/components/StyledButton';
import { Text } from '@/components/Text';
import type { StackNavigation } from '@/context/navigation';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type Tile = { label: string; image: ImageSourcePropType; route: keyof ReactNavigation.RootParamList };

/**
 * The `as const` keeps each route as its literal name and `satisfies` checks it against the known
 * routes, so a misspelt one fails to compile and `navigate` still gets exact names. Routes also
 * serve as React keys and must stay unique.
 */
const tiles = [
  { label: 'Saya Peduli', image: require('@/assets/image/menu/care.png'), route: 'SayaPeduli' },
  { label: 'Pelaporan TTA', image: require('@/assets/image/menu/wakeup.png'), route: 'UnsafeAct' },
  { label: 'Pelaporan KTA', image: require('@/assets/image/menu/hazard3D.png'), route: 'UnsafeCond' },
  { label: 'Inspeksi K3', image: require('@/assets/image/menu/inspeksi3D.png'), route: 'InspeksiK3History' },
  { label: 'Observasi K3', image: require('@/assets/image/menu/observasi3D.png'), route: 'ObservasiK3' },
  { label: 'Safety Meeting', image: require('@/assets/image/menu/meeting.png'), route: 'SafetyMeeting' },
  { label: 'Pekerjaan Kritis', image: require('@/assets/image/menu/critical.png'), route: 'CriticalTask' },
  { label: 'Wakeup Call', image: require('@/assets/image/menu/megaphone.png'), route: 'WakeUpCall' },
  { label: 'Couching & Counseling', image: require('@/assets/image/menu/coaching.png'), route: 'Coaching' },
] as const satisfies Tile[];

/**
 * These texts are drawn as they stand and aren't looked up among the tiles: "Inspeksi" here is
 * "Inspeksi K3" there, and the order differs too. Each text is its own React key, so none may
 * occur twice.
 */
const achievements = [
  'Saya Peduli',
  'Pelaporan TTA',
  'Pelaporan KTA',
  'Inspeksi',
  'Observasi',
  'Safety Meeting',
  'Wake Up Call',
  'Couching&Counseling',
  'Pekerjaan Kritis',
];

type Props = { navigation: Pick<StackNavigation, 'navigate'> };

/** A button, and the sheet that leads to every kind of safety report. */
export function SAPMenu({ navigation }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <StyledButton rippleColor={colors.almostTransparentBlack} onPress={() => setIsOpen(true)} style={styles.button}>
        <Icon name="target" size={24} />
        <Text style={styles.caption}>SAP</Text>
      </StyledButton>
      <Sheet visible={isOpen} onClose={close} label="SAP" closesByDrag style={styles.sheet}>
        <ScrollView contentContainerStyle={styles.content}>
          <View style={styles.box}>
            <Text role="heading" aria-level={2} style={styles.title}>
              Achievement this month
            </Text>
            {achievements.map((name) => (
              <Text key={name} style={styles.name}>
                {name}
              </Text>
            ))}
          </View>
          <View style={styles.tiles}>
            {tiles.map(({ label, image, route }) => (
              <ImageMenuItem
                key={route}
                label={label}
                image={image}
                onPress={() => {
                  // A screen pushed on the stack leaves this component mounted with its state.
                  // Without closing first, the sheet would still be open when the user comes back.
                  close();
                  navigation.navigate(route);
                }}
                style={styles.tile}
              />
            ))}
          </View>
        </ScrollView>
      </Sheet>
    </>
  );
}

/**
 * Read once, when the module loads: a window 800 high gives 720. It stands before the styles
 * because they use it while they are being created.
 */
const height = Dimensions.get('window').height * 0.9;

/**
 * Three tiles of 33.3% take 99.9% of a row, so the fourth wraps. A column gap would push the third
 * one down as well, which is why only `rowGap` is set.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'column', alignSelf: 'center', minWidth: 56, borderRadius: 12 },
  caption: { fontSize: 12, color: colors.black },
  sheet: { height, maxHeight: height, paddingTop: 24 },
  content: { gap: 24, padding: 16 },
  box: { gap: 6, padding: 16, borderWidth: 1, borderColor: greys.line, borderRadius: 12 },
  title: { marginBottom: 4, fontSize: 16, fontWeight: '700', color: greys.title },
  name: { fontSize: 14, color: greys.text },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  tile: { width: '33.3%' },
});

/*
 * Shows the small older views side by side in their variants: back headers, loading and empty
 * signs, and keypad keys in rows. The page keeps no state; presses on the keys and the arrow
 * headers go straight to tell, so what is told shows what the piece passed on.
 */
import { StyleSheet, View } from 'react-native';
import { BackArrow, BackChevron, LoadingIndicator, NoData, Text } from '@/components/kit';
import { KeypadKey } from '@/components/kit/keypad/KeypadKey';
import { Row } from '@/components/older/Row';
import { Example, Examples } from './Example';
import { tell } from './tell';

/**
 * The first arrow header has an icon, a colour and a target, the second just a title and a
 * handler, so the defaults can be compared. The chevron is given no handler, so nothing is told
 * for it from here. In the second key row the double-sized key shares the line with two normal
 * ones, and the last row tries the gap and alignment settings with text of two sizes.
 */
export const OlderViews = () => (
  <Examples title="OlderViews">
    <Example title="BackArrow">
      <BackArrow
        title="Fit to Work Statement"
        icon="fitness-outline"
        color="orange"
        ke="Back"
        onKeyPress={(route) => tell('onKeyPress', route)}
      />
      <BackArrow title="DRAVIK Productivity Params" onKeyPress={(route) => tell('onKeyPress', route)} />
    </Example>
    <Example title="BackChevron">
      <BackChevron judul="Laporan KTA" ke="Back" />
    </Example>
    <Example title="LoadingIndicator, NoData">
      <View style={styles.room}>
        <LoadingIndicator />
        <LoadingIndicator size="small" />
        <NoData />
      </View>
    </Example>
    <Example title="KeypadKey in a Row">
      <Row>
        <KeypadKey text="C" theme="secondary" onPress={() => tell('key C')} />
        <KeypadKey text="7" onPress={() => tell('key 7')} />
        <KeypadKey text="8" onPress={() => tell('key 8')} />
        <KeypadKey text="=" theme="accent" onPress={() => tell('key =')} />
      </Row>
      <Row>
        <KeypadKey text="0" size="double" onPress={() => tell('key 0')} />
        <KeypadKey text="," onPress={() => tell('key ,')} />
        <KeypadKey text="+" theme="accent" onPress={() => tell('key +')} />
      </Row>
      <Row gap={12} justifyContent="flex-end" style={{ alignItems: 'flex-end' }}>
        <Text style={{ fontSize: 30 }}>HM</Text>
        <Text>12.345</Text>
      </Row>
    </Example>
  </Examples>
);

/**
 * The row direction sets both indicators and the empty sign next to one another, within a fixed
 * height.
 */
const styles = StyleSheet.create({ room: { flexDirection: 'row', height: 100 } });

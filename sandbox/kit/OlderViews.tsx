import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/components/LoadingIndicator';
import { BackArrow } from '@/components/older/BackArrow';
import { BackChevron } from '@/components/older/BackChevron';
import { KeypadKey } from '@/components/older/KeypadKey';
import { NoData } from '@/components/older/NoData';
import { Row } from '@/components/older/Row';
import { Text } from '@/components/Text';
import { Example, Examples } from './Example';
import { tell } from './tell';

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

const styles = StyleSheet.create({ room: { flexDirection: 'row', height: 100 } });

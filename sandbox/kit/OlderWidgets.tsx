/*
 * Shows older widgets that are given few props or none here. An effect calls actAsOperator once on
 * mounting. The user sheet opens through its ref, and the history is mounted only when asked for.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/kit';
import { BarChart, Bounce, History, MindBlow, PersonalData, UserContents } from '@/components/older/ComponentHub';
import { Example, Examples } from './Example';
import { actAsOperator } from './practiceOperator';

export function OlderWidgets() {
  const userSheet = useRef<ComponentRef<typeof UserContents>>(null);
  // Nothing sets this back to false, so the history stays in place of its button until the page is
  // left.
  const [hasHistory, setHasHistory] = useState(false);
  // React runs this after the first render, and after the effects of the children, so the widgets
  // must cope with rendering once before it.
  useEffect(actAsOperator, []);
  return (
    <Examples title="OlderWidgets">
      <Example title="UserContents">
        <Button label="User" onPress={() => userSheet.current?.open()} />
        <UserContents ref={userSheet} />
      </Example>
      <Example title="History">
        {hasHistory ? <History /> : <Button label="Riwayat" onPress={() => setHasHistory(true)} />}
      </Example>
      <Example title="BarChart">
        <BarChart value1={3} total={7} />
      </Example>
      <Example title="PersonalData">
        <PersonalData />
      </Example>
      <Example title="Bounce">
        <Bounce />
      </Example>
      <Example title="MindBlow">
        <View style={{ height: 560, marginHorizontal: -16 }}>
          <MindBlow />
        </View>
      </Example>
    </Examples>
  );
}

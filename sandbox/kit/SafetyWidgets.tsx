/*
 * Shows the safety menu, dashboards and charts on one page, fed with fixed figures. An effect
 * writes a group leader and the year's figures to the shared appStore, since the dashboards are
 * handed no figures as props. Menu and dashboards sit inside a navigation context that reports
 * each route through tell, while the charts take their numbers as props and stay outside it.
 */
import { NavigationContext } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { DoughnutChart, PieChart, SAPMenu, SapDashboard } from '@/components/older/ComponentHub';
import { appStore } from '@/context';
import { type StackNavigation, useStack } from '@/context/navigation';
import { Example, Examples } from './Example';
import { tell } from './tell';

/** Each with what has been done, and the plan. */
const figures = {
  wakeUpCall: [4, 5],
  safeMeet: [3, 2],
  inspeksi: [0, 4],
  observasi: [9, 10],
  cnc: [23, 40],
  tta: [3, 4],
  pKritis: [1, 3],
  kta: [19, 20],
};
/**
 * Flattens each pair into two text entries: wakeUpCall [4, 5] becomes wakeUpCall '4' and
 * wakeUpCallPlan '5'. A new figure needs its pair in that order.
 */
const sapYtd = Object.fromEntries(
  Object.entries(figures).flatMap(([figure, [actual, plan]]) => [
    [figure, String(actual)],
    [`${figure}Plan`, String(plan)],
  ]),
);

/** The kit has none of the pages to which the widgets lead. */
const navigation = { getState: () => ({ type: 'stack' }), navigate: (route: string) => tell('navigate', route) };

/**
 * A component of its own so that useStack runs below the NavigationContext provider. Called in
 * SafetyWidgets itself, the hook would run above it.
 */
const Menu = () => <SAPMenu navigation={useStack()} />;

/** For a group leader, with figures of the year and none of the month. */
export function SafetyWidgets() {
  // Effects run after the first render, so the widgets first render with whatever the store held
  // before.
  useEffect(() => {
    appStore.getState().setUserData({ nrp: '20871', jabatan: 'GROUP LEADER' });
    appStore.setState({ sapYtd, atrYtd: '97.5' });
  }, []);
  // The listed chart values double as React keys, so each may occur once in its list.
  return (
    <Examples title="SafetyWidgets">
      <NavigationContext value={navigation as unknown as StackNavigation}>
        <Example title="SAPMenu">
          <Menu />
        </Example>
        <Example title="SapDashboard: year">
          <SapDashboard />
        </Example>
        <Example title="SapDashboard: month">
          <SapDashboard period="month" />
        </Example>
      </NavigationContext>
      <Example title="PieChart">
        <View style={styles.row}>
          {[90.4, 90, 75, 150].map((achieved) => (
            <PieChart key={achieved} achieved={achieved} plan={10} />
          ))}
          <PieChart achieved={0} plan={0} />
        </View>
      </Example>
      <Example title="DoughnutChart">
        <View style={styles.row}>
          <DoughnutChart />
          {[0, 30, 50, 95, 120].map((percentage) => (
            <DoughnutChart key={percentage} percentage={percentage} />
          ))}
        </View>
      </Example>
    </Examples>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });

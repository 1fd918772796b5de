/*
 * Holds the range of days and the chosen kind of report, and shows the charts of that kind alone.
 * Each tab has its own key, so choosing another mounts its charts afresh instead of handing them
 * the old tab's state.
 */
import { useReducer, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { nextSevenDays, pressFeedback, RangePage, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';
import { ReportTab } from './ReportTab';
import { SUMMARY_TABS } from './summaryTabs';

/** What the safety reports of a range of days add up to, one kind at a time. */
export function SummaryKtaTta() {
  const [range, setRange] = useState(nextSevenDays);
  // Must be one of the labels in `SUMMARY_TABS`, or no tab is marked and no charts appear.
  const [chosen, setChosen] = useState('KTA');
  // The count itself isn't used. Raising it renders the page, which passes a new `drawing` object
  // down and so renews the random colours.
  const [, drawAgain] = useReducer((turn: number) => turn + 1, 0);
  return (
    <RangePage title="Summary" dateValue={range} setDateValue={setRange} onOpen={drawAgain}>
      <View role="tablist" style={styles.tabs}>
        {SUMMARY_TABS.map(({ label }) => {
          const isChosen = label === chosen;
          return (
            <Pressable
              key={label}
              role="tab"
              aria-selected={isChosen}
              hitSlop={2}
              onPress={() => setChosen(label)}
              {...pressFeedback(colors.almostTransparentBlack, [styles.tab, isChosen && styles.chosen])}
            >
              <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
            </Pressable>
          );
        })}
      </View>
      {SUMMARY_TABS.map(
        (tab) => tab.label === chosen && <ReportTab key={tab.label} tab={tab} dateValue={range} drawing={{}} />,
      )}
    </RangePage>
  );
}

/**
 * The gap of 4 is twice the tabs' `hitSlop` of 2, so neighbouring touch areas meet without
 * overlapping.
 */
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4, margin: 8 },
  tab: {
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: tailwindColors.blue100,
  },
  chosen: { backgroundColor: tailwindColors.blue500 },
  label: { fontSize: 12, color: tailwindColors.gray[400] },
  chosenLabel: { color: tailwindColors.gray[100] },
});

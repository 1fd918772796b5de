/*
 * Shows the haulers of a chosen day in a wide list. useCycleDay gets the loader and holds the day
 * and its answer, CyclePage draws the frame around it, and the list appears once there is data.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { getCycleHistoryData } from '@/services/quarn/deviceData';
import { CyclePage } from '../monitoring/CyclePage';
import { useCycleDay } from '../monitoring/useCycleDay';
import { WideList } from '../monitoring/WideList';
import { CycleHistory, useDayWidth } from './CycleHistory';
import { toHaulers } from './haulerDay';

/**
 * Stands outside the component, so useCycleDay is given the same function at each render.
 */
const loadHaulers = async (date: string, publicName: string) => toHaulers(await getCycleHistoryData(date, publicName));

/** The trips of every hauler on one day. */
export function HaulerCycleHistoryScreen() {
  const day = useCycleDay(loadHaulers);
  // Taken from the loaded answer, not from the rows shown; with none or 0 the page gets no count.
  const units = day.loaded?.answer.length;
  const width = useDayWidth();
  const isWide = useWindowDimensions().width > 1000;
  // The place in the key keeps apart rows that share a name.
  return (
    <CyclePage title="Hauler Cycle History" day={day} count={units ? ` ${units} units ` : undefined}>
      {day.data && (
        <WideList
          data={day.data}
          width={width}
          keyExtractor={({ name }, place) => `${place} ${name}`}
          renderItem={({ item }) => <CycleHistory data={item} cn={item.name} date={day.date} />}
          contentContainerStyle={[styles.list, isWide && styles.wideList]}
        />
      )}
    </CyclePage>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 40, paddingBottom: 300 }, wideList: { paddingTop: 70 } });

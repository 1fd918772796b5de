/*
 * Turns the raw units into items and the items into sections, and shows a grid for each section
 * with the legend below. A press in a grid stores the id of the unit here, and the card over the
 * board shows that unit until it is closed.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { InTurn, useHasLasted } from '@/components/kit';
import type { UnitActivityRecord } from '@/services/quarn/equipmentActivity';
import { toItem } from './items';
import { Legend } from './Legend';
import { SectionGrid } from './SectionGrid';
import { StatusCard } from './StatusCard';
import { toBoard } from './sections';
import { boardWidth } from './tiles';

/** Until the card of a pressed unit shows. */
const CARD_DELAY = 200;

/** The site's units, each under what it does. */
export function EquipStatus({ data }: { data: UnitActivityRecord[] }) {
  const width = boardWidth(useWindowDimensions());
  const items = useMemo(() => data.map(toItem), [data]);
  const sections = useMemo(() => toBoard(items), [items]);
  // The id serves as an index into all items, not into those of a section, so it has to be the
  // unit's place in that list. Without a selection, -1 finds no unit.
  const [selected, viewDetail] = useState<number>();
  const isCardShown = useHasLasted(selected !== undefined, CARD_DELAY);
  return (
    <View style={[styles.board, { width }]}>
      <InTurn>
        {sections.map((section) => (
          <SectionGrid key={section.title} section={section} viewDetail={viewDetail} />
        ))}
        <Legend />
      </InTurn>
      <StatusCard visible={isCardShown} unit={items[selected ?? -1]} onClose={() => viewDetail(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({ board: { alignSelf: 'center' } });

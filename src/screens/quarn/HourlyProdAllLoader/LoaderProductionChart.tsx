/*
 * Lists the excavators as rows that open to show their hours. The list component holds which `cn`
 * is open, together with the list it was opened in, and each row reports a press back through
 * `onOpen`. The caller's head and padding go straight on to `List`.
 */
import { memo, useState } from 'react';
import { type FlatListProps, StyleSheet, View } from 'react-native';
import { Icon, List, StyledButton, Text } from '@/components/kit';
import type { LoaderHourlyProduction } from '@/services/quarn/fleetProduction';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { HourlyByLoader } from './HourlyByLoader';

type Props = Pick<FlatListProps<LoaderHourlyProduction>, 'ListHeaderComponent' | 'contentContainerStyle'> & {
  prod_all: readonly LoaderHourlyProduction[];
};

/** The excavators, of which one shows its hours. With the rest of the page as its head it is all that scrolls. */
export function LoaderProductionChart({ prod_all, ...list }: Props) {
  // Without a `cn` all rows are closed. Because there is one value for the whole list, opening a
  // row closes the one before, and pressing the open row leaves it open.
  const [open, setOpen] = useState<{ cn?: string; among: Props['prod_all'] }>({ among: prod_all });
  // Set during rendering, so React starts over with the new state before any row of the new list
  // shows up as open. The check ends the repetition, since `among` then equals `prod_all`.
  if (open.among !== prod_all) setOpen({ among: prod_all }); // others have come, and all are closed
  return (
    <List
      data={prod_all}
      keyExtractor={(_, place) => String(place)}
      renderItem={({ item: { cn }, index }) => (
        <Loader data={prod_all} id={index} isOpen={cn === open.cn} onOpen={setOpen} />
      )}
      initialNumToRender={5}
      maxToRenderPerBatch={5}
      {...list}
    />
  );
}

type LoaderProps = {
  data: Props['prod_all'];
  id: number;
  isOpen: boolean;
  onOpen: (open: { cn?: string; among: Props['prod_all'] }) => void;
};

/**
 * `setOpen` and `data` keep their identity while the list stays, so a press draws only the rows
 * again whose `isOpen` changes.
 */
const Loader = memo(function Loader({ data, id, isOpen, onOpen }: LoaderProps) {
  // The row finds its entry by place. The fallbacks keep it drawable if there is none at `id`.
  const { cn = '', model } = data[id] ?? {};
  return (
    <View>
      <StyledButton
        aria-expanded={isOpen}
        rippleColor={colors.almostTransparentBlack}
        onPress={() => onOpen({ cn, among: data })}
        style={styles.row}
      >
        <Text style={styles.name}>{`${cn}-${model ?? ''}`}</Text>
        <Icon name="chevron-down" size={20} color={greys.label} />
      </StyledButton>
      {isOpen && <HourlyByLoader data={data} id={id} model={model} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    alignSelf: 'center',
    justifyContent: 'space-between',
    width: '100%',
    maxWidth: 380,
    minHeight: 48,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: greys.line,
  },
  name: { flexShrink: 1, fontSize: 14, fontWeight: '600', color: greys.title },
});

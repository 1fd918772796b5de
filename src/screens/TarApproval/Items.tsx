import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { List } from '@/components/kit';
import { useStack } from '@/context/navigation';
import type { TarDecision, TarListItem } from '@/services/approval/technicalReports';
import { TarCard } from './TarCard';

type Props = {
  glList: TarListItem[];
  /** A decision for each report, in the same order. */
  updateBulkGlData: TarDecision[];
  /** Takes the place of the report's decision. It lasts, or each choice draws all cards. */
  handleUpdateBulkGlData: (decision: TarDecision) => void;
};

/** The reports to decide, each with its choice. */
export function Items({ glList, updateBulkGlData, handleUpdateBulkGlData }: Props) {
  const navigation = useStack();
  const open = useCallback(
    ({ id, tarNumber }: TarListItem) => navigation.navigate('TarDetail', { id, no: tarNumber }),
    [navigation],
  );
  return (
    <List
      data={glList}
      extraData={updateBulkGlData}
      renderItem={({ item, index }) => (
        <TarCard
          report={item}
          status={updateBulkGlData[index]?.status}
          onChoose={handleUpdateBulkGlData}
          onOpen={open}
        />
      )}
      keyExtractor={(_, position) => String(position)}
      initialNumToRender={4}
      contentContainerStyle={styles.cards}
    />
  );
}

const styles = StyleSheet.create({ cards: { gap: 12, padding: 16, paddingBottom: 96 } });

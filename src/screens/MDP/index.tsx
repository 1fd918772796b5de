/*
 * Shows a tab for each audit type and, below, a history for each type opened so far. Histories
 * that are not shown stay mounted with isShown false, so switching back does not build them anew.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageContainer } from '@/components/kit';
import { useBackOrHome } from '@/context/navigation';
import type { AuditType } from '@/services/mdp';
import { AuditHistory } from './AuditHistory';
import { look } from './look';
import { MDP_TABS, MdpTab } from './MdpTab';

/** The audits of mechanics, in a list for each type. */
export default function MDPHistoryScreen() {
  /** The types chosen so far, the shown one last. */
  const [types, setTypes] = useState<AuditType[]>(['MLC']);
  // Never undefined: the list starts with one type, and choose always appends one.
  const shown = types.at(-1);
  // Dropping the type before appending it keeps the keys below unique: MLC chosen in [MLC, other]
  // gives [other, MLC].
  const choose = (type: AuditType) => setTypes((types) => [...types.filter((other) => other !== type), type]);
  return (
    <PageContainer
      title="MDP"
      subtitle="Mechanic Leveling History"
      onBack={useBackOrHome()}
      pageBackgroundColor={look.page}
    >
      <View role="tablist" style={styles.tabs}>
        {MDP_TABS.map((config) => (
          <MdpTab key={config.key} config={config} active={config.key === shown} onPress={() => choose(config.key)} />
        ))}
      </View>
      {types.map((type) => (
        <AuditHistory key={type} type={type} isShown={type === shown} />
      ))}
    </PageContainer>
  );
}

const styles = StyleSheet.create({ tabs: { flexDirection: 'row', gap: 12, padding: 16, paddingBottom: 12 } });

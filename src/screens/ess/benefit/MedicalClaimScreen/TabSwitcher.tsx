/*
 * Draws a row of equally wide tabs and reports the key of the one pressed. It keeps no state: the
 * parent holds the active key and has to pass the new one back before the highlight moves.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components/kit';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';

/**
 * `Key` is inferred from the tabs, so the active key and the callback accept no others.
 */
type Props<Key extends string> = {
  tabs: readonly { key: Key; label: string }[];
  activeTab: Key;
  onTabChange: (key: Key) => void;
};

export const TabSwitcher = <Key extends string>({ tabs, activeTab, onTabChange }: Props<Key>) => (
  <View role="tablist" style={styles.bar}>
    {tabs.map(({ key, label }) => {
      // Keys have to be unique, or two tabs would be marked active at once.
      const isActive = key === activeTab;
      return (
        <Pressable
          key={key}
          role="tab"
          aria-selected={isActive}
          onPress={() => onTabChange(key)}
          style={({ pressed }) => [styles.tab, isActive && styles.activeTab, pressed && styles.pressed]}
        >
          <Text style={[styles.label, isActive && styles.activeLabel]}>{label}</Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', padding: 4, borderRadius: 12, backgroundColor: greys.fill },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 40, borderRadius: 9 },
  activeTab: { backgroundColor: '#FFFFFF', boxShadow: cardShadow },
  pressed: { opacity: 0.6 },
  label: { fontSize: 14, fontWeight: '500', color: greys.muted },
  activeLabel: { fontWeight: '700', color: greys.title },
});

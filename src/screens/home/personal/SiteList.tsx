/*
 * Offers the sites as a scrollable group of radio buttons with a Back button below. It holds no
 * choice of its own: a tap reports the position through `onSelect`, and the mark moves when the
 * parent passes a new `selected`. The selected row scrolls the list to itself once it has been
 * laid out.
 */
import { type ComponentRef, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { Text } from '@/components/Text';
import type { SiteRecord } from '@/config/site';
import { greys } from '@/theme/greys';

type Props = {
  sites: readonly SiteRecord[];
  /**
   * An index into `sites`. A value outside the list, such as -1, marks no row and causes no
   * scrolling.
   */
  selected: number;
  onSelect: (position: number) => void;
  onBack: () => void;
};

/** All sites by name, opened at the selected one. */
export function SiteList({ sites, selected, onSelect, onBack }: Props) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // The list gets 40% of the window's height but at most 400: a window of 800 gives 320, and one
  // of 1200 gives 400 and not 480.
  const { height } = useWindowDimensions();
  return (
    <View style={styles.frame}>
      <ScrollView ref={list} nestedScrollEnabled style={[styles.list, { maxHeight: Math.min(400, height * 0.4) }]}>
        <View role="radiogroup" aria-label="Site">
          {sites.map(({ name }, position) => {
            const isSelected = position === selected;
            return (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: a site is its position
                key={position}
                role="radio"
                aria-checked={isSelected}
                onPress={() => onSelect(position)}
                onLayout={({ nativeEvent: { layout } }) => {
                  // The row's place is known only after layout, hence the scroll here. Two row
                  // heights are left above it for context: a row 48 high at 480 scrolls the list
                  // to 384.
                  if (isSelected) list.current?.scrollTo({ y: layout.y - 2 * layout.height, animated: false });
                }}
                style={({ pressed }) => [styles.site, isSelected && styles.selected, pressed && styles.pressed]}
              >
                <Text style={[styles.name, isSelected && styles.selectedName]}>{name}</Text>
              </Pressable>
            );
          })}
        </View>
      </ScrollView>
      <Button label="Back" backgroundColor="#E0E0E0" foregroundColor="#333333" onPress={onBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { gap: 12 },
  list: { borderWidth: 1, borderColor: greys.line, borderRadius: 12 },
  site: { minHeight: 48, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 16 },
  pressed: { opacity: 0.6 },
  selected: { backgroundColor: '#E3F2FD' },
  name: { fontSize: 16, color: '#333333' },
  selectedName: { fontWeight: '600', color: '#2196F3' },
});

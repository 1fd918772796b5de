/*
 * Shows a list of entries in an overlay, under a heading and above a CLOSE button. The caller
 * decides with `visible` when it is open and with `renderItem` how an entry looks, so one panel
 * serves entries of different types. It holds no state: CLOSE only calls `onClose`, and the panel
 * stays until `visible` changes.
 */
import { type ListRenderItem, StyleSheet, View } from 'react-native';
import { Button, List, Overlay, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';

type Props<Entry> = {
  visible: boolean;
  label: string;
  entries: Entry[];
  renderItem: ListRenderItem<Entry>;
  /** "CLOSE" alone. */
  onClose: () => void;
};

/**
 * Entries are told apart by their place, so two equal ones don't clash.
 */
const keyOf = (_: unknown, position: number) => String(position);

/** The entries behind a total. */
export const Detail = <Entry,>({ visible, label, entries, renderItem, onClose }: Props<Entry>) => (
  <Overlay visible={visible} label={label} style={styles.panel}>
    <List
      data={entries}
      keyExtractor={keyOf}
      renderItem={renderItem}
      initialNumToRender={16} // fills the panel, which would grow otherwise
      maxToRenderPerBatch={20} // rows are low: the usual ten fall behind a quick finger
      ListHeaderComponent={
        <Text role="heading" aria-level={2} style={styles.heading}>
          {label}
        </Text>
      }
      style={styles.list}
      contentContainerStyle={styles.entries}
    />
    <View style={styles.foot}>
      <Button label="CLOSE" backgroundColor={colors.darkOrange} onPress={onClose} />
    </View>
  </Overlay>
);

/**
 * The list is as high as its rows and shrinks once the panel has reached 90%, which keeps CLOSE in
 * view.
 */
const styles = StyleSheet.create({
  panel: {
    overflow: 'hidden',
    width: '92%',
    maxWidth: 360,
    maxHeight: '90%',
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  list: { flexGrow: 0, flexShrink: 1 },
  entries: { paddingHorizontal: 16, paddingBottom: 8 },
  heading: { paddingVertical: 16, fontSize: 22, fontWeight: '700', textAlign: 'center', color: greys.title },
  foot: { padding: 16, borderTopWidth: 1, borderTopColor: greys.line },
});

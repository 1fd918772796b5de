/*
 * Adds a three-dot button to the selection header and opens a small menu with one entry, which
 * selects all receipts. Whether the menu is open is kept here; the selection belongs to the caller
 * and is changed through `onSelectAll`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay, StyledButton, Text } from '@/components/kit';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { Action } from './ActionBar';

/** What else can be done while something is selected. */
export function SelectionMenu({ onSelectAll }: { onSelectAll: () => void }) {
  // The menu is placed from the top, so the inset is added to clear the status bar: 44 gives 50.
  const { top } = useSafeAreaInsets();
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  // The menu stays mounted while the selection lasts, so it has to be closed explicitly.
  function selectAll() {
    close();
    onSelectAll();
  }
  return (
    <>
      <Action icon="dots-vertical" label="Menu" onPress={() => setIsVisible(true)} />
      <Overlay
        visible={isVisible}
        label="Menu"
        onClose={close}
        onBackdropPress={close}
        dim="transparent"
        style={[styles.menu, { top: top + 6 }]}
      >
        <StyledButton rippleColor={colors.almostTransparentBlack} onPress={selectAll} style={styles.entry}>
          <Text style={styles.label}>Select all</Text>
        </StyledButton>
      </Overlay>
    </>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    right: 8,
    minWidth: 160,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.25)',
  },
  entry: { justifyContent: 'flex-start', minHeight: 48, paddingHorizontal: 16 },
  label: { fontSize: 15, color: greys.title },
});

import type { ComponentRef, PropsWithChildren, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, Text } from '@/components/kit';
import type { Entries, Entry } from './answers';

export type Need = {
  /** The check was to go out without it. */
  isMissing: boolean;
  /** Of the first missing entry: the page scrolls there. */
  ref?: Ref<ComponentRef<typeof View>>;
};

/** Of what stands under the rows of a check. */
export type FooterProps = {
  entries: Entries;
  onChange: (change: Partial<Entries>) => void;
  needs: (entry: Entry) => Need;
  onSendPreUseCheck: () => void;
};

/** An entry about the unit as a whole. */
export const Needed = ({ isMissing, ref, children }: PropsWithChildren<Need>) => (
  <View ref={ref} style={styles.entry}>
    {children}
    {isMissing && <MissingMark text="Belum diisi" />}
  </View>
);

/** Neither green nor red, which are answers. */
export const MissingMark = ({ text }: { text: string }) => (
  <View style={styles.mark}>
    <Icon name="alert-circle-outline" size={14} color={MISSING} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const MISSING = '#B45309';

const styles = StyleSheet.create({
  entry: { gap: 4 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, fontSize: 13, fontWeight: '600', color: MISSING },
});

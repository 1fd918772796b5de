import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollView } from '@/platform/ScrollView';
import { Sheet } from './kit/Sheet';
import { SheetHeader } from './kit/SheetHeader';

type Props = ComponentProps<typeof SheetHeader> & Pick<ComponentProps<typeof Sheet>, 'visible' | 'style' | 'children'>;

/** A sheet that says what it is for, and can be closed by its cross too. */
export const TitledSheet = ({ visible, style, children, ...header }: Props) => (
  <Sheet visible={visible} onClose={header.onClose} label={header.title} style={style}>
    <SheetHeader {...header} />
    <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </Sheet>
);

const styles = StyleSheet.create({ scroll: { flexGrow: 0 }, content: { paddingTop: 12 } });

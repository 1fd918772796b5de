/*
 * Gives the kit's pages a common frame: a titled page with a way back and a scrolling column,
 * where pieces stand under small titles that also name their regions for screen readers.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageContainer, Text } from '@/components/kit';
import { useStack } from '@/context/navigation';

/**
 * Shared by the page and the single example. Children may be left out, as PropsWithChildren makes
 * them optional.
 */
type Props = PropsWithChildren<{ title: string }>;

/** A page of examples. */
export function Examples({ title, children }: Props) {
  const { goBack } = useStack();
  return (
    <PageContainer title={title} onBack={goBack}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.examples}>
        {children}
      </ScrollView>
    </PageContainer>
  );
}

/** One piece in one state, under a line that names the state. */
export const Example = ({ title, children }: Props) => (
  <View role="region" aria-label={title} style={styles.example}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  examples: { gap: 20, padding: 16, paddingBottom: 80 },
  example: { gap: 8 },
  title: { fontSize: 11, color: '#6b7280' },
});

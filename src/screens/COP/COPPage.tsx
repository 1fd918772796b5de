/*
 * Gives the programme's pages one frame: COPPage sets the background and the back arrow, COPBody
 * the scrolling content and its spacing.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { PageContainer, ScrollView } from '@/components/kit';
import { useBackOrHome } from '@/context/navigation';
import { look } from './look';

/** The frame of the programme's pages. Unless told otherwise its arrow leaves the page. */
export function COPPage(page: ComponentProps<typeof PageContainer>) {
  const leave = useBackOrHome();
  // The page's own props are spread last and so replace these defaults; the wizard passes its own
  // onBack this way to go back by one step.
  return <PageContainer onBack={leave} pageBackgroundColor={look.page} safeAreaBackgroundColor={look.page} {...page} />;
}

/**
 * With 'handled' a press on a button or option counts at once while the keyboard is open, instead
 * of only closing it. A contentContainerStyle passed in replaces the shared spacing altogether.
 */
export const COPBody = (body: ComponentProps<typeof ScrollView>) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body} {...body} />
);

const styles = StyleSheet.create({ body: { gap: 16, padding: 16, paddingBottom: 32 } });

/*
 * Frames a part of the form as a card with a heading and evenly spaced content.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/kit';
import { TitleWithLine } from './TitleWithLine';

export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <Card style={styles.card}>
    <TitleWithLine title={title} />
    <View style={styles.content}>{children}</View>
  </Card>
);

/**
 * The card has no padding, so that the heading reaches its edges; the content brings its own.
 */
const styles = StyleSheet.create({
  card: { gap: 0, overflow: 'hidden', padding: 0 },
  content: { gap: 12, padding: 16 },
});

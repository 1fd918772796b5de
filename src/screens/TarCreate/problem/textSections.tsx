/*
 * Builds the report's plain text sections from one template, which differ in title, field, hint
 * and keyboard. Each one passes what is typed to the shared handler under its own key and shows
 * the value that comes back.
 */
import { memo } from 'react';
import { type KeyboardTypeOptions, StyleSheet, TextInput } from 'react-native';
import { greys } from '@/theme/greys';
import { Section } from './Section';
import type { DetailInfoProps, TarDetailInfo } from './tarReport';

/** What is typed into one draws that one alone. */
const textSection = (
  title: string,
  key: keyof TarDetailInfo,
  placeholder: string,
  keyboardType?: KeyboardTypeOptions,
) =>
  memo(({ handleSetDetailInfo, value }: DetailInfoProps) => (
    <Section title={title}>
      <TextInput
        aria-label={title}
        value={value}
        onChangeText={(text) => handleSetDetailInfo(key, text)}
        placeholder={placeholder}
        placeholderTextColor={greys.muted}
        keyboardType={keyboardType}
        multiline
        style={styles.text}
      />
    </Section>
  ));

/**
 * Made once, when the module loads. Made during a render, each would be a new component every
 * time, and its input would be mounted afresh and lose the focus.
 */
export const IssueSection = textSection('ISSUE', 'issue', 'e.g. Rusak pemakaian');
export const FailureAnalysisSection = textSection('FAILURE ANALYSIS', 'failureAnalysis', 'e.g. Ban robek');
export const RecomendedPreventiveActionSectionSection = textSection(
  'RECOMENDED PREVENTIVE ACTION',
  'recomendationPreventiveAction',
  'e.g. Masa pakai ',
);
export const CorrectionMadeSection = textSection('CORRECTION MADE', 'correctionMade', 'e.g. Pembuatan...n');
/**
 * The numeric keyboard only helps with typing: the value stays text, and "1,5" becomes 1.5 when
 * the report is built.
 */
export const TimeCorrectionMadeSection = textSection(
  'TIME CORRECTION MADE',
  'timeCorrectionMade',
  'e.g. 48',
  'numeric',
);

const styles = StyleSheet.create({
  text: {
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 0,
    borderBottomWidth: 1,
    borderBottomColor: greys.hint,
    fontFamily: 'Poppins',
    includeFontPadding: false,
    fontSize: 15,
    textAlignVertical: 'top',
    color: greys.title,
  },
});

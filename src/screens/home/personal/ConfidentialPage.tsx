/*
 * Draws titled cards of personal values that start out masked. The eye button masks them at once,
 * but to unmask them it opens `RecheckDialog`, and the values appear when that reports success.
 * Two flags carry this: one for the mask and one for the open dialog. Pages such as `FamilyInfo`
 * supply just the texts and the sections.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/components/kit/Icon';
import { NoData } from '@/components/kit/NoData';
import { PageContainer } from '@/components/kit/PageContainer';
import { Text } from '@/components/Text';
import { useStack } from '@/context/navigation';
import { ScrollView } from '@/platform/ScrollView';
import { cardShadow } from '@/theme/cardShadow';
import { greys } from '@/theme/greys';
import { InfoCard } from './InfoCard';
import { RecheckDialog } from './RecheckDialog';
import { SvgEyeOffOutline } from './SvgEyeOffOutline';
import { SvgEyeOutline } from './SvgEyeOutline';
import { toText } from './toText';

/**
 * A row with `isPublic` is readable even while the page is masked; without it the value is hidden.
 * Labels must differ within a section, since a label is the row's key and also decides which row
 * is the last and has no divider.
 */
export type Section = {
  title: string;
  rows: { label: string; value: unknown; icon: GlyphName; isPublic?: boolean }[];
};

type Props = { title: string; subtitle: string; sections: Section[] };

/** Of one length, or it would tell something of what it hides. */
const maskData = () => '*'.repeat(15);

/** Personal values, masked until their owner types the password once more. */
export function ConfidentialPage({ title, subtitle, sections }: Props) {
  const navigation = useStack();
  // Kept in the component and not in the store, so the page is masked again each time it is
  // mounted.
  const [isMasked, setIsMasked] = useState(true);
  const [isAsking, setIsAsking] = useState(false);
  // The icon shows the present state, a crossed eye while masked, whereas the button's label names
  // what a press will do.
  const Eye = isMasked ? SvgEyeOffOutline : SvgEyeOutline;

  return (
    <PageContainer
      title={title}
      subtitle={subtitle}
      onBack={navigation.goBack}
      rightActions={
        <Pressable
          role="button"
          aria-label={isMasked ? 'Tampilkan data' : 'Sembunyikan data'}
          hitSlop={2}
          onPress={() => (isMasked ? setIsAsking(true) : setIsMasked(true))}
          style={({ pressed }) => [styles.eye, pressed && styles.pressed]}
        >
          <Eye width={24} height={24} fill={greys.title} />
        </Pressable>
      }
    >
      <ScrollView contentContainerStyle={styles.sections}>
        {sections.length === 0 && <NoData />}
        {sections.map(({ title, rows }, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the sections are only ever replaced together
          <View key={position}>
            <Text role="heading" aria-level={2} style={styles.title}>
              {title}
            </Text>
            <View style={styles.card}>
              {rows.map(({ label, value, icon, isPublic }) => (
                <InfoCard
                  key={label}
                  icon={icon}
                  label={label}
                  value={isMasked && !isPublic ? maskData() : toText(value)}
                  isLast={label === rows.at(-1)?.label}
                />
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
      <RecheckDialog
        visible={isAsking}
        onClose={() => setIsAsking(false)}
        onVerified={() => {
          // This is the one place that lifts the mask. Closing the dialog in any other way leaves
          // the values hidden.
          setIsMasked(false);
          setIsAsking(false);
        }}
      />
    </PageContainer>
  );
}

/**
 * `flexGrow` stretches the content to the height of the page when there is little of it, so that
 * the notice for an empty list has the full room.
 */
const styles = StyleSheet.create({
  eye: { padding: 8 },
  pressed: { opacity: 0.5 },
  sections: { flexGrow: 1, gap: 24, padding: 16 },
  title: { marginBottom: 8, marginLeft: 4, fontSize: 12, fontWeight: '700', letterSpacing: 0.5, color: greys.label },
  card: {
    paddingVertical: 4,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
    boxShadow: cardShadow,
  },
});

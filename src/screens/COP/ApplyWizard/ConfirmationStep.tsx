/*
 * Last step of the wizard: repeats the car and the plafond in a summary and asks for consent to
 * the terms. The consent is written through change into the application, where missingIn looks for
 * it before the final button is let through.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Card, Icon, Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import { AppExt } from '@/utils/rupiah';
import { FigureCard } from '../FigureCard';
import { look } from '../look';
import { MOCK_COP_ELIGIBILITY } from '../sampleData';
import type { CarStepProps } from './application';
import { SummaryRow } from './SummaryRow';

/**
 * The document row can be a fixed text, since step 3 is not passed until both brochure and licence
 * are marked. The whole card is the press target, and a press sends the opposite of the value just
 * drawn. The consent sits in the wizard's state, so it is kept when the user goes back a step.
 */
export const ConfirmationStep = ({ application: { acceptsTerms }, change, car }: CarStepProps) => (
  <>
    <FigureCard title="Ringkasan Pengajuan">
      <SummaryRow label="Kendaraan" value={car.name} />
      <SummaryRow label="Plafond" value={AppExt.toRupiah(MOCK_COP_ELIGIBILITY.plafond, 'Rp')} />
      <SummaryRow label="Cicilan" value="Tanggungan perusahaan" />
      <SummaryRow label="Dokumen" value="Lengkap ✓" valueColor={look.good} />
    </FigureCard>
    <Pressable role="checkbox" aria-checked={acceptsTerms} onPress={() => change({ acceptsTerms: !acceptsTerms })}>
      {({ pressed }) => (
        <Card style={[styles.terms, pressed && styles.pressed]}>
          <Icon
            name={acceptsTerms ? 'checkbox-marked' : 'checkbox-blank-outline'}
            size={26}
            color={acceptsTerms ? look.blue : greys.hint}
          />
          <View style={styles.texts}>
            <Text style={styles.consent}>Saya menyetujui Syarat & Ketentuan</Text>
            <Text style={styles.link}>COP · Baca S&K</Text>
          </View>
        </Card>
      )}
    </Pressable>
  </>
);

/**
 * The texts take the width that the icon leaves, so a long line wraps beside the box.
 */
const styles = StyleSheet.create({
  terms: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.7 },
  texts: { flex: 1, gap: 2 },
  consent: { fontSize: 14, fontWeight: '500', color: greys.title },
  link: { fontSize: 13, fontWeight: '600', color: look.blue },
});

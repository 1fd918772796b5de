/*
 * Third step of the wizard: lists three documents, each tied to its own flag in the application,
 * which a press flips through change.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/kit';
import { greys } from '@/theme/greys';
import type { StepProps } from './application';
import { DocRow } from './DocRow';

/**
 * The two starred rows match the two flags that missingIn asks for at step 3. The identity card is
 * left out of that check, so the wizard goes on with it unmarked.
 */
export const DocumentStep = ({ application: { hasBrochure, hasLicence, hasIdentityCard }, change }: StepProps) => (
  <>
    <Text role="heading" aria-level={2} style={styles.heading}>
      Unggah berkas pendukung
    </Text>
    <DocRow
      label="Brosur Kendaraan"
      required
      uploaded={hasBrochure}
      onToggle={() => change({ hasBrochure: !hasBrochure })}
    />
    <DocRow label="SIM" required uploaded={hasLicence} onToggle={() => change({ hasLicence: !hasLicence })} />
    <DocRow
      label="KTP (opsional)"
      hint="Ketuk untuk unggah / foto"
      uploaded={hasIdentityCard}
      onToggle={() => change({ hasIdentityCard: !hasIdentityCard })}
    />
    <Text style={styles.note}>Format PDF/JPG/PNG · maks 10 MB</Text>
  </>
);

const styles = StyleSheet.create({
  heading: { fontSize: 16, fontWeight: '700', color: greys.title },
  note: { fontSize: 12, color: greys.muted },
});

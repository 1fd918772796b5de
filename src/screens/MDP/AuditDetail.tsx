/*
 * Lays out one complete audit as a column of sections: the outcome first, then mechanic,
 * performance, remarks, dates and the assessed items. The same audit object flows down to the
 * sections, which only read it; there is no state and no loading here. Gaps in the record are
 * handled where they are drawn: a fact without a value disappears, while a metric keeps its place
 * and shows a dash or whatever its formatter returns. Section and Fact give the parts their common
 * frame and rows.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card, Divider, type GlyphName, InfoRow, SectionHeader, StatusBadge, Text } from '@/components/kit';
import type { MdpAudit } from '@/services/mdp';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { formatLongDate, formatLongDateTime } from '@/utils/date';
import { AuditItemCard } from './AuditItemCard';
import { eligibilityBadge, formatNumber, gradeOf, NO_RATING, periodOf, sectionOf } from './auditTexts';
import { look } from './look';
import { MetricCard } from './MetricCard';
import { StatusFlag } from './StatusFlag';

/**
 * Shared by the sections that need the whole audit; the mechanic's section takes just the employee
 * and the year.
 */
type Props = { audit: MdpAudit };

/**
 * The sections for the mechanic and the items vanish with their headings when there is no employee
 * or no item. The fragment adds no spacing of its own, so the gap between sections has to come
 * from the parent's container. An item's key joins its id and its index, which keeps it unique
 * when ids are missing or repeated.
 */
export const AuditDetail = ({ audit }: Props) => (
  <>
    <Outcome audit={audit} />
    {audit.employee && <Mechanic employee={audit.employee} auditYear={audit.auditYear} />}
    <Performance audit={audit} />
    <Remarks audit={audit} />
    <Record audit={audit} />
    {audit.items.length > 0 && (
      <Section title={`Item Kompetensi (${audit.items.length})`}>
        {audit.items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an item's id may be missing
          <AuditItemCard key={`${item.id} ${index}`} item={item} index={index} />
        ))}
      </Section>
    )}
  </>
);

/**
 * The rating box grows from 88 by 88 with its text, but to no more than 45% of the card, so a long
 * rating leaves room for the badge and the dates.
 */
function Outcome({ audit }: Props) {
  // Empty when no period is known; the line is then dropped, so that the column's gap does not
  // open around an empty text.
  const period = periodOf(audit);
  return (
    <Card style={styles.hero}>
      <View style={styles.rating}>
        <Text maxFontSizeMultiplier={1.2} style={styles.ratingLabel}>
          RATING
        </Text>
        <Text maxFontSizeMultiplier={1.2} style={styles.ratingValue}>
          {audit.rating || NO_RATING}
        </Text>
      </View>
      <View style={styles.outcome}>
        <StatusBadge {...eligibilityBadge(audit.eligibility)} style={styles.eligibility} />
        {period !== '' && <Text style={styles.strong}>{period}</Text>}
        <Text style={styles.text}>{`Audit: ${formatLongDate(audit.auditDate)}`}</Text>
      </View>
    </Card>
  );
}

/**
 * NonNullable makes the caller check for an employee first, so the section can read its fields
 * without guards.
 */
type MechanicProps = { employee: NonNullable<MdpAudit['employee']>; auditYear: string };

function Mechanic({ employee, auditYear }: MechanicProps) {
  // The texts are compared with an empty string below, so they are expected to be strings and not
  // undefined.
  const { name, nik, currentGrade, gradeStartDate, siteName, section } = employee;
  // gradeStartDate is formatted only when it has a value. An empty one is passed on as it is, and
  // Fact then drops the row instead of showing a formatted nothing.
  return (
    <Section title="Mekanik">
      <Card>
        <View>
          {name !== '' && <Text style={styles.strong}>{name}</Text>}
          {nik !== '' && <Text style={styles.text}>{`NIK ${nik}`}</Text>}
        </View>
        <Divider />
        <Fact icon="medal-outline" label="Grade Saat Ini" value={gradeOf(currentGrade)} />
        <Fact icon="calendar-start" label="Mulai Grade" value={gradeStartDate && formatLongDate(gradeStartDate)} />
        <Fact icon="map-marker-outline" label="Site" value={siteName} />
        <Fact icon="domain" label="Section" value={sectionOf(section)} />
        <Fact icon="calendar-blank-outline" label="Audit Year" value={auditYear} />
      </Card>
    </Section>
  );
}

/**
 * The six metrics stay in place whatever is known, so the grid keeps its shape from one audit to
 * the next. Length of service is worded here: 14 months give "14 bln", while 0 or a missing value
 * gives "-".
 */
const Performance = ({ audit }: Props) => (
  <Section title="Performa Periode Ini">
    <View style={styles.metrics}>
      <MetricCard icon="percent" label="ATR" value={formatNumber(audit.atrPercentage, '%', 1)} />
      <MetricCard icon="counter" label="TAR" value={formatNumber(audit.tarCount)} />
      <MetricCard icon="clock-time-four-outline" label="DAR (jam)" value={formatNumber(audit.darHours)} />
      <MetricCard icon="star-outline" label="MPR" value={formatNumber(audit.mprAverage, '', 1)} />
      <MetricCard
        icon="briefcase-clock-outline"
        label="Masa Kerja"
        value={audit.masaKerjaMonths ? `${audit.masaKerjaMonths} bln` : '-'}
      />
      <MetricCard icon="briefcase-check-outline" label="Job Exp" value={formatNumber(audit.jobExperienceCount)} />
    </View>
  </Section>
);

/**
 * StatusFlag is given what counts as good, so hasSP is turned round: true becomes passed false
 * with the label "Ya", and false becomes passed true with "Tidak". Undefined has to be kept apart,
 * because !undefined is true and would report an unknown state as a good one. The divider goes
 * with the notes, so that no line is left at the card's end without them.
 */
const Remarks = ({ audit: { hasSP, trainingMluPassed, notes } }: Props) => (
  <Section title="Status & Catatan">
    <Card>
      <View style={styles.flag}>
        <Text style={styles.text}>Memiliki SP</Text>
        <StatusFlag passed={hasSP === undefined ? undefined : !hasSP} trueLabel="Tidak" falseLabel="Ya" />
      </View>
      <View style={styles.flag}>
        <Text style={styles.text}>Training MLU</Text>
        <StatusFlag passed={trainingMluPassed} trueLabel="Lulus" falseLabel="Belum" />
      </View>
      {notes !== '' && (
        <>
          <Divider />
          <View>
            <Text style={styles.notesLabel}>CATATAN AUDITOR</Text>
            <Text style={styles.text}>{notes}</Text>
          </View>
        </>
      )}
    </Card>
  </Section>
);

/**
 * An auditorName on the audit itself wins; if it is empty, the name in the auditor object is used,
 * and if that is empty too the row is dropped.
 */
function Record({ audit }: Props) {
  const { scheduledDate, auditDate, auditorName, auditor, createdAt, updatedAt } = audit;
  // A record never changed since its creation carries the same two times. The empty string then
  // removes the "Diperbarui" row, which would only repeat the one above it.
  const changedAt = updatedAt === createdAt ? '' : updatedAt;
  // The last two times are formatted only if present, so their rows can drop out. The first two
  // dates go through formatLongDate regardless, and its result decides whether they show.
  return (
    <Section title="Informasi Audit">
      <Card>
        <Fact icon="calendar-check" label="Tanggal Terjadwal" value={formatLongDate(scheduledDate)} />
        <Fact icon="calendar-clock" label="Tanggal Audit" value={formatLongDate(auditDate)} />
        <Fact icon="account-tie-outline" label="Auditor" value={auditorName || auditor.name} />
        <Fact icon="clock-outline" label="Dibuat" value={createdAt && formatLongDateTime(createdAt)} />
        <Fact icon="clock-edit-outline" label="Diperbarui" value={changedAt && formatLongDateTime(changedAt)} />
      </Card>
    </Section>
  );
}

/** Nothing is said of what is not known. */
const Fact = (props: { icon: GlyphName; label: string; value: string }) =>
  props.value ? <InfoRow {...props} iconColor={look.blue} /> : null;

/**
 * The header's own bottom margin is set to 0 through styles.header, so the section's gap of 12
 * alone sets the distance to the content.
 */
const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.section}>
    <SectionHeader title={title} indicatorColor={look.blue} containerStyle={styles.header} titleStyle={styles.title} />
    {children}
  </View>
);

/**
 * The eligibility badge is aligned to the start so that it hugs its text instead of stretching
 * over the column, and its maxWidth keeps a long label inside.
 */
const styles = StyleSheet.create({
  hero: { flexDirection: 'row', alignItems: 'center' },
  rating: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 88,
    minHeight: 88,
    maxWidth: '45%',
    padding: 8,
    borderRadius: 14,
    backgroundColor: look.blue,
  },
  ratingLabel: { fontSize: 11, fontWeight: '600', letterSpacing: 0.6, color: '#BFDBFE' },
  ratingValue: { fontSize: 28, lineHeight: 36, fontWeight: '700', textAlign: 'center', color: colors.white },
  outcome: { flex: 1, gap: 6 },
  eligibility: { alignSelf: 'flex-start', maxWidth: '100%' },
  strong: { fontSize: 15, lineHeight: 21, fontWeight: '700', color: greys.title },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: greys.text },
  section: { gap: 12 },
  header: { marginBottom: 0 },
  title: { fontSize: 13, textTransform: 'uppercase' },
  metrics: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  flag: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  notesLabel: { fontSize: 11, letterSpacing: 0.4, color: greys.muted },
});

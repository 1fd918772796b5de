/*
 * Shows one report with a three-way choice below it. The card keeps no state: the status comes in
 * as a prop, is turned into a segment's index, and a tapped segment goes back out as a decision
 * with the report's id. The choice lies outside the pressable part, so that answering does not
 * open the detail.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SegmentedControl, Text } from '@/components/kit';
import type { TarDecision, TarListItem } from '@/services/approval/technicalReports';
import { cardShadow } from '@/theme/cardShadow';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { greys } from '@/theme/greys';
import { orDash } from '@/utils/reply';

/**
 * The order is that of the segments, and both directions of the lookup depend on it. The const
 * assertion keeps each status a literal, as a TarDecision needs.
 */
const answers = [
  { status: 'POSTPONED', text: 'Ditunda', color: '#03C502' },
  { status: 'YES', text: 'Ya', color: '#615DEC' },
  { status: 'NO', text: 'Tidak', color: '#F93333' },
] as const;
/**
 * Made once, so each render hands the control the same array.
 */
const answerTexts = answers.map(({ text }) => text);

type Props = {
  report: TarListItem;
  /**
   * If missing, it counts as POSTPONED, the same default that the page sends.
   */
  status?: TarDecision['status'];
  /**
   * Gets the id along with the status, so one function can serve all cards. A new function on each
   * render would defeat the memo below.
   */
  onChoose: (decision: TarDecision) => void;
  onOpen: (report: TarListItem) => void;
};

/** A report, which opens its detail, and the choice what becomes of it. */
export const TarCard = memo(({ report, status = 'POSTPONED', onChoose, onOpen }: Props) => {
  // 'YES' gives 1 and with it the color '#615DEC'. An unknown status gives -1, and then the active
  // color is undefined.
  const chosen = answers.findIndex((answer) => answer.status === status);
  // Position 2 reports NO. A position outside the list reports nothing.
  function choose(position: number) {
    const answer = answers[position];
    if (answer) onChoose({ id: report.id, status: answer.status });
  }
  return (
    <View style={styles.card}>
      <Pressable
        role="button"
        hitSlop={{ top: 16, left: 16, right: 16 }} // as far as the card's edge
        onPress={() => onOpen(report)}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <View style={styles.header}>
          <Text style={styles.number}>{orDash(report.tarNumber)}</Text>
          <Text style={styles.unit}>{orDash(report.codeNumber)}</Text>
        </View>
        <View style={styles.values}>
          <Value name="Model Unit" value={report.model} />
          <Value name="Status" value={report.statusProblem} isAlarming />
          <Value name="Mechanic" value={report.mechanic} />
          <Value name="NRP Mechanic" value={report.created_by} />
        </View>
      </Pressable>
      <SegmentedControl
        label="Disetujui : "
        labelStyle={styles.question}
        options={answerTexts}
        selectedIndex={chosen}
        onValueChange={choose}
        activeColor={answers[chosen]?.color}
        textColor="#aaa"
        borderColor={greys.line}
      />
    </View>
  );
});

/**
 * One cell of the two-column grid. The value may be of any type, since orDash makes the text of
 * it.
 */
const Value = ({ name, value, isAlarming }: { name: string; value: unknown; isAlarming?: boolean }) => (
  <View style={styles.value}>
    <Text style={styles.name}>{name}</Text>
    <Text maxFontSizeMultiplier={columnFontLimit} style={[styles.text, isAlarming && styles.alarming]}>
      {orDash(value)}
    </Text>
  </View>
);

/**
 * Two values of 50% fill a row exactly. Their spacing is therefore a padding inside the cell: a
 * column gap would push the second one onto the next row.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: colors.white, boxShadow: cardShadow },
  pressed: { opacity: 0.6 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: greys.line,
  },
  number: { flexShrink: 1, minWidth: 0, fontSize: 15, fontWeight: '700', color: greys.title },
  unit: {
    maxWidth: '50%',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 8,
    fontSize: 13,
    fontWeight: '600',
    color: '#AD1457',
    backgroundColor: '#FCE4EC',
  },
  values: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10, paddingTop: 12 },
  value: { width: '50%', paddingRight: 8 },
  name: { fontSize: 12, color: greys.label },
  text: { fontSize: 14, fontWeight: '500', color: greys.title },
  alarming: { color: '#D32F2F' },
  question: { fontSize: 13, color: greys.text },
});

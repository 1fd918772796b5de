/*
 * Shows what `bill.read` made of an answer: its facts, a total where there is one, and the
 * biller's further text. The outer view is there even without details, so the page's ref for
 * scrolling and the live region exist before the first answer arrives.
 */
import type { ComponentRef, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider, FigureRow } from '@/components/kit';
import { FactCard } from '../../FactCard';
import { InquiryExtraInfo } from '../../inquiryDetails/InquiryExtraInfo';
import { look } from '../../look';
import { type Details, rupiah } from './bill';

type Props = { ref: Ref<ComponentRef<typeof View>>; details?: Details };

/** Whose bill it is, and how much there is to pay. Empty until then: what comes into it is read out. */
export const DetailCards = ({ ref, details }: Props) => (
  <View ref={ref} aria-live="polite" style={styles.cards}>
    {details && <Cards {...details} />}
  </View>
);

/**
 * The check is on the total as an object, not on its amount, so a total of 0 still gets its row.
 */
const Cards = ({ title, facts, total, desc }: Details) => (
  <>
    <FactCard title={title} facts={facts}>
      {total && (
        <>
          <Divider />
          <FigureRow
            label={total.label}
            value={rupiah(total.amount)}
            labelStyle={styles.label}
            valueStyle={styles.amount}
          />
        </>
      )}
    </FactCard>
    <InquiryExtraInfo desc={desc} />
  </>
);

const styles = StyleSheet.create({
  cards: { gap: 16 },
  label: { fontSize: 15, fontWeight: '700', color: '#1A1A1A' },
  amount: { fontSize: 18, fontWeight: '700', color: look.deep },
});

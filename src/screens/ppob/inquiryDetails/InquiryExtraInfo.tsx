import { Divider, FigureRow } from '@/components/kit';
import { FactCard } from '../FactCard';
import { BillsSubsection } from './BillsSubsection';
import { extractBillItems, formatDescValue, humanizeKey, maybeParseJson, presentFields } from './formatDescValue';

type Props = {
  /** Names and values, as the biller has sent them. */
  desc?: unknown;
  title?: string;
};

/** What a biller tells beyond the fields that all have; nothing where it tells nothing. */
export function InquiryExtraInfo({ desc, title = 'Informasi Tambahan' }: Props) {
  const fields = presentFields(desc);
  if (!fields.length) return null;
  return (
    <FactCard title={title}>
      <Divider />
      {fields.map(([key, sent]) => {
        const value = maybeParseJson(sent);
        const label = humanizeKey(key);
        const items = extractBillItems(value);
        if (items) return <BillsSubsection key={key} label={label} items={items} />;
        return <FigureRow key={key} label={label} value={formatDescValue(value, key)} />;
      })}
    </FactCard>
  );
}

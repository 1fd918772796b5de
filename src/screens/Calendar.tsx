import { useState } from 'react';
import { nextSevenDays, RangePage } from '@/components/kit';

/** Shows how far two days lie apart. It keeps nothing. */
export default function Calendar() {
  const [range, setRange] = useState(nextSevenDays);
  return <RangePage title="Calendar" dateValue={range} setDateValue={setRange} />;
}

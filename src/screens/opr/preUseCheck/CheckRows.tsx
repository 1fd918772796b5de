import { type ComponentType, useDeferredValue } from 'react';
import type { CheckRow } from './answers';
import type { CheckRowProps } from './CheckMarks';

type Props = Omit<CheckRowProps, 'item' | 'index'> & { rows: CheckRow[]; Row: ComponentType<CheckRowProps> };

/** The rows of a form lie in a page that scrolls as a whole. A long form is drawn bit by bit, so that the page stays quick. */
export function CheckRows({ rows, Row, ...answers }: Props) {
  const count = useDeferredValue(rows.length, 0);
  return rows.slice(0, count).map((item, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a form never move
    <Row key={index} item={item} index={index} {...answers} />
  ));
}

import { type ComponentType, useDeferredValue } from 'react';
import type { CheckRow, Entry } from './answers';
import type { CheckRowProps } from './CheckMarks';
import type { Need } from './Needed';

type Props = Pick<CheckRowProps, 'onSetDamage' | 'onShowRemarkDialog'> & {
  rows: CheckRow[];
  needs: (entry: Entry) => Need;
  Row: ComponentType<CheckRowProps>;
};

/** The rows of a form lie in a page that scrolls as a whole. A long form is drawn bit by bit, so that the page stays quick. */
export function CheckRows({ rows, needs, Row, ...answers }: Props) {
  const count = useDeferredValue(rows.length, 0);
  return rows.slice(0, count).map((item, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a form never move
    <Row key={index} item={item} index={index} {...needs(index)} {...answers} />
  ));
}

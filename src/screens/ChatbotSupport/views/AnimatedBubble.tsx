import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import { Rising } from './Rising';

type Props = {
  msgId: string;
  /** The messages that have been shown, for all bubbles of the page. */
  seenRef: RefObject<Set<string>>;
  children: ReactNode;
};

/** A message enters once, however often the list draws its row anew. */
export function AnimatedBubble({ msgId, seenRef, children }: Props) {
  const [isNew] = useState(() => !seenRef.current.has(msgId));
  useEffect(() => {
    seenRef.current.add(msgId);
  }, [msgId, seenRef]);
  return isNew ? <Rising duration={250}>{children}</Rising> : children;
}

import { useState } from 'react';

/**
 * What a dialog or a sheet draws: while it closes, what it held when it was open last. So a page keeps what it has opened, and
 * nothing once that is closed.
 */
export function useLastOpen<Props extends { visible: boolean }>(props: Props) {
  const [last, setLast] = useState(props);
  if (props.visible && last !== props) setLast(props);
  return props.visible ? props : last;
}

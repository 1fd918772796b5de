import { type MouseEvent, type SyntheticEvent, type TouchEvent, useRef } from 'react';
import { ActivityIndicator, type RefreshControlProps, View } from 'react-native';
import { colors as palette } from '@/theme/colors';

const DISTANCE = 80;

/** Whether something between the touched element and the scrolled one has left its top. */
function isScrolled({ target, currentTarget }: SyntheticEvent) {
  for (
    let element = target as HTMLElement | null;
    element && element !== currentTarget;
    element = element.parentElement
  )
    if (element.scrollTop > 0) return true;
  return false;
}

/** A drag down from the top refreshes. The toolkit hands the scrolled content over as `children`. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  colors = [palette.primary],
  style,
  children,
}: RefreshControlProps) {
  const from = useRef<number | null>(null);
  const start = (event: SyntheticEvent, y = 0) => {
    from.current = enabled && !refreshing && !isScrolled(event) ? y : null;
  };
  const end = (y = 0) => {
    if (from.current !== null && y - from.current >= DISTANCE) onRefresh?.();
    from.current = null;
  };
  const drag: object = {
    onMouseDown: (event: MouseEvent) => start(event, event.clientY),
    onMouseUp: (event: MouseEvent) => end(event.clientY),
    onTouchStart: (event: TouchEvent) => start(event, event.touches[0]?.clientY),
    onTouchEnd: (event: TouchEvent) => end(event.changedTouches[0]?.clientY),
  };
  return (
    <View style={style} {...drag}>
      {refreshing && <ActivityIndicator color={colors[0]} accessibilityLabel="Memuat" />}
      {children}
    </View>
  );
}

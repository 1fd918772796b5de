import { useWindowDimensions } from 'react-native';

/** What the parts of a card are measured by. On a phone, some reach over its sides: nothing shows where it ends. */
export function useCardSize() {
  const { width: window } = useWindowDimensions();
  const room = window > 1000 ? 450 : window; // wide windows hold several side by side
  const width = room * 0.85;
  return { width, rowWidth: Math.min(width * 0.8 + 90, room - 20), trendRoom: Math.min(380, room) };
}

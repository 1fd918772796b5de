import { StyleSheet } from 'react-native';
import { palette } from './palette';

const floating = {
  position: 'absolute',
  backgroundColor: palette.white,
  boxShadow: '0 4px 16px rgba(0, 0, 0, 0.12)',
} as const;

/** What the page and its views have in common. Its layers lie over each other by their `zIndex`. */
export const s = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.ground },
  conversation: { paddingHorizontal: 24 },
  titleBar: {
    position: 'absolute',
    right: 82,
    left: 82,
    zIndex: 9,
    alignItems: 'center',
    justifyContent: 'center',
    height: 52,
    pointerEvents: 'none',
  },
  /** No line of the conversation shows through the title. The shadow softens the edge at which they vanish. */
  titleGround: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 5,
    backgroundColor: palette.ground,
    boxShadow: `0 4px 8px ${palette.ground}`,
    pointerEvents: 'none',
  },
  title: { fontSize: 17, fontWeight: '600', textAlign: 'center', color: palette.text },
  floating,
  floatingButton: {
    ...floating,
    zIndex: 11,
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 52,
    borderRadius: 26,
  },
  closeButton: { left: 20 },
  newChatButton: { right: 20 },
  pressed: { opacity: 0.7 },
});

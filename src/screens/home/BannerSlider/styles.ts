import { Dimensions, StyleSheet } from 'react-native';

/** Read once: later changes of the window are not followed. */
const { width, height } = Dimensions.get('window');
export const SCREEN_WIDTH = width;
export const BANNER_HEIGHT = height * 0.45;

const overlay = { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' } as const;

export const styles = StyleSheet.create({
  container: { height: BANNER_HEIGHT, overflow: 'hidden' },
  slide: { width: SCREEN_WIDTH, height: BANNER_HEIGHT },
  /** The mark fills the middle of its picture, and is 100 wide. */
  watermark: { position: 'absolute', alignSelf: 'center', width: 280, height: BANNER_HEIGHT, opacity: 0.075 },
  topOverlay: { ...overlay, top: 0, height: BANNER_HEIGHT * 0.15 },
  /** One further down: where pixels are fractions of a unit, a line of the picture would stay. */
  bottomOverlay: { ...overlay, bottom: -1, height: BANNER_HEIGHT * 0.2 },
  leftRightOverlay: { ...overlay, top: 0, height: BANNER_HEIGHT },
  statusBarOverlay: { ...overlay, top: 0, height: 50 },
  pagination: {
    position: 'absolute',
    bottom: 76,
    zIndex: 1, // above the overlays
    flexDirection: 'row',
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
  dot: { width: 6, height: 6, marginHorizontal: 3, borderRadius: 3, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  activeDot: { width: 20, backgroundColor: '#FFFFFF' },
});

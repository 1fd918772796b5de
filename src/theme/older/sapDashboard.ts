import { tailwindColors as base } from '@/theme/tailwindColors';

/** The sizes of the safety dashboards. */
export const SapDashboardTokens = {
  fontSize: { ultraSmall: 4, extraSmall: 8, small: 10, medium: 13, large: 16, extraLarge: 18, ultraLarge: 20 },
  spacing: { extraSmall: 4, small: 8, medium: 12, large: 16, extraLarge: 24, ultraLarge: 32 },
  icon: { small: 12, medium: 16, large: 24, extraLarge: 32, ultraLarge: 40 },
  borderRadius: { small: 4, medium: 8, large: 16, extraLarge: 32, circle: 1000 },
  fontWeight: { light: '200', regular: '400', medium: '500', lightBold: '600', bold: '700', extraBold: '800' },
  ios: { statusBarHeight: 50, bottomBar: 32 },
} as const;

/** Their colours, by what they are for. */
export const SapDashboardPalette = {
  button: { primary: base.blue500, pressed: base.blue700, danger: base.red600, disabled: base.grey300 },
  text: { title: base.grey900, body: base.grey700, hint: base.grey400, link: base.blue600 },
  input: { background: base.grey50, placeholder: base.grey500, error: base.red500 },
  backgroundColor: { page: base.grey100, notice: base.blue50, warning: base.yellow50 },
  card: { background: base.white, good: base.green100, bad: base.red100 },
  border: { line: base.grey200, focus: base.blue400, error: base.red300 },
} as const;

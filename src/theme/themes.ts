/*
 * Derives the themes from one material base, each replacing a few colours and, in two of them, the
 * roundness.
 */
import { colors } from './colors';
import { tailwindColors } from './tailwindColors';

/** The default light theme of material design, from which the older components take what their callers leave open. */
export const materialTheme = {
  dark: false,
  roundness: 4,
  animation: { scale: 1 },
  colors: {
    primary: '#6200ee',
    accent: '#03dac4',
    background: '#f6f6f6',
    surface: '#ffffff',
    error: '#B00020',
    text: '#000000',
    disabled: 'rgba(0, 0, 0, 0.26)',
    placeholder: 'rgba(0, 0, 0, 0.54)',
    backdrop: 'rgba(0, 0, 0, 0.5)',
  },
};

/**
 * Spreading is shallow: `colors` replaces the whole nested object, so the base colours are spread
 * in again, or `error`, `disabled` and others would be lost.
 */
export const paperTheme = {
  ...materialTheme,
  roundness: 2,
  colors: { ...materialTheme.colors, primary: tailwindColors.yellow100, accent: '#f1c40f' },
};

/**
 * Sets no roundness, so it keeps the base's 4.
 */
export const DefaultTheme = {
  ...materialTheme,
  dark: true,
  colors: {
    ...materialTheme.colors,
    primary: tailwindColors.red500,
    accent: tailwindColors.gray[900],
    background: colors.white,
    surface: colors.white,
    text: colors.black,
  },
};

export const darkTheme = {
  ...materialTheme,
  roundness: 2,
  colors: { ...materialTheme.colors, primary: 'transparent', accent: '#F79F1F', text: tailwindColors.gray[900] },
};

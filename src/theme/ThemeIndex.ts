export { colors } from './colors';
export { fontWeight, styles } from './older/styles';
export { Textinput } from './older/Textinput';
export { tailwindColors } from './tailwindColors';
export { DefaultTheme, darkTheme, paperTheme } from './themes';

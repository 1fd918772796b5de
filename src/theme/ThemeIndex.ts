export { colors } from './colors';
export { fontWeight, styles } from './styles';
export { Textinput } from './Textinput';
export { tailwindColors } from './tailwindColors';
export { DefaultTheme, darkTheme, paperTheme } from './themes';

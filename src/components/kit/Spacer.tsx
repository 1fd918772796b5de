import { View, type ViewStyle } from 'react-native';

/** An empty box. Its properties are its style: `<Spacer height={16} />`. */
export const Spacer = (style: ViewStyle) => <View style={style} />;

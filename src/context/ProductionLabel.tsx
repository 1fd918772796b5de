import { Text } from 'react-native';

/** The amount above a bar of the hourly production, turned upright. */
export const ProductionLabel = ({ prod }: { prod: number }) => (
  <Text
    style={{
      transform: [{ rotate: '270deg' }],
      fontSize: 6,
      marginBottom: 5,
      color: prod === 0 ? 'transparent' : '#7f8fa6',
    }}
  >
    {prod}
  </Text>
);

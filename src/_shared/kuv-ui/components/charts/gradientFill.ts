import type { ViewStyle } from 'react-native';

/** A ground that runs through colours, by default nearly from left to right. */
export function gradientFill(colors: readonly string[] = [], angle = 109): ViewStyle {
  const [first] = colors;
  if (!first) return {};
  return {
    backgroundImage: `linear-gradient(${angle}deg, ${(colors.length > 1 ? colors : [first, first]).join(', ')})`,
  };
}

import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { colors } from '@/_shared/design-system/model/legacyColors';

interface PaginationItemProps {
  /** The page that the dot stands for. */
  index: number;
  /** How many pages there are. */
  length: number;
  /** The scroll position of the carousel, in pages. */
  progressValue: SharedValue<number>;
  isRotate?: boolean;
}

/** A dot that grows while its page comes into view. */
export function PaginationItem({ index, length, progressValue, isRotate = false }: PaginationItemProps) {
  const dot = useAnimatedStyle(() => {
    const position = progressValue.get();
    // In an endless carousel the first page follows the last one.
    const place = index === 0 && position > length - 1 ? length : index;
    const range = [place - 1, place, place + 1];
    const scale = interpolate(position, range, [0.8, 1.4, 0.8], Extrapolation.CLAMP);
    const turn = isRotate ? interpolate(position, range, [0, 0.5, 0], Extrapolation.CLAMP) : 0;
    const isCurrent = Math.round(position) === index;
    return {
      transform: [{ scale }, { rotateZ: `${turn}deg` }],
      width: isCurrent ? 10 : 6,
      borderRadius: isCurrent ? 3 : 100,
      borderWidth: isCurrent ? 0 : 1,
      backgroundColor: isCurrent ? colors.veniceBlu : colors.transparent,
    };
  });
  return <Animated.View style={[styles.dot, dot]} />;
}

const styles = StyleSheet.create({ dot: { height: 6, margin: 2, borderColor: colors.veniceBlu } });

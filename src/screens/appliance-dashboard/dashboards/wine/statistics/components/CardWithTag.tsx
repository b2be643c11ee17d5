/*
 * Puts a StatFigure on a pressable card, with an icon laid over the upper corner. The card takes
 * the press, the test ID and the icon for itself and hands title, value, tag and loading flag on
 * to the figure.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { IconProps } from '@/media/icons/model/IconData';
import { StatFigure } from './StatFigure';
import type { StatsTagProps } from './StatsTag';

interface CardWithTagProps extends Pick<StatsTagProps, 'tag'> {
  title: string;
  value: number;
  Icon: ComponentType<IconProps>;
  isLoading: boolean;
  onPress: () => void;
  testID: string;
}

/** A figure with a link to its details. */
export const CardWithTag = ({ Icon, onPress, testID, ...figure }: CardWithTagProps) => (
  <CardFrame
    onPress={onPress}
    accessibilityLabel={`${figure.title}: ${figure.value}`}
    testID={testID}
    padding={16}
    borderRadius={16}
    style={styles.card}
  >
    <StatFigure {...figure} />
    <View style={styles.icon}>
      <Icon width={28} height={28} color={colors.veniceBlu} />
    </View>
  </CardFrame>
);

/**
 * The icon is taken out of the layout, so it doesn't narrow the figure, and touches pass through
 * it to the card beneath. With 'end' it moves to the left side in right-to-left layouts.
 */
const styles = StyleSheet.create({
  card: { flex: 1 },
  icon: { position: 'absolute', top: 12, end: 12, pointerEvents: 'none' },
});

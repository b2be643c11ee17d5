/*
 * Draws the baskets of a dishwasher as a column of icons, in which the suggested one is ticked and
 * the others are faded. The column is hidden from screen readers, as PlacementCard writes the
 * basket's name above it.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CheckMark } from '@/_shared/kuv-ui/components/scan/CheckMark';
import { LowerBasket, ThirdBasket, UpperBasket } from '@/generated/icons/kitchen';
import { BasketPositions, type BasketPosition } from '../model/dishPlacer';

/**
 * The order is that on the screen, from top to bottom. The third basket is skipped unless hasThird
 * is set, so a suggestion for it needs hasThird to be true.
 */
const icons = [
  [BasketPositions.THIRD, ThirdBasket],
  [BasketPositions.UP, UpperBasket],
  [BasketPositions.DOWN, LowerBasket],
] as const;

/** The dishwasher's baskets, with a tick on the suggested one. */
export const BasketIcons = ({ basket, hasThird }: { basket: BasketPosition; hasThird: boolean }) => (
  <View aria-hidden style={styles.baskets}>
    {icons.map(
      ([position, Icon]) =>
        (hasThird || position !== BasketPositions.THIRD) && (
          <View key={position} style={position !== basket && styles.other}>
            <Icon width={50} height={14} />
            {position === basket && (
              <View style={styles.tick}>
                <CheckMark width={20} height={20} viewBox="0 0 40 40" color={colors.solidWhite} />
              </View>
            )}
          </View>
        ),
    )}
  </View>
);

const styles = StyleSheet.create({
  baskets: { width: 50, gap: 12, paddingTop: 8 },
  other: { opacity: 0.3 },
  tick: { position: 'absolute', top: -10, end: -12, borderRadius: 10, backgroundColor: colors.veniceBlu },
});

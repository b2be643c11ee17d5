import { StyleSheet, View } from 'react-native';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CheckMark } from '@/_shared/kuv-ui/components/scan/CheckMark';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';
import { translate } from '@/app/core/translate';
import { LowerBasket, ThirdBasket, UpperBasket } from '@/generated/icons/kitchen';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { packagedName } from '@/media/pictures/model/contentPicture';
import { basketDrawing } from '../drawings/basketDrawing';
import { basketNames, BasketPositions, type BasketPosition, type Place } from '../model/dishPlacer';
import { isCrockery } from './CrockeryDrawing';

const icons = [
  [BasketPositions.THIRD, ThirdBasket],
  [BasketPositions.UP, UpperBasket],
  [BasketPositions.DOWN, LowerBasket],
] as const;

/** The dishwasher's baskets, with a tick on the suggested one. */
const BasketIcons = ({ basket, hasThird }: { basket: BasketPosition; hasThird: boolean }) => (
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

interface PlacementCardProps extends Place {
  hasThird: boolean;
}

/** A possible position for an item. */
export function PlacementCard({ basket, image = '', hasThird }: PlacementCardProps) {
  if (!basket) return <Picture source={{ uri: image }} height={215} borderRadius={8} />;
  const own = packagedName(image) ?? '';
  return (
    <CardView style={styles.card}>
      <View style={styles.side}>
        <Typography variant="body_md_bold">{translate(`DISH_PLACER.BASKET.${basketNames[basket]}`)}</Typography>
        <BasketIcons basket={basket} hasThird={hasThird} />
      </View>
      <View style={styles.picture}>
        {isCrockery(own) ? (
          <ApplianceDrawing type={undefined} drawing={basketDrawing(basket, own)} size={200} />
        ) : (
          !!image && (
            <Picture source={{ uri: image }} resizeMode="contain" height={200} backgroundColorKey={undefined} />
          )
        )}
      </View>
    </CardView>
  );
}

const styles = StyleSheet.create({
  baskets: { width: 50, gap: 12, paddingTop: 8 },
  other: { opacity: 0.3 },
  tick: { position: 'absolute', top: -10, end: -12, borderRadius: 10, backgroundColor: colors.veniceBlu },
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  side: { width: 100, gap: 8 },
  // The upper part of the drawing is empty, so it's cut off.
  picture: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', maxHeight: 150, overflow: 'hidden' },
});

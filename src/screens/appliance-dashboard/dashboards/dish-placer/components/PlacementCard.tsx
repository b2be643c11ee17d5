/*
 * Shows one suggested place, with the basket's name and icons on one side and the item in its
 * basket on the other. The app's own drawing is preferred if the image's name is one of the
 * crockery names; otherwise the image itself is loaded.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { CardView } from '@/_shared/kuv-ui/components/tiles/CardView';
import { translate } from '@/app/core/translate';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { packagedName } from '@/media/pictures/model/contentPicture';
import { basketDrawing } from '../drawings/basketDrawing';
import { basketNames, type Place } from '../model/dishPlacer';
import { BasketIcons } from './BasketIcons';
import { isCrockery } from './CrockeryDrawing';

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

/**
 * The content is 200 high in a frame of at most 150. As it is aligned to the lower end, the 50
 * that are cut off are at the top.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  side: { width: 100, gap: 8 },
  // The upper part of the drawing is empty, so it's cut off.
  picture: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', maxHeight: 150, overflow: 'hidden' },
});

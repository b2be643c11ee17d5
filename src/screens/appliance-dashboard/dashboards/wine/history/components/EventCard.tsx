/*
 * Draws one event of the history as a card with its date, action, wine and bottle. The texts and
 * the picture come from the activity, while the wine is looked up in the store by `wineId`.
 * Whether it's found there decides if the card can be pressed, has controls and shows the colour
 * of its type. The card opens the wine's page itself, but leaves the rating and the menu to its
 * parent through `onOpen`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Glyph } from '@/_shared/kuv-ui/components/visuals/Glyph';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { useToday } from '@/app/core/useToday';
import type { WineActivity, WineBottle } from '@/services/model/records/wineRecords';
import { WineBottleImage } from '../../components/WineBottleImage';
import { openWine } from '../../list/openWine';
import { getVirtualWineTypeColor } from '../../model/wineColors';
import { getWine } from '../../state/wineSelectors';
import { getActionIcon, getActionText, getFormattedDate } from '../model/eventTexts';

/** A wine in the history, and the drawer that is open for it. */
export interface HistoryErrand {
  /**
   * The wine as it was when the button was pressed. The drawers look up its present state by the
   * id.
   */
  wine: WineBottle;
  drawer: 'menu' | 'rating';
}

interface EventCardProps {
  activity: WineActivity;
  /**
   * Called while rendering. As the card is memoised, a change of the wishlist alone reaches it
   * only if this is a new function.
   */
  isOnWishlist: (wine: WineBottle) => boolean;
  /**
   * Should keep its identity between renders, as a state setter does; a new function each time
   * would make every card render again.
   */
  onOpen: (errand: HistoryErrand) => void;
}

/** How far the bottle extends beyond the card's edge. The list has a margin of this size. */
export const BOTTLE_OVERHANG = 32;

/** An entry of the history. If its wine isn't in the list any more, it's read-only. */
export const EventCard = memo(function EventCard({ activity, isOnWishlist, onOpen }: EventCardProps) {
  // These values belong to the event, so the card can still name and picture a wine that has left
  // the list.
  const { wineId, typeActivity, createdAt, name, wineYard, year, image, type } = activity;
  const wine = useAppSelector((state) => getWine(state, wineId));
  // The text depends on the current day as well: an entry of 3 February reads 'Yesterday' on the
  // 4th and '03.02.2026' on the 5th.
  const date = getFormattedDate(createdAt, useToday());
  // A rating of 0 counts as none, just like a missing one, so the button then invites the person
  // to rate. With a rating of 4 it shows the stars instead; `stars` is formatted as text, while
  // `count` stays a number.
  const rating = wine?.userRating
    ? translate('WC.WINE_HISTORY.RATED', { stars: numberText(wine.userRating), count: wine.userRating })
    : translate('WC.EDIT_BOTTLE_RATING.RATE_WINE');

  // The pressable has no text inside it, so its label is put together from the date, the action
  // and the name. In the line below the name, `filter(Boolean)` drops a missing part along with
  // its comma: without a year, only the `wineYard` is shown. The circle turns grey if the wine
  // isn't in the list any more.
  return (
    <View style={styles.card} testID={`event-${activity.id}`}>
      {/* Rendered behind all other elements, so that the whole card can be pressed. */}
      <CustomPressable
        accessibilityLabel={[date, getActionText(typeActivity), name].join(', ')}
        onPress={() => wine && openWine(wine)}
        isDisabled={!wine}
        style={styles.target}
      />
      <View style={styles.bottle}>
        <View style={[styles.circle, { backgroundColor: wine ? getVirtualWineTypeColor(type) : colors.alto }]} />
        <WineBottleImage image={image} type={type} height={135} />
      </View>
      <View style={styles.top}>
        <Glyph name={getActionIcon(typeActivity)} style={styles.icon} />
        <Typography variant="body_sm_bold" color={colors.veniceBlu}>
          {date}
        </Typography>
        <Typography variant="body_sm_bold" color={colors.veniceBlu} style={styles.action}>
          {getActionText(typeActivity)}
        </Typography>
        {wine && isOnWishlist(wine) && (
          <IconMonochrome name="icon.common.favorite-fill" size="sm" color={colors.veniceBlu} />
        )}
      </View>
      <View style={styles.column}>
        <View style={styles.texts}>
          <Typography variant="body_md_bold" numberOfLines={2}>
            {name}
          </Typography>
          <Typography variant="body_sm_regular" color={colors.doveGrey} numberOfLines={1}>
            {[wineYard, year].filter(Boolean).join(', ')}
          </Typography>
        </View>
        {wine && (
          <View style={styles.controls}>
            <ActionButton
              label={rating}
              size="sm"
              variant="secondary"
              onPress={() => onOpen({ wine, drawer: 'rating' })}
            />
            <IconButton
              iconMonochromeName="icon.cross.more"
              accessibilityLabel={translate('WC.WINE_LIST.MORE_OF', { name })}
              size="sm"
              onPress={() => onOpen({ wine, drawer: 'menu' })}
            />
          </View>
        )}
      </View>
    </View>
  );
});

/**
 * The pressable fills the card and lies under the other elements, so these must let touches
 * through. Texts and pictures use 'none'; `column` and `controls` use 'box-none', which ignores
 * touches on the container but keeps its buttons working. Without this, a press on the name
 * wouldn't open the wine. The bottle's box is 100 wide and shifted by 32, so 68 of it lie over the
 * card, and the column's width of 62% keeps the texts mostly clear of it.
 */
const styles = StyleSheet.create({
  card: { minHeight: 178, padding: 12, borderRadius: 8, backgroundColor: colors.solidWhite },
  target: { ...StyleSheet.absoluteFill, borderRadius: 8 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 24, pointerEvents: 'none' },
  icon: { fontSize: 30, color: colors.veniceBlu },
  action: { textTransform: 'lowercase' },
  column: { flexGrow: 1, width: '62%', justifyContent: 'space-between', pointerEvents: 'box-none' },
  texts: { minHeight: 66, gap: 2, marginTop: 8, pointerEvents: 'none' },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 8, pointerEvents: 'box-none' },
  bottle: {
    position: 'absolute',
    end: -BOTTLE_OVERHANG,
    bottom: 8,
    alignItems: 'center',
    justifyContent: 'flex-end',
    width: 100,
    height: 140,
    pointerEvents: 'none',
  },
  // Pale, for contrast with a bottle of the same colour.
  circle: { position: 'absolute', bottom: 0, width: 100, height: 100, borderRadius: 50, opacity: 0.35 },
});

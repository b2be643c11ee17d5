/*
 * Shows a wine as a card that is pressable as a whole and can still hold controls of its own. The
 * press target fills the card behind the content, the picture and texts let touches through to it,
 * and only the children take their own. The texts come from the wine, except for the country's
 * name, which is looked up in the static data of the store. The rating and its label appear
 * together, or not at all if the rating is 0.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { fixedText } from '@/app/core/units';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { getVirtualWineTypeColor } from '../model/wineColors';
import { getCountryName, getWinePrice } from '../model/wineTexts';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { CountryFlag } from './CountryFlag';
import { Star } from './Star';
import { WineBottleImage } from './WineBottleImage';

interface WineRowProps {
  /**
   * The row is memoized and compares its props by identity, so a changed wine has to be a new
   * object to be drawn again.
   */
  wine: WineBottle;
  /**
   * If undefined, the press target is disabled, while the children keep working. A function that
   * is created anew for each render of the list makes the memoization useless.
   */
  onPress: (() => void) | undefined;
  /** Controls below the texts, which have their own press handlers. */
  children?: ReactNode;
  /**
   * Set on the card, not on the press target inside it.
   */
  testID?: string;
}

/** A wine in a list. */
export const WineRow = memo(function WineRow({ wine, onPress, children, testID }: WineRowProps) {
  const { name, wineYard, year, price, country, favourite, rating } = wine;
  // Read from the store here, so that the row is drawn again when the countries arrive, even
  // though its props are the same. The row doesn't request them itself.
  const countryName = getCountryName(useAppSelector(wineCellarSlice.selectors.getStaticData).countryOrigin, country);
  /** By the users of the rating service. */
  const isRated = rating > 0;
  const isLargeText = useIsLargeText();
  // For the two lines below the name. With large text their items may wrap onto further lines
  // instead of being squeezed into one.
  const line = [styles.row, isLargeText && styles.wrapping];
  return (
    <View style={styles.card} testID={testID}>
      {/* Rendered behind all other elements, so that the whole card can be pressed. */}
      <CustomPressable
        accessibilityLabel={[name, year, countryName].filter(Boolean).join(', ')}
        onPress={() => onPress?.()}
        isDisabled={!onPress}
        style={styles.target}
      />
      <View style={[styles.passive, styles.bottle]}>
        <View style={[styles.circle, { backgroundColor: getVirtualWineTypeColor(wine.type) }]} />
        <WineBottleImage image={wine.image} type={wine.type} height={112} />
      </View>
      <View style={styles.column}>
        <View style={[styles.passive, styles.texts]}>
          <View style={styles.row}>
            <Typography variant="body_md_bold" numberOfLines={2} style={styles.name}>
              {name}
            </Typography>
            {favourite && <IconMonochrome name="icon.common.favorite-fill" size="sm" color={colors.veniceBlu} />}
          </View>
          <View style={line}>
            <Typography
              variant="body_sm_regular"
              numberOfLines={isLargeText ? 2 : 1}
              color={colors.doveGrey}
              style={!isLargeText && styles.name}
            >
              {[year, wineYard].filter(Boolean).join(' · ')}
            </Typography>
            {isRated && (
              <Typography variant="body_xs_regular" color={colors.doveGrey} style={styles.ratingLabel}>
                {translate('WC.EDIT_BOTTLE_RATING.STORE_RATING')}
              </Typography>
            )}
          </View>
          <View style={line}>
            <CountryFlag country={country} />
            <Typography variant="body_sm_regular" numberOfLines={1} style={styles.country}>
              {countryName}
            </Typography>
            <Typography variant="body_sm_bold">{getWinePrice(price)}</Typography>
            {isRated && (
              <View style={styles.rating}>
                <Typography variant="body_sm_bold">{fixedText(rating, 1)}</Typography>
                <Star n={1} filled size={24} color={colors.mexicanRed} />
              </View>
            )}
          </View>
        </View>
        {children}
      </View>
    </View>
  );
});

/**
 * The sizes depend on each other: the minimum height of 144 is the bottle's box of 120 plus twice
 * the padding of 12. The picture is 112 high and stands at the bottom of that box, so the top 8
 * points of the circle stay visible above it. `passive` passes all touches on to the target
 * behind, whereas `box-none` on the column does so only for the column itself and leaves its
 * children pressable. The negative margin lets the star of 24 take up only 20 in its line.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    minHeight: 144,
    padding: 12,
    borderRadius: 16,
    backgroundColor: colors.solidWhite,
  },
  target: { ...StyleSheet.absoluteFill, borderRadius: 16 },
  bottle: { alignItems: 'center', justifyContent: 'flex-end', width: 60, height: 120 },
  // Pale, for contrast with a bottle of the same colour.
  circle: { position: 'absolute', top: 0, width: 60, height: 60, borderRadius: 30, opacity: 0.35 },
  passive: { pointerEvents: 'none' },
  column: { flex: 1, justifyContent: 'space-between', gap: 8, pointerEvents: 'box-none' },
  texts: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wrapping: { flexWrap: 'wrap', rowGap: 0 },
  name: { flex: 1 },
  country: { flexShrink: 1 },
  ratingLabel: { fontStyle: 'italic' },
  rating: { flexDirection: 'row', alignItems: 'center', marginStart: 'auto', marginVertical: -2 },
});

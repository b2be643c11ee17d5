/*
 * Shows a rating as a number with one decimal, followed by stars. In the extended form the stars
 * come from starsOf and depend on the rating; in the short form a single star merely marks the
 * number as a rating. A rating of 0 is replaced by NO_VALUE, not printed as a figure.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { fixedText, NO_VALUE } from '@/app/core/units';
import { starsOf } from '../../components/model/stars';
import { Star } from '../../components/Star';

interface RatingStarsProps {
  /** 0 if there are no ratings. */
  rating: number;
  /** Shows all five stars instead of a single one. */
  extendedStars?: boolean;
}

/**
 * Has the shape of the entries from starsOf, so both forms run through the same map. It stays
 * filled whatever the rating is.
 */
const one = [{ n: 1, filled: true, half: false }];

/** An average rating. */
export const RatingStars = ({ rating, extendedStars = false }: RatingStarsProps) => (
  <View style={styles.row}>
    <Typography variant={extendedStars ? 'title_lg' : 'title_sm'}>
      {rating ? fixedText(rating, 1) : NO_VALUE}
    </Typography>
    <View style={styles.stars}>
      {(extendedStars ? starsOf(rating) : one).map((star) => (
        <Star key={star.n} {...star} size={24} color={colors.mexicanRed} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  stars: { flexDirection: 'row', marginHorizontal: -2 },
});

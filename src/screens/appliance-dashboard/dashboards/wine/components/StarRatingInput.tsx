/*
 * Draws a rating as a row of stars and turns a press into a new rating. It holds no state: the
 * stars are derived from `value`, so they only change once the parent has stored the reported
 * rating and passed it back. With a value of 3.5, pressing the fourth star reports 3.
 */
import { StyleSheet, View } from 'react-native';
import { RepeatedTaps } from '@/_shared/design-system/components/taps/RepeatedTaps';
import { translate } from '@/app/core/translate';
import { ratingByStar, starsOf } from './model/stars';
import { Star } from './Star';

interface StarRatingInputProps {
  value: number;
  onChange: (rating: number) => void;
}

/** An input with five stars. */
export const StarRatingInput = ({ value, onChange }: StarRatingInputProps) => (
  <View role="group" accessibilityLabel={translate('WC.EDIT_BOTTLE_RATING.YOUR_RATING')} style={styles.row}>
    <RepeatedTaps>
      {starsOf(value).map((star) => (
        <Star key={star.n} {...star} size={50} onPress={(n) => onChange(ratingByStar(value, n))} />
      ))}
    </RepeatedTaps>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center', gap: 4 } });

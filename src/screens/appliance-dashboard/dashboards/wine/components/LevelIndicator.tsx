/*
 * Draws a rating that can be read but not changed: the stars get no `onPress`, so they are plain
 * drawings. The whole row counts as one image for a screen reader, which hears a sentence instead
 * of single stars.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { fixedText } from '@/app/core/units';
import { starsOf } from './model/stars';
import { Star } from './Star';

/** A rating as five stars and a number. */
export function LevelIndicator({ score }: { score: number }) {
  // Shown and spoken alike, so the two can't differ.
  const figure = fixedText(score, 1);
  return (
    <View accessible role="img" accessibilityLabel={translate('WC.RATING.OF_FIVE', { figure })} style={styles.row}>
      <Typography variant="body_md_bold">{figure}</Typography>
      <View style={styles.stars}>
        {starsOf(score).map((star) => (
          <Star key={star.n} {...star} size={24} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  stars: { flexDirection: 'row' },
});

/*
 * Draws a grid with a row for each price band and a column for each star class, where a box shows
 * its number of bottles as a figure and as a background colour. getValueAndVoteFormattedData does
 * the counting; the index of a row in its result is the band that getRangePriceText turns into a
 * label. A last row without a price carries the star legend.
 */
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { Star } from '../../../components/Star';
import {
  FooterRatingLegend,
  getRangePriceText,
  getValueAndVoteFormattedData,
  type ValueAndVoteRating,
} from '../../../model/statistics/valueAndVote';
import { getBoxBgColor } from '../model/getBoxBgColor';

/**
 * The key order sets the order of the columns. The boxes and the legend both run through this
 * list, so a box stays above its own star class.
 */
const classes = Object.keys(FooterRatingLegend) as ValueAndVoteRating[];

/**
 * The figure turns white at 6 bottles, the step at which getBoxBgColor changes to niceBlue, so the
 * two thresholds have to change together: 5 is dark text on dullPictonBlue, 6 is white on
 * niceBlue. At 0 the box keeps its place but has no figure.
 */
const ValueAndVoteBox = ({ nBottles }: { nBottles: number }) => (
  <View style={[styles.cell, styles.box, { backgroundColor: getBoxBgColor(nBottles) }]}>
    {nBottles > 0 && (
      <Typography variant="body_xs_bold" color={nBottles < 6 ? colors.mineShaft : colors.solidWhite}>
        {nBottles}
      </Typography>
    )}
  </View>
);

/** The number of bottles by price and stars. */
export const ValueAndVoteGraph = ({ wines }: { wines: readonly WineBottle[] }) => (
  <CardFrame padding={16} gap={12} borderRadius={16} testID="value-and-vote">
    <View>
      <Typography variant="body_md_bold" headingLevel={3}>
        {translate('WC.VIRTUAL_WINE_CELLAR_VALUE.GRID_TITLE')}
      </Typography>
      <Typography variant="body_sm_regular" color={colors.doveGrey}>
        {translate('WC.VIRTUAL_WINE_CELLAR_VALUE.GRID_SUBTITLE')}
      </Typography>
    </View>
    {/* Not mirrored for right-to-left languages. */}
    <View style={[styles.grid, { direction: 'ltr' }]}>
      {getValueAndVoteFormattedData(wines).map((row, band) => (
        <View key={getRangePriceText(band)} style={styles.row}>
          <Typography variant="body_xs_regular" textAlign="right" style={styles.label}>
            {getRangePriceText(band)}
          </Typography>
          {classes.map((stars) => (
            <ValueAndVoteBox key={stars} nBottles={row[stars]} />
          ))}
        </View>
      ))}
      <View style={styles.row}>
        <View style={styles.label} />
        {classes.map((stars) => (
          <View key={stars} style={[styles.cell, styles.legend]}>
            <Typography variant="body_xs_regular">{FooterRatingLegend[stars]}</Typography>
            <Star n={1} filled size={18} color={colors.mexicanRed} />
          </View>
        ))}
      </View>
    </View>
  </CardFrame>
);

/**
 * The fixed label width, also used for the blank corner of the legend row, and the equal flex of
 * the cells keep the columns aligned.
 */
const styles = StyleSheet.create({
  grid: { gap: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  label: { width: 56 },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { height: 35, borderRadius: 10 },
  legend: { flexDirection: 'row' },
});

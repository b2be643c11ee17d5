/*
 * Shows the cellar's value with its change and a link to the details, and under a divider the
 * number of bottles and the average rating. The figures arrive ready from the caller and are
 * merely formatted here. One loading flag covers the three of them, so they switch from
 * placeholders to values together.
 */
import { StyleSheet, View } from 'react-native';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { DividerLine } from '@/_shared/design-system/components/lists/DividerLine';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { fixedText } from '@/app/core/units';
import { Bottles } from '@/generated/icons/wine';
import type { CellarFigures } from '../../model/statistics/cellarFigures';
import { AverageVoteStat } from './AverageVoteStat';
import { StatFigure } from './StatFigure';
import type { StatsTagProps } from './StatsTag';

interface VWCStatsSummaryCardProps {
  /**
   * Limited to the three fields that are used, so a caller can pass the complete CellarFigures or
   * a smaller object.
   */
  wineStats: Pick<CellarFigures, 'value' | 'bottles' | 'averageVote'>;
  /**
   * Belongs to the cellar's value alone; the bottles and the rating are given no tag and so show
   * no badge. It is formatted like the value, with two decimals and a euro sign, so a change of
   * 0.004 is hidden.
   */
  valueTag: StatsTagProps['tag'];
  isLoading: boolean;
  onDetailsPress: () => void;
}

/** A summary of the cellar's figures. */
export const VWCStatsSummaryCard = ({ wineStats, valueTag, isLoading, onDetailsPress }: VWCStatsSummaryCardProps) => (
  <CardFrame padding={16} gap={12} borderRadius={16} testID="cellar-summary">
    <View style={styles.row}>
      <StatFigure
        title={translate('WC.VIRTUAL_WINE_STATS.CELLAR_VALUE')}
        value={`${fixedText(wineStats.value, 2)}€`}
        isLoading={isLoading}
        tag={valueTag}
        decimals={2}
        unit="€"
      />
      <LinkButton label={translate('WC.VIRTUAL_WINE_STATS.DETAILS')} onPress={onDetailsPress} />
    </View>
    <DividerLine />
    <View style={styles.row}>
      <StatFigure
        title={translate('WC.VIRTUAL_WINE_STATS.TOTAL_BOTTLES')}
        value={wineStats.bottles}
        isLoading={isLoading}
      >
        <Bottles width={32} height={32} color={colors.veniceBlu} />
      </StatFigure>
      <AverageVoteStat rating={wineStats.averageVote} isLoading={isLoading} extendedStars />
    </View>
  </CardFrame>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
});

/*
 * Lists the bottles per type of wine under a heading that sums them up. The entries are used
 * twice: those with bottles give the count and the drawn bottles in the heading, and the complete
 * list gives the rows, so a type with none keeps its row with a 0. While loading, the rows show
 * placeholders and the count is left out.
 */
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { SkeletonLine } from '@/_shared/design-system/components/layout/SkeletonLine';
import { DividerLine } from '@/_shared/design-system/components/lists/DividerLine';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { VWCBottle } from '@/generated/icons/wine';
import { Bottle } from '../../components/Bottle';
import type { TypeEntry } from '../../model/statistics/cellarFigures';
import { WineStatsTypesText } from '../../model/statistics/typeStats';
import { WineTypesColor } from '../../model/wineColors';

interface WineTypeStatsItemProps {
  type: TypeEntry['type'];
  nBottles: number;
  isLoading: boolean;
}

/**
 * A coloured bar, the type's name, its number and an icon. The colour and the name are looked up
 * by type, so a new type needs an entry in WineTypesColor and in WineStatsTypesText. A 0 is
 * greyed, which sets it apart from the types in stock.
 */
const WineTypeStatsItem = ({ type, nBottles, isLoading }: WineTypeStatsItemProps) => (
  <View style={styles.item}>
    <View style={[styles.bar, { backgroundColor: WineTypesColor[type] }]} />
    <Typography variant="body_md_bold" style={styles.name}>
      {translate(WineStatsTypesText[type])}
    </Typography>
    {isLoading ? (
      <SkeletonLine width={24} height={16} />
    ) : (
      <Typography variant="body_md_regular" color={nBottles === 0 ? colors.doveGrey : undefined}>
        {nBottles}
      </Typography>
    )}
    <VWCBottle width={24} height={24} color={colors.veniceBlu} />
  </View>
);

interface WineTypesStatsProps {
  types: readonly TypeEntry[];
  isLoading: boolean;
}

/** The number of bottles by type of wine, including types without any. */
export const WineTypesStats = ({ types, isLoading }: WineTypesStatsProps) => {
  // With 4, 0 and 2 bottles in three types, two entries remain: the heading then counts 2 of 3 and
  // draws two bottles.
  const stored = types.filter(({ bottles }) => bottles > 0);
  return (
    <CardFrame padding={16} gap={8} borderRadius={16} testID="wine-types">
      <View style={styles.head}>
        <View style={styles.name}>
          <Typography variant="body_md_bold" headingLevel={3}>
            {translate('WC.VIRTUAL_WINE_STATS.TYPES')}
          </Typography>
          {!isLoading && (
            <Typography variant="body_sm_regular" color={colors.doveGrey}>
              {translate('WC.VIRTUAL_WINE_STATS.TYPES_STORED', { count: stored.length, total: types.length })}
            </Typography>
          )}
        </View>
        {stored.map(({ type }) => (
          <Bottle key={type} type={type} height={56} />
        ))}
      </View>
      {types.map(({ type, bottles }) => (
        <View key={type}>
          <DividerLine />
          <WineTypeStatsItem type={type} nBottles={bottles} isLoading={isLoading} />
        </View>
      ))}
    </CardFrame>
  );
};

/**
 * 'name' is shared by the heading and the rows: it takes the free width and so pushes what follows
 * to the end.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-end' },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  bar: { width: 4, height: 24, borderRadius: 2 },
  name: { flex: 1 },
});

/*
 * Shows the cellar's grapes for a chosen type of wine, as bubbles or as a list.
 * useCellarStatistics provides the loading status and the retry, the store provides the current
 * and past figures, and the filter and the view live in local state. Both sets of figures go
 * through the same filter before they are compared, so a change refers to the chosen type.
 * Pressing a grape passes it and that type on to the list of wines.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { ButtonSwitch } from '@/_shared/kuv-ui/components/selection/ButtonSwitch';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { VWCGrape, WineBubbles, WineRows } from '@/generated/icons/wine';
import type { CellarFigures, GrapeEntry, TypeEntry } from '../../model/statistics/cellarFigures';
import { getTagValues } from '../../model/statistics/typeStats';
import { getCellarFigures, getPastFigures } from '../../state/statisticsSelectors';
import { StatFigure } from '../components/StatFigure';
import { VWCListItem } from '../components/VWCListItem';
import { useCellarStatistics } from '../useCellarStatistics';
import { StatsBubbles } from './components/StatsBubbles';
import { TypeFilters } from './components/TypeFilters';

/** Smaller ones would all have the same size. The others are listed. */
const MOST_BUBBLES = 6;

/**
 * A type without an entry in grapesAndTypes yields an empty list instead of undefined, so callers
 * can take its length, and the page shows its empty state.
 */
const grapesOf = ({ grapes, grapesAndTypes }: CellarFigures, type: TypeEntry['type']): readonly GrapeEntry[] =>
  type === 'ALL' ? grapes : (grapesAndTypes[type] ?? []);

/** The number of bottles by type of wine and by grape. */
export function VWCGrapesStatsScreen() {
  const { status, askWines } = useCellarStatistics();
  const figures = useAppSelector(getCellarFigures);
  const past = useAppSelector(getPastFigures);
  const [type, setType] = useState<TypeEntry['type']>('ALL');
  const [isList, setIsList] = useState(false);

  const grapes = grapesOf(figures, type);
  // Splits the grapes without losing any: of 9 grapes the bubbles take the first 6 and the rows
  // the other 3, and in the list view the rows take all 9. With 6 or fewer, no rows are left
  // beneath the bubbles.
  const [bubbles, rows] = isList ? [[], grapes] : [grapes.slice(0, MOST_BUBBLES), grapes.slice(MOST_BUBBLES)];
  const openWines = (selectedGrape: string) =>
    NavigationService.navigate('WineList', { fromGrapesStats: true, selectedGrape, selectedType: type });
  // Without past figures there is no tag, so nothing is compared before they are known. A grape
  // missing from them counts as 0 bottles, so 3 new bottles are compared with 0. A grape that has
  // gone since gets no row, as the rows come from the current figures.
  const changeOf = ({ grape, bottles }: GrapeEntry) =>
    past && getTagValues(bottles, grapesOf(past, type).find((entry) => entry.grape === grape)?.bottles ?? 0);

  return (
    <PageFrame title={translate('WC.VIRTUAL_WINE_STATS_GRAPES.TITLE')} status={status} onRetry={askWines}>
      <View style={styles.head}>
        <StatFigure
          title={translate('WC.VIRTUAL_WINE_STATS.GRAPES')}
          value={grapes.length}
          tag={past && getTagValues(grapes.length, grapesOf(past, type).length)}
        />
        <ButtonSwitch
          selectedIndex={isList ? 1 : 0}
          items={[
            {
              icon: WineBubbles,
              accessibilityLabel: translate('WC.VIRTUAL_WINE_STATS_GRAPES.BUBBLES'),
              onPress: () => setIsList(false),
            },
            {
              icon: WineRows,
              accessibilityLabel: translate('WC.VIRTUAL_WINE_STATS_GRAPES.LIST'),
              onPress: () => setIsList(true),
            },
          ]}
          containerStyle={styles.switch}
        />
      </View>
      <TypeFilters value={type} onChange={setType} />
      {grapes.length === 0 && (
        <EmptyState illustrationName="SEARCH" description={translate('WC.VIRTUAL_WINE_STATS_GRAPES.EMPTY')} />
      )}
      {bubbles.length > 0 && <StatsBubbles grapes={bubbles} onPress={openWines} />}
      {rows.length > 0 && (
        <CardFrame borderRadius={16}>
          {rows.map((entry) => (
            <VWCListItem
              key={entry.grape}
              picture={<VWCGrape width={28} height={28} />}
              name={translate(entry.grape)}
              bottles={entry.bottles}
              tag={changeOf(entry)}
              onPress={() => openWines(entry.grape)}
              testID={`grape-${entry.grape}`}
            />
          ))}
        </CardFrame>
      )}
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  switch: { width: 112 },
});

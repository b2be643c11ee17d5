/*
 * Lists the part of the stored wines that the route's parameters select, each with its number of
 * bottles. The selection is made locally by winesBehind on every render, so the list follows
 * changes in the stored wines. Pressing a row opens its wine.
 */
import { FlatList, StyleSheet } from 'react-native';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ParamsOf } from '@/app/core/Routes';
import { translate } from '@/app/core/translate';
import { useStoredWines, useWineListStatus } from '../components/useStoredWines';
import { WineRow } from '../components/WineRow';
import { WineRowsSkeleton } from './components/WineRowsSkeleton';
import { winesBehind } from './model/winesBehind';
import { openWine } from './openWine';

/** The wines of a country or grape in a statistic, or of a shelf in the rack. */
export function PartOfWines(params: ParamsOf<'WineList'>) {
  const wines = winesBehind(params, useStoredWines());
  // The status is only displayed while no wine is selected, so rows that are already there stay
  // visible. If the hook gives no status, the absence of rows means that nothing was found, hence
  // the default.
  const { status = 'empty', onRetry } = useWineListStatus();
  const emptyState = { illustrationName: 'SEARCH', description: translate('WC.WINE_LIST.NOTHING_FOUND') } as const;
  return (
    <FlatList
      data={wines}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <WineRow wine={item} onPress={() => openWine(item)}>
          <Typography variant="body_sm_bold" style={styles.count}>
            {translate('WC.GENERAL.BOTTLES', { count: item.quantity })}
          </Typography>
        </WineRow>
      )}
      ListEmptyComponent={
        <PageStatus status={status} onRetry={onRetry} emptyState={emptyState} skeleton={<WineRowsSkeleton />} />
      }
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  // The whole card can be pressed.
  count: { pointerEvents: 'none' },
  content: { gap: 8, padding: 16, paddingBottom: 48, width: '100%', maxWidth: 640, alignSelf: 'center' },
});

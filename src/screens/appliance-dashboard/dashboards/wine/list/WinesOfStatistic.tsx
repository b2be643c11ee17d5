/*
 * Lists the stored wines that belong to an entry of a statistic, and opens a wine when its row is
 * pressed. If the cellar's wines haven't been loaded, it requests them. The result reaches the
 * list through the store, where winesBehind narrows it again on each render.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { ParamsOf } from '@/app/core/Routes';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { WineRow } from '../components/WineRow';
import { getBottleStored, getLoadedWines } from '../state/wineSelectors';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { WineRowsSkeleton } from './components/WineRowsSkeleton';
import { winesBehind } from './model/winesBehind';
import { openWine } from './openWine';

/** The wines of a country or grape in a statistic. */
export function WinesOfStatistic(params: ParamsOf<'WineList'>) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const stored = useAppSelector(getBottleStored);
  // Only undefined means "not loaded". A cellar that was loaded without any wines is known too,
  // and so gets the empty state instead of the skeleton.
  const isKnown = useAppSelector(getLoadedWines) !== undefined;
  // Skips the request if the wines are already there, and runs again if the active cellar changes.
  useEffect(() => {
    if (!isKnown) dispatch(wineCellarSlice.actions.retrieveAllWines(macAddress));
  }, [dispatch, isKnown, macAddress]);

  const emptyState = { illustrationName: 'SEARCH', description: translate('WC.WINE_LIST.NOTHING_FOUND') } as const;
  // The status is only visible without rows, so stored wines that match are listed even before the
  // whole list is known.
  return (
    <FlatList
      data={winesBehind(params, stored)}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <WineRow wine={item} onPress={() => openWine(item)} />}
      ListEmptyComponent={
        <PageStatus status={isKnown ? 'empty' : 'loading'} emptyState={emptyState} skeleton={<WineRowsSkeleton />} />
      }
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, padding: 16, paddingBottom: 48, width: '100%', maxWidth: 640, alignSelf: 'center' },
});

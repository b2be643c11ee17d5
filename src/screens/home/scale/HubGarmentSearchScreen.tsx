/*
 * Lets the user find garments by name and change their counts without leaving the search. The
 * garments come from the same store as on the scale's main screen, so a count changed here also
 * holds there. The search text is local state and is lost when the screen is unmounted.
 */
import { useState } from 'react';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { matchesSearch } from '@/app/core/search';
import { translate } from '@/app/core/translate';
import { GarmentList } from './components/GarmentList';
import { LoadMonitor } from './components/LoadMonitor';
import { useGarments } from './components/useGarments';
import { useLoad } from './components/useLoad';

export function HubGarmentSearchScreen() {
  const { garmentList, status, retry } = useGarments();
  // The load is taken from the whole list, not from the matches, so narrowing the search doesn't
  // lower the total.
  const load = useLoad(garmentList);
  const [search, setSearch] = useState('');
  const found = garmentList.filter(({ name }) => matchesSearch(name, search));
  // While the garments are loading or have failed, status is set and the monitor is left out, as a
  // load of 0 would mean nothing then. The frame doesn't scroll because GarmentList scrolls
  // itself.
  return (
    <PageFrame
      title={translate('HUBS.VIRTUAL_SCALE.SEARCH')}
      status={status}
      onRetry={retry}
      isScrollable={false}
      buttons={status ? undefined : { children: <LoadMonitor {...load} /> }}
    >
      <SearchBar
        value={search}
        onChange={setSearch}
        placeholder={translate('HUBS.VIRTUAL_SCALE.GARMENT')}
        findsNothing={found.length === 0}
        autoFocus
      />
      <GarmentList
        data={found}
        ListEmptyComponent={
          <EmptyState illustrationName="SEARCH" description={translate('HUBS.VIRTUAL_SCALE.NOT_FOUND')} />
        }
      />
    </PageFrame>
  );
}

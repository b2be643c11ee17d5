/*
 * Lets the person search for supermarkets by name and choose them, starting with the nearby ones.
 * Typing updates the text at once and dispatches a search around the stored area; the results and
 * their progress come back through the slice. Until they are there, the list is filled from shops
 * that are already known. `useChoice` holds the selection, so it doesn't depend on which list is
 * visible.
 */
import { useState } from 'react';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { SkeletonRow } from '@/_shared/design-system/components/layout/SkeletonRow';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { matchesSearch } from '@/app/core/search';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { joined } from '../model/proactiveTemperatureUtils';
import { SuperMarketCards } from './SuperMarketCards';
import { useChoice } from './useChoice';

const { actions, selectors } = refrigeratorSlice;
/**
 * Replaces the radius of the stored area, which is only 3000 for the nearby lookup.
 */
const SEARCH_M = 15_000;

export function SearchContainer() {
  const dispatch = useAppDispatch();
  const choice = useChoice(useKuvRoute<'SearchContainer'>().params);
  const { area, places: nearby } = useAppSelector(selectors.getNearbySuperMarkets);
  const found = useAppSelector(selectors.searchSuperMarkets);
  const progress = useAppSelector(selectors.getSearchProgress);
  const [text, setText] = useState('');
  const input = text.trim();

  // `typed` is passed on directly because `text` has the new value only after the next render. A
  // retry calls this without an argument and so repeats the current text.
  function search(typed = text) {
    setText(typed);
    // Without an area there is no centre to search around, and blank text has nothing to search
    // for. In both cases the text field still changes.
    if (area && typed.trim())
      dispatch(actions.getSearchSuperMarket({ ...area, radius: SEARCH_M, input: typed.trim() }));
  }

  // The request is debounced. Until then the results come from the store.
  const known = joined(nearby, found).filter(({ name }) => matchesSearch(name, input));
  // Blank input shows the nearby shops, a finished search shows its results, and otherwise the
  // known shops with a matching name fill the gap.
  const places = !input ? nearby : progress === 'done' ? found : known;
  // With blank input the progress of an earlier search doesn't count, so clearing the field also
  // removes its loading or failure message.
  const state = input ? progress : 'done';
  const hasNothing = state === 'done' && places.length === 0;
  return (
    <PageFrame
      title={translate('REF.PROFILE_HABIT.SEARCH_TITLE')}
      buttons={{ buttonPrimary: { label: translate('GLOBALS.GENERAL.DONE'), onPress: NavigationService.goBack } }}
    >
      <SearchBar
        autoFocus
        value={text}
        onChange={search}
        placeholder={translate('REF.PROFILE_HABIT.SEARCH')}
        findsNothing={hasNothing}
      />
      {places.length > 0 && <SuperMarketCards places={places} {...choice} />}
      {state === 'waiting' && <PageStatus status="loading" skeleton={<SkeletonRow />} />}
      {state === 'failed' && <PageStatus status="failed" onRetry={() => search()} />}
      {hasNothing && (
        <PageStatus
          status="empty"
          emptyState={{
            illustrationName: 'SEARCH',
            title: translate('REF.PROFILE_HABIT.NOTHING_FOUND'),
            description: translate('REF.PROFILE_HABIT.TRY_ANOTHER'),
          }}
        />
      )}
    </PageFrame>
  );
}

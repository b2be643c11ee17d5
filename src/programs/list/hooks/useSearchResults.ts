/*
 * Builds the sections of the search page straight from the list's sources. The costly part, one
 * list per washing type, is memoised on the sources and the unit, and the text is matched against
 * it afterwards, so typing doesn't rebuild the lists.
 */
import { useMemo } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { getApplianceUnitName } from '@/appliances/state/activeAppliance';
import type { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { getListSources } from '../../state/listSources';
import { buildProgramList, filterProgramsByUnit, washingTypesIn } from '../model/buildProgramList';
import { getFilteredProgramsList, passing } from '../model/filterRules';

/** The programs whose name contains the text, ignoring the list's filters, by what they do. */
export function useSearchResults(searchString: string) {
  const sources = useAppSelector(getListSources);
  const unitName = useAppSelector(getApplianceUnitName);
  const groups = useMemo(() => {
    const listFor = (type?: WashingTypes) => filterProgramsByUnit(buildProgramList(sources, type), unitName);
    // Each type needs a list of its own, because `washingType` goes into the entries through
    // `programEntry`.
    return washingTypesIn(listFor()).map((key) => ({ key, all: passing(listFor(key), { washingType: key }) }));
  }, [sources, unitName]);
  // An empty text leaves the groups whole.
  return groups
    .map(({ key, all }) => ({ key, data: getFilteredProgramsList(all, searchString) }))
    .filter(({ data }) => data.length > 0);
}

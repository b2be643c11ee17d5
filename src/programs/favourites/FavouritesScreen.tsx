/*
 * Shows the favourites in the store and decides where a tapped one leads. The list is requested on
 * mount if the store has none, and on a retry; the loader, the failure flag and the length of the
 * list then give the page its status. A tap opens the page that programPages has for the type, or
 * else the program detail for laundry and cabinets, or else the plain favourite screen.
 */
import { useEffect } from 'react';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useLazyEntry } from '@/app/core/useLazyEntry';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { getWashingTypeFromParams, WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { LAUNDRY_TYPES } from '@/appliances/modules/model/typeGroups';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import { canDrive } from '@/screens/appliance-dashboard/model/reach';
import { ProgramCommandList } from '../list/components/ProgramCommandList';
import { ProgramsSkeleton } from '../list/components/ProgramsSkeleton';
import { programsSlice } from '../state/programsSlice';
import { useGoToProgramCycleDetail } from '../useGoToProgramCycleDetail';
import { programPages } from '../model/programPages';

/** The person's favourite programs for an appliance. */
export function FavouritesScreen() {
  const dispatch = useAppDispatch();
  const appliance = useApplianceRecord();
  const favourites = useAppSelector(programsSlice.selectors.getFavoriteCommands);
  const hasFailed = useAppSelector(programsSlice.selectors.haveFavouritesFailed);
  // This has to be the loader name of the epic that reads the favourites. With another one, a
  // running request would look like a failed or an empty list.
  const isLoading = useLoader('retrieveFavourites');
  // Out of reach, a row that isn't allowed still gets open as its handler, so the favourite can be
  // looked at. Laundry and types with a page of their own have that handler in any case.
  const isReachable = canDrive(useReach());
  const { navigateToProgramDetail } = useGoToProgramCycleDetail();
  const hasNone = favourites.length === 0;
  const type = appliance?.applianceTypeName;
  // The page counts as loading until this entry is settled, even if favourites are there: before
  // that, open would send a type with its own page somewhere else.
  const ownPage = useLazyEntry(programPages, type);
  // Laundry and cabinets have a detail of their own, and questions before a start.
  const isLaundry = [...LAUNDRY_TYPES, 'NC'].some((laundryType) => laundryType === type);

  const load = () => void dispatch(programsSlice.actions.retrieveFavoriteCommands());
  useEffect(() => {
    // The dashboard has already requested them. An empty list may mean that its request failed, so it's sent again.
    if (hasNone) load();
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  function open(program: FavoriteCommand) {
    if (ownPage.value) return ownPage.value(program);
    if (!isLaundry) return NavigationService.navigate('Favourite', { selectedCommandValues: program });
    // A favourite without a command still opens: the program type is then undefined and the
    // parameters are an empty object.
    const { parameters, ancillaryParameters } = program.command ?? {};
    const washingType = getWashingTypeFromParams(ancillaryParameters?.programType, withoutUnit(parameters ?? {}));
    navigateToProgramDetail({ program, isOnlyWashing: washingType === WashingTypes.WASH });
  }

  // Matters only while the list is empty; with favourites on screen, a failed read stays silent.
  // Loading comes first, so a retry hides the earlier failure, and a failure comes before 'empty',
  // so that it isn't taken for having no favourites.
  const missing = isLoading ? 'loading' : hasFailed ? 'failed' : 'empty';
  return (
    <PageFrame
      title={translate('APPLIANCE_DASHBOARD.FAVOURITES')}
      subtitle={getApplianceLabel(appliance)}
      status={ownPage.status === 'loading' ? 'loading' : hasNone ? missing : undefined}
      onRetry={load}
      skeleton={<ProgramsSkeleton />}
      emptyState={{
        illustrationName: 'FAVOURITE',
        title: translate('FAVOURITES.NONE_TITLE'),
        description: translate('FAVOURITES.NONE_DESCRIPTION'),
      }}
      isScrollable={false}
    >
      <ProgramCommandList
        items={favourites}
        showsFavorites
        onOpen={open}
        onNotAllowed={isLaundry || ownPage.value || !isReachable ? open : undefined}
      />
    </PageFrame>
  );
}

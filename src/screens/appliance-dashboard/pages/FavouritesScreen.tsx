/*
 * Lists the favourites from the programs store as cards and opens one on a tap. On mount it asks
 * for them if the store has none. An empty list shows as loading, failed or empty, whereas a
 * filled one stays visible during a reload. The failed change in the appliances store is shared by
 * loading and opening, so it's cleared before each of them and on arrival.
 */
import { useEffect } from 'react';
import { ProgramCard } from '@/_shared/blocks/program-cards/ProgramCard';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { Note } from '../components/Note';
import { commandTitle } from '../model/commandTitle';
import { commandFacts } from '../model/programFacts';

const { actions, selectors } = appliancesSlice;

/** The programs that a person keeps for an appliance. */
export function FavouritesScreen() {
  const dispatch = useAppDispatch();
  const appliance = useAppSelector(selectors.getActiveAppliance);
  const favourites = useAppSelector(programsSlice.selectors.getFavoriteCommands);
  // One value tells two failures apart: 'favourites' means that the list didn't load, 'favourite'
  // that a single one didn't open.
  const failed = useAppSelector(selectors.getFailedChange);
  const isLoading = useLoader('retrieveFavourites');
  const isOpening = useLoader('openFavorite');
  const hasNone = favourites.length === 0;

  // Also serves as the retry. The old failure goes first, so that it can't be taken for the
  // outcome of the new request.
  const load = () => {
    dispatch(actions.setFailedChange(null));
    dispatch(programsSlice.actions.retrieveFavoriteCommands());
  };
  useEffect(() => {
    // The dashboard has asked for them; without an answer there are none, whatever the person keeps.
    if (hasNone) load();
    else dispatch(actions.setFailedChange(null));
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  // Loading outranks a failure, and "empty" is what remains when neither applies. It only counts
  // while there are no favourites.
  const missing = isLoading ? 'loading' : failed === 'favourites' ? 'failed' : 'empty';

  return (
    <PageFrame
      title={translate('APPLIANCE_DASHBOARD.FAVOURITES')}
      subtitle={getApplianceLabel(appliance)}
      status={hasNone ? missing : undefined}
      onRetry={load}
      emptyState={{
        illustrationName: 'NO_PINNED',
        title: translate('APPLIANCE_DASHBOARD.NO_FAVOURITES_TITLE'),
        description: translate('APPLIANCE_DASHBOARD.NO_FAVOURITES_DESCRIPTION'),
      }}
    >
      {failed === 'favourite' && (
        <Note
          isProblem
          title="APPLIANCE_DASHBOARD.NOT_OPENED_TITLE"
          description="APPLIANCE_DASHBOARD.NOT_OPENED_DESCRIPTION"
        />
      )}
      <PageSection>
        {favourites.map(({ id = '', favouriteName, command = {} }) => (
          <ProgramCard
            key={id}
            title={favouriteName || commandTitle(command)}
            description={favouriteName ? commandTitle(command) : undefined}
            facts={commandFacts(command.parameters ?? {})}
            isFavourite
            onPress={() => {
              // Ignores further taps while a favourite is being opened, so two quick taps don't
              // ask for two details.
              if (isOpening) return;
              // Removes the note about an earlier favourite that didn't open before trying this
              // one.
              dispatch(actions.setFailedChange(null));
              // The page isn't opened from here; this only asks for the favourite's details by id.
              dispatch(actions.retrieveFavoriteCommandDetail(id));
            }}
          />
        ))}
      </PageSection>
    </PageFrame>
  );
}

/*
 * Decides what the multilevel page shows from two sources: the dishes in the command that the oven
 * is running and those chosen in the session. Running dishes come first, then the note that they
 * are over, then a missing oven or program, and only then the session. The first match wins, so
 * the order of the checks matters.
 */
import { useState } from 'react';
import { useCatalogueStatus } from '../../../components/useCatalogueStatus';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useRunningStart } from '../../ovens/dashboard/useRunningStart';
import { dishesIn } from './model/dishes';
import { NewCooking } from './NewCooking';
import { RunningDishes } from './RunningDishes';
import { getMultilevelProgramName, getSession } from './state/multilevelFacts';

const noProgram = { title: 'MULTILEVEL.NO_PROGRAM', description: 'MULTILEVEL.NO_PROGRAM_DESCRIPTION' };

/** Multilevel cooking: sets and starts several dishes as one program, and shows their progress. */
export function MultilevelCookingProgramsDetails() {
  const oven = useApplianceRecord();
  const programName = useAppSelector(getMultilevelProgramName);
  const hasDishes = useAppSelector((state) => getSession(state).length > 0);
  // Without a running start the argument is undefined. The length checks below count on getting a
  // list even then.
  const cooking = dishesIn(useRunningStart()?.ancillaryParameters?.multiLevelRecipes);
  const catalogue = useCatalogueStatus(noProgram);
  const title = translate('OVEN_MENU.MULTILEVEL');
  // Once the dishes have finished cooking, don't offer to start them again.
  const [hasCooked, setHasCooked] = useState(false);
  // Setting state while rendering makes React render this component again at once. The !hasCooked
  // condition keeps that from looping. Nothing sets the flag back, so it lasts until the page
  // unmounts.
  if (cooking.length > 0 && !hasCooked) setHasCooked(true);

  if (cooking.length > 0)
    return (
      <PageFrame title={title} subtitle={translate('MULTILEVEL.TAKE_OUT')}>
        <RunningDishes dishes={cooking} />
      </PageFrame>
    );
  // Has to come before the session check: a session that still holds its dishes would otherwise
  // lead to NewCooking.
  if (hasCooked)
    return (
      <PageFrame
        title={title}
        status="empty"
        emptyState={{ illustrationName: 'NO_DISHES', title: translate('MULTILEVEL.OVER') }}
      />
    );
  if (!oven || !programName) return <PageFrame title={title} {...catalogue} />;
  if (hasDishes) return <NewCooking oven={oven} programName={programName} />;
  const button = {
    label: translate('MULTILEVEL.ADD_RECIPE'),
    // Replaces this page instead of stacking the search on it, so going back from there doesn't
    // end at the empty state.
    onPress: () => NavigationService.replace(Screen.MultilevelCookingScreen, {}),
  };
  const emptyState = { illustrationName: 'NO_DISHES', title: translate('MULTILEVEL.NO_DISHES'), button } as const;
  return <PageFrame title={title} status="empty" emptyState={emptyState} />;
}

/*
 * Connects the program list to an oven. A tap opens the detail page with the program's name, an
 * origin for analytics and the id of the favourite, if there is one. A swipe is first checked
 * against the probes at hand: a problem ends in a message, otherwise the start request is handed
 * to useCookingStart.
 */
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { useNotification } from '@/notifications/useNotification';
import { swipeStartMessage } from '../../dashboard/startMessages';
import { getProbesAtHand } from '../../state/getProbeAtHand';
import { startProblem } from '../model/startProblem';
import { quickStartRequest } from '../start/cookingRequests';
import { useCookingStart } from '../start/useCookingStart';
import { getOvenPrograms } from '../state/cookingPrograms';
import { CookingProgramList } from './CookingProgramList';

export function QemPrograms() {
  const store = useStore<AppState>();
  const lists = useAppSelector(getOvenPrograms);
  const { toastMessageV2 } = useNotification();
  const { start } = useCookingStart({ questions: [swipeStartMessage] });

  function quickStart(program: CommandDefinition) {
    // Reads the state at the moment of the swipe, since a probe may have come or gone after the
    // last render. The result is a translation key, or nothing if the program can start.
    const problem = startProblem(program, getProbesAtHand(store.getState()));
    if (problem) toastMessageV2('', { text: translate(problem) });
    else start(quickStartRequest(store.getState(), program.programName ?? ''));
  }

  // The favourites tab shares its origin with the full list; only the special programs have their
  // own.
  return (
    <CookingProgramList
      lists={lists}
      onStart={quickStart}
      onOpen={({ programName }, { page, favoriteId }) =>
        NavigationService.navigate('QemProgramDetail', {
          selectedProgram: { command: { programName } },
          originScreen: page === 'special' ? AnalyticsScreen.OV_PROGRAMS_SPECIAL : AnalyticsScreen.OV_PROGRAMS,
          favoriteId,
        })
      }
    />
  );
}

/*
 * Prepares the start of the preheating program and hands the page a function to run it, along with
 * the obstacle and the temperature to show. The program is looked up in the active oven's start
 * programs and turned into a draft with the fixed values. Pressing start builds a request, and its
 * delivery sends the command and opens the TolvitastePreheat page.
 */
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { openCookingDraft } from '../../programs/model/cookingDraft';
import { getBakingProgramName } from '../../programs/state/cookingPrograms';
import { startRequest } from '../../programs/start/cookingRequests';
import { useCookingStart } from '../../programs/start/useCookingStart';
import { PREHEAT_FAMILY } from '../model/recognisedStart';

/** The duration is limited, so that a forgotten oven switches off by itself. */
const PREHEAT = { tempSel: '180', prTime: '30', preheatStatus: '1' };

/** Preheats the empty oven before a recognition; undefined if the oven doesn't have the program. */
export function usePreheat() {
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const programName = useAppSelector((state) => getBakingProgramName(state, 'PROGRAMS.OV.FAN'));
  const program = useAppSelector((state) => getStartProgram(state)?.[programName ?? '']);
  const { start, obstacle } = useCookingStart({
    deliver(request) {
      dispatch(appliancesSlice.actions.sendApplianceCommand(request));
      NavigationService.navigate('TolvitastePreheat');
    },
  });
  // Has to come after all the hooks, since React needs them to be called in the same order at each
  // render.
  if (!program) return undefined;

  const draft = openCookingDraft({ command: { programName, parameters: PREHEAT } }, program);
  // Reads the state at the moment of the press, not of the render. The family marks the command,
  // so that getPreheatPhase can tell this preheating from an ordinary program.
  const preheat = () => start(startRequest(store.getState(), draft, undefined, { programFamily: PREHEAT_FAMILY }));
  return { preheat, obstacle, temperature: draft.command.parameters.tempSel };
}

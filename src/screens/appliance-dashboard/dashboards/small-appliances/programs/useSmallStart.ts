import { use } from 'react';
import { useStore } from 'react-redux';
import { TellReasonContext } from '@/_shared/design-system/components/TellReasonContext';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { commandRequest } from '@/appliances/commandRequest';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import type { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import {
  getActiveApplianceLastShadowParameters,
  getActiveApplianceType,
  getStartProgram,
} from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { toasterStartMessage } from '../../ovens/dashboard/startMessages';
import { useCookingStart } from '../../ovens/programs/start/useCookingStart';
import { isKnownSmall } from '../dashboard/model/smallAppliances';
import { withValues } from '../model/withValues';
import { PopupStatus } from '../model/PopupStatus';
import { jugObstacle, type Values } from './model/smallSettings';

interface SmallStart {
  programName: string | undefined;
  parameters?: Values;
  /** They travel as they are, numbers as numbers. */
  asTheyAre?: Readonly<Record<string, number>>;
  origin?: SendCommandOrigin;
}

/** Starts a program of a small appliance. The dashboard then tells that it runs. */
export function useSmallStart(originScreen: string) {
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const tellReason = use(TellReasonContext);
  const macAddress = useMacAddress();
  // Food has to be in these first. Their dashboards show by themselves what runs.
  const takesFood = useAppSelector((state) => !isKnownSmall(getActiveApplianceType(state)));
  const { start, ...standing } = useCookingStart({
    questions: takesFood ? [toasterStartMessage] : [],
    deliver: takesFood
      ? undefined
      : (request) => {
          dispatch(appliancesSlice.actions.sendApplianceCommand(request));
          NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
            screen: Screen.ApplianceDashboard,
            params: { typePopup: PopupStatus.PLAY },
          });
        },
  });

  return {
    ...standing,
    startProgram({ programName = '', parameters, asTheyAre, origin }: SmallStart) {
      const state = store.getState();
      const definition = getStartProgram(state)?.[programName];
      // Without its program there would be nothing in the command.
      if (!definition) return;
      const wrongJug = jugObstacle(definition, getActiveApplianceLastShadowParameters(state)?.jugType?.parNewVal);
      if (wrongJug) return tellReason(wrongJug);
      const details = { definition, choices: parameters, origin, context: { originScreen } };
      const request = commandRequest(state, macAddress, 'startProgram', details);
      if (request) start(withValues(request, asTheyAre));
    },
  };
}

import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { isAC } from '@/appliances/model/ApplianceType';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { getActiveApplianceType, getStartProgram } from '@/appliances/state/activeAppliance';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { usePlainStart } from '@/screens/appliance-dashboard/components/usePlainStart';
import { programsSlice } from '../../state/programsSlice';

const { storeTimeoutError } = airConditionerSlice.actions;

/** Starts a command as it's stored, without a question, and shows the dashboard. */
export function useDirectStart() {
  const dispatch = useAppDispatch();
  const programs = useAppSelector(getStartProgram);
  const isAirConditioner = isAC(useAppSelector(getActiveApplianceType));
  const { start } = usePlainStart(() => {
    dispatch(programsSlice.actions.startedFromList());
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard });
  });

  return ({ command }: FavoriteCommand, isFavorite: boolean) => {
    const definition = programs?.[command?.programName ?? ''];
    if (!definition) return;
    if (isAirConditioner) dispatch(storeTimeoutError(false));
    const origin = isFavorite ? SendCommandOrigin.FavoriteProgram : SendCommandOrigin.StandardProgram;
    start({ definition, choices: command?.parameters, origin });
  };
}

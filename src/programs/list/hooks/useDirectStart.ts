import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { useNotification } from '@/notifications/useNotification';
import { usePlainStart } from '@/screens/appliance-dashboard/components/usePlainStart';
import { programsSlice } from '../../state/programsSlice';

/** Starts a stored command unchanged and without questions, then shows the dashboard. */
export function useDirectStart() {
  const dispatch = useAppDispatch();
  const programs = useAppSelector(getStartProgram);
  const { toastMessageV2 } = useNotification();
  const { start } = usePlainStart(() => {
    dispatch(programsSlice.actions.startedFromList());
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard });
  });

  return ({ command }: FavoriteCommand, isFavorite: boolean) => {
    const definition = programs?.[command?.programName ?? ''];
    if (!definition) return toastMessageV2('', { text: translate('FAVOURITES.UNKNOWN_PROGRAM') });
    const origin = isFavorite ? SendCommandOrigin.FavoriteProgram : SendCommandOrigin.StandardProgram;
    start({ definition, choices: command?.parameters, origin });
  };
}

/*
 * Reads an appliance's record, commands and command request from the store, and combines the first
 * two with the route's parameters into the program to delay. The result has two sides: a page uses
 * `toDelay` when it's there, and otherwise shows `withoutProgram`, which is built on each render.
 */
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { programToDelay } from './model/ProgramToDelay';
import type { ScheduleParams } from './model/routes';

const { actions, selectors } = appliancesSlice;

/** The program from the route's parameters, and the page's status while it isn't loaded. */
export function useProgramToDelay(params: ScheduleParams) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress(params.applianceIdSpecified);
  const appliance = useApplianceRecord(macAddress);
  const commands = useAppSelector((state) => selectors.getCommandsOf(state, macAddress));
  const request = useAppSelector((state) => selectors.getProgramRequestOf(state, macAddress));
  const list = useAppSelector(programsSlice.selectors.getAllProgramsList);

  // The request's state counts only while there's no start command. Once that is loaded, or if
  // nothing was requested, the status is 'empty', so a program that can't be found doesn't look
  // like one still loading.
  const withoutProgram: PageFrameProps = {
    status: (!commands?.startProgram && request) || 'empty',
    onRetry: () => dispatch(actions.retrieveApplianceCommands(macAddress)),
    emptyState: {
      illustrationName: 'NO_SCHEDULES',
      title: translate('DELAYED_START.NO_PROGRAM_TITLE'),
      description: translate('DELAYED_START.NO_PROGRAM_DESCRIPTION'),
      button: { label: translate('GLOBALS.GENERAL.BACK'), variant: 'secondary', onPress: NavigationService.goBack },
    },
  };
  // Waits for the record and the commands, but not for the list, which is passed on as it is.
  return { toDelay: appliance && commands && programToDelay({ appliance, commands }, params, list), withoutProgram };
}

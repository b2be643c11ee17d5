import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '../../state/programsSlice';

const { actions, selectors } = appliancesSlice;

/** For the frame of a page that has nothing to show without the appliance's programs. */
export function useProgramsStatus(): Pick<PageFrameProps, 'status' | 'onRetry' | 'emptyState'> {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const status = useAppSelector((state) => {
    if (programsSlice.selectors.getAllProgramsList(state).length > 0) return undefined;
    const isBeingListed = Object.keys(getStartProgram(state) ?? {}).length > 0;
    return isBeingListed ? 'loading' : (selectors.getProgramRequestOf(state, macAddress) ?? 'empty');
  });
  const onRetry = () => dispatch(actions.retrieveApplianceCommands(macAddress));
  return {
    status,
    onRetry,
    emptyState: {
      illustrationName: 'NO_DATA',
      title: translate('PROGRAM_LIST.NONE_TITLE'),
      description: translate('PROGRAM_LIST.NONE_DESCRIPTION'),
      button: { label: translate('GLOBALS.GENERAL.TRY_AGAIN'), variant: 'secondary', onPress: onRetry },
    },
  };
}

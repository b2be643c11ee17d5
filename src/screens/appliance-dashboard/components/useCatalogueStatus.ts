import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { actions, selectors } = appliancesSlice;

const NONE = { title: 'PROGRAM_LIST.NONE_TITLE', description: 'PROGRAM_LIST.NONE_DESCRIPTION' };

/** For a page that lacks the appliance's programs: they are loading, couldn't be loaded, or have nothing for it. */
export function useCatalogueStatus(texts = NONE): Pick<PageFrameProps, 'status' | 'onRetry' | 'emptyState'> {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const onRetry = () => dispatch(actions.retrieveApplianceCommands(macAddress));
  return {
    status: useAppSelector((state) => selectors.getProgramRequestOf(state, macAddress)) ?? 'empty',
    onRetry,
    emptyState: {
      illustrationName: 'EMPTY_SEARCH',
      title: translate(texts.title),
      description: translate(texts.description),
      button: { label: translate('GLOBALS.GENERAL.TRY_AGAIN'), variant: 'secondary', onPress: onRetry },
    },
  };
}

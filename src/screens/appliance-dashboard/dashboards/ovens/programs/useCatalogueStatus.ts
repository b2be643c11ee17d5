/*
 * Ties a page frame to the request that loads an appliance's programs: the request's state becomes
 * the frame's status, and the frame's retry and the empty state's button dispatch the same
 * retrieval for the same address.
 */
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { actions, selectors } = appliancesSlice;

/** For the frame of a page that hasn't found what it needs among the appliance's programs. */
export function useCatalogueStatus(texts: {
  title: string;
  description: string;
}): Pick<PageFrameProps, 'status' | 'onRetry' | 'emptyState'> {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const onRetry = () => dispatch(actions.retrieveApplianceCommands(macAddress));
  // Without a request state the status is 'empty'. The hook doesn't look into the catalogue, so
  // the caller decides whether something is missing.
  return {
    status: useAppSelector((state) => selectors.getProgramRequestOf(state, macAddress)) ?? 'empty',
    onRetry,
    emptyState: {
      illustrationName: 'NO_DATA',
      title: translate(texts.title),
      description: translate(texts.description),
      button: { label: translate('GLOBALS.GENERAL.TRY_AGAIN'), variant: 'secondary', onPress: onRetry },
    },
  };
}

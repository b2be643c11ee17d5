/*
 * Turns the state of an appliance's program request into what a page frame shows. The MAC address
 * picks the request, and one retry serves both the frame and the button of the empty state. A
 * contents-only appliance leaves early with a text of its own.
 */
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { actions, selectors } = appliancesSlice;

const NONE = { title: 'PROGRAM_LIST.NONE_TITLE', description: 'PROGRAM_LIST.NONE_DESCRIPTION' };

/** For a page that lacks the appliance's programs: they are loading, couldn't be loaded, or have nothing for it. */
export function useCatalogueStatus(texts = NONE): Pick<PageFrameProps, 'status' | 'onRetry' | 'emptyState'> {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  // An unknown appliance counts as startable, so the contents-only text appears only for one that
  // is known to be so.
  const isStartable = useFromAppliance((appliance) => !appliance || !isContentsOnly(appliance));
  // Without a request on record the page is empty, not loading.
  const status = useAppSelector((state) => selectors.getProgramRequestOf(state, macAddress)) ?? 'empty';
  const onRetry = () => dispatch(actions.retrieveApplianceCommands(macAddress));
  // This result has neither a retry nor a button, and ignores the request's status and `texts`.
  if (!isStartable)
    return {
      status: 'empty',
      emptyState: {
        illustrationName: 'EMPTY_SEARCH',
        title: translate('APPLIANCE_DASHBOARD.CONTENTS_ONLY_TITLE'),
        description: translate('PROGRAM_LIST.AT_THE_APPLIANCE'),
      },
    };
  return {
    status,
    onRetry,
    emptyState: {
      illustrationName: 'EMPTY_SEARCH',
      title: translate(texts.title),
      description: translate(texts.description),
      button: { label: translate('GLOBALS.GENERAL.TRY_AGAIN'), variant: 'secondary', onPress: onRetry },
    },
  };
}

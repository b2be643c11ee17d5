/*
 * Stands between the answers of a flow and the page with its proposal. It reads the entry of the
 * flow's record from the store and hands the suggested cycle and the choices to `children`. While
 * the request runs, or if there's nothing to show, it draws a guided page with `NoResult` instead,
 * from which the service can be asked again.
 */
import type { ReactNode } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import type { GuidedChoices, SuggestedCycle } from '@/services/model/records/guidedCooking';
import { useRequestStatus } from '../../lists/useRequestStatus';
import { recipesSlice } from '../../state/recipesSlice';
import { GuidedPage, type GuidedPageProps } from '../step/GuidedPage';
import { askService, getEntry } from '../step/guidedRecord';
import type { GuidedFlow } from '../step/GuidedStep';
import { NoResult } from './NoResult';

interface WithProposalProps<Facts> extends Pick<GuidedPageProps, 'progress'> {
  flow: GuidedFlow<Facts>;
  /** Goes back to the choice of the food. */
  chooseAgain: () => void;
  /**
   * Called only if both values are there, so it needn't deal with missing ones.
   */
  children: (cycle: SuggestedCycle, choices: GuidedChoices) => ReactNode;
}

/** Renders a proposal only if it's the response for the current choices. */
export function WithProposal<Facts>({ flow, progress, chooseAgain, children }: WithProposalProps<Facts>) {
  const dispatch = useAppDispatch();
  const { params } = useKuvRoute();
  const { suggestedCycle, selectedOptions } = useAppSelector((state) => getEntry(state, flow.record?.family));
  const isLoading = useAppSelector(recipesSlice.selectors.guidedCookingLoading);
  const request = useRequestStatus('guidedCooking');
  const isOffline = useIsOffline();
  // While a request runs, a cycle that is still in the entry isn't shown. This return has to stay
  // below all the hooks, as React needs the same ones on each render.
  if (!isLoading && suggestedCycle && selectedOptions) return children(suggestedCycle, selectedOptions);

  const retry = { label: translate('GLOBALS.GENERAL.TRY_AGAIN'), onPress: () => dispatch(askService(flow, params)) };
  // Loading comes first. The status of the request is passed to the page only when offline; with a
  // connection, a failed request shows up as the retry button in `NoResult`.
  const status = isLoading ? 'loading' : isOffline ? request : undefined;
  // Without stored choices there is no food to go back to, so that button leads to the dashboard.
  return (
    <GuidedPage flow={flow} progress={progress} status={status} onRetry={retry.onPress}>
      <NoResult
        chooseAgain={selectedOptions ? chooseAgain : showDashboard}
        retry={request === 'failed' ? retry : undefined}
      />
    </GuidedPage>
  );
}

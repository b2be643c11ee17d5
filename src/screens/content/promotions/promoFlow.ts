/*
 * Begins a promotion from a link and ends one, working between the slice, the popup's counter and
 * navigation. A link's promotion is stored, fetched, stored again and then shown. Ending one
 * counts the closing, if it counts at all, and clears the state.
 */
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import type { AppThunk } from '@/app/core/storeHandle';
import type { PromoLinkDetails } from '@/session/deep-links/promoDeepLinks';
import { demoSlice } from '@/appliances/state/demoSlice';
import { welcomePopup } from './firstLoginCounter';
import { PromoType, TriggerEventPromo } from './model/promoEnums';
import { eventOfSlug } from './model/promoPlaces';
import { fetchAvailablePromoSpaces } from './promoThunks';
import { promoSlice } from './state/promoSlice';

const { actions, selectors } = promoSlice;

const warn = (error: unknown) => logger.warn('The promotion was not marked as seen', error);

export const endPromoFlow = (): AppThunk => (dispatch, getState) => {
  // Read before the reset, which clears all three.
  const { event, fromDeepLink, type } = selectors.getPromoInfo(getState());
  // After a reward it opens once more, as its code may not have been copied.
  const counts = event === TriggerEventPromo.FIRST_LOGIN && !fromDeepLink && type !== PromoType.REWARD;
  if (counts) welcomePopup.closed().catch(warn);
  dispatch(actions.resetPromo());
  // Has to follow the reset, which puts the flag back to false.
  dispatch(actions.setPromoFlowEnded(true));
};

export const rewardCopied = (): AppThunk => (_, getState) => {
  if (selectors.getPromoInfo(getState()).event === TriggerEventPromo.FIRST_LOGIN) welcomePopup.end().catch(warn);
};

export const openLinkedPromo =
  ({ spaceSlug, campaignSlug }: PromoLinkDetails): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    if (demoSlice.selectors.getIsDemoMode(getState())) return dispatch(actions.promoSpaceMissed(true));
    const remember = () => {
      dispatch(actions.resetPromo());
      dispatch(actions.setSpaceSlugPromo(spaceSlug));
      dispatch(actions.setCampaignSlugPromo(campaignSlug));
      dispatch(actions.setFromDeepLink(true));
    };
    // Comes before the fetch, which reads `fromDeepLink` from the state to tell whether its result
    // is still wanted and how to record a miss.
    remember();
    const result = await dispatch(
      fetchAvailablePromoSpaces({ spaceSlug, event: eventOfSlug(spaceSlug), showLoader: true }),
    );
    // The thunk has already recorded the miss in the slice, so the person just stays where they
    // are.
    if (!fetchAvailablePromoSpaces.fulfilled.match(result)) return;
    // Stored again, as navigating may have closed a previous promotion's pages, which resets the flow.
    remember();
    // `remember` has just cleared the content that the thunk stored, so it is put back from the
    // payload. As `fromDeepLink` is set, no popup opens.
    dispatch(actions.promoSpaceFound(result.payload));
    NavigationService.navigate('Journey');
  };

/*
 * Gathers what the list's header has to tell from the route, the store and two hooks, and shows a
 * part only when it applies. The strip, the trouble card and the invitation are independent, so
 * all three can appear at once. The popup gets the same facts and picks one message from them by
 * its own order.
 */
import { DuePopup } from '../../../../components/DuePopup';
import { StaleWhileOffline } from '../../../../components/StaleWhileOffline';
import { useAssets } from '@/app/frame/utils/useAssets';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { blogSlice } from '@/screens/content/articles/state/blogSlice';
import { foodAddress } from '../../components/model/foods';
import { WCError } from '../../model/wineEnums';
import { explorePopup } from '../explorePopup';
import { useCellarTrouble } from '../useCellarTrouble';
import { useInvitation } from '../useInvitation';
import { BehavioralCard } from './BehavioralCard';
import { BlogTopicsStrip } from './BlogTopicsStrip';
import { WCTroubleshootingCard } from './WCTroubleshootingCard';

const { actions, selectors } = blogSlice;

/** The popup with the invitation is shown only once; the card is permanent. */
const INVITED = 'WC_FIRST_WINE';

/** The header of the list: selected topics, the cellar's problems, and a suggested next step. */
export function ExploreHead() {
  const dispatch = useAppDispatch();
  // Opening the page without this parameter counts as a survey not just completed.
  const { profilingCompleted = false } = useKuvRoute<'Blog'>().params;
  const topics = useAppSelector(selectors.getTopicsFilters);
  const chosen = topics.filter(({ value }) => value);
  const { error, tell } = useCellarTrouble();
  const invitation = useInvitation();
  const wasInvited = useAppSelector((state) => popupsSlice.selectors.getPopup(state, INVITED));
  const { getAsset } = useAssets();

  // Maps over all topics rather than the chosen ones, because the action gets the whole list. With
  // topics 1, 2 and 3, of which 1 and 3 are chosen, removing 3 sends all three back with only 1
  // still set. Sending just the chosen ones would drop topic 2 from the filters.
  function removeTopic(id: number) {
    dispatch(
      actions.updateArticlesTopicsFilters(
        topics.map((topic) => (topic.id === id ? { ...topic, value: false } : topic)),
      ),
    );
  }
  function follow() {
    if (invitation === 'taste') NavigationService.navigate('MyTaste', { profilingCompleted: true });
    else NavigationService.navigate(Screen.AddBottle, {});
  }
  return (
    <>
      <StaleWhileOffline />
      {chosen.length > 0 && <BlogTopicsStrip data={chosen} onXPress={({ id }) => removeTopic(id)} />}
      {error !== WCError.NONE && <WCTroubleshootingCard error={error} onPress={tell} />}
      {invitation && <BehavioralCard isProfiling={invitation === 'taste'} onPress={follow} />}
      <DuePopup
        popup={explorePopup}
        facts={{
          error,
          isProfilingCompleted: profilingCompleted,
          lacksFirstWine: invitation === 'firstWine' && !wasInvited,
          firstWinePicture: getAsset('WC.WINE_LIST.FIRST_ADD')?.assetPath ?? foodAddress('APERITIF'),
          // Writes under the same key that wasInvited reads, which ties the dismissal to the
          // condition for showing the invitation.
          onInvited: () => dispatch(popupsSlice.actions.hidePopup(INVITED)),
        }}
      />
    </>
  );
}

import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useAssets } from '@/app/frame/utils/useAssets';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { useNotification } from '@/notifications/useNotification';
import { blogSlice } from '@/screens/content/articles/state/blogSlice';
import { DuePopup } from '../../../../components/DuePopup';
import { StaleWhileOffline } from '../../../../components/StaleWhileOffline';
import { foodAddress } from '../../components/model/foods';
import { isConnectedCellar } from '../../model/cellarKinds';
import { WCError } from '../../model/wineEnums';
import { wineCellarSlice } from '../../state/wineCellarSlice';
import { getLoadedWines } from '../../state/wineSelectors';
import { useTaste } from '../../taste/useTaste';
import { explorePopup } from '../explorePopup';
import { getErrorToastMessage } from '../getErrorToastMessage';
import { getWcErrorState } from '../model/getWcErrorState';
import { BehavioralCard } from './BehavioralCard';
import { BlogTopicsStrip } from './BlogTopicsStrip';
import { WCTroubleshootingCard } from './WCTroubleshootingCard';

const { actions, selectors } = blogSlice;

/** The popup with the invitation is shown only once; the card is permanent. */
const INVITED = 'WC_FIRST_WINE';

/** A suggested next step for the cellar; undefined until the data is loaded. */
function useInvitation(): 'firstWine' | 'taste' | undefined {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const wines = useAppSelector(getLoadedWines);
  const { profile: taste, completion } = useTaste();
  useEffect(() => void dispatch(wineCellarSlice.actions.retrieveAllWines(macAddress)), [dispatch, macAddress]);

  if (wines?.length === 0) return 'firstWine';
  return wines && taste && completion < 100 ? 'taste' : undefined;
}

/**
 * Why the active cellar can't be controlled, and a function that shows a toast with details. A list without an
 * appliance has no such problems.
 */
function useCellarTrouble() {
  const { toastMessageV2 } = useNotification();
  const error = useAppSelector((state) => {
    const cellar = appliancesSlice.selectors.getActiveAppliance(state);
    return cellar && isConnectedCellar(cellar) ? getWcErrorState(cellar, true) : WCError.NONE;
  });
  const tell = () =>
    toastMessageV2(NotificationIds.GENERAL_ID.DISABLED_REASON, {
      text: error === WCError.ERROR ? translate('WC.BLOG.ERROR_POPUP_DESCRIPTION') : getErrorToastMessage(false, error),
      isVisible: true,
    });
  return { error, tell };
}

/** The header of the list: selected topics, the cellar's problems, and a suggested next step. */
export function ExploreHead() {
  const dispatch = useAppDispatch();
  const { profilingCompleted = false } = useKuvRoute<'Blog'>().params;
  const topics = useAppSelector(selectors.getTopicsFilters);
  const chosen = topics.filter(({ value }) => value);
  const { error, tell } = useCellarTrouble();
  const invitation = useInvitation();
  const wasInvited = useAppSelector((state) => popupsSlice.selectors.getPopup(state, INVITED));
  const { getAsset } = useAssets();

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
          onInvited: () => dispatch(popupsSlice.actions.hidePopup(INVITED)),
        }}
      />
    </>
  );
}

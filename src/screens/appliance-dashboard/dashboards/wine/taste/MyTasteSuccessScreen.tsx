/*
 * Shows how the last save of the survey ended, and offers the next step for it. The state isn't
 * stored but derived on each render from the saved preferences and the loader, so the page changes
 * by itself when the store does. Closing, stepping back and the done button all go through leave.
 */
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import { SearchRadar } from '@/_shared/kuv-ui/components/search/SearchRadar';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { Chalices } from '@/generated/icons/wine';
import { dishes, suits } from '../model/dishes';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getBottleStored, getPreferences } from '../state/wineSelectors';
import { isSameTaste, likedOf } from './model/survey';

/** The result of saving the last answer: saved, pending or failed. */
export function MyTasteSuccess() {
  const dispatch = useAppDispatch();
  const { myPreference, myLevel, isFromBlogTutorial = false } = useKuvRoute<'MyTasteSuccess'>().params;
  // The liked foods come from the route's answers rather than from the store, so they don't depend
  // on the save.
  const foods = likedOf(myPreference, 'foods');
  const isSending = useLoader('sendPreferences');
  // Success is judged by comparing the store with the answers that were sent, not by the end of
  // the request.
  const isStored = isSameTaste(useAppSelector(getPreferences), myLevel, myPreference);
  // The order matters: a matching taste counts as done even while a request is running, and
  // failure is what remains when nothing matches and nothing is being sent.
  const state = isStored ? 'DONE' : isSending ? 'SENDING' : 'FAILED';

  const wines = useAppSelector(getBottleStored);
  const liked = dishes.filter(({ food }) => foods.includes(food));
  // A wine counts once, however many of the liked dishes it suits.
  const suiting = wines.filter((wine) => liked.some((dish) => suits(dish, wine)));
  // 3 of 8 wines give 37.5, rounded to 38. Without wines this is 0 / 0, thus NaN, so the text
  // below is shown only if there are any.
  const share = Math.round((100 * suiting.length) / wines.length);

  /** Returns to the page that opened the survey. */
  function leave() {
    // Tells the blog page whether the taste was really saved; leaving after a failure passes
    // false.
    const params = { profilingCompleted: isStored };
    if (isFromBlogTutorial)
      NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.Blog, params });
    else NavigationService.navigate('MyTaste');
  }
  // The questions below are answered.
  useStepBack(true, leave);
  const again = {
    label: translate('GLOBALS.GENERAL.TRY_AGAIN'),
    // Sends the complete preferences from the route again, so a retry needs none of the survey's
    // own state.
    onPress: () => dispatch(wineCellarSlice.actions.sendPreferences(myPreference)),
  };
  const toWines = {
    label: translate('WC.TASTE.SEE_SUGGESTIONS'),
    onPress: () => NavigationService.navigate('SuggestedWines'),
    testID: 'suggested-wines',
  };
  // A lookup with one entry per state, so a new state needs an entry here as well as its
  // translated title and description.
  const radar = { DONE: RadarType.FOUND, SENDING: RadarType.SEARCHING, FAILED: RadarType.ERROR }[state];
  return (
    <PageFrame
      isLeftClose
      title={translate('WC.TASTE.MY_TASTE')}
      onBack={leave}
      buttons={{
        buttonPrimary: state === 'SENDING' ? undefined : isStored ? toWines : again,
        buttonGhost: { label: translate('WC.TASTE.DONE'), onPress: leave, testID: 'done' },
      }}
    >
      <Typography variant="title_lg" headingLevel={2} textAlign="center" color={colors.tundora}>
        {translate(`WC.TASTE.${state}_TITLE`)}
      </Typography>
      <SearchRadar status={radar} svgComponent={<Chalices width={72} height={72} color={colors.veniceBlu} />} />
      <Box gap={12}>
        <Typography variant="body_md_bold" textAlign="center">
          {translate(`WC.TASTE.${state}_DESCRIPTION`)}
        </Typography>
        {isStored && wines.length > 0 && (
          <Typography variant="title_sm" textAlign="center" color={colors.veniceBlu}>
            {translate('WC.TASTE.SHARE_OF_WINES', { share })}
          </Typography>
        )}
      </Box>
    </PageFrame>
  );
}

/*
 * Shows a bottom sheet for a dish with three parts: matching wines from the given cellars,
 * matching wines from the activity history, and a box that leads to a shop link. The dish is the
 * common filter: `suits` applies it to the stored wines and `pastMatches` to the history. Both
 * lists are drawn by MatchList with MatchRow, and their rows open a bottle through the same `open`
 * function. Whether the sheet is visible is up to the parent, which has to stop rendering it when
 * `onClose` is called.
 */
import { View } from 'react-native';
import { ServiceLabel } from '@/_shared/blocks/tutorial/ServiceLabel';
import { Divider } from '@/_shared/design-system/components/charts/Divider';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { openLinkToAppOrWebsite } from '@/screens/content/campaigns/openLinkToAppOrWebsite';
import { drinkBottle } from '../../changeWine';
import { openWine } from '../../list/openWine';
import { suits, type Dish } from '../../model/dishes';
import { purchaseLink } from '../../model/purchaseLink';
import { getActivities, getIsVirtualWC } from '../../state/wineSelectors';
import type { CellarWine } from '../model/CellarWine';
import { InfoBoxType } from '../model/InfoBoxType';
import { pastMatches } from '../model/pastMatches';
import { InfoBox } from './InfoBox';
import { MatchList } from './MatchList';
import { MatchRow } from './MatchRow';

interface MatchesDrawerProps {
  dish: Dish;
  /**
   * May come from several cellars. The MAC address in each entry decides where a bottle is drunk
   * and how its page is reached.
   */
  wines: readonly CellarWine[];
  onClose: () => void;
}

/** The wines that match a dish: those in the cellar, those in its history, and a link for buying others. */
export function MatchesDrawer({ dish, wines, onClose }: MatchesDrawerProps) {
  const dispatch = useAppDispatch();
  const activeCellar = useMacAddress();
  const isVirtual = useAppSelector(getIsVirtualWC);
  // Wines without bottles aren't filtered out here. MatchRow merely leaves out their drink button.
  const matches = wines.filter(({ wine }) => suits(dish, wine));
  // At most five distinct wines, so this list stays below MatchList's step of 20 and has no button
  // for more.
  const past = pastMatches(useAppSelector(getActivities), dish);

  /** If it's in another than the active cellar, that cellar's dashboard is opened below it. */
  function open({ wine, macAddress }: CellarWine) {
    // The sheet is closed before navigating, so that it doesn't stay open over the wine's page.
    onClose();
    if (macAddress === activeCellar) return openWine(wine);
    // The order matters: the dashboard of the other cellar has to be opened first for the bottle's
    // page to end up above it. Both calls get the MAC address, as the bottle belongs to that
    // cellar and not to the active one.
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, { activeApplianceId: macAddress });
    NavigationService.navigate('SingleBottleView', { id: wine.id, activeApplianceId: macAddress });
  }
  // Used for the first list. Rows of the history call `open` directly and so don't send this
  // event.
  function openSuggested(match: CellarWine) {
    mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.SUGGESTED_WINE });
    open(match);
  }
  function addWine() {
    onClose();
    mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.ADD_WINE });
    NavigationService.navigate(Screen.AddBottle, {});
  }
  // Unlike `open` and `addWine`, this leaves the sheet open. The link isn't for a particular wine,
  // so the first argument of `purchaseLink` is undefined.
  function buy() {
    mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.BUY_MORE_BOTTLE });
    void openLinkToAppOrWebsite(undefined, purchaseLink(undefined, isVirtual));
  }
  // Searches all given wines and not just `matches`, since a past wine needs only its ID to be
  // found again.
  const storedMatchOf = (wineId: string) => wines.find(({ wine }) => wine.id === wineId);

  return (
    <BottomSheet.Standard isVisible title={translate(dish.value)} onClose={onClose}>
      <MatchList title={translate('WC.INSPIRE_ME.SUBTITLE')} matches={matches} testID={`Pairings:${matches.length}`}>
        {(match) => (
          <MatchRow
            wine={match.wine}
            onPress={() => openSuggested(match)}
            bottles={match.wine.quantity}
            onDrink={() => dispatch(drinkBottle(match.wine, match.macAddress))}
          />
        )}
      </MatchList>
      {matches.length === 0 && (
        <InfoBox
          type={InfoBoxType.LIGHT_BLUE}
          message={translate('WC.INSPIRE_ME_DRAWER.NO_MATCHES_VIVINO_DESCRIPTION')}
          buttonText={translate('WC.INSPIRE_ME_DRAWER.NO_MATCHES_VIVINO_BUTTON')}
          buttonOnPress={addWine}
        />
      )}
      {past.length > 0 && (
        <MatchList title={translate('WC.INSPIRE_ME_DRAWER.MATCH_HISTORY_TITLE')} matches={past}>
          {(activity) => {
            // Undefined if the wine from the history is no longer among the given ones. Its row is
            // then still shown, but can't be pressed.
            const stored = storedMatchOf(activity.wineId);
            return <MatchRow wine={activity} onPress={stored && (() => open(stored))} />;
          }}
        </MatchList>
      )}
      <View>
        <Typography variant="body_md_bold" headingLevel={3}>
          {translate('WC.INSPIRE_ME_DRAWER.MATCH_VIVINO_TITLE')}
        </Typography>
        <Divider />
      </View>
      <InfoBox
        type={InfoBoxType.GREY}
        message={translate('WC.INSPIRE_ME_DRAWER.MATCH_VIVINO_DESCRIPTION')}
        buttonText={translate('WC.INSPIRE_ME_DRAWER.MATCH_VIVINO_BUTTON')}
        buttonOnPress={buy}
      >
        <ServiceLabel
          label={translate('WC.EDIT_BOTTLE.POWERED_BY')}
          icon={<Typography variant="body_sm_bold">{translate('WC.ADD_BOTTLE.WINE_SERVICE')}</Typography>}
        />
      </InfoBox>
    </BottomSheet.Standard>
  );
}

/*
 * Shows the hint categories as a carousel, or a note with a retry if they couldn't be loaded. A
 * filter first drops the troubleshooting category of the appliance's own type. What is left feeds
 * the cards and also decides whether the button to the Discover tab is enabled.
 */
import { Cards } from '@/_shared/design-system/components/cards/Cards';
import { Carousel } from '@/_shared/design-system/components/contents/Carousel';
import { DashboardOnlyContent } from '@/_shared/design-system/components/contents/DashboardOnlyContent';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { useHintCategories } from '@/screens/content/hints/useHints';
import { withoutOwnTroubleshooting } from '../model/hintCategories';
import { NotLoadedNote } from './NotLoadedNote';
import { openHints } from './openHints';

export function HintsCarousel() {
  // With no type the filter looks for the bare `_TROUBLESHOOTING`, so a code such as
  // `KT_TROUBLESHOOTING` stays.
  const type = useAppSelector(getActiveApplianceType) ?? '';
  const { categories, status, reload } = useHintCategories();
  const shown = withoutOwnTroubleshooting(categories, type);
  // Only a failure replaces the carousel. Loading and an empty list are left to the carousel
  // itself, with the button disabled as long as there are no cards.
  if (status === 'failed') return <NotLoadedNote title="CONTENTS.NO_HINTS" onRetry={reload} />;
  return (
    <DashboardOnlyContent.Carousel>
      <Carousel.Card
        title={translate('WC.DASHBOARD_MENU.TIPS_AND_HINTS')}
        button={{
          label: translate('WASHING_CMD&CTRL.DASHBOARD_TAB.SEE_ALL'),
          isDisabled: shown.length === 0,
          // The tab is nested, so the dashboard is the target and the tab goes along as `screen`.
          onPress: () => NavigationService.navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.Discover }),
        }}
        data={shown}
        isLoading={status === 'loading'}
        showPageControls
        renderItem={(category, index, width) => (
          <Cards.Editorial
            id={`hints-tips-carousel-card-${index + 1}`}
            image={contentPicture('hint', category.imagePath)}
            variant={category.isNew ? 'new' : 'default'}
            title={translate(category.title)}
            width={width}
            onPress={() => openHints(category, type)}
          />
        )}
      />
    </DashboardOnlyContent.Carousel>
  );
}

/*
 * Shows the first hint categories in a carousel, or nothing if there are none. Both the button and
 * the cards lead to the same screen, but a card also passes on its category.
 */
import { PictureCard } from '@/_shared/design-system/components/cards/PictureCard';
import { Badges } from '@/_shared/design-system/components/badges/Badges';
import { CardCarousel } from '@/_shared/design-system/components/contents/CardCarousel';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { useHintCategories } from '@/screens/content/hints/useHints';

/**
 * An upper limit: with three categories, three cards appear.
 */
const SHOWN = 5;

/** The first tips for the active water heater, with a link to all. */
export function HeaterTips() {
  // This hook has to stay above the early return, as React needs the same hooks in the same order
  // on every render.
  const { categories } = useHintCategories();
  // Leaves out the title and the button too, so no empty carousel remains.
  if (categories.length === 0) return null;
  return (
    <CardCarousel
      title={translate('OV.DASHBOARD_MENU.TIPS_AND_HINTS')}
      button={{
        label: translate('HUBS.APPLIANCES.VIEW_ALL'),
        // Opens the screen without a selected category.
        onPress: () => NavigationService.navigate(Screen.TipsHints),
      }}
      width={250}
      data={categories.slice(0, SHOWN)}
      renderItem={(category) => (
        <PictureCard
          flexGrow={1}
          image={contentPicture('hint', category.imagePath)}
          imageHeight={120}
          marks={
            (category.isNew || category.hasNewItems) && (
              <Badges.Standard type="extended" label={translate('DS.CARD.NEW')} />
            )
          }
          title={translate(category.title)}
          description={category.description && translate(category.description)}
          onPress={() => NavigationService.navigate(Screen.TipsHints, { selectedCategory: category })}
          testID={`tip-${category.code}`}
        />
      )}
    />
  );
}

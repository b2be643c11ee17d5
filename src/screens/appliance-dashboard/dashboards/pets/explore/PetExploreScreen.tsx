/*
 * Adds a strip of encyclopedia categories to the articles' page. The categories are requested when
 * the strip mounts and again through `useBackOnline`, and they arrive by way of the store.
 */
import { useCallback, useEffect } from 'react';
import { useBackOnline } from '@/_shared/blocks/page-status/useBackOnline';
import { PictureCard } from '@/_shared/design-system/components/cards/PictureCard';
import { Strip } from '@/_shared/design-system/components/layout/Strip';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { ArticlesScreen } from '@/screens/content/articles/ArticlesScreen';
import { blogSlice } from '@/screens/content/articles/state/blogSlice';

const { actions, selectors } = blogSlice;

function Encyclopedia() {
  const dispatch = useAppDispatch();
  const categories = useAppSelector(selectors.getPetEncyclopediaCategories);
  // `useCallback` keeps the same function between renders; a new one each time would make the
  // effect below send a request after every render. `void` drops the result of `dispatch`, because
  // React would take a value returned from an effect for its clean-up.
  const ask = useCallback(() => void dispatch(actions.retrievePetEncyclopediaCategories()), [dispatch]);
  useEffect(ask, [ask]);
  useBackOnline(ask);

  // Placed after the hooks, so the request is sent even though there is nothing to show yet.
  if (categories.length === 0) return null;
  return (
    <PageSection title={translate('PET.ENCYCLOPEDIA.TITLE')}>
      <Strip>
        {categories.map((category) => (
          <PictureCard
            key={category.id}
            width={200}
            imageHeight={112}
            image={contentPicture('pet', category.timelineImages[0])}
            title={category.title}
            description={category.description}
            onPress={() => {
              // The selection has to come first, as the page that opens next finds its category in
              // the store.
              dispatch(actions.selectEncyclopediaCategory(category));
              NavigationService.navigate('PetEncyclopediaScreen');
            }}
          />
        ))}
      </Strip>
    </PageSection>
  );
}

/** Articles about pets, and a link to the encyclopedia. */
export const PetExploreScreen = () => (
  <ArticlesScreen>
    <Encyclopedia />
  </ArticlesScreen>
);

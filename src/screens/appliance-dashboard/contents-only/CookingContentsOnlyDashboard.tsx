import { Screen } from '@/app/core/Screen';
import { ContentsFrame } from './components/ContentsFrame';
import { HintsCarousel } from './components/HintsCarousel';
import { RecipesCarousel } from './recipes/RecipesCarousel';

/** For a hob, an oven or a microwave without a connection. They differ in their hero and their contents alone. */
export const CookingContentsOnlyDashboard = () => (
  <ContentsFrame>
    <RecipesCarousel allRecipes={Screen.Recipes} />
    <HintsCarousel />
  </ContentsFrame>
);

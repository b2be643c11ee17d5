import { RecipesCollection } from '../dashboards/cooking/lists/carousels/RecipesCollection';
import { ContentsFrame } from './components/ContentsFrame';
import { HintsCarousel } from './components/HintsCarousel';

/** For a hob, an oven or a microwave without a connection. They differ in their hero and their contents alone. */
export const CookingContentsOnlyDashboard = () => (
  <ContentsFrame>
    <RecipesCollection />
    <HintsCarousel />
  </ContentsFrame>
);

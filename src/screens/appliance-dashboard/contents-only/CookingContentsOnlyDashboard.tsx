import { RecipesCollection } from '../dashboards/cooking/lists/carousels/RecipesCollection';
import { ContentsFrame } from './components/ContentsFrame';
import { HintsCarousel } from './components/HintsCarousel';

/** The dashboard for a hob, oven or microwave without connectivity. Only picture and contents differ. */
export const CookingContentsOnlyDashboard = () => (
  <ContentsFrame>
    <RecipesCollection />
    <HintsCarousel />
  </ContentsFrame>
);

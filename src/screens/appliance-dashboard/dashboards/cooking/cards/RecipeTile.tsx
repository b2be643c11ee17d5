import { memo } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ImageCard } from '@/_shared/kuv-ui/components/image-card/ImageCard';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { Recipe } from '@/services/model/records/Recipe';
import { effortOf } from '../lists/model/effortOf';
import { PlayBadge } from './PlayBadge';

interface RecipeTileProps {
  recipe: Recipe;
  onPress: (recipe: Recipe) => void;
  /** As wide as the page, with a larger picture and the description. */
  isFeatured?: boolean;
  titleRows?: number;
  /** It was found by ingredients, and shows how many of them the person has. */
  fromSaC?: boolean;
}

/** A recipe's picture, name, duration and difficulty. It fills its container. */
export const RecipeTile = memo(function RecipeTile(props: RecipeTileProps) {
  const { recipe, onPress, isFeatured = false, titleRows = 2, fromSaC = false } = props;
  const { title, image, description, recipeIngredients = 0, nIngredients = 0 } = recipe;
  return (
    <Box flexGrow={1} testID={`recipe-${recipe.idRef}`}>
      <ImageCard
        item={{ title, image, description: isFeatured ? description : effortOf(recipe) }}
        placeholder={contentPicture('recipe')}
        onPress={() => onPress(recipe)}
        fullWidth
        hideBottomButtons
        imageGradient={false}
        imageHeight={isFeatured ? 200 : 132}
        titleNumberLines={titleRows}
        descriptionNumberLines={isFeatured ? 2 : 1}
        wrapperStyle={{ flexGrow: 1 }}
        textWrapperStyle={isFeatured && { minHeight: 50 }}
        {...(fromSaC && { fromSaC, totalIngredients: recipeIngredients, nIngredients })}
      />
      <Box isVisible={!!recipe.video} position="absolute" top={8} right={8} pointerEvents="none">
        <PlayBadge size={32} />
      </Box>
    </Box>
  );
});

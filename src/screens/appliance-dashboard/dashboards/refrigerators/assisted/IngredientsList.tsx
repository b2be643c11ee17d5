/*
 * Draws the ingredients in columns side by side, each with its amount for the given number of
 * people. `ingredientColumns` deals them out and `quantityText` converts the amounts, so the order
 * and the arithmetic are changed there, not here.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { RecipeIngredient } from '@/services/model/records/Recipe';
import { ingredientColumns, quantityText } from './model/ingredientColumns';

interface IngredientsListProps {
  ingredients: readonly RecipeIngredient[];
  /**
   * The number of people to convert to: 250 g with 4 portions is shown as 125 g for 2 people.
   */
  people: number;
  /** The number of people that the quantities are for. */
  portions: number;
}

/**
 * No separator is needed between title and amount, as `quantityText` begins with a space. The
 * amount is nested in the title's text, so both wrap as one.
 */
export const IngredientsList = ({ ingredients, people, portions }: IngredientsListProps) => (
  <Box
    flexDirection="row"
    gap={16}
    padding={16}
    borderRadius={16}
    backgroundColorKey="kuv_sem_color_surface_containerLow"
  >
    {ingredientColumns(ingredients).map((column) => (
      <Box key={column.key} flex={1} gap={8}>
        {column.ingredients.map((ingredient) => (
          <Box key={ingredient.id} flexDirection="row" gap={6}>
            <Typography variant="body_sm_regular">-</Typography>
            <Box flex={1}>
              <Typography variant="body_sm_regular">
                {translate(ingredient.title)}
                <Typography variant="body_sm_bold">{quantityText(ingredient, people, portions)}</Typography>
              </Typography>
            </Box>
          </Box>
        ))}
      </Box>
    ))}
  </Box>
);

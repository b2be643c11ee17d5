/*
 * Draws a portions card above the list of ingredients. The parent owns the chosen number: the
 * stepper reports a new one through `onPortions`, and the amounts change once it comes back as
 * `portions`. Each render scales the recipe's original quantities, so rounding doesn't build up
 * from one choice to the next.
 */
import { QuantityStepper } from '@/_shared/blocks/quantity-stepper/QuantityStepper';
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import type { RecipeIngredient, RecipeRecord } from '@/services/model/records/Recipe';
import { getPortions } from '../model/recipeTimes';
import { scaledQuantity } from './model/scaledQuantity';

interface RecipeIngredientsProps {
  recipe: RecipeRecord;
  portions: number;
  onPortions: (portions: number) => void;
}

/** The ingredients for the chosen number of portions. */
export function RecipeIngredients({ recipe, portions, onPortions }: RecipeIngredientsProps) {
  const offered = getPortions(recipe);
  // `sort` works in place, so it gets a copy; otherwise it would reorder the recipe's own array. A
  // recipe without ingredients gives an empty list.
  const ingredients = [...(recipe.ingredients ?? [])].sort((one, other) => one.id - other.id);

  function amountOf({ quantity, unit }: RecipeIngredient) {
    // This covers a missing quantity, empty text and the number 0.
    if (!quantity) return translate('RECIPE_PAGE.TO_TASTE');
    // If the recipe doesn't say how many portions it's for, the first offered number is the base,
    // else the chosen number itself, which leaves quantities unscaled. "250" for 4 becomes "375"
    // for 6. Text that can't be read as a number has no amount, so its unit is translated for a
    // count of 1.
    const { text, amount = 1 } = scaledQuantity(quantity, portions, recipe.portions ?? offered[0] ?? portions);
    // The no-break space keeps the number and its unit on the same line.
    return unit ? `${text}\u00A0${translate(unit, { count: amount })}` : text;
  }

  return (
    <Box gap={12}>
      <CardFrame
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap={12}
        paddingHorizontal={16}
        minHeight={64}
        borderRadiusKey="kuv_sem_border_radius_lg"
      >
        <Typography variant="body_md_bold">{translate('RECIPE_PAGE.PORTIONS')}</Typography>
        {offered.length > 1 ? (
          <QuantityStepper
            initialValue={portions}
            valuesList={offered}
            callbackFunction={(value) => typeof value === 'number' && onPortions(value)}
          />
        ) : (
          <Typography variant="title_xs">{String(portions)}</Typography>
        )}
      </CardFrame>
      <List.Item>
        {ingredients.map((ingredient) => (
          <Item.Inline key={ingredient.id} title={translate(ingredient.title)} feedback={amountOf(ingredient)} />
        ))}
      </List.Item>
    </Box>
  );
}

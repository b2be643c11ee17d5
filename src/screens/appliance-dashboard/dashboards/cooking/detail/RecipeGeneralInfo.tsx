/*
 * Renders a card with the cost and time rows of a recipe. The times are looked up by number of
 * portions, and the helpers in recipeTimes step in where the recipe has no such field or the
 * appliance is a kettle.
 */
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import type { RecipeRecord } from '@/services/model/records/Recipe';
import { IconLine } from '../cards/IconLine';
import {
  getCookingTime,
  getInfusioneTime,
  getPreparationTime,
  preparationText,
  recipeTimeText,
} from '../model/recipeTimes';

interface RecipeGeneralInfoProps {
  recipe: RecipeRecord;
  portions: number;
  applianceType?: string;
  series?: string;
}

/**
 * A recipe's price, and its duration for the chosen portions. A kettle's recipe has a brewing time in place of a price.
 */
export function RecipeGeneralInfo({ recipe, portions, applianceType, series }: RecipeGeneralInfoProps) {
  const isKettle = applianceType === 'KT';
  const cost = translate(recipe.cost ?? '').trim() || translate('GLOBALS.GENERAL.N_A');
  // The portion count is part of the field name: 4 portions read preparationTimex4. A missing or
  // zero time counts as not prepared, which also hides the separate cooking row.
  const isPrepared = !!recipe[`preparationTimex${portions}`];
  // The recipe's own cooking time wins, even when it is 0; only null or undefined leads to
  // getCookingTime.
  const cookingTime = recipe[`cookingTimex${portions}`] ?? getCookingTime(recipe, portions, applianceType);
  // With preparationTimex4 and cookingTimex4 both filled and no kettle, 4 portions give a
  // preparation row and a cooking row. Without preparationTimex4, the text from getPreparationTime
  // is the only time shown.
  const preparation =
    isPrepared && !!cookingTime && !isKettle
      ? translate('REF.RECIPES.PREPARATION_TIME', { preparation_time: preparationText(recipe, portions) })
      : getPreparationTime(recipe, portions, applianceType, undefined, getInfusioneTime(recipe, portions, series));
  return (
    <CardFrame padding={16} gap={12} borderRadiusKey="kuv_sem_border_radius_lg">
      {!isKettle && <IconLine icon={GlyphMap.euro} text={translate('OV.RECIPE_DETAIL.COST', { cost })} />}
      <IconLine icon={GlyphMap.clock} text={preparation} />
      {isPrepared && (
        <IconLine
          icon={GlyphMap.clock}
          text={translate('COOKBOOK.COOKING', { cooking_time: recipeTimeText(cookingTime) })}
        />
      )}
    </CardFrame>
  );
}

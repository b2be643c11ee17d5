/*
 * Defines the first two steps of defrosting by food: the category, then the weight. Each passes
 * its answer on through the route, and the proposal page looks up the result.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { getRightDefrostCategoryTitle } from '../../../ovens/model/programNames';
import { dishIcon } from '../dishIcon';
import { stepsOf } from '../step/stepsOf';
import { WeightWheel } from '../step/WeightWheel';
import { defrostFlow, foodOf, WithDefrostTable, type DefrostFacts } from './defrostFlow';

/**
 * Both steps get the gate, so their choices are read once the table is settled.
 */
const step = stepsOf({ ...defrostFlow, Gate: WithDefrostTable });
const { navigate } = NavigationService;

const USUAL_GRAMS = 500;

/**
 * Gives undefined for a category that the table doesn't have.
 */
const weightsOf = (facts: DefrostFacts, category: string) => foodOf(facts, category)?.times.map(({ weight }) => weight);

export const FoodCategorySelectionDefrostByFoodMW = step<'FoodCategorySelectionDefrostByFoodMW'>({
  title: 'GUIDED.ASK.DEFROST',
  progress: () => ({ steps: 3, current: 0 }),
  field: 'foodCategory',
  choices: ({ facts: { foods, series } }) =>
    foods.map(({ category }) => ({
      value: category,
      label: translate(getRightDefrostCategoryTitle(category, series)),
      icon: dishIcon(category),
    })),
  next: ({ chosen: { foodCategory = '' } }) => navigate('WeightSelectionDefrostByFoodMW', { category: foodCategory }),
});

export const WeightSelectionDefrostByFoodMW = step<'WeightSelectionDefrostByFoodMW'>({
  title: 'GUIDED.ASK.WEIGHT',
  description: 'GUIDED.WEIGHT_HINT',
  progress: () => ({ steps: 3, current: 1 }),
  field: 'weight',
  needs: 'weight',
  // Keeps a weight already chosen, otherwise takes 500 if the food offers it, or else its first
  // weight. Weights of 200 and 400 start at 200, and a food without weights leaves it undefined.
  settle({ chosen, facts, params }) {
    const weights = weightsOf(facts, params.category) ?? [];
    return { weight: chosen.weight ?? (weights.includes(USUAL_GRAMS) ? USUAL_GRAMS : weights[0]) };
  },
  Body: ({ chosen, facts, params, change }) => (
    <WeightWheel range={weightsOf(facts, params.category)} chosen={chosen} change={change} />
  ),
  // A missing weight becomes 0, for which the proposal page finds no row unless the table has one.
  next: ({ chosen: { weight = 0 }, params: { category } }) =>
    navigate('SuggestedProgramDefrostByFood', { category, weight }),
});

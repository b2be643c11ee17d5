import type { ReactNode } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { translate } from '@/app/core/translate';
import { InfusionTimerBlock } from '../../ovens/programs/recipe/InfusionTimerBlock';
import { getInfusioneTime } from '../model/recipeTimes';
import { RecipeProbeBlock } from './probe/RecipeProbeBlock';
import type { RecipeProbe } from './probe/useRecipeProbe';
import { RecipeGeneralInfo } from './RecipeGeneralInfo';
import { RecipeVideo } from './RecipeVideo';
import { StepCard } from './steps/StepCard';
import type { RecipeFacts } from './useRecipeFacts';

interface RecipeStartSectionProps {
  facts: RecipeFacts;
  probe: RecipeProbe;
  /** What can be changed in the programs above. */
  children?: ReactNode;
}

/** The information and options that come before a recipe's start. */
export function RecipeStartSection({ facts, probe, children }: RecipeStartSectionProps) {
  const { recipe, portions, appliance, applianceType, cookingSteps } = facts;
  const infusion = applianceType === 'KT' && getInfusioneTime(recipe, portions, appliance?.series);
  // A hob runs through its programs by itself, and shows them before the start.
  const programs = applianceType === 'IH' ? [] : cookingSteps;
  return (
    <Box gap={16}>
      <RecipeGeneralInfo recipe={recipe} portions={portions} applianceType={applianceType} series={appliance?.series} />
      {programs.map(({ step, number }) => (
        <StepCard key={number} step={step} facts={facts} probe={probe} />
      ))}
      {children}
      <RecipeProbeBlock facts={facts} probe={probe} />
      {!!infusion && <InfusionTimerBlock recipeTitle={translate(recipe.title)} minutes={infusion} />}
      <RecipeVideo recipe={recipe} />
    </Box>
  );
}

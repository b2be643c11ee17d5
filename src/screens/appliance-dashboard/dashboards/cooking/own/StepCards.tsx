import { Box } from '@/_shared/design-system/components/Box';
import type { RecipeDraft } from './model/RecipeDraft';
import { CardStepRecipe, type CardStepRecipeProps } from './step-card/CardStepRecipe';

interface StepCardsProps {
  recipe: RecipeDraft;
  isHob: boolean;
  /** What can be done with the step at this place. */
  controlsOf?: (place: number) => Partial<CardStepRecipeProps>;
}

/** The steps of an own recipe. On a hob each step says for itself whether it ends by the probe. */
export const StepCards = ({ recipe, isHob, controlsOf }: StepCardsProps) => (
  <Box gap={16}>
    {recipe.listRecipe.map((step, place) => (
      <CardStepRecipe
        // oxlint-disable-next-line react/no-array-index-key -- a step is known by its place, and its card has no state
        key={place}
        item={step}
        stepIndex={place + 1}
        isIH={isHob}
        hidePower={!isHob}
        hideProgram={isHob}
        hideTemperature={isHob}
        hideDuration={isHob && !!step.probeTemperature}
        isProbeSelected={!isHob && recipe.isProbeSelected}
        {...controlsOf?.(place)}
      />
    ))}
  </Box>
);

import { Box } from '@/_shared/design-system/components/Box';
import type { RecipeDraft } from './model/RecipeDraft';
import { CardStepRecipe, type CardStepRecipeProps } from './step-card/CardStepRecipe';

interface StepCardsProps {
  recipe: RecipeDraft;
  isHob: boolean;
  /** The edit controls for the step at this index. */
  controlsOf?: (place: number) => Partial<CardStepRecipeProps>;
}

/** The steps of the person's own recipe. On a hob each step has its own probe setting. */
export const StepCards = ({ recipe, isHob, controlsOf }: StepCardsProps) => (
  <Box gap={16}>
    {recipe.listRecipe.map((step, place) => (
      <CardStepRecipe
        // oxlint-disable-next-line react/no-array-index-key -- a step is identified by its index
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

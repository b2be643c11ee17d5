import { Box } from '@/_shared/design-system/components/Box';
import { translate } from '@/app/core/translate';
import { StepCounterWithText } from '../../cards/StepCounterWithText';
import type { RecipeProbe } from '../probe/useRecipeProbe';
import type { RecipeFacts } from '../useRecipeFacts';
import { StepCard } from './StepCard';

/** The steps in their order, each with the program that it runs. */
export const RecipeStepsList = ({ facts, probe }: { facts: RecipeFacts; probe: RecipeProbe }) => (
  <Box gap={20} paddingBottom={facts.isCooking ? 130 : 32}>
    {facts.steps.map((step, place) => (
      <Box key={step.id ?? step.description} gap={12}>
        <StepCounterWithText
          index={place + 1}
          text={translate(step.description ?? step.descr ?? '')}
          applianceType={facts.applianceType}
          isApplianceRequiredInStep={!!step.appliance}
        />
        <StepCard step={step} facts={facts} probe={probe} />
      </Box>
    ))}
  </Box>
);

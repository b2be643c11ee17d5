import type { ComponentType } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { ProgramsNote } from '../../../../components/ProgramsNote';
import { useMultilevelChoice } from '../../multilevel/useMultilevelChoice';
import type { RecipeDetailParams } from '../model/routes';
import type { RecipeFacts } from '../useRecipeFacts';
import { HobRecipeStart } from './HobRecipeStart';
import { OvenRecipeStart } from './OvenRecipeStart';
import { PlainRecipeStart } from './PlainRecipeStart';
import { RecipeStopBar } from './RecipeStopBar';
import type { RecipeStartProps } from './StartButton';
import { ToasterRecipeStart } from './ToasterRecipeStart';

const starts: Record<string, ComponentType<RecipeStartProps> | undefined> = {
  OV: OvenRecipeStart,
  MW: OvenRecipeStart,
  IH: HobRecipeStart,
  TO: ToasterRecipeStart,
  KT: PlainRecipeStart,
  BL: PlainRecipeStart,
  AF: PlainRecipeStart,
};

/** In multilevel cooking a recipe isn't started by itself but added to a shelf. */
function MultilevelChoice({ facts, params }: { facts: RecipeFacts; params: RecipeDetailParams }) {
  const button = useMultilevelChoice(params)(facts.recipe, facts.portions);
  return button && <ActionButton {...button} isFullWidth />;
}

/**
 * The bottom of a recipe's page: the start button, or the stop bar while it's cooking. Empty for appliances that the
 * app can't control.
 */
export function RecipeFoot({ params, ...props }: RecipeStartProps & { params: RecipeDetailParams }) {
  const { applianceType = '', appliance, programs, isOnlyContent, isCooking } = props.facts;
  const { bottom } = useSafeAreaInsets();
  const Start = starts[applianceType];
  if (!Start || !appliance || isOnlyContent) return null;
  // A hob's recipe is walked through first.
  const isStartable = !!programs || applianceType === 'IH';
  const alone = isCooking ? (
    <RecipeStopBar facts={props.facts} />
  ) : isStartable ? (
    <Start {...props} />
  ) : (
    <ProgramsNote macAddress={appliance.macAddress} />
  );
  return (
    <Box width="100%" maxWidth={640} alignSelf="center" gap={12} padding={16} paddingBottom={16 + bottom}>
      {params.fromMultilevelCookingSelectionRecipes ? <MultilevelChoice facts={props.facts} params={params} /> : alone}
      {/* Who presses just when the program ends means to stop it. */}
      {!isCooking && <Shield />}
    </Box>
  );
}

/*
 * Finds the recipe by the route's id among the stored ones and hands it, as a draft, to the hob's
 * or the oven's page. While the appliance or its commands are missing it shows a waiting page, and
 * a notice if the recipe isn't stored.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { hobsSlice } from '../../state/hobsSlice';
import { draftOf } from '../model/RecipeDraft';
import { ProgramsAwaited } from '../ProgramsAwaited';
import { RecipeGone } from '../RecipeGone';
import { HobRecipe } from './HobRecipe';
import { OvenRecipe } from './OvenRecipe';

/** The page of the person's own recipe: its steps, and the start on the active oven or hob. */
export function RecipeCustomDetail() {
  const { id, title = translate('OWN_RECIPES.TITLE') } = useKuvRoute<'RecipeCustomDetail'>().params;
  const appliance = useApplianceRecord();
  const commands = useAppSelector(getActiveApplianceCommands);
  const stored = useAppSelector((state) => hobsSlice.selectors.getUcreateRecipes(state).find((own) => own.id === id));

  // Has to come first: `draftOf` needs the commands.
  if (!appliance || !commands) return <ProgramsAwaited title={title} />;
  if (!stored) return <RecipeGone title={title} />;
  // The id is added for the edit button and for the started command, which carries it.
  const recipe = { ...draftOf(stored, commands), id };
  return appliance.applianceTypeName === 'IH' ? (
    <HobRecipe recipe={recipe} />
  ) : (
    <OvenRecipe recipe={recipe} appliance={appliance} />
  );
}

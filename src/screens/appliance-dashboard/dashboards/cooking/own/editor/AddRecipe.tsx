/*
 * Lets the person write or change a recipe, on a draft that is apart from the stored one until
 * it's saved. `AddRecipe` settles which recipe is edited: it reads the stored recipes again if
 * needed, takes a copy of the right one and then mounts `Editor`. `Editor` sends each edit of
 * name, steps, probe or place of storage through `draft.change`, and the draft page gets the first
 * problem found along with the saving state.
 */
import { useEffect, useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { rootConfig } from '@/app/core/rootConfig';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { sendChange } from '@/app/frame/sendChange';
import { useApplianceRecord, type ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { getSupportsOnlyOneProbe, getSupportsTwoProbes } from '@/appliances/state/applianceFacts';
import { GlyphMap } from '@/generated/icons/glyphs';
import { findIndexJollyFunctionById } from '../../../ovens/model/jollyFunctions';
import { getJollySlots } from '../../../ovens/state/ovenFacts';
import { ovenFeaturesSlice } from '../../../ovens/state/ovenFeaturesSlice';
import { hobsSlice } from '../../state/hobsSlice';
import { draftOf, type EditorStep, type KeptRecipe } from '../model/RecipeDraft';
import type { AddRecipeParams } from '../model/routes';
import { stepsProblem, withinProbeLimits } from '../model/stepRules';
import { ProgramsAwaited } from '../ProgramsAwaited';
import { RecipeGone } from '../RecipeGone';
import { RecipeTextDrawer } from './RecipeTextDrawer';
import { StepList } from './StepList';
import { useRecipeSaving } from './useRecipeSaving';

const titleOf = ({ id }: AddRecipeParams) =>
  translate(id === undefined ? 'ADD_RECIPE_IH_OV.RECIPE_DETAIL.NEW_RECIPE' : 'OWN_RECIPES.EDIT');

/**
 * The configuration can switch the probe off for all ovens, whatever the appliance supports.
 */
const getOffersProbe = (state: AppState) =>
  !rootConfig.disableOvenProbe && (getSupportsOnlyOneProbe(state) || getSupportsTwoProbes(state));

/**
 * A recipe held in the oven and one from the cloud live in different slices, so the route's flag
 * decides where the id is looked up. A new recipe has no id and gives undefined.
 */
function keptRecipe(state: AppState, { id, isEditingJollyFunction }: AddRecipeParams): KeptRecipe | undefined {
  if (id === undefined) return undefined;
  if (!isEditingJollyFunction) return hobsSlice.selectors.getUcreateRecipes(state).find((own) => own.id === id);
  // An id that isn't found reads index -1, which gives undefined; without a held list the lookup
  // is skipped altogether.
  const held = ovenFeaturesSlice.selectors.getJollyFunction(state);
  return held?.functions[findIndexJollyFunctionById(held, id) ?? -1];
}

interface EditorProps extends AddRecipeParams {
  appliance: ApplianceRecord;
  commands: ApplianceCommands;
  kept: KeptRecipe | undefined;
}

/**
 * Mounted once the recipe is settled, so that the draft starts from the recipe as it was read.
 */
function Editor({ appliance, commands, kept, id, isEditingJollyFunction = false }: EditorProps) {
  const isHob = appliance.applianceTypeName === 'IH';
  const programs = commands.startProgram;
  const offersProbe = useAppSelector(getOffersProbe);
  const hasSlots = useAppSelector(getJollySlots) > 0;
  // A recipe that came from the oven starts out as one to be saved there.
  const draft = useDraft({ ...draftOf(kept, commands), isForOven: isEditingJollyFunction });
  const [isNaming, setIsNaming] = useState(false);
  const { name, listRecipe, isProbeSelected, isForOven } = draft.values;
  const saving = useRecipeSaving({ appliance, id, isForOven });

  // The limits are applied for the new choice, not for the one still in the draft. Steps and
  // choice go into one change, so that the draft doesn't hold the probe together with steps that
  // exceed its limits.
  function switchProbe() {
    const oven = { programs, isProbeSelected: !isProbeSelected };
    draft.change({ listRecipe: withinProbeLimits(listRecipe, oven), isProbeSelected: oven.isProbeSelected });
  }

  // A hob has no switch for the whole recipe, so the flag follows from the steps: it's on as soon
  // as one has a probe temperature, and off again when the last one loses it. On an oven the steps
  // leave the flag alone.
  const changeSteps = (steps: readonly EditorStep[]) =>
    draft.change({ listRecipe: steps, ...(isHob && { isProbeSelected: steps.some((step) => step.probeTemperature) }) });

  // A missing name is reported before any problem in the steps. The probe switch also shows on an
  // oven that offers no probe if the recipe uses one, so that it can be switched off. Where to
  // store the recipe can be chosen just for a new one.
  return (
    <DraftPage
      {...saving}
      guardsWhileSaving
      title={titleOf({ id })}
      draft={draft}
      saveLabel={translate(isForOven ? 'OWN_RECIPES.SAVE_ON_OVEN' : 'OWN_RECIPES.SAVE')}
      problem={name ? stepsProblem(draft.values, programs, isHob) : translate('OWN_RECIPES.NEEDS.NAME')}
    >
      <List.Item>
        <Item.Semantic
          title={translate('ADD_RECIPE_IH_OV.RECIPE_DETAIL.EDIT_RECIPE')}
          feedback={{ label: name || translate('GLOBALS.GENERAL.ADD') }}
          leadingIcon={{ iconMonochromeName: 'icon.common.edit' }}
          interactionType="navigation"
          onPress={() => setIsNaming(true)}
          testID="recipe-name"
        />
        <Item.Semantic
          isVisible={!isHob && (offersProbe || isProbeSelected)}
          title={translate('COOKING_OPTIONS.WITH_PROBE')}
          description={translate('OWN_RECIPES.PROBE_DESCRIPTION')}
          leadingIcon={{ iconMonochromeName: GlyphMap['hobs-general-probe'] }}
          interactionType="toggle"
          isSelected={isProbeSelected}
          onPress={switchProbe}
          testID="recipe-probe"
        />
        <Item.Semantic
          isVisible={hasSlots && id === undefined}
          title={translate('OWN_RECIPES.KEEP_ON_OVEN')}
          description={translate('OWN_RECIPES.KEEP_ON_OVEN_DESCRIPTION')}
          leadingIcon={{ iconMonochromeName: 'icon.cook.oven' }}
          interactionType="toggle"
          isSelected={isForOven}
          onPress={() => draft.change({ isForOven: !isForOven })}
          testID="recipe-for-oven"
        />
      </List.Item>
      <StepList recipe={draft.values} oven={isHob ? undefined : { programs, isProbeSelected }} onChange={changeSteps} />
      <RecipeTextDrawer
        visible={isNaming}
        mode="name"
        defaultValue={name}
        onConfirmClick={(typed) => draft.change({ name: typed })}
        closeModal={() => setIsNaming(false)}
      />
    </DraftPage>
  );
}

/** The editor for a recipe for an oven or a hob: a new one, or one that is stored in the cloud or the oven. */
export function AddRecipe() {
  const { params } = useKuvRoute<'AddRecipe'>();
  const appliance = useApplianceRecord();
  const commands = useAppSelector(getActiveApplianceCommands);
  const found = useAppSelector((state) => keptRecipe(state, params));
  const dispatch = useAppDispatch();
  // The editor sends the whole recipe, which another phone may have changed since the dashboard was opened.
  const [isRead, setIsRead] = useState(params.id === undefined || !!params.isEditingJollyFunction);
  // Waits for the appliance. A new recipe, or one held in the oven, counts as read from the start
  // and isn't fetched.
  const isToBeRead = !!appliance && !isRead;
  // Once the promise resolves the page goes on with whatever is stored then, as the result isn't
  // looked at. Setting `isRead` turns the condition off, so that it isn't fetched again.
  useEffect(() => {
    if (isToBeRead) void dispatch(sendChange(hobsSlice.actions.retrieveOwnRecipes())).then(() => setIsRead(true));
  }, [dispatch, isToBeRead]);
  // Keeps the recipe while the editor is open, even if it's deleted here or on another phone.
  const [kept, setKept] = useState<KeptRecipe>();
  // State set during render makes React render again at once, before the "gone" page below could
  // show. `!kept` ends the loop and stops later store changes from replacing the copy; `isRead`
  // prevents an outdated copy from being taken.
  if (isRead && found && !kept) setKept(found);

  // The order matters: before the read is done, a missing recipe may just not have arrived, so
  // it's called gone after that.
  if (!appliance || !commands) return <ProgramsAwaited title={titleOf(params)} />;
  if (!isRead) return <PageFrame title={titleOf(params)} status="loading" />;
  if (params.id !== undefined && !kept) return <RecipeGone title={titleOf(params)} />;
  return <Editor {...params} appliance={appliance} commands={commands} kept={kept} />;
}

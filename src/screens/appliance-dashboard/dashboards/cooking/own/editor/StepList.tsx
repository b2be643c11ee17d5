/*
 * Shows a recipe's steps as cards and edits them through drawers. Pressing a row stores the step's
 * index and the kind of row, and these two values decide which drawer is open and which step it
 * edits. Each edit builds a new list for onChange, so the recipe itself stays with the parent. An
 * oven and a hob have different drawers for settings, while the drawer for notes serves both.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { translate } from '@/app/core/translate';
import { HobPowerTimeSelector } from '../../../hobs/manual/HobPowerTimeSelector';
import { useHob } from '../../../hobs/state/useHob';
import type { Contents } from '../../../ovens/model/vocabulary';
import { EMPTY_STEP, MOST_STEPS, objAreEqual, type EditorStep, type RecipeDraft } from '../model/RecipeDraft';
import { staysCold, type Oven } from '../model/stepRules';
import { StepCards } from '../StepCards';
import { OvenStepDrawer } from './OvenStepDrawer';
import { RecipeTextDrawer } from './RecipeTextDrawer';

interface StepListProps {
  recipe: RecipeDraft;
  /** Undefined for a hob. */
  oven: Oven | undefined;
  /**
   * Gets the whole new list, not just the changed step.
   */
  onChange: (listRecipe: readonly EditorStep[]) => void;
}

/** The editor's list of steps, with a drawer for each row. */
export function StepList({ recipe, oven, onChange }: StepListProps) {
  const { listRecipe } = recipe;
  // Called for an oven too, since a hook can't be conditional. Only the hob's selector uses the
  // values.
  const { maxPower, hasProbe } = useHob();
  const [place, setPlace] = useState(0);
  // Undefined while all drawers are closed. The index in place stays as it was.
  const [content, setContent] = useState<Contents>();
  // The index can point past the end: with place 2, removing the last of three steps leaves no
  // step there.
  const step = listRecipe[place] ?? EMPTY_STEP;
  // Notes have their own drawer, so the drawer for settings must stay closed for them.
  const setting = content === 'NOTE' ? undefined : content;

  const close = () => setContent(undefined);
  // Replaces by position and keeps the other step objects. An index without a step changes
  // nothing.
  const change = (changed: EditorStep) => onChange(listRecipe.map((known, at) => (at === place ? changed : known)));
  const setNote = (note: string) => change({ ...step, note });

  // Binds the handlers of one card to its index. The temperature row is hidden for a hob, and for
  // an oven's step that stays cold.
  function controlsOf(at: number) {
    const open = (wanted: Contents) => () => {
      setPlace(at);
      setContent(wanted);
    };
    return {
      isAddingRecipe: true,
      hideTemperature: !oven || staysCold(listRecipe[at] ?? EMPTY_STEP, oven),
      onPressPower: open('POWER'),
      onPressPreHeat: open('PREHEAT'),
      onPressProgram: open('PROGRAM'),
      onPressTemperature: open('TEMPERATURE'),
      onPressDuration: open('DURATION'),
      onPressProbe: open('PROBE'),
      onPressNote: open('NOTE'),
      canRemoveItem: listRecipe.length > 1,
      // canRemoveItem is false for a single step, so that the list doesn't become empty.
      onRemoveItem: () => onChange(listRecipe.filter((_, other) => other !== at)),
    };
  }

  // The first reason that applies both disables the button and explains why. With five steps it is
  // the limit, even if the fifth is still empty.
  const noFurtherStep =
    (listRecipe.length >= MOST_STEPS && translate('OWN_RECIPES.MOST_STEPS', { count: MOST_STEPS })) ||
    (objAreEqual(listRecipe.at(-1), EMPTY_STEP) && translate('OWN_RECIPES.FILL_FIRST')) ||
    undefined;

  return (
    <Box gap={16}>
      <StepCards recipe={recipe} isHob={!oven} controlsOf={controlsOf} />
      <ActionButton
        variant="secondary"
        label={translate('OWN_RECIPES.ADD_STEP')}
        iconMonochromeName="icon.commmon.plus"
        isFullWidth
        isDisabled={!!noFurtherStep}
        disabledReason={noFurtherStep}
        onPress={() => onChange([...listRecipe, EMPTY_STEP])}
        testID="add-step"
      />
      {oven ? (
        <OvenStepDrawer step={step} oven={oven} content={setting} onChange={change} onClose={close} />
      ) : (
        <HobPowerTimeSelector
          visible={!!setting}
          titleHeader="ADD_RECIPE_IH_OV.RECIPE_DETAIL.POWER_TIME"
          stepObj={step}
          maxPower={maxPower}
          hasProbe={hasProbe}
          onConfirm={(chosen) => change({ ...step, ...chosen })}
          closeModal={close}
        />
      )}
      <RecipeTextDrawer
        visible={content === 'NOTE'}
        mode="note"
        defaultValue={step.note}
        onConfirmClick={setNote}
        onRemove={step.note ? () => setNote('') : undefined}
        closeModal={close}
      />
    </Box>
  );
}

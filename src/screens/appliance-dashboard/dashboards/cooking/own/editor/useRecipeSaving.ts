/*
 * Saves a recipe through one of two channels, chosen by isForOven: requests to the cloud, or
 * changes to the functions that the oven stores. Both report their progress in the same three
 * values, so the editor doesn't need to know which one is used. The id decides between adding and
 * editing, and whether there is a button for deleting. After the cloud has saved or deleted, the
 * Recipes tab is opened from here; for the oven, nothing is opened here.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';
import { hobsSlice } from '../../state/hobsSlice';
import { functionOfDraft, recipeBody } from '../model/recipeBodies';
import type { RecipeDraft } from '../model/RecipeDraft';
import { openRecipesTab } from '../openRecipesTab';
import { useOvenFunctions } from '../useOvenFunctions';

const { createRecipe, editUcreateRecipe, deleteUcreateRecipe } = hobsSlice.actions;

/** Long enough for the Recipes tab to be visible. */
const TOAST_DELAY_MS = 1000;

interface Saving {
  appliance: ApplianceRecord;
  /** Undefined for a new recipe. */
  id: string | number | undefined;
  /** Whether it's stored in the oven instead of the cloud. */
  isForOven: boolean;
}

/** Saves and deletes the editor's recipe. The editor closes only after the cloud has confirmed it. */
export function useRecipeSaving({ appliance, id, isForOven }: Saving) {
  const programs = useAppSelector(getStartProgram);
  const { toastMessageV2, immersivePopupV2 } = usePageNotification();
  // Both channels are set up on each render, since hooks can't be conditional. The one that isn't
  // used stays idle.
  const cloud = useChange();
  const oven = useOvenFunctions();

  // The timer isn't cleared on unmounting, because the toast is due after the editor has been
  // left.
  function onSaved() {
    const text = translate('ADD_RECIPE_IH_OV.RECIPE_DETAIL.ADDED');
    openRecipesTab();
    setTimeout(() => toastMessageV2(NotificationIds.COOK_ID.SAVE_RECIPE, { text }), TOAST_DELAY_MS);
  }

  function saveInCloud(draft: RecipeDraft) {
    const body = recipeBody(draft, appliance, programs);
    // Counts new recipes only, and is sent before the cloud has answered.
    if (id === undefined) mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.SAVE_RECIPE, recipeName: draft.name });
    // An id of 7 is sent as '7', as it may be a number here.
    cloud.submit(id === undefined ? createRecipe(body) : editUcreateRecipe({ ...body, id: String(id) }), onSaved);
  }

  // The function carries no id of its own, so an edit names the one to replace beside it.
  function saveInOven(draft: RecipeDraft) {
    const keep = functionOfDraft(draft, programs, oven.probes);
    if (id === undefined) oven.add({ keep });
    else oven.edit({ keep, id });
  }

  // For the oven, deleting is an edit that has only an id to remove. In the cloud it is a request
  // of its own, which opens the tab without a toast.
  const remove = (known: string | number) =>
    isForOven ? oven.edit({ remove: known }) : cloud.submit(deleteUcreateRecipe(String(known)), openRecipesTab);

  // Takes the id as an argument, so that its type excludes undefined: a recipe that isn't stored
  // yet has no button that leads here.
  const askToRemove = (known: string | number) =>
    immersivePopupV2('', {
      contents: [
        {
          title: translate(isForOven ? 'OWN_RECIPES.DELETE_FROM_OVEN_TITLE' : 'OWN_RECIPES.DELETE_TITLE'),
          description: translate('GLOBALS.GENERAL.ALL_DATA_LOST'),
        },
      ],
      primaryButton: {
        label: translate('OWN_RECIPES.DELETE'),
        variant: 'dangerPrimary',
        // The only call of remove, so nothing is deleted without this confirmation.
        onPress: () => remove(known),
        testID: 'confirm-delete',
      },
      secondaryButton: { label: translate('GLOBALS.GENERAL.CANCEL'), onPress() {} },
    });

  // Must follow the same choice as onSave below, or the editor would watch the idle channel.
  const { isSaving, isSaved, outcome } = isForOven ? oven : cloud;
  return {
    isSaving,
    isSaved,
    outcome,
    onSave: isForOven ? saveInOven : saveInCloud,
    removeButton:
      id === undefined
        ? undefined
        : { label: translate('OWN_RECIPES.DELETE'), onPress: () => askToRemove(id), testID: 'delete-recipe' },
  };
}

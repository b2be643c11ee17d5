/*
 * Shows the ingredients at hand and lets the user add, rename, delete or clear them before going
 * on to the recipes. The list itself lives in snapAndCookSlice, and each change is dispatched
 * there; the only local state is the ingredient being renamed. Names go through ingredientName for
 * display, and a new name goes back through offersFor, so that renaming and adding recognise the
 * same catalogue foods.
 */
import { useState } from 'react';
import { NameDialog } from '@/_shared/blocks/name-dialog/NameDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { Heading } from '@/_shared/design-system/components/page/Heading';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { UnderHeaderContext } from '@/_shared/design-system/components/page/UnderHeaderContext';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import { hobsSlice } from '../state/hobsSlice';
import { snapAndCookSlice, type SnappedIngredient } from '../state/snapAndCookSlice';
import { AddIngredient } from './AddIngredient';
import { IngredientRow } from './IngredientRow';
import { IngredientsHeader } from './IngredientsHeader';
import { ingredientName } from './model/ingredientName';
import { offersFor } from './model/offersFor';

const { actions, selectors } = snapAndCookSlice;

/** The photographed and typed ingredients, which can be corrected before the search for recipes. */
export function SnapAndCookIngredients() {
  const dispatch = useAppDispatch();
  const { toastMessage } = useNotification();
  const ingredients = useAppSelector(selectors.getIngredients);
  const catalogue = useAppSelector(hobsSlice.selectors.getIngredients);
  // Doubles as the open state of the name dialog: a value opens it, undefined closes it.
  const [edited, setEdited] = useState<SnappedIngredient>();
  const isEmpty = ingredients.length === 0;

  // The index is the position at the time of the tap. It must be captured here, since the list no
  // longer holds the ingredient when undo is pressed.
  function deleteIngredient(ingredient: SnappedIngredient, index: number) {
    dispatch(actions.removeIngredient(ingredient));
    toastMessage('', {
      message: translate('SNAP_AND_COOK.DELETED', { name: ingredientName(ingredient) }),
      // Removes before storing, so that the ingredient goes back to its old place and isn't left
      // wherever it was added a second time.
      undoAction() {
        // It may have been added again meanwhile.
        dispatch(actions.removeIngredient(ingredient));
        // With Tomatoes deleted from the top of Tomatoes and Eggs, the index is 0 and undo puts it
        // before Eggs again.
        dispatch(actions.storeIngredient({ ...ingredient, index }));
      },
    });
  }

  function rename(ingredient: SnappedIngredient, typed: string) {
    // Don't store an unchanged name: the ingredient's text key finds recipes in every language, a typed name doesn't.
    if (typed !== ingredientName(ingredient)) {
      // A name found in the catalogue gives that food's label and id. Another text, such as Jam,
      // gives the id typed/Jam, the same as when it is added by hand. Blank text has no meant
      // offer, so the fallback supplies only a label and newId stays undefined.
      const { label: newName, id: newId } = offersFor(catalogue, typed).meant ?? { label: typed };
      // The id is the one the ingredient has had until now, by which the slice finds it; newId is
      // the one it may take over.
      dispatch(actions.updateIngredientName({ id: ingredient.id, newName, newId }));
    }
    // Closes the dialog for an unchanged name too.
    setEdited(undefined);
  }

  const buttons = {
    buttonPrimary: {
      label: translate('SNAP_AND_COOK.FIND_RECIPES'),
      isDisabled: isEmpty,
      disabledReason: translate('SNAP_AND_COOK.EMPTY_DESCRIPTION'),
      // The parameter tells the recipes page that it was opened from this list.
      onPress: () => NavigationService.navigate('AllRecipes', { isSnapAndCook: true }),
      testID: 'find-recipes',
    },
    buttonGhost: {
      label: translate('SNAP_AND_COOK.TAKE_PHOTO'),
      onPress: () => NavigationService.navigate('QemSnapPicture'),
    },
  };
  // Clears at once and, unlike the deletion of a single row, shows no toast with an undo.
  const resetIngredients = { label: translate('SNAP_AND_COOK.CLEAR'), onPress: () => dispatch(actions.cleanAll()) };

  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <IngredientsHeader />
      <UnderHeaderContext value>
        <PageFrame buttons={buttons}>
          <AddIngredient />
          {isEmpty ? (
            <EmptyState
              illustrationName="GROCERIES"
              title={translate('SNAP_AND_COOK.EMPTY')}
              description={translate('SNAP_AND_COOK.EMPTY_DESCRIPTION')}
            />
          ) : (
            <Box gap={8}>
              <Heading bold title={translate('SNAP_AND_COOK.AT_HAND')} link={resetIngredients} />
              {ingredients.map((ingredient, index) => (
                <IngredientRow
                  key={ingredient.id}
                  ingredient={ingredient}
                  onRename={() => setEdited(ingredient)}
                  onDelete={() => deleteIngredient(ingredient, index)}
                />
              ))}
            </Box>
          )}
        </PageFrame>
      </UnderHeaderContext>
      {edited && (
        <NameDialog
          title={translate('SNAP_AND_COOK.RENAME')}
          name={ingredientName(edited)}
          field={{ label: translate('SNAP_AND_COOK.NAME'), testID: 'ingredient-name' }}
          button={{ label: translate('SNAP_AND_COOK.SAVE_NAME') }}
          missingText={translate('SNAP_AND_COOK.NAME_MISSING')}
          onConfirm={(name) => rename(edited, name)}
          onClose={() => setEdited(undefined)}
        />
      )}
    </Box>
  );
}

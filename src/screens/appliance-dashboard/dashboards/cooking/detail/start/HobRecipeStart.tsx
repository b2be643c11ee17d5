import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { hobsSlice } from '../../state/hobsSlice';
import type { RecipeStartProps } from './StartButton';

/**
 * A hob's recipe starts by the steps' walkthrough and the choice of a coil. These also show what prevents the start.
 */
export function HobRecipeStart({ facts: { recipe, portions }, probe: { probeStatus } }: RecipeStartProps) {
  const dispatch = useAppDispatch();

  function walkThrough() {
    dispatch(hobsSlice.actions.storeNumberPeople({ id: recipe.idRef, people: portions }));
    NavigationService.navigate('CookingWalkthrough', { id: recipe.idRef, withoutProbe: !probeStatus });
  }

  return (
    <ActionButton
      label={translate('RECIPE_PAGE.START.ON_HOB')}
      isFullWidth
      onPress={walkThrough}
      testID="cook-on-hob"
    />
  );
}

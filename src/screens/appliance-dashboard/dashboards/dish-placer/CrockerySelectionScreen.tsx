/*
 * Asks the first question of the dish placer, the category, and leads on to the items of that
 * category. useAsked requests the categories through the slice while they aren't there, and the
 * choice is written to the same slice, where the next screens read it. Leaving the screen resets
 * the data of this appliance.
 */
import { useEffect } from 'react';
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { getTranslatedText } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { demoSlice } from '@/appliances/state/demoSlice';
import { CrockeryDrawing } from './components/CrockeryDrawing';
import { PlacerQuestion } from './components/PlacerQuestion';
import { DishPlacerCategories } from './model/dishPlacer';
import { dishPlacerSlice } from './state/dishPlacerSlice';

const { actions, selectors } = dishPlacerSlice;

/** Selects the category of the crockery. */
export function CrockerySelection() {
  const dispatch = useAppDispatch();
  // The cleanup below keeps the address it was created with, so if the appliance changes, the data
  // of the previous one is reset.
  const macAddress = useMacAddress();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const outsideDemo = useOutsideDemo();
  const answered = useAppSelector(selectors.getDishPlacerCategories);
  const chosen = useAppSelector(selectors.getDishPlacerSelectedCategory);
  // The demo has no service for the answer, so it shows all categories.
  const categories = isDemoMode ? Object.values(DishPlacerCategories) : answered;
  // In the demo isThere is true from the first render, since the categories come from the constant
  // and not from a response.
  const page = useAsked({
    isThere: !!categories,
    isLoading: useAppSelector(selectors.dishPlacerLoading),
    ask: () => dispatch(actions.retrieveDishPlacerCategories(macAddress)),
  });
  // Not a layout effect, which also ends when a page of another appliance covers this one.
  useEffect(() => () => void dispatch(actions.resetDishPlacerData(macAddress)), [dispatch, macAddress]);

  return (
    <PlacerQuestion
      {...page}
      place={0}
      title="DISH_PLACER.ASK.CATEGORY"
      layout="tiles"
      choices={(categories ?? []).map((name) => ({
        value: name,
        label: getTranslatedText(name),
        picture: <CrockeryDrawing name={name} size={72} />,
      }))}
      chosen={chosen}
      onChoose={(name) => dispatch(actions.setDishPlacerCategoryChoice(name))}
      onNext={() => outsideDemo(() => NavigationService.navigate('TypologySelection'))}
    />
  );
}

/*
 * Asks the second question of the dish placer, which item of the chosen category is to be placed.
 * The category comes from the slice, where the previous screen stored it, and the items are
 * requested for it. The chosen item goes into the slice too, as SuggestedBasket takes no
 * parameters.
 */
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { getTranslatedText } from '@/app/core/translate';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { CrockeryDrawing } from './components/CrockeryDrawing';
import { PlacerQuestion } from './components/PlacerQuestion';
import { dishPlacerSlice } from './state/dishPlacerSlice';

const { actions, selectors } = dishPlacerSlice;

function Pieces({ category }: { category: string }) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const pieces = useAppSelector(selectors.getDishPlacerTypologies);
  const chosen = useAppSelector(selectors.getDishPlacerSelectedTypology);
  // The slice drops the items when another category is chosen, so isThere is false then and the
  // items are asked for again.
  const page = useAsked({
    isThere: !!pieces,
    isLoading: useAppSelector(selectors.dishPlacerLoading),
    ask: () => dispatch(actions.retrieveDishPlacerTypologies({ macAddress, category })),
  });
  return (
    <PlacerQuestion
      {...page}
      place={1}
      title="DISH_PLACER.ASK.PIECE"
      layout="list"
      choices={(pieces ?? []).map((name) => ({
        value: name,
        label: capitalizeFirstLetter(getTranslatedText(name)),
        picture: <CrockeryDrawing name={name} category={category} size={44} />,
      }))}
      chosen={chosen}
      onChoose={(name) => dispatch(actions.setDishPlacerTypologyChoice(name))}
      onNext={() => NavigationService.navigate('SuggestedBasket')}
    />
  );
}

/** Selects an item of the category. */
export function TypologySelection() {
  const category = useAppSelector(selectors.getDishPlacerSelectedCategory);
  // Without a category there is nothing to request, so Pieces and its hooks aren't mounted at all.
  return category ? <Pieces category={category} /> : <LeadHome />;
}

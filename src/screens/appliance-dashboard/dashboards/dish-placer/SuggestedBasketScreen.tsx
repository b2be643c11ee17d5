/*
 * Shows where the chosen item belongs in the dishwasher, as the last step of the dish placer.
 * SuggestedBasket reads the choices from the slice, Suggestion requests the positions for them,
 * and Answer turns the response into cards, tips and accessory pictures. Without a chosen item
 * nothing is requested and LeadHome is shown instead.
 */
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { StepHeading } from '@/_shared/blocks/question-flow/StepHeading';
import { Box } from '@/_shared/design-system/components/Box';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { getTranslatedText, translate } from '@/app/core/translate';
import { LeadHome } from '@/app/frame/navigation/withSubject';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { getActiveApplianceBrand, getMappedAttributes } from '@/appliances/state/activeAppliance';
import type { DishPositions } from '@/services/model/records/dishPositions';
import { configSlice } from '@/services/configuration/state/configSlice';
import { CrockeryDrawing } from './components/CrockeryDrawing';
import { PlacementCard } from './components/PlacementCard';
import { accessoryPictures, BasketPositions, placeOf, STEP_COUNT } from './model/dishPlacer';
import { dishPlacerSlice } from './state/dishPlacerSlice';

const { actions, selectors } = dishPlacerSlice;

/**
 * Distinguishes three results. With readable places, a card is shown for each. With positions [],
 * isRead is true and the text says that nothing was found. With positions [{ level: 2 }], placeOf
 * gives undefined, so places is empty but isRead is false, and the text is left out. In the last
 * two cases the drawing of the item takes the place of the cards.
 */
function Answer({ piece, answer }: { piece: string; answer: DishPositions }) {
  const brand = useAppSelector(getActiveApplianceBrand);
  const assets = useAppSelector(configSlice.selectors.getAssets);
  const baskets = useAppSelector((state) => getMappedAttributes(state)?.baskets);
  const { positions, tips } = answer;
  // An unreadable position becomes an empty list, which flatMap drops, so the readable ones beside
  // it are still shown.
  const places = positions.flatMap((position) => placeOf(position) ?? []);
  // A suggestion for the third basket counts as proof that there is one, even if the appliance's
  // attribute is missing or differs. Otherwise BasketIcons would leave out the very basket that
  // needs the tick.
  const hasThird = baskets === '3' || places.some(({ basket }) => basket === BasketPositions.THIRD);
  // A place that the app can't read is no reason to wash it by hand.
  const isRead = places.length > 0 || positions.length === 0;
  // The pictures depend on the brand, so there are none until it is known.
  const pictures = brand ? accessoryPictures(answer.images, brand, assets) : [];

  return (
    <>
      <StepHeading
        place={2}
        count={STEP_COUNT}
        variant="title_lg"
        title={getTranslatedText(piece)}
        description={isRead ? translate(places.length > 0 ? 'DISH_PLACER.FOUND' : 'DISH_PLACER.NOT_FOUND') : undefined}
      />
      {places.length === 0 && (
        <Box alignItems="center">
          <CrockeryDrawing name={piece} size={160} />
        </Box>
      )}
      {places.map((place) => (
        <PlacementCard key={`${place.basket} ${place.image}`} {...place} hasThird={hasThird} />
      ))}
      {tips.length > 0 && (
        <PageSection title={translate('DISH_PLACER.TIPS')}>
          <Box
            gap={8}
            padding={16}
            backgroundColorKey="kuv_sem_color_surface_containerLow"
            borderRadiusKey="kuv_sem_border_radius_lg"
          >
            {tips.map((tip) => (
              <Typography key={tip} variant="body_md_regular">
                {getTranslatedText(tip)}
              </Typography>
            ))}
          </Box>
        </PageSection>
      )}
      {pictures.length > 0 && (
        <PageSection title={translate('DISH_PLACER.ACCESSORIES', { names: answer.images.join(', ') })}>
          {pictures.map((uri, index) => (
            // oxlint-disable-next-line react/no-array-index-key -- an accessory may occur twice
            <Picture key={index} source={{ uri }} height={215} borderRadius={8} />
          ))}
        </PageSection>
      )}
    </>
  );
}

/**
 * Mounted only once an item is chosen, so the request below can't go out without one.
 */
function Suggestion({ category, piece }: { category: string; piece: string }) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const answer = useAppSelector(selectors.getDishPlacerPositions);
  const page = useAsked({
    isThere: !!answer,
    isLoading: useAppSelector(selectors.dishPlacerLoading),
    // The epic compares this category and item with the choices in the slice when the response
    // arrives, so both have to come from there.
    ask: () => dispatch(actions.retrieveDishPlacerPositions({ macAddress, category, element: piece })),
  });
  return (
    <PageFrame
      {...page}
      title={translate('LAUNDRY_MENU.DISH_PLACER')}
      buttons={
        page.status
          ? undefined
          : {
              buttonPrimary: {
                label: translate('DISH_PLACER.NEXT_PIECE'),
                // Returns to the first question and not to the list of items, so the next piece
                // can be of another category.
                onPress: () => NavigationService.navigate('CrockerySelection'),
                testID: 'placer-again',
              },
            }
      }
    >
      {answer && <Answer piece={piece} answer={answer} />}
    </PageFrame>
  );
}

/** The suggested position for the selected item. */
export function SuggestedBasket() {
  const category = useAppSelector(selectors.getDishPlacerSelectedCategory);
  const piece = useAppSelector(selectors.getDishPlacerSelectedTypology);
  return piece ? <Suggestion category={category} piece={piece} /> : <LeadHome />;
}

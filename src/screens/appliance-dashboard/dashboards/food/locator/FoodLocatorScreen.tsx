/*
 * Asks which food the person wants to store, then shows the best place for it in the refrigerator.
 * The local state holds the step and the chosen category; the category goes into `useFoodLocator`,
 * which returns the matching answer and the request for it. Moving forward sends that request and
 * changes the step at once, so the second page is already there while the loader covers the wait.
 * The info drawer's visibility lives in the route's params instead, where closing it writes
 * `openInfo: false`.
 */
import { useState } from 'react';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { StepHeading } from '@/_shared/blocks/question-flow/StepHeading';
import { Box } from '@/_shared/design-system/components/Box';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { FullScreenLoader } from '@/_shared/kuv-ui/components/loader/FullScreenLoader';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { shownName } from '../model/shownName';
import { BestPosition } from './BestPosition';
import { FoodCategoryItem } from './FoodCategoryItem';
import { FoodLocatorDrawerInfo } from './FoodLocatorDrawerInfo';
import { DIRECTION, stepAfter, STEPS } from './model/steps';
import { useFoodLocator } from './useFoodLocator';

/**
 * The count is 2 and follows `STEPS`, so that another step there also changes the heading.
 */
const heading = { count: Object.keys(STEPS).length, variant: 'title_lg' } as const;

export function FoodLocator() {
  const { openInfo } = useKuvRoute<'HubFoodLocator'>().params;
  const [step, setStep] = useState<STEPS>(STEPS.FOOD_CATEGORY_LIST);
  const [selected, setSelected] = useState<string>();
  // `locate` asks for the category selected in this render, so it needs no argument, also when
  // it's the retry button's handler.
  const { categories, page, isTooWarm, position, isLocating, locate } = useFoodLocator(selected);

  // Only going forward sends a request. Going back keeps `selected`, so the earlier choice is
  // still marked in the list.
  function move(direction: DIRECTION) {
    if (direction === DIRECTION.NEXT) locate();
    setStep(stepAfter[direction]);
  }
  // Active on the second step only, where a step back leads to the categories.
  useStepBack(step === STEPS.BEST_POSITION, () => move(DIRECTION.BACK));

  // Without a selection `locate` would send nothing and the next page would have no answer, hence
  // the disabled button. It's left out entirely while the page has a status.
  const next = {
    label: translate('REF.FOOD_LOCATOR.SHOW_PLACE'),
    isDisabled: !selected,
    disabledReason: translate('BLOCKS.FLOW.ANSWER_FIRST'),
    onPress: () => move(DIRECTION.NEXT),
  };
  const back = { label: translate('REF.FOOD_LOCATOR.OTHER_FOOD'), onPress: () => move(DIRECTION.BACK) };

  // Both branches put a `PageFrame` in the same position, so the `key` is needed for React to
  // mount a new one at each step instead of keeping the old one's state.
  return (
    <>
      {step === STEPS.FOOD_CATEGORY_LIST ? (
        <PageFrame key={step} {...page} buttons={page.status ? undefined : { buttonPrimary: next }}>
          <StepHeading
            {...heading}
            place={step}
            title={translate('REF.FOOD_LOCATOR.QUESTION')}
            description={translate('REF.FOOD_LOCATOR.QUESTION_HINT')}
          />
          <Box accessibilityRole="radiogroup" flexDirection="row" flexWrap="wrap" margin={-5}>
            {categories.map((item) => (
              <FoodCategoryItem
                key={item.name}
                item={item}
                isSelected={item.name === selected}
                onPress={({ name }) => setSelected(name)}
              />
            ))}
          </Box>
        </PageFrame>
      ) : (
        <PageFrame key={step} buttons={{ buttonPrimary: back }}>
          <StepHeading
            {...heading}
            place={step}
            title={shownName(selected ?? '')}
            description={position && translate(isTooWarm ? 'REF.RECIPES.HOLIDAY' : 'REF.FOOD_LOCATOR.ANSWER')}
          />
          {position && !isTooWarm && <BestPosition entry={position} />}
          {!position && !isLocating && (
            <EmptyState
              illustrationName="GROCERIES"
              title={translate('REF.FOOD_LOCATOR.NO_ANSWER')}
              description={translate('REF.FOOD_LOCATOR.NO_ANSWER_HINT')}
              button={{ label: translate('GLOBALS.GENERAL.TRY_AGAIN'), variant: 'secondary', onPress: locate }}
            />
          )}
        </PageFrame>
      )}
      <FullScreenLoader isLoading={isLocating} noModal />
      <FoodLocatorDrawerInfo
        isOpen={openInfo === true}
        onClose={() => NavigationService.setParams<'HubFoodLocator'>({ openInfo: false })}
      />
    </>
  );
}

/*
 * Builds the pages for guided cooking with a probe that is used on its own: the kind of food, the
 * food, then mode and doneness together, before the suggested program opens. The answers are kept
 * in the record of the family 'SP', and each page works out its choices from the earlier answers
 * and the list of dishes. The route parameters mainly carry the texts for the headings. No facts
 * are read from the store, so `select` gives undefined.
 */
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { packagedName } from '@/media/pictures/model/contentPicture';
import { findProbeDish, probeDishes } from '@/services/model/guided/probeDishes';
import { hasCookingLevel } from '../../../ovens/probe/model/hasCookingLevel';
import { cookingTypesListStandAloneProbe } from '../../model/guidedCookingConstants';
import { dishIcon } from '../dishIcon';
import { choicesOf, explainedChoicesOf, OVEN_WORDS, SPECIAL_WORDS, type Answers } from '../model/choices';
import type { StepBodyProps } from '../step/GuidedStep';
import { PinkWarning } from '../step/PinkWarning';
import { stepsOf } from '../step/stepsOf';
import { TolviProbeHeader } from '../step/TolviProbeHeader';

const step = stepsOf({
  title: 'OV.GUIDED_COOKING.TITLE',
  Header: TolviProbeHeader,
  record: { family: 'SP', order: ['foodCategory', 'subCategory', 'cookingMode', 'cookingLevel', 'probe'] },
  select: () => undefined,
});
const { navigate } = NavigationService;

/**
 * `current` counts from 0, so the three pages here take 0, 1 and 2 of the 4 steps.
 */
const progressAt = (current: number) => () => ({ steps: 4, current });

/**
 * There are levels only if the food is known to have them and its `core` is an object, whose keys
 * are the levels. In every other case the empty list means that doneness isn't asked. The page and
 * its obstacle both rely on this, so they agree on whether an answer is needed.
 */
function levelsOf({ subCategory }: Answers) {
  const core = findProbeDish(subCategory)?.core;
  return hasCookingLevel(subCategory) && typeof core === 'object' ? Object.keys(core) : [];
}

/**
 * The empty list for an unknown food lets the callers map and destructure the result without a
 * check.
 */
const modesOf = ({ subCategory }: Answers) => findProbeDish(subCategory)?.modes ?? [];

/**
 * Asks two questions on one page. The step's `field` names only the mode, so `ProbeCookingMode`
 * has to check the doneness in its own `obstacle`.
 */
function ModeAndLevel({ chosen, change }: StepBodyProps<undefined, 'ProbeCookingMode'>) {
  const levels = levelsOf(chosen);
  return (
    <>
      <OneChoice
        choices={modesOf(chosen).map((value) => ({ value, label: translate(SPECIAL_WORDS + value) }))}
        value={chosen.cookingMode}
        onChange={(cookingMode) => change({ cookingMode })}
      />
      {levels.length > 0 && (
        <PageSection title={translate('GUIDED.ASK.DONENESS')}>
          <OneChoice
            choices={explainedChoicesOf(OVEN_WORDS, levels).map((choice) => ({ ...choice, picture: undefined }))}
            value={chosen.cookingLevel}
            onChange={(cookingLevel) => change({ cookingLevel })}
          />
          <PinkWarning />
        </PageSection>
      )}
    </>
  );
}

export const CookingProbeStandAlone = step<'CookingProbeStandAlone'>({
  title: 'GUIDED.ASK.FOOD_TYPE',
  description: 'GUIDED.PROBE.ABOUT',
  progress: progressAt(0),
  field: 'foodCategory',
  ownsRecord: true,
  // The stored answer is the text key itself. That's why `next` can translate `foodCategory` for
  // the subtitle, and why the next page can compare it with the `category` of a dish.
  choices: () =>
    cookingTypesListStandAloneProbe.map(({ label, svgElement }) => ({
      value: label,
      label: translate(label),
      picture: packagedName(svgElement),
    })),
  next: ({ chosen: { foodCategory = '' } }) =>
    navigate(Screen.FoodTypeTolviProbe, {
      probe: true,
      probeStandAlone: true,
      foodCategoryLabel: foodCategory,
      subtitle: translate(foodCategory),
    }),
});

export const ProbeFoodType = step<'FoodTypeTolviProbe'>({
  title: 'GUIDED.ASK.FOOD',
  // Translated by the page before, and passed on by `next` to the page after.
  subtitle: ({ params }) => params.subtitle,
  progress: progressAt(1),
  field: 'subCategory',
  needs: 'foodCategory',
  layout: 'grid',
  // The icon is that of the kind of food, so every food on this page has the same one.
  choices({ chosen: { foodCategory } }) {
    const foods = probeDishes.flatMap(({ category, food }) => (category === foodCategory ? food : []));
    return choicesOf(SPECIAL_WORDS, foods).map((choice) => ({ ...choice, icon: dishIcon(foodCategory) }));
  },
  next: ({ params: { foodCategoryLabel, subtitle } }) => navigate('ProbeCookingMode', { foodCategoryLabel, subtitle }),
});

export const ProbeCookingMode = step<'ProbeCookingMode'>({
  title: 'GUIDED.ASK.MODE',
  subtitle: ({ params }) => params.subtitle,
  progress: progressAt(2),
  field: 'cookingMode',
  needs: 'subCategory',
  Body: ModeAndLevel,
  // A single mode needs no choice: with one mode `second` is undefined, and the first is set as
  // the answer. With two or more, `cookingMode` is left out of the result, so it can't replace
  // what the person chose. Without any mode it's set to undefined, and `obstacle` then holds the
  // person back.
  settle({ chosen }) {
    const [first, second] = modesOf(chosen);
    return { probe: true, ...(!second && { cookingMode: first }) };
  },
  // Follows the order of the questions on the page, so a missing mode is named before a missing
  // level. The level is demanded only if the food has some, as otherwise a food without levels
  // could never get past this page.
  obstacle({ chosen }) {
    if (!chosen.cookingMode) return 'BLOCKS.FLOW.ANSWER_FIRST';
    return levelsOf(chosen).length > 0 && !chosen.cookingLevel ? 'GUIDED.LEVEL_FIRST' : undefined;
  },
  asks: () => true,
  next: () => navigate('ProbeGuidedSuggestedProgram'),
});

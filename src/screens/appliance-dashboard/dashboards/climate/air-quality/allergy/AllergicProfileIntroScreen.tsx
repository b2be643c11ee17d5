import type { Question } from '@/_shared/blocks/question-flow/model/questions';
import { QuestionFlow } from '@/_shared/blocks/question-flow/QuestionFlow';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { Allergen } from '@/services/model/records/air';
import { AllergicProfileType } from '../model/allergicProfile';
import { AllergenChoice } from './AllergenChoice';
import { AllergenLevels } from './AllergenLevels';
import { statusChoices } from './statusChoices';
import { useSaveProfile } from './useSaveProfile';
import { WithConsent } from './WithConsent';

interface Answers {
  val: AllergicProfileType;
  chosen: readonly Allergen[];
  withLevels: readonly Allergen[];
}

const questions = (): Question<Answers>[] => [
  {
    id: 'val',
    title: translate('AP.ALLERGIC_PROFILE.YOU_ALLERGIC_QUESTION'),
    description: translate('AP.ALLERGIC_PROFILE.PURPOSE'),
    choices: statusChoices,
  },
  {
    id: 'chosen',
    title: translate('AP.ALLERGIC_PROFILE.QUESTION_2'),
    description: translate('AP.ALLERGIC_PROFILE.CHOOSE_ALL'),
    isAsked: ({ val }) => val !== AllergicProfileType.no_allergic,
    isOptional: true,
    render: (chosen, onChange) => <AllergenChoice chosen={chosen ?? []} onChange={onChange} />,
  },
  {
    id: 'withLevels',
    title: translate('AP.ALLERGIC_PROFILE.HOW_ALLERGIC_QUESTION'),
    isAsked: ({ chosen }) => !!chosen?.length,
    dependsOn: ['chosen'],
    initial: ({ chosen = [] }) => chosen,
    render: (allergens, onChange) => (
      <AllergenLevels
        allergens={allergens ?? []}
        titleOf={({ question }) => question}
        hint={translate('AP.ALLERGIC_PROFILE.SWIPE_TO_SELECT_LEVEL')}
        onChange={onChange}
      />
    ),
  },
];

/** The first profile: whether, to what and how strongly. */
export function AllergicProfileIntro() {
  const { save, ...saving } = useSaveProfile(useKuvRoute<'AllergicProfile'>().params);
  return (
    <WithConsent>
      <QuestionFlow
        {...saving}
        title={translate('CLIMATE_MENU.ALLERGIES')}
        questions={questions()}
        finishLabel={translate('AP.ALLERGIC_PROFILE.SAVE')}
        onFinish={({ val, withLevels = [] }) => save({ val, pollens: withLevels })}
      />
    </WithConsent>
  );
}

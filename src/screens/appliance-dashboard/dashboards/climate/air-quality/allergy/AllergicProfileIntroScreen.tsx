/*
 * Asks whether the person is allergic, and lets the answer decide how long the flow is. "Yes"
 * leads to the choice of allergens, while "no" leaves `onNext` undefined, so `ProfileStep` saves a
 * profile without pollens right here.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { AllergicProfileType } from '../model/allergicProfile';
import { ProfileStep } from './ProfileStep';
import { statusChoices } from './statusChoices';

/** The first step of creating a profile: whether the person has an allergy at all. */
export function AllergicProfileIntro() {
  const { params } = useKuvRoute<'AllergicProfile'>();
  // Starts undefined, which keeps the button of `ProfileStep` disabled until an answer is given.
  // It's labelled "next" until "no" is selected.
  const [val, setVal] = useState<AllergicProfileType>();
  const title = translate('AP.ALLERGIC_PROFILE.YOU_ALLERGIC_QUESTION');
  const askForAllergens = () => NavigationService.navigate('AllergicChoicePage', params);
  return (
    <ProfileStep
      step="status"
      title={title}
      description={translate('AP.ALLERGIC_PROFILE.PURPOSE')}
      params={params}
      answers={{ val, pollens: [] }}
      onNext={val === AllergicProfileType.no_allergic ? undefined : askForAllergens}
    >
      <OneChoice choices={statusChoices()} value={val} onChange={setVal} accessibilityLabel={title} />
    </ProfileStep>
  );
}

/*
 * Asks which allergens the person reacts to, as the second step of creating a profile. The chosen
 * records live in this page's state. With at least one chosen, the button leads on to the levels;
 * with none, `onNext` is undefined and `ProfileStep` saves an allergic profile with an empty list
 * instead.
 */
import { useState } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { Allergen } from '@/services/model/records/air';
import { AllergicProfileType } from '../model/allergicProfile';
import { AllergenChoice } from './AllergenChoice';
import { ProfileStep } from './ProfileStep';

/** The choice of allergens. It may stay empty, for people who don't know what they are allergic to. */
export function AllergicChoicePage() {
  const { params } = useKuvRoute<'AllergicChoicePage'>();
  const [pollens, setPollens] = useState<readonly Allergen[]>([]);
  const allergyIds = pollens.map(({ allergyId }) => allergyId);
  // Passes ids rather than records, as the level page builds its own records from them.
  const askForLevels = () => NavigationService.navigate('AllergicLevelPage', { ...params, allergyIds });
  return (
    <ProfileStep
      step="allergens"
      title={translate('AP.ALLERGIC_PROFILE.QUESTION_2')}
      description={translate('AP.ALLERGIC_PROFILE.CHOOSE_ALL')}
      params={params}
      answers={{ val: AllergicProfileType.allergic, pollens }}
      onNext={pollens.length > 0 ? askForLevels : undefined}
    >
      <AllergenChoice chosen={pollens} onChange={setPollens} />
    </ProfileStep>
  );
}

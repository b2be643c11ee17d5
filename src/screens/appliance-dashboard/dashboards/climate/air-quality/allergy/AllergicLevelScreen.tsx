/*
 * Asks for the strength of each allergy and then saves, being the last step of creating a profile.
 * The records are rebuilt from the ids in the route, changed by the sliders, and given to
 * `ProfileStep` without an `onNext`.
 */
import { useState } from 'react';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import type { Allergen } from '@/services/model/records/air';
import { AllergicProfileType, withChosen } from '../model/allergicProfile';
import { AllergenLevels } from './AllergenLevels';
import { ProfileStep } from './ProfileStep';

/** Sets how strong the allergy to each chosen allergen is. */
export function AllergicLevelPage() {
  // `allergyIds` is split off, so `params` holds what `ProfileStep` needs for saving.
  const { allergyIds, ...params } = useKuvRoute<'AllergicLevelPage'>().params;
  // The initializer runs on the first render only, so later renders don't reset levels already
  // set.
  const [pollens, setPollens] = useState<readonly Allergen[]>(() => withChosen([], allergyIds));
  return (
    <ProfileStep
      step="levels"
      title={translate('AP.ALLERGIC_PROFILE.HOW_ALLERGIC_QUESTION')}
      params={params}
      answers={{ val: AllergicProfileType.allergic, pollens }}
    >
      <Panel>
        <AllergenLevels
          allergens={pollens}
          titleOf={({ question }) => question}
          hint={translate('AP.ALLERGIC_PROFILE.SWIPE_TO_SELECT_LEVEL')}
          onChange={setPollens}
        />
      </Panel>
    </ProfileStep>
  );
}

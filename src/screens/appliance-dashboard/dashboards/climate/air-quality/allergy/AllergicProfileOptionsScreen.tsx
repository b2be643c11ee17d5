/*
 * Lets a person edit an existing allergy profile on one page. The stored profile becomes a draft,
 * the questions change that draft, and nothing is sent until the page's save button passes it to
 * `save`.
 */
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { StaleWhileOffline } from '../../../../components/StaleWhileOffline';
import { answersOf } from '../model/allergicProfile';
import { useAllergicProfile } from '../useAllergicProfile';
import { AllergyQuestions } from './AllergyQuestions';
import { useSaveProfile } from './useSaveProfile';
import { WithConsent } from './WithConsent';

/** Edits the profile. Waits until the stored one is loaded, as an empty form would overwrite it. */
export function AllergicProfileOptions() {
  const { params } = useKuvRoute<'AllergicOptions'>();
  // Apart from the profile, the rest of the reading state goes straight to `DraftPage`. The saving
  // state is spread after it and wins if both have a prop of the same name.
  const { profile, ...reading } = useAllergicProfile();
  // `isFromOption` makes the success page say "updated" instead of "saved".
  const { save, ...saving } = useSaveProfile({ isFromOption: true, ...params });
  const draft = useDraft(answersOf(profile));
  return (
    <WithConsent>
      <DraftPage
        {...reading}
        {...saving}
        title={translate('CLIMATE_MENU.ALLERGIES')}
        subtitle={translate('AP.ALLERGIC_PROFILE.PURPOSE')}
        draft={draft}
        saveLabel={translate('AP.ALLERGIC_PROFILE.SAVE')}
        onSave={save}
      >
        <StaleWhileOffline />
        <AllergyQuestions answers={draft.values} onChange={draft.change} />
      </DraftPage>
    </WithConsent>
  );
}

/*
 * Lets the person choose the household size and closes once the store holds the chosen one. The
 * choice stays local until the button is pressed. Then `save` hands it to `setFamilySize` and
 * remembers it in `sent`, and the comparison of `sent` with the stored size decides when to leave.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useWhen } from '@/app/core/useWhen';
import { TipsCard } from '@/screens/support/components/TipsCard';
import { FamilySizeTypes } from '../model/FamilySizeTypes';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { ProfilePicture } from './components/ProfilePicture';
import { useProfileTemperature } from './useProfileTemperature';
import { useProfileToast } from './useProfileToast';

export function FamilyTypeScreen() {
  const { familySize, setFamilySize } = useProfileTemperature();
  const isSaving = useAppSelector(refrigeratorSlice.selectors.getFamilySizeLoader);
  // The default applies as long as nothing has been picked, so the stored size is preselected even
  // if it arrives after the first render. A pick then takes precedence over later changes in the
  // store.
  const [chosen = familySize ?? undefined, setChosen] = useState<FamilySizeTypes>();
  const [sent, setSent] = useState<FamilySizeTypes>();
  useProfileToast();
  const closePage = useClosePage();
  // Waiting for the stored size, not for the press, keeps the page open while the two differ.
  useWhen(sent === familySize, () => closePage());

  const save = {
    label: translate('REF.PERSONAL_PROFILE.SAVE_HOUSEHOLD'),
    isLoading: isSaving,
    isDisabled: !chosen,
    disabledReason: translate('BLOCKS.FLOW.ANSWER_FIRST'),
    // An unchanged choice sends nothing but still closes the page: if `small` is stored and
    // chosen, `sent` becomes `small` and matches at once. For a new choice the match comes when
    // the store has taken it over.
    onPress() {
      if (chosen && chosen !== familySize) setFamilySize(chosen);
      setSent(chosen);
    },
  };

  return (
    <PageFrame
      title={translate('REF.PERSONAL_PROFILE.HOUSEHOLD')}
      subtitle={translate('REF.PERSONAL_PROFILE.HOUSEHOLD_QUESTION')}
      buttons={{ buttonPrimary: save }}
    >
      <OneChoice
        choices={Object.entries(FamilySizeTypes).map(([name, value]) => ({
          value,
          label: translate(`REF.PERSONAL_PROFILE.${name}`),
          description: translate(`REF.PERSONAL_PROFILE.${name}_HINT`),
          picture: <ProfilePicture name={`household-${value}`} />,
        }))}
        value={chosen}
        onChange={setChosen}
        accessibilityLabel={translate('REF.PERSONAL_PROFILE.HOUSEHOLD')}
      />
      <TipsCard text={translate('REF.PERSONAL_PROFILE.HOUSEHOLD_TIP')} />
    </PageFrame>
  );
}

/*
 * Asks for consent to the personal temperature, with the agree button disabled until the policy
 * link has been pressed. Agreeing submits the consent, but the press itself doesn't navigate. The
 * page moves on when privacyAgreed turns true in the state, and the note below the link reports
 * the outcome of the submission.
 */
import { useIsFocused } from '@react-navigation/native';
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useWhen } from '@/app/core/useWhen';
import { useProfileTemperaturePrivacy } from '../../profiles/useProfileTemperaturePrivacy';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { ConsentPage } from './ConsentPage';
import { PolicyLink } from './PolicyLink';

export function ProfileTemperaturePrivacy() {
  const { params } = useKuvRoute<'ProfileTemperaturePrivacy'>();
  const { privacyRead, privacyAgreed, storePrivacyRead } = useProfileTemperaturePrivacy();
  const { submit, isSaving, outcome } = useChange();
  const isFocused = useIsFocused();

  // This also skips the page when the consent already exists on arrival. The focus condition keeps
  // it from replacing anything while another screen, such as the policy, is on top. The route's
  // params are handed on to the next page unchanged.
  useWhen(privacyAgreed && isFocused, () => NavigationService.replace('MyPersonalTemperature', { ...params }));

  return (
    <ConsentPage
      header="REFRIGERATOR_MENU.PERSONAL_TEMPERATURE"
      title="REF.PROACTIVE.PROFILE.POLICY_TITLE"
      description="REF.PROACTIVE.PROFILE.POLICY"
      picture="proactive-profile"
      button={{
        label: translate('REF.PROACTIVE.AGREE'),
        isDisabled: !privacyRead,
        disabledReason: translate('REF.PROACTIVE.PROFILE.READ_FIRST'),
        isLoading: isSaving,
        onPress: () => submit(refrigeratorSlice.actions.sendProfileTemperaturePrivacy(true)),
      }}
    >
      <PolicyLink onOpen={() => storePrivacyRead(true)} />
      <NotSavedNote outcome={outcome} />
    </ConsentPage>
  );
}

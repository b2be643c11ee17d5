import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useProfileTemperaturePrivacy } from '../../profiles/useProfileTemperaturePrivacy';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { ConsentPage } from './ConsentPage';
import { PolicyLink } from './PolicyLink';

const { actions, selectors } = refrigeratorSlice;

export function ProfileTemperaturePrivacy() {
  const dispatch = useAppDispatch();
  const { params } = useKuvRoute<'ProfileTemperaturePrivacy'>();
  const { privacyRead, privacyAgreed, storePrivacyRead } = useProfileTemperaturePrivacy();
  const sending = useAppSelector(selectors.getConsentSend);
  const isFocused = useIsFocused();
  const [wasSent, setWasSent] = useState(false);

  useEffect(() => {
    if (privacyAgreed && isFocused) NavigationService.replace('MyPersonalTemperature', { ...params });
  }, [privacyAgreed, isFocused, params]);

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
        isLoading: sending === 'waiting',
        onPress() {
          setWasSent(true);
          dispatch(actions.sendProfileTemperaturePrivacy(true));
        },
      }}
    >
      <PolicyLink onOpen={() => storePrivacyRead(true)} />
      {wasSent && sending === 'failed' && <NotSavedNote />}
    </ConsentPage>
  );
}

/*
 * Collects a phone number and a consent, and lets useProfileStep check and save them. Both ways
 * out end in startEnrollment: Skip calls it directly, Continue does so through the hook once the
 * service has accepted the data. The fields live here, the problems found in them live in the
 * hook.
 */
import { useState } from 'react';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { startEnrollment } from './startEnrollment';
import { useIdentifyStage } from './useIdentifyStage';
import { useProfileStep } from './useProfileStep';

const consents = [
  { value: true, text: 'ENROLLMENT_COMMON.PROFILE.CONSENT_YES' },
  { value: false, text: 'ENROLLMENT_COMMON.PROFILE.CONSENT_NO' },
];

/** Asks how the warranty service can reach the owner. */
export function OwnerProfileScreen() {
  const dispatch = useAppDispatch();
  const stage = useIdentifyStage();
  // Also passed to the hook as its onSaved. Skip therefore continues exactly like a successful
  // save, but without sending anything.
  const goOn = () => dispatch(startEnrollment());
  const [phoneNumber, setPhoneNumber] = useState('');
  // Null means unanswered, whereas false is a valid answer. Comparisons need ===, as a check for
  // falsy values would treat a chosen "no" as missing.
  const [addressConsent, setAddressConsent] = useState<boolean | null>(null);
  const { problems, updateCurrentUserProfile } = useProfileStep(goOn);
  // The consent message disappears as soon as a choice is made, because its condition also looks
  // at the current value. The phone message stays until the next press of Continue, when the hook
  // checks again.
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.PROFILE')}
      stage={stage}
      primary={button('GLOBALS.GENERAL.CONTINUE', () => updateCurrentUserProfile({ phoneNumber, addressConsent }))}
      ghost={button('GLOBALS.GENERAL.SKIP', goOn)}
    >
      <TextField
        label={translate('ENROLLMENT_COMMON.PROFILE.PHONE')}
        value={phoneNumber}
        onChange={setPhoneNumber}
        keyboardType="phone-pad"
        autoComplete="tel"
        errorMessage={problems.phone ? translate('ENROLLMENT_COMMON.PROFILE.PHONE_WRONG') : undefined}
      />
      <List.Item>
        {consents.map(({ value, text }) => (
          <Item.Select
            key={text}
            title={translate(text)}
            isSelected={addressConsent === value}
            onPress={() => setAddressConsent(value)}
          />
        ))}
      </List.Item>
      {problems.consent && addressConsent === null && (
        <InfoBox.Standalone type="error" description={translate('ENROLLMENT_COMMON.PROFILE.CONSENT_MISSING')} />
      )}
      {problems.isRefused && (
        <InfoBox.Standalone type="error" description={translate('ENROLLMENT_COMMON.PROFILE.NOT_SAVED')} />
      )}
    </EnrollmentPage>
  );
}

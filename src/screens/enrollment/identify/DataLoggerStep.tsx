/*
 * Keeps a typed number in local state and gives it, trimmed, to the caller's onDone. What happens
 * next is up to the caller, as nothing is dispatched or navigated here.
 */
import { useState } from 'react';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { translate } from '@/app/core/translate';
import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';

/** Asks for the number of the data logger, a separate stick through which an inverter reports. */
export function DataLoggerStep({ onDone }: { onDone: (dataLoggerId: string) => void }) {
  const [typed, setTyped] = useState('');
  // The callback doesn't check the text itself. The disabled button is what keeps an empty or
  // blank number from reaching onDone.
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.DATA_LOGGER')}
      stage="prepare"
      primary={{
        ...button('GLOBALS.GENERAL.CONTINUE', () => onDone(typed.trim())),
        isDisabled: !typed.trim(),
        disabledReason: translate('ENROLLMENT_COMMON.DATA_LOGGER.MISSING'),
      }}
    >
      <TextField
        label={translate('ENROLLMENT_COMMON.DATA_LOGGER.LABEL')}
        value={typed}
        onChange={setTyped}
        autoCapitalize="characters"
        autoCorrect={false}
      />
      <AppliancePicture />
    </EnrollmentPage>
  );
}

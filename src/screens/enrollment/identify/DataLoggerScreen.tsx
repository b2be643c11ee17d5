/*
 * Keeps a typed number in local state and hands it, trimmed, to startEnrollment, which picks the
 * next page. The number travels as an argument and isn't stored in the enrollment state here.
 */
import { useState } from 'react';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { startEnrollment } from './startEnrollment';

/** Asks for the number of the data logger, a separate stick through which an inverter reports. */
export function DataLoggerScreen() {
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState('');
  // The button is disabled as long as the trimmed text is empty, so two spaces count as missing,
  // while " AB12 " is passed on as "AB12".
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.DATA_LOGGER')}
      stage="prepare"
      primary={{
        ...button('GLOBALS.GENERAL.CONTINUE', () => dispatch(startEnrollment(typed.trim()))),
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

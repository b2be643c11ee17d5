/*
 * Gets a serial number from the scanner or from the typed cells, and both ways end in lookUp. That
 * stores the number in the enrollment state and opens EnrollmentPatchCheck, which reads it from
 * there. The mode is a route parameter, so switching stays on the same screen.
 */
import { useState } from 'react';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { CodeScanner } from '../components/CodeScanner';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { emptyCells } from '../model/serialCells';
import { readSerialNumber, serialNumberRegex } from '../model/serialNumbers';
import { enrollmentActions as actions } from '../state/enrollmentSlice';
import { SerialNumberInput } from './SerialNumberInput';

/** The serial number: scanned, or typed. */
export function SerialNumberScanScreen() {
  const dispatch = useAppDispatch();
  const { isTyping = false } = useKuvRoute<'SerialNumberScan'>().params;
  // Held above the branch between the two modes, so characters already typed are still there after
  // a switch to the scanner and back.
  const [cells, setCells] = useState(emptyCells);
  const toggle = () => NavigationService.setParams<'SerialNumberScan'>({ isTyping: !isTyping });

  // The state has to be complete before navigating, as the next screen starts its check on focus.
  // Forgetting the appliance found earlier keeps its data from being taken for the result of this
  // number.
  function lookUp(serialNumber: string) {
    dispatch(actions.setSerialNumber(serialNumber));
    dispatch(actions.setManualInput(isTyping));
    dispatch(actions.forgetFoundAppliance());
    NavigationService.navigate('EnrollmentPatchCheck');
  }

  if (!isTyping) {
    return (
      <EnrollmentPage
        title={translate('ENROLLMENT_COMMON.SERIAL.SCAN')}
        stage="prepare"
        secondary={button('ENROLLMENT_COMMON.SERIAL.TYPE', toggle)}
      >
        <CodeScanner texts="ENROLLMENT_COMMON.SERIAL.SCANNER" read={readSerialNumber} onRead={lookUp} />
      </EnrollmentPage>
    );
  }

  const typed = cells.serial.join('');
  // Marked cells have two degrees. With hasError the message is an error and Continue is disabled;
  // without it the message is a warning, and the regex alone decides.
  const isWrong = cells.states.includes('error');
  const problem = translate(
    cells.hasError ? 'ENROLLMENT_COMMON.SERIAL.DIGITS_ONLY' : 'ENROLLMENT_COMMON.SERIAL.NO_SUCH_LETTER',
  );
  // A disabled button names the wrong characters first; the number counts as too short when there
  // are none.
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.SERIAL.TYPING')}
      stage="prepare"
      primary={{
        ...button('GLOBALS.GENERAL.CONTINUE', () => lookUp(typed)),
        isDisabled: cells.hasError || !serialNumberRegex.test(typed),
        disabledReason: cells.hasError ? problem : translate('ENROLLMENT_COMMON.SERIAL.TOO_SHORT'),
      }}
      ghost={button('ENROLLMENT_COMMON.SERIAL.SCAN', toggle)}
    >
      <SerialNumberInput cells={cells} problem={problem} onChange={setCells} />
      {isWrong && <InfoBox.Standalone type={cells.hasError ? 'error' : 'warning'} description={problem} />}
    </EnrollmentPage>
  );
}

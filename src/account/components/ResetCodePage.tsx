/*
 * Asks for the code from the email and sends it, or asks for another one. The typed code and the
 * wish for a new one are kept here, while the address, the loading state and the problem come from
 * the password reset passed in. The back button and a step back both start that reset over.
 */
import { useState } from 'react';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Box } from '@/_shared/design-system/components/Box';
import { CodeInputField } from '@/_shared/design-system/components/input/CodeInputField';
import { translate } from '@/app/core/translate';
import { AccessibilityIDs } from '../model/accessibilityIds';
import { CODE_LENGTH } from '../model/codeLength';
import type { PasswordReset } from '../sign-in/usePasswordReset';
import { AccountPage } from './AccountPage';
import { Notice } from './Notice';

/** The second half of a forgotten password: the code that proves whose address it is. */
export function ResetCodePage({ form, isLoading, problem, send, startOver }: PasswordReset) {
  // Its length decides whether a problem with the code shows: it does while the field is empty or
  // full, and is hidden in between.
  const [code, setCode] = useState('');
  // Stays true once set, so the message about a new code also waits until loading is over and
  // there's no problem.
  const [wantsNew, setWantsNew] = useState(false);
  // The next code isn't wrong yet while it's being typed.
  const isBegun = code.length > 0 && code.length < CODE_LENGTH;
  useStepBack(true, startOver);
  // Sending without a code is what asks for a new one. The field is emptied, as the former code is
  // of no more use to the person.
  const sendNewCode = () => {
    setCode('');
    setWantsNew(true);
    send();
  };
  return (
    <AccountPage
      title={translate('CIAM.OTP.TITLE')}
      subtitle={translate('CIAM.FORGOT_PASSWORD.CODE_SUBTITLE', { email: form.values.email.trim() })}
      backTestID={AccessibilityIDs.BackPasswordRecovery}
      onBack={startOver}
      buttons={{
        buttonPrimary: {
          label: translate('CIAM.FORGOT_PASSWORD.CONFIRM'),
          // The field sends a full code by itself, so this button is mainly for sending the same
          // one again.
          onPress: () => send(code),
          isDisabled: code.length < CODE_LENGTH,
          isLoading,
        },
        buttonGhost: { label: translate('CIAM.OTP.RESEND'), onPress: sendNewCode, isDisabled: isLoading },
      }}
    >
      <Box testID={AccessibilityIDs.Otp}>
        <CodeInputField
          label={translate('CIAM.OTP.CODE')}
          value={code}
          onChange={setCode}
          onComplete={send}
          length={CODE_LENGTH}
          errorMessage={problem?.field === 'code' && !isBegun ? translate(problem.textKey) : undefined}
          autoFocus
        />
      </Box>
      {problem && problem.field !== 'code' && <Notice text={translate(problem.textKey)} />}
      {wantsNew && !isLoading && !problem && <Notice kind="success" text={translate('CIAM.OTP.RESENT')} />}
    </AccountPage>
  );
}

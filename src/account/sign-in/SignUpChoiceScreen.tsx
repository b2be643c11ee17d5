/*
 * Lets the person choose how to sign up and goes on accordingly: by navigation for an account with
 * an e-mail address, by `startSocialSignIn` for the other providers. The choice, the loading state
 * and the problem live in the component. A provider that isn't available and a failed start both
 * end as a notice below the options.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { useAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { AccountPage } from '../components/AccountPage';
import { Notice } from '../components/Notice';
import { RadioRow } from '../components/RadioRow';
import { AccessibilityIDs } from '../model/accessibilityIds';
import { getOptions, type SignUpProvider } from '../model/signUpOptions';
import { formProblem } from '../model/formProblem';
import { startSocialSignIn } from './socialSignIn';

/** The choice between an account of the maker's own and one that the person has elsewhere. */
export function SignUpChoiceScreen() {
  const dispatch = useAppDispatch();
  // Chosen from the start, so the button has somewhere to lead before any option is touched.
  const [chosen, setChosen] = useState<SignUpProvider>('email');
  const [isLoading, setIsLoading] = useState(false);
  // Holds the finished text and not a key, because one of the messages contains the name of the
  // provider.
  const [problem, setProblem] = useState<string>();
  const options = getOptions(translate);

  const goOn = async () => {
    // Returns before the loading state is set, as there is nothing to wait for and nothing to
    // reset.
    if (chosen === 'email') return NavigationService.navigate(AuthScreen.RegistrationPreview);
    setIsLoading(true);
    // The message of the previous attempt goes first, so it doesn't stand beside the loading
    // button or outlast a success.
    setProblem(undefined);
    try {
      // A falsy result is no failure: the start went through without an error, but this provider
      // isn't offered. Failures arrive as exceptions and are worded by `formProblem`.
      const isOffered = await dispatch(startSocialSignIn(chosen));
      const provider = options.find((option) => option.provider === chosen)?.title;
      if (!isOffered) setProblem(translate('CIAM.SIGN_UP.PROVIDER_MISSING', { provider }));
    } catch (error) {
      logger.warn('[social sign-up]', error);
      setProblem(translate(formProblem(error).textKey));
    }
    // Runs after success too, so the button is usable again if the person comes back to this page.
    setIsLoading(false);
  };

  return (
    <AccountPage
      title={translate('CIAM.SIGN_IN.TITLE')}
      subtitle={translate('CIAM.SIGN_UP.SUBTITLE')}
      backTestID={AccessibilityIDs.BackSignUp}
      buttons={{
        buttonPrimary: {
          variant: 'primaryNeutral',
          label: translate('GLOBALS.GENERAL.PROCEED'),
          onPress: () => void goOn(),
          isLoading,
        },
        buttonGhost: {
          label: translate('CIAM.SIGN_UP.HAVE_ACCOUNT'),
          onPress: () => NavigationService.navigate(AuthScreen.Ciam),
          testID: AccessibilityIDs.NavigateToLogin,
        },
      }}
    >
      <Box accessibilityRole="radiogroup" accessibilityLabel={translate('CIAM.SIGN_UP.SUBTITLE')} gap={8}>
        {options.map(({ id, provider, title, icon, testID }) => (
          <RadioRow
            key={id}
            icon={icon}
            label={title}
            testID={testID}
            isChosen={provider === chosen}
            onPress={() => setChosen(provider)}
          />
        ))}
      </Box>
      {problem && <Notice text={problem} />}
    </AccountPage>
  );
}

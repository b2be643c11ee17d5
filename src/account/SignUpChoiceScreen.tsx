/*
 * Shows the ways to sign up as a radio group, with one button that goes on to the registration and
 * another for people who have an account. The rows come from getOptions, and the chosen provider
 * is local state, so it's gone once the screen is unmounted.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { AccountPage } from './components/AccountPage';
import { RadioRow } from './components/RadioRow';
import { AccessibilityIDs } from './model/accessibilityIds';
import { getOptions, type SignUpProvider } from './model/signUpOptions';

/** The choice between an account of the maker's own and one that the person has elsewhere. */
export function SignUpChoiceScreen() {
  // Starts with a value, so a row can be marked from the first render. A press replaces the value,
  // which keeps the choice to one provider at a time.
  const [chosen, setChosen] = useState<SignUpProvider>('email');

  return (
    <AccountPage
      title={translate('CIAM.SIGN_UP.TITLE')}
      subtitle={translate('CIAM.SIGN_UP.SUBTITLE')}
      backTestID={AccessibilityIDs.BackSignUp}
      buttons={{
        buttonPrimary: {
          variant: 'primaryNeutral',
          label: translate('GLOBALS.GENERAL.PROCEED'),
          onPress: () => NavigationService.navigate(AuthScreen.RegistrationPreview),
        },
        buttonGhost: {
          label: translate('CIAM.SIGN_UP.HAVE_ACCOUNT'),
          // The way back for somebody who needs no new account; it opens the sign-in whatever row
          // is marked.
          onPress: () => NavigationService.navigate(AuthScreen.Ciam),
          testID: AccessibilityIDs.NavigateToLogin,
        },
      }}
    >
      <Box accessibilityRole="radiogroup" accessibilityLabel={translate('CIAM.SIGN_UP.SUBTITLE')} gap={8}>
        {getOptions(translate).map(({ id, provider, title, icon, testID }) => (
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
    </AccountPage>
  );
}

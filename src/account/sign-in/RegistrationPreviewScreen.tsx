/*
 * A page of fixed texts and a picture that stands before the registration form. It keeps no state
 * and reads nothing from the store.
 */
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import { NavigationService } from '@/app/core/NavigationService';
import { AuthScreen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { AccountPage } from '../components/AccountPage';
import { AccessibilityIDs } from '../model/accessibilityIds';

/** What an account is good for, before the form asks for anything. */
export function RegistrationPreviewScreen() {
  return (
    <AccountPage
      title={translate('CIAM.REGISTRATION_PREVIEW.TITLE')}
      subtitle={translate('CIAM.REGISTRATION_PREVIEW.SUBTITLE')}
      picture={<Illustration name="WELCOME" size="xl" />}
      backTestID={AccessibilityIDs.BackRegistrationPreview}
      buttons={{
        buttonPrimary: {
          variant: 'primaryNeutral',
          label: translate('GLOBALS.GENERAL.PROCEED'),
          // Nothing is handed over to the form: it gets its countries and policies from the store,
          // so this page can be skipped without loss.
          onPress: () => NavigationService.navigate(AuthScreen.Registration),
        },
      }}
    />
  );
}

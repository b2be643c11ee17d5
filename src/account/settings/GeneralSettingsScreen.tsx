/*
 * Draws the general settings as one list: rows that lead to other screens, and two toggles. The
 * toggles hold no state of their own: a press dispatches the opposite of the selected value, and
 * the new one comes back through the selectors. Demo mode hides the firmware and biometric rows
 * and shows the tutorials' toggle instead.
 */
import { useEffect } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector, useThunkAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { rowTo } from '@/app/frame/navigation/rowTo';
import { demoSlice } from '@/appliances/state/demoSlice';
import { UpdateSign } from '@/generated/icons/firmware';
import { biometrics } from '@/platform/biometrics/biometrics';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { setBioAuthPreference } from './biometricPreference';

const { actions, selectors } = utilsSlice;

/** The settings of the app as a whole. */
export function GeneralSettingsScreen() {
  // The variant for thunks, as `setBioAuthPreference` gives a thunk and not a plain action.
  const dispatch = useThunkAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const biometricEnabled = useAppSelector(authSlice.selectors.getBiometricPreference);
  const showTutorials = useAppSelector(selectors.getShowTutorialsDemoMode);
  // It may be undefined. The accessibility row asks for `enabled === true`, so it stays hidden
  // then.
  const accessibility = useAppSelector(configSlice.selectors.getAccessibilityBoxInfoConfig);
  const chosen = useAppSelector(selectors.userLocalLanguage);
  // The entry with the id 'system' is skipped even if its code is the chosen one: if it and
  // another entry both have the code 'de', the other one's name is shown. Without a match the row
  // falls back to the label for the system's language.
  const language = useAppSelector(selectors.getLanguagesList).find(
    ({ code, id }) => code === chosen && id !== 'system',
  );

  // Runs on mount, as `dispatch` stays the same between renders. `void` makes the effect return
  // undefined, since React would take a returned value for a clean-up function.
  useEffect(() => void dispatch(actions.fetchLanguagesList()), [dispatch]);

  // The biometric row depends on the preference or the availability: with the preference on and
  // biometrics unavailable it's still there, so that the check can be switched off. Once it's off
  // on such a phone, the row disappears.
  return (
    <PageFrame title={translate('GENERAL_SETTINGS.TITLE')}>
      <List.Item>
        <Item.Semantic
          {...rowTo('GENERAL_SETTINGS.LANGUAGE.TITLE', 'icon.cross.language', 'LanguageSelection')}
          feedback={{ label: language?.name ?? translate('GENERAL_SETTINGS.LANGUAGE.SYSTEM') }}
          testID="language"
        />
        <Item.Semantic {...rowTo('GENERAL_SETTINGS.HOME_SCREEN', 'icon.common.home', 'HomeScreenSettings')} />
        <Item.Semantic {...rowTo('GENERAL_SETTINGS.SMART_SOLAR', 'icon.cross.sun', 'SmartSolar')} />
        <Item.Semantic
          {...rowTo('ENROLLMENT_COMMON.FIRMWARE_UPDATE.INFO_TITLE', UpdateSign, 'FirmwareUpdateInfo')}
          isVisible={!isDemoMode}
        />
        <Item.Semantic
          {...rowTo('GENERAL_SETTINGS.ACCESSIBILITY.TITLE', 'icon.cross.visibility-check', 'AccessibilityWebview')}
          isVisible={accessibility?.enabled === true}
          testID="accessibility"
        />
        <Item.Semantic
          isVisible={!isDemoMode && (biometricEnabled || biometrics.isAvailable())}
          title={translate('GENERAL_SETTINGS.BIOMETRICS.TITLE')}
          description={translate('GENERAL_SETTINGS.BIOMETRICS.DESCRIPTION')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.fingerprint' }}
          interactionType="toggle"
          isSelected={biometricEnabled}
          onPress={() => void dispatch(setBioAuthPreference(!biometricEnabled))}
        />
        <Item.Semantic
          isVisible={isDemoMode}
          title={translate('GENERAL_SETTINGS.DEMO_TUTORIALS')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.info' }}
          interactionType="toggle"
          isSelected={showTutorials}
          onPress={() => dispatch(actions.setShowTutorialsDemoMode(!showTutorials))}
        />
      </List.Item>
    </PageFrame>
  );
}

/*
 * Asks for the name and password of the home Wi-Fi, and hands them to the enrollment state.
 * useCredentials works out what the form shows, from typed values or from those known elsewhere,
 * and credentialsProblem judges them on each render. Submitting either reveals the problem at its
 * field, leads to the page about the password's length, or saves the credentials and opens the
 * next step. Beside typing, the name can come from a list of networks, and a QR code can be
 * scanned.
 */
import { useState } from 'react';
import { Platform } from 'react-native';
import { useStore } from 'react-redux';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PasswordField } from '@/_shared/design-system/components/input/PasswordField';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useFieldOrder } from '@/account/sign-in/useFieldOrder';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { rowTo } from '@/app/frame/navigation/rowTo';
import { QrCodeSign } from '@/generated/icons/enrollment';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { useOnFocus } from '../components/useOnFocus';
import { useWayBack } from '../components/useWayBack';
import { ConnectionType } from '../model/enrollmentEnums';
import type { WifiCredentials } from '../model/enrollmentRecords';
import { failureTexts } from '../components/failureTexts';
import { credentialsProblem } from '../model/networks';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { handOverStep, open } from '../steps';
import { homeNetwork } from './homeNetwork';

/**
 * The maximum for the name field. Whether name and password fit together is a separate check in
 * credentialsProblem.
 */
const NAME_LENGTH = 32;

/** The form's values. A known password is only used for the network that it belongs to. */
function useCredentials() {
  // An empty string counts as a choice: it comes from "other network" and leaves the name field
  // blank for typing.
  const chosenName = useKuvRoute<'WifiCredentials'>().params.wifiName;
  const given = useAppSelector(selectors.getWifiCredentials);
  const phoneNetwork = useAppSelector(selectors.getCurrentWifiName);
  // Typed values are kept together with the chosen name and given credentials of that moment. They
  // count as long as both are unchanged; the credentials are compared by identity, so a new object
  // with equal content also replaces what was typed.
  const [typed, setTyped] = useState<{ credentials: WifiCredentials; chosenName?: string; given?: WifiCredentials }>();

  // The pages beside the form may bring other credentials, which then replace the typed ones.
  const isNewest = typed && typed.chosenName === chosenName && typed.given === given;
  const last = homeNetwork().credentials;
  // The chosen name comes first, then the given credentials, the phone's network and the last home
  // network. The phone's name is tested with || because it can be empty, which must not end the
  // search.
  const wifiName = chosenName ?? given?.wifiName ?? (phoneNetwork || (last?.wifiName ?? ''));
  // If "Guest" was chosen but the known password is for "Home", nothing matches and the password
  // starts empty. Given credentials win over the last ones if both have the name.
  const known = [given, last].find((credentials) => credentials?.wifiName === wifiName);
  useWayBack(!!isNewest);
  return {
    credentials: isNewest ? typed.credentials : { wifiName, pwd: known?.pwd ?? '' },
    // Takes both values, not just the edited one, so callers must spread the current credentials.
    setCredentials: (credentials: WifiCredentials) => setTyped({ credentials, chosenName, given }),
  };
}

export function WifiCredentialsScreen() {
  const dispatch = useAppDispatch();
  // Lets submit read the state after its own dispatch; values from selectors would still be those
  // of the last render.
  const store = useStore<AppState>();
  const error = useAppSelector(selectors.error);
  const hasLink = useAppSelector((state) => selectors.connectionType(state) === ConnectionType.BLE);
  const { credentials, setCredentials } = useCredentials();
  // Keeps messages hidden until the first attempt to submit. From then on they follow the typing,
  // until a submission gets through.
  const [isChecked, setIsChecked] = useState(false);
  // The phone may have changed its network while the page was out of sight. A new name shows up in
  // the form if nothing with precedence is there.
  useOnFocus(() => void dispatch(actions.getCurrentWifiNameNative()));

  const problem = credentialsProblem(credentials);
  // Gives a field its message if the current problem is one of those it names. No field names
  // PASSWORD_LENGTH, as that has its own page.
  const told = (...problems: (typeof problem)[]) =>
    isChecked && problem && problems.includes(problem)
      ? translate(`ENROLLMENT_COMMON.HOME_WIFI_CREDENTIALS.PROBLEM_${problem}`)
      : undefined;

  function submit() {
    setIsChecked(true);
    // A missing name, a missing password or a too long combination keeps the user here. A password
    // of 5 characters passes this line, and is dealt with below.
    if (problem && problem !== 'PASSWORD_LENGTH') return;
    setIsChecked(false);
    // The chosen name would otherwise keep precedence over credentials that arrive later, such as
    // scanned ones. Clearing it also ends the validity of values typed under that name.
    NavigationService.setParams<'WifiCredentials'>({ wifiName: undefined });
    if (problem) {
      dispatch(actions.setCredentialsWifi(credentials));
      dispatch(actions.setRequiredCredentialsFlow(true));
      // Takes the place of the form, so going back from there doesn't lead to this instance of it.
      return NavigationService.replace('WifiPasswordLengthError');
    }
    // Must come before the next line, where handOverStep chooses the step from the state as it is
    // after this action.
    dispatch(actions.saveCredentialsWifi(credentials));
    open(handOverStep(store.getState()));
  }

  const inOrder = useFieldOrder(['name', 'password'], submit);

  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.HOME_WIFI_CREDENTIALS')}
      stage="network"
      primary={button('GLOBALS.GENERAL.CONNECT_BUTTON', submit)}
    >
      {error && <InfoBox.Standalone type="error" {...failureTexts(error)} />}
      <Box gap={16}>
        <TextField
          label={translate('ENROLLMENT_COMMON.HOME_WIFI_CREDENTIALS.NAME')}
          value={credentials.wifiName}
          onChange={(wifiName) => setCredentials({ ...credentials, wifiName })}
          maxLength={NAME_LENGTH}
          autoCapitalize="none"
          autoCorrect={false}
          // An iPhone's usual keyboard changes quotes and dashes.
          keyboardType="ascii-capable"
          errorMessage={told('NO_NAME')}
          {...inOrder('name')}
          testID="wifi-name"
        />
        <PasswordField
          label={translate('ENROLLMENT_COMMON.HOME_WIFI_CREDENTIALS.PASSWORD')}
          value={credentials.pwd}
          onChange={(pwd) => setCredentials({ ...credentials, pwd })}
          // Otherwise the password manager would suggest the account's password, and overwrite it.
          autoComplete="off"
          textContentType="none"
          errorMessage={told('NO_PASSWORD', 'TOO_LONG')}
          {...inOrder('password')}
          testID="wifi-password"
        />
      </Box>
      <List.Item>
        <Item.Semantic
          // iOS doesn't let apps scan for networks.
          isVisible={!hasLink && Platform.OS !== 'ios'}
          title={translate('ENROLLMENT_COMMON.HOME_WIFI_CREDENTIALS.FROM_LIST')}
          interactionType="navigation"
          leadingIcon={{ iconMonochromeName: 'icon.cross.signal-high' }}
          onPress={() => dispatch(actions.searchWifiNetworksFromStdFlow())}
        />
        <Item.Semantic {...rowTo('ENROLLMENT_COMMON.WIFI_QR.TITLE', QrCodeSign, 'WifiQrCodeScanning')} />
      </List.Item>
    </EnrollmentPage>
  );
}

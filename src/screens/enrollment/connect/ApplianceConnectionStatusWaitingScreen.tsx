/*
 * Shows one of three pages under a single route, chosen by its statusType: the appliance is added
 * already, Wi-Fi is unavailable, or the appliance is being registered without a connection to the
 * phone. The first can turn into a change of network, which marks the state and starts the
 * enrollment anew. The last submits on focus and stops on blur, while its result arrives through
 * the store.
 */
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { goHome } from '@/app/frame/navigation/goHome';
import { isInverter } from '@/appliances/model/ApplianceType';
import { isOnlyContent } from '@/appliances/model/phases/remoteControl';
import { systemSettings } from '@/platform/settings/systemSettings';
import { utilsSlice } from '@/services/state/utilsSlice';
import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { FailurePage } from '../components/FailurePage';
import { button, pageTexts } from '../components/pageTexts';
import { useNewError } from '../components/useNewError';
import { useOnFocus } from '../components/useOnFocus';
import { startEnrollment } from '../identify/startEnrollment';
import { ConnectionStatusEnum } from '../radio/model/ConnectionStatusEnum';
import { ConnectionWaitingStatusType } from '../radio/model/connectionStatusTypes';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';

function AlreadyAdded() {
  const dispatch = useAppDispatch();
  // Read once, so that the page doesn't change when the person continues to the change of network.
  const [owner] = useState(useAppSelector(selectors.getOwner));
  // An unknown owner counts as one's own: only an explicit false leads to the failure page.
  const isOwn = owner?.isOwnAccount !== false;
  // A change of network is offered only if the appliance has more than content to offer and isn't
  // an inverter.
  const hasNetwork = useAppSelector(
    (state) => !isOnlyContent(selectors.getConnectivity(state)) && !isInverter(selectors.getApplianceTypeName(state)),
  );
  // Whoever comes back from the change of network may go on to another appliance.
  useOnFocus(() => {
    // The check sits inside the callback because hooks must run on each render. For the same
    // reason the early return for another account comes after them.
    if (!isOwn) return;
    dispatch(actions.setIsChangeWifi(false));
    dispatch(actions.setOwner({ isOwnAccount: true }));
  });
  if (!isOwn) return <FailurePage error={{ errorCode: 'OTHER_ACCOUNT', ownerEmail: owner.ownerEmail }} />;

  function changeWifi() {
    dispatch(actions.setIsChangeWifi(true));
    // startEnrollment leads an appliance with a known owner back to this very page, so the owner
    // has to go before it's dispatched. The focus effect puts it back if the person returns.
    dispatch(actions.setOwner(undefined));
    dispatch(startEnrollment());
  }
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.ALREADY_ADDED')}
      primary={button('GLOBALS.GENERAL.BACK_TO_HOMEPAGE', goHome)}
      secondary={hasNetwork ? button('ENROLLMENT_COMMON.CHANGE_WIFI_SCREEN.HEADER_TEXT', changeWifi) : undefined}
    >
      <AppliancePicture />
    </EnrollmentPage>
  );
}

function WaitingForWifi() {
  const dispatch = useAppDispatch();
  const toSettings = button('GLOBALS.GENERAL.GO_TO_MY_SETTINGS', () => dispatch(utilsSlice.actions.openWifiSettings()));
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.WIFI_OFF')}
      illustrationName="WIFI_UNAVAILABLE"
      stage="connect"
      primary={button('GLOBALS.GENERAL.TRY_AGAIN', () => NavigationService.replace('WifiRadarStatusContainerView'))}
      secondary={systemSettings.canOpen ? toSettings : undefined}
    />
  );
}

/** For appliances to which the phone doesn't connect: they are only registered in the cloud. */
function Registering() {
  const dispatch = useAppDispatch();
  const { dataLoggerId } = useKuvRoute<'ApplianceConnectionStatusWaiting'>().params;
  const error = useNewError();
  // Shared by the focus and the retry button, so a second attempt submits with the same data
  // logger as the first.
  const register = () => void dispatch(actions.submitEnrollmentNoConnectivity({ deviceId: dataLoggerId }));
  useOnFocus(() => {
    register();
    // Leaving the page stops the attempt, and coming back submits again.
    return () => void dispatch(actions.stopConnecting());
  });
  // Retrying keeps this component mounted, so no focus event would submit again. That is why the
  // failure page is handed register.
  if (error) return <FailurePage error={error} onRetry={register} />;
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.REGISTERING')}
      illustrationName="WELCOME"
      status="brand"
      stage="connect"
    />
  );
}

/**
 * The keys come from two enums, as the route's statusType may hold a value of either.
 */
const pages = {
  [ConnectionStatusEnum.APPLIANCE_ALREADY_ADDED_ON_YOUR_ACCOUNT]: AlreadyAdded,
  [ConnectionWaitingStatusType.WAITING_WIFI]: WaitingForWifi,
  [ConnectionWaitingStatusType.WAITING_APPLIANCE]: Registering,
};

export function ApplianceConnectionStatusWaitingScreen() {
  // The default applies to a route opened without a statusType.
  const { statusType = ConnectionWaitingStatusType.WAITING_WIFI } =
    useKuvRoute<'ApplianceConnectionStatusWaiting'>().params;
  const Page = pages[statusType];
  return <Page />;
}

/*
 * Drives the Bluetooth search from focus to connection. `useBleSearch` supplies the devices and a
 * likely candidate, the person may press another one, and `useConnectToBleDevice` connects to
 * whichever is selected. The radar status in the store says whether a connection is under way,
 * which pauses the search and switches the page. Errors, connecting, giving up, searching and the
 * list are tested in that order, so an error hides the others.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKeepAwake } from '@/app/core/useKeepAwake';
import { useWhen } from '@/app/core/useWhen';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { FailurePage } from '../components/FailurePage';
import { button, pageTexts } from '../components/pageTexts';
import { Radar } from '../components/Radar';
import { useNewError } from '../components/useNewError';
import { useNoGpsOnEnrollment } from '../components/useNoGpsOnEnrollment';
import { useOnFocus } from '../components/useOnFocus';
import { BleState } from '../radio/model/BleState';
import { easyEnrollSlice } from '../radio/state/easyEnrollSlice';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { incrementAttemptsConnectionBleThunk } from '../state/incrementAttemptsConnectionBleThunk';
import { ApplianceBleListView } from './ApplianceBleListView';
import { useAccessPointInstead } from './useAccessPointInstead';
import { useBleSearch } from './useBleSearch';
import { useConnectToBleDevice } from './useConnectToBleDevice';
import { useSerialNumberInstead } from './useSerialNumberInstead';

/**
 * Both states show the connecting page and pause the search. The type admits undefined, so that a
 * status that isn't set can be looked up too.
 */
const connectingStates = new Set<RadarType | undefined>([RadarType.CONNECTING, RadarType.CONNECT]);

function NothingFound({ onRetry }: { onRetry: () => void }) {
  const accessPointInstead = useAccessPointInstead();
  const serialNumberInstead = useSerialNumberInstead();
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.RADAR.NOTHING')}
      stage="search"
      primary={button('ENROLLMENT_COMMON.RADAR.AGAIN', onRetry)}
      secondary={accessPointInstead}
      ghost={serialNumberInstead}
    >
      <Radar status={RadarType.ERROR} />
    </EnrollmentPage>
  );
}

/** Searches by Bluetooth, lists what it finds, and connects to the appliance that is chosen. */
export function BleRadarStatusScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const error = useNewError();
  const isFocused = useIsFocused();
  const isConnecting = useAppSelector((state) => connectingStates.has(selectors.getBleRadarStatus(state)));
  const isOff = useAppSelector((state) => easyEnrollSlice.selectors.bleStatus(state) === BleState.PoweredOff);
  // The search is active only while this page is in front, no connection is being made and no
  // error is shown.
  const search = useBleSearch(isFocused && !isConnecting && !error);
  const { devices, likely, hasOfType, hasFound, hasGivenUp, searchAgain } = search;
  const { selectedDeviceId, setSelectedDevice, connectToSelectedDevice } = useConnectToBleDevice();
  const [pressedId, setPressedId] = useState<string>();
  const { checkGpsServ, stopGpsCheck } = useNoGpsOnEnrollment();
  const accessPointInstead = useAccessPointInstead();
  // A locked phone finds nothing.
  useKeepAwake(isConnecting || (!hasFound && !hasGivenUp && !error));

  // Each return to the page starts afresh. The error and the radar status must be reset along with
  // the search, because a leftover of either would keep it paused and its own page on screen.
  useOnFocus(() => {
    searchAgain();
    dispatch(actions.clearEnrollmentError());
    dispatch(actions.setBleRadarStatus(RadarType.SEARCHING));
    checkGpsServ({ route: 'BleRadarStatus' });
    return () => {
      stopGpsCheck();
      // Reads the current status from the store, as this cleanup would otherwise see the one from
      // the render that created it. An attempt that is still at CONNECTING is stopped on leaving;
      // a status of CONNECT is left alone.
      if (selectors.getBleRadarStatus(store.getState()) === RadarType.CONNECTING) dispatch(actions.stopConnecting());
    };
  });

  // Bluetooth may be switched off during the search. The focus test keeps a page in the background
  // from navigating.
  useWhen(isOff && isFocused, () => NavigationService.replace('BleActivation'));

  // A pressed device wins as long as it is in the list; otherwise the likely one is used. If "b"
  // was pressed, but the list holds only "a" and "c" with "a" likely, then "a" is chosen. Once "b"
  // is listed again, it is chosen again, because `pressedId` is kept.
  const chosen = devices.find(({ id }) => id === pressedId) ?? likely;
  // Keeps the connection hook's selection in step with `chosen`, since connecting takes no
  // argument and uses that selection. This runs during rendering, so the comparison is essential:
  // without it, every render would set the selection again.
  if (chosen?.id !== selectedDeviceId) setSelectedDevice(chosen);

  // The attempt is counted before it starts, so failed ones are included.
  function connect() {
    dispatch(incrementAttemptsConnectionBleThunk());
    connectToSelectedDevice();
  }

  if (error) return <FailurePage error={error} />;
  if (isConnecting) {
    return (
      <EnrollmentPage {...pageTexts('ENROLLMENT_COMMON.RADAR.CONNECTING')} stage="search">
        <Radar status={RadarType.CONNECTING} />
      </EnrollmentPage>
    );
  }
  if (hasGivenUp) return <NothingFound onRetry={searchAgain} />;
  if (!hasFound) {
    return (
      <EnrollmentPage {...pageTexts('ENROLLMENT_COMMON.RADAR.SEARCHING')} stage="search" ghost={accessPointInstead}>
        <Radar status={RadarType.SEARCHING} />
      </EnrollmentPage>
    );
  }
  // A likely device makes the button usable without a press. The radar is drawn above the list
  // only if there is exactly one device.
  return (
    <EnrollmentPage
      title={translate('ENROLLMENT_COMMON.RADAR.FOUND.TITLE')}
      // The wanted one may not be among them yet.
      description={translate(`ENROLLMENT_COMMON.RADAR.${hasOfType ? 'FOUND' : 'NOTHING'}.DESCRIPTION`)}
      stage="search"
      primary={{
        ...button('GLOBALS.GENERAL.CONNECT_BUTTON', connect),
        isDisabled: !chosen,
        disabledReason: translate('ENROLLMENT_COMMON.RADAR.CHOOSE'),
      }}
      ghost={accessPointInstead}
    >
      {devices.length === 1 && <Radar status={RadarType.FOUND} />}
      <ApplianceBleListView devices={devices} selectedId={chosen?.id} onSelect={({ id }) => setPressedId(id)} />
    </EnrollmentPage>
  );
}

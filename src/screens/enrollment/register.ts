/*
 * Describes the enrollment flow to the app: the state slice it needs, a loader for its logic and a
 * table of screens. Apart from the two type imports, which vanish when compiled, everything is
 * fetched by dynamic `import()` inside a function, so reading this table pulls in neither pages
 * nor logic nor headers. A screen's `load` yields its component, and `step` puts that component
 * inside the enrollment wrapper first. `header` yields one export of the shared headers module. A
 * static import of a page here would undo the deferred loading for that page.
 */
import type { ScreenEntry, Subsystem } from '@/app/core/Subsystem';
import type * as headers from './enrollmentHeaders';

/**
 * The name is checked against the exports of the headers module, so a misspelt or removed header
 * fails at compile time. The outer call only remembers the name: `header('prerequisites')` loads
 * nothing until the returned function is called, and then gives the export `prerequisites`.
 * Screens may share a name, as many do with 'connection'.
 */
const header = (name: keyof typeof headers) => async () => (await import('./enrollmentHeaders'))[name];

/** For pages that need a running enrollment: all except the first pages and the pages about missing permissions. */
export const step = (load: ScreenEntry['load']) => async () => {
  // Both imports start at once, so the wrapper adds no second round of waiting after the page. If
  // either fails, the whole load rejects and no page is returned without its wrapper.
  const [Page, { withinEnrollment }] = await Promise.all([load(), import('./components/withinEnrollment')]);
  return withinEnrollment(Page);
};

/**
 * The keys are names of their own and needn't match the component: `EnrollmentDataLogger` loads
 * `DataLoggerScreen`, and `EnrollmentProfile` loads `OwnerProfileScreen`. Renaming a component
 * therefore only touches its `load` line.
 */
export const enrollment: Subsystem = {
  name: 'enrollment',
  logic: { slices: ['enrollment'], load: async () => (await import('./logic')).logic },
  screens: {
    SelectApplianceType: {
      // Loaded without `step`, since the type is chosen here before an enrollment is running. It's
      // also the one entry that has no header.
      load: async () => (await import('./identify/SelectApplianceTypeScreen')).SelectApplianceTypeScreen,
    },
    EnrollmentPrerequisites: {
      load: step(async () => (await import('./identify/EnrollmentPrerequisitesScreen')).EnrollmentPrerequisitesScreen),
      header: header('prerequisites'),
      subject: { activeAppliance: (_, { isChangeWifiOnly }) => !!isChangeWifiOnly },
    },
    EnrollmentCVC: {
      load: step(async () => (await import('./identify/EnrollmentCVCScreen')).EnrollmentCVCScreen),
      header: header('addAppliance'),
    },
    AddDataTutorial: {
      load: step(async () => (await import('./identify/AddDataTutorialScreen')).AddDataTutorialScreen),
      header: header('applianceData'),
    },
    SerialNumberScan: {
      load: step(async () => (await import('./identify/SerialNumberScanScreen')).SerialNumberScanScreen),
      header: header('applianceData'),
    },
    EnrollmentPatchCheck: {
      load: step(async () => (await import('./identify/EnrollmentPatchCheckScreen')).EnrollmentPatchCheckScreen),
      header: header('addAppliance'),
    },
    AddApplianceInfo: {
      load: step(async () => (await import('./identify/AddApplianceInfoScreen')).AddApplianceInfoScreen),
      header: header('connectionOrWifiChange'),
    },
    EnrollmentDataLogger: {
      load: step(async () => (await import('./identify/DataLoggerScreen')).DataLoggerScreen),
      header: header('connectionOrWifiChange'),
    },
    EnrollmentProfile: {
      load: step(async () => (await import('./identify/OwnerProfileScreen')).OwnerProfileScreen),
      header: header('connectionOrWifiChange'),
    },
    ChangeWifiNetwork: {
      // Not wrapped in `step`, so it can open with no enrollment running. Its subject is the
      // active appliance in every case, whereas `EnrollmentPrerequisites` has that subject only
      // while `isChangeWifiOnly` is set, as that page serves both flows.
      load: async () => (await import('./identify/ChangeWifiNetworkScreen')).ChangeWifiNetworkScreen,
      header: header('changeWifiNetwork'),
      subject: { activeAppliance: true },
    },
    ApplianceWakeUp: {
      load: step(async () => (await import('./prepare/ApplianceWakeUpScreen')).ApplianceWakeUpScreen),
      header: header('firstConnection'),
    },
    EnrollmentMissingGesture: {
      load: step(async () => (await import('./prepare/EnrollmentMissingGestureScreen')).EnrollmentMissingGestureScreen),
      header: header('connection'),
    },
    TurnOnAppliance: {
      load: step(async () => (await import('./prepare/TurnOnApplianceScreen')).TurnOnApplianceScreen),
      header: header('firstConnectionWithHelp'),
    },
    ActivateAppliance: {
      load: step(async () => (await import('./prepare/ActivateApplianceScreen')).ActivateApplianceScreen),
      header: header('firstConnectionWithHelp'),
    },
    RebootApplianceSupplyView: {
      load: step(async () => (await import('./prepare/RebootApplianceSupplyScreen')).RebootApplianceSupplyScreen),
      header: header('connection'),
    },
    BleActivation: {
      // Left out of `step`, so the page still shows when no enrollment is running.
      load: async () => (await import('./prepare/BleActivationScreen')).BleActivationScreen,
      header: header('connection'),
    },
    BleFailureOnEnrollment: {
      // Unwrapped like `BleActivation`. `NoInternetOnEnrollment` below does go through `step`, so
      // the pages about obstacles aren't all alike in this.
      load: async () => (await import('./prepare/BleFailureOnEnrollmentScreen')).BleFailureOnEnrollmentScreen,
      header: header('connection'),
    },
    NoInternetOnEnrollment: {
      load: step(async () => (await import('./prepare/NoInternetOnEnrollmentScreen')).NoInternetOnEnrollmentScreen),
      header: header('connection'),
    },
    NoGpsOnEnrollment: {
      // Also without `step`: a missing location permission can be reported before there is any
      // enrollment to continue.
      load: async () => (await import('./prepare/NoGpsOnEnrollmentScreen')).NoGpsOnEnrollmentScreen,
      header: header('connection'),
    },
    BleRadarStatus: {
      load: step(async () => (await import('./prepare/BleRadarStatusScreen')).BleRadarStatusScreen),
      header: header('connection'),
    },
    SearchWifiNetworks: {
      load: step(async () => (await import('./network/SearchWifiNetworksScreen')).SearchWifiNetworksScreen),
      header: header('wifiPreparation'),
    },
    WifisListAndroid: {
      load: step(async () => (await import('./network/WifisListAndroidScreen')).WifisListAndroidScreen),
      header: header('wifiPreparation'),
    },
    WifiCredentials: {
      load: step(async () => (await import('./network/WifiCredentialsScreen')).WifiCredentialsScreen),
      header: header('wifiCredentials'),
    },
    WifiQrCodeScanning: {
      load: step(async () => (await import('./network/WifiQrCodeScanningScreen')).WifiQrCodeScanningScreen),
      header: header('wifiCredentials'),
    },
    WifiPasswordLengthError: {
      load: step(async () => (await import('./network/WifiPasswordLengthErrorScreen')).WifiPasswordLengthErrorScreen),
      header: header('wifiCredentials'),
    },
    ConnectApplianceWifiInfoView: {
      load: step(async () => (await import('./network/ConnectApplianceWifiInfoScreen')).ConnectApplianceWifiInfoScreen),
      header: header('wifiConnection'),
    },
    WifiRadarStatusContainerView: {
      load: step(async () => (await import('./network/WifiRadarStatusScreen')).WifiRadarStatusScreen),
      header: header('wifiConnection'),
    },
    ApplianceConnectionStatusAutomatically: {
      load: step(
        async () =>
          (await import('./connect/ApplianceConnectionStatusAutomaticallyScreen'))
            .ApplianceConnectionStatusAutomaticallyScreen,
      ),
      header: header('connectionOfAnyType'),
    },
    ApplianceConnectionStatusWaiting: {
      load: step(
        async () =>
          (await import('./connect/ApplianceConnectionStatusWaitingScreen')).ApplianceConnectionStatusWaitingScreen,
      ),
      header: header('connection'),
    },
    ApplianceConnectionStatusSuccessView: {
      load: step(
        async () =>
          (await import('./connect/ApplianceConnectionStatusSuccessScreen')).ApplianceConnectionStatusSuccessScreen,
      ),
      header: header('arrived'),
    },
  },
};

/*
 * Adds the enrollment pages and their parameters to the app's Routes interface, so that navigation
 * to them is type-checked. It contains types alone and does nothing at run time. The imports make
 * it a module, which is why the declaration below extends the existing Routes instead of replacing
 * that module's types.
 */
import type { NoParams } from '@/app/core/Routes';
import type { ConnectionWaitingStatusType } from '../radio/model/connectionStatusTypes';
import type { TypeCVC } from './typeCVC';
import type { ConnectionType, EnrollOption, SelectedEnrollmentMode } from './enrollmentEnums';
import type { NextStep } from './enrollmentRecords';

interface WifiChange {
  /**
   * Written with "WiFi", whereas EnrollmentPrerequisites has isChangeWifiOnly. These are two
   * different keys, so parameters can't be handed from one page to the other unchanged.
   */
  isChangeWiFiOnly?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    SelectApplianceType: NoParams;
    EnrollmentPrerequisites: {
      idItem?: string;
      applianceName?: string;
      showWifiPrerequisites?: boolean;
      flowPatch3?: boolean;
      enrollmentUnderNorms?: boolean;
      isChangeWifiOnly?: boolean;
    };
    EnrollmentCVC: NoParams;
    AddDataTutorial: {
      showFindQrCode?: boolean;
      confirmBack?: boolean;
      activeApplianceType?: string;
      vacuumKind?: TypeCVC;
    };
    SerialNumberScan: { isTyping?: boolean };
    EnrollmentPatchCheck: NoParams;
    AddApplianceInfo: WifiChange;
    EnrollmentDataLogger: NoParams;
    EnrollmentProfile: NoParams;
    ChangeWifiNetwork: { macAddress?: string };

    ApplianceWakeUp: { isEnrollmentOnAppliance?: boolean; applianceName?: string };
    EnrollmentMissingGesture: { serialNumber?: string };
    TurnOnAppliance: { noReset?: boolean; fallbackPatch3?: boolean; navigationParam?: 'BleRadarStatus' };
    ActivateAppliance: { noReset?: boolean; option?: EnrollOption };
    RebootApplianceSupplyView: NoParams;
    BleActivation: NoParams;
    BleFailureOnEnrollment: NoParams;
    NoInternetOnEnrollment: { next?: NextStep };
    NoGpsOnEnrollment: { route?: string; justRedirectedFromGpsError?: boolean };
    BleRadarStatus: NoParams;

    SearchWifiNetworks: NoParams;
    WifisListAndroid: NoParams;
    /**
     * When set, this name takes precedence in the form over all other sources. The form sets it
     * back to undefined on submitting, so it has to stay optional.
     */
    WifiCredentials: { wifiName?: string };
    WifiQrCodeScanning: NoParams;
    WifiPasswordLengthError: NoParams;
    ConnectApplianceWifiInfoView: NoParams;
    WifiRadarStatusContainerView: NoParams;

    ApplianceConnectionStatusAutomatically: {
      statusType?: ConnectionWaitingStatusType;
      deviceFoundId?: string;
      enrollmentType?: SelectedEnrollmentMode;
    };
    ApplianceConnectionStatusWaiting: {
      /**
       * The additional status is accepted by this page but not by
       * ApplianceConnectionStatusAutomatically, whose statusType is narrower.
       */
      statusType?: ConnectionWaitingStatusType | 'APPLIANCE_ALREADY_ADDED_ON_YOUR_ACCOUNT';
      enrollMode?: ConnectionType;
      /** Only for registering an inverter. */
      dataLoggerId?: string;
      showCurrentStep?: boolean;
      stepIndex?: number;
      headerText?: string;
    };
    ApplianceConnectionStatusSuccessView: NoParams;
  }
}

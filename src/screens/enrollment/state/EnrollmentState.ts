import type { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import type { WakeUpSlides } from '@/services/model/records/WakeUpSlides';
import type { ConnectionType, EnrollOption, EppState, ReportEnrollment } from '../model/enrollmentEnums';
import { ApplianceNetworkFound } from '../model/enrollmentEnums';
import type { EnrollmentError } from '../model/EnrollmentError';
import type { Countdown, EnrollmentApplianceData, PhoneNetwork, WifiCredentials } from '../model/enrollmentRecords';
import type { ApplianceNetwork } from '../radio/model/FirmwareLog';

export interface EnrollmentState {
  appliance: EnrollmentApplianceData;
  /** As it was scanned or typed. The cloud's version is in the appliance's data. */
  enteredSerialNumber?: string;
  manualInput: boolean;
  firmwareVersion?: string;
  dvTransitionStatus?: string;
  enrollOption?: EnrollOption;
  singlePairingStatus: { enabled: boolean };
  firstEnrollment: boolean;
  /** Set if the appliance is already registered. */
  owner?: { isOwnAccount: boolean; ownerEmail?: string };
  coords?: { latitude: number; longitude: number };

  isEnrollFlow: boolean;
  /** Quick pairing: the appliance is found by Bluetooth, and its serial number is read from it. */
  isNewEnrollmentFlow: boolean;
  /** The flow that starts with the serial number. */
  oldFlowPatch2: boolean;
  /** Quick pairing has found nothing, so the person has to enter the serial number. */
  patch3ToPatch2Fallback: boolean;
  enrollUnderNorms: boolean;
  isChangeWifiOnly: boolean;
  connectionType?: ConnectionType;
  /** Undefined while loading. */
  wakeUpSlides?: WakeUpSlides | 'failed';

  /** Asks for the credentials again, although there are some. */
  requiredCredentialsFlow: boolean;
  wifiCredentials?: WifiCredentials;
  firmwareNetworks?: readonly ApplianceNetwork[];
  wifisList: readonly PhoneNetwork[];
  currentWifiSsid: string;
  currentWifiName: string;

  bleRadarStatus?: RadarType;
  applianceWifiNetworkFound: ApplianceNetworkFound;
  attemptsConnectionBle: number;
  attemptsConnectionWifi: number;
  timer?: Countdown;
  /**
   * The appliance that has got the network, and is awaited in the cloud. It goes on joining if the person turns to
   * something else, so it's kept until it has failed to. `hasMoved`: it has told that it has joined.
   */
  pollingApplianceInfo: { macAddress: string; hasMoved?: boolean } | null;
  submittedEnrollment: boolean;
  isCompleted: boolean;
  enrollSynch: boolean;
  error?: EnrollmentError;

  eppState?: EppState;
  /** Seconds. */
  timerEPP?: number;
  timeOutEPPDownload: boolean;

  enrollmentLoading: boolean;
  checkEnrollmentLoading: boolean;
  isCheckingPrerequisites: boolean;
  wifiListLoading: boolean;
  sendReportLoading: boolean;
  reportSent?: ReportEnrollment;
}

export const initialState: EnrollmentState = {
  appliance: {},
  manualInput: false,
  singlePairingStatus: { enabled: false },
  firstEnrollment: true,
  isEnrollFlow: false,
  isNewEnrollmentFlow: false,
  oldFlowPatch2: false,
  patch3ToPatch2Fallback: false,
  enrollUnderNorms: false,
  isChangeWifiOnly: false,
  requiredCredentialsFlow: false,
  wifisList: [],
  currentWifiSsid: '',
  currentWifiName: '',
  applianceWifiNetworkFound: ApplianceNetworkFound.UNKNOWN,
  attemptsConnectionBle: 0,
  attemptsConnectionWifi: 0,
  pollingApplianceInfo: null,
  submittedEnrollment: false,
  isCompleted: false,
  enrollSynch: false,
  timeOutEPPDownload: false,
  enrollmentLoading: false,
  checkEnrollmentLoading: false,
  isCheckingPrerequisites: false,
  wifiListLoading: false,
  sendReportLoading: false,
};

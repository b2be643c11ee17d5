import type { RadarType } from '@/_shared/kuv-ui/components/search/model/RadarType';
import type { WakeUpSlides } from '@/services/model/records/WakeUpSlides';
import type { ConnectionType, EnrollOption, EppState, ReportEnrollment } from '../model/enrollmentEnums';
import { ApplianceNetworkFound } from '../model/enrollmentEnums';
import type { EnrollmentError } from '../model/EnrollmentError';
import type { Countdown, EnrollmentApplianceData, PhoneNetwork, WifiCredentials } from '../model/enrollmentRecords';
import type { ApplianceNetwork } from '../radio/model/FirmwareLog';

export interface EnrollmentState {
  appliance: EnrollmentApplianceData;
  /** As it was scanned or typed. The appliance's record has it as the cloud knows it. */
  enteredSerialNumber?: string;
  manualInput: boolean;
  firmwareVersion?: string;
  dvTransitionStatus?: string;
  enrollOption?: EnrollOption;
  singlePairingStatus: { enabled: boolean };
  firstEnrollment: boolean;
  /** Somebody has it already. */
  owner?: { isOwnAccount: boolean; ownerEmail?: string };
  coords?: { latitude: number; longitude: number };

  isEnrollFlow: boolean;
  /** Quick pairing: the appliance is found by Bluetooth and tells its serial number itself. */
  isNewEnrollmentFlow: boolean;
  /** The serial number comes first. */
  oldFlowPatch2: boolean;
  /** Quick pairing has found nothing, and the serial number is asked for after all. */
  patch3ToPatch2Fallback: boolean;
  enrollUnderNorms: boolean;
  isChangeWifiOnly: boolean;
  connectionType?: ConnectionType;
  /** Nothing while they are on their way. */
  wakeUpSlides?: WakeUpSlides | 'failed';

  /** The credentials are asked for, although some have been given. */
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
  /** The cloud is being asked whether this appliance has arrived. */
  pollingApplianceInfo: { macAddress: string } | null;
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

/*
 * Decides how each enrollment error is presented: the page that shows it, the kind of help, the
 * picture and the step for another attempt. Parts that several errors have in common are spread
 * into their entries or shared as one object. The table is typed by EnrollmentErrorCode, so a new
 * code doesn't compile until it has an entry here.
 */
import type { RouteName } from '@/app/core/Routes';
import { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';
import type { IllustrationName } from '@/media/icons/model/illustrations';
import type { EnrollmentErrorCode } from './EnrollmentError';

interface Failure {
  /** The error page. Without one, the page on which the error occurred shows it. */
  route?: RouteName;
  errorType?: GuideHelpType;
  illustrationName: IllustrationName;
  /** The step to which "retry" returns. */
  retryAt?: 'serialNumber' | 'search' | 'credentials' | 'connection';
}

/**
 * Without "as const" the route would widen to string, which doesn't fit RouteName.
 */
const connection = { route: 'ApplianceConnectionStatusErrorInfo', errorType: GuideHelpType.FALLBACK } as const;
const entered = {
  route: 'ApplianceConnectionStatusUserErrorView',
  errorType: GuideHelpType.HELP_TUTORIAL_ENROLL_FAILED,
  retryAt: 'credentials',
} as const;
/**
 * Six codes refer to this same object, so changing it changes all of them. A code that needs
 * another picture or step needs its own entry.
 */
const network: Failure = { ...connection, illustrationName: 'WIFI_UNAVAILABLE', retryAt: 'credentials' };

/**
 * OTHER_ACCOUNT, NOT_OWNER and CERTIFICATE have no retryAt, so there is no step to return to after
 * them.
 */
export const failures: Record<EnrollmentErrorCode, Failure> = {
  WRONG_PWD_WIFI: { ...entered, illustrationName: 'PASSWORD' },
  SSID_NOT_FOUND: { ...entered, illustrationName: 'WIFI_UNAVAILABLE' },
  ROUTER_TIMEOUT: network,
  IP_TIMEOUT: network,
  IP_LOST: network,
  RSSI_TRESHOLD: network,
  DISCONNECTION: network,
  AWS: network,
  BLE_ERROR: { ...connection, illustrationName: 'BLUETOOTH', retryAt: 'search' },
  WIFI_ERROR: { ...connection, illustrationName: 'WIFI_UNAVAILABLE', retryAt: 'connection' },
  UNKNOWN_SERIAL_NUMBER: {
    route: 'AddApplianceErrorInfo',
    errorType: GuideHelpType.HELP_TUTORIAL_ENROLL_INSERT_SERIAL,
    illustrationName: 'SEARCH',
    retryAt: 'serialNumber',
  },
  OTHER_APPLIANCE: { illustrationName: 'SEARCH', retryAt: 'search' },
  OTHER_ACCOUNT: {
    route: 'ApplianceConnectionStatusErrorInfo',
    errorType: GuideHelpType.HELP_TUTORIAL_APP_ALREADY_ENROLLED,
    illustrationName: 'DANGER',
  },
  NOT_OWNER: { illustrationName: 'DANGER' },
  CERTIFICATE: { route: 'ApplianceCertificateIssuesView', illustrationName: 'DANGER' },
  CLOUD_ERROR: { illustrationName: 'ERROR', retryAt: 'connection' },
  TIMEOUT: { route: 'ApplianceTimerError', illustrationName: 'WIFI_UNAVAILABLE', retryAt: 'credentials' },
};

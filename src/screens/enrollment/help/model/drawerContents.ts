/*
 * Picks the title and the text keys that a help drawer shows for a topic. Fixed topics are read
 * from one table. The label topic depends on the appliance type, and the connection error on the
 * step to which a retry of that failure returns. Only keys leave this module, so the caller has to
 * translate them.
 */
import type { DrawerContentType } from '@/app/frame/headers/model/enrollmentHelp';
import { labelPlaceOf } from '../../model/applianceTraits';
import type { EnrollmentErrorCode } from '../../model/EnrollmentError';
import { failures } from '../../model/failures';

interface DrawerContent {
  title?: string;
  /** The text keys of its lines. */
  points: readonly string[];
}

const HELP = 'ENROLLMENT_COMMON.HEADER_INFO.TITLE';

const gesture = ['ENROLLMENT_HELP.POINT.POWER', 'ENROLLMENT_HELP.POINT.SIGN', 'ENROLLMENT_HELP.POINT.OWN_MANUAL'];
const reach = ['ENROLLMENT_HELP.POINT.NEAR', 'ENROLLMENT_HELP.POINT.SIGN', 'ENROLLMENT_HELP.POINT.ALLOWED'];
const network = ['ENROLLMENT_HELP.POINT.BAND', 'ENROLLMENT_HELP.POINT.SIGNAL', 'ENROLLMENT_HELP.POINT.NO_PORTAL'];
const password = ['ENROLLMENT_HELP.POINT.PASSWORD_PLACE', 'ENROLLMENT_HELP.POINT.PASSWORD_CASE'];
const serialNumber = ['ENROLLMENT_HELP.POINT.SERIAL_LENGTH', 'ENROLLMENT_HELP.POINT.SERIAL_PAPERS'];

const drawers = {
  NEED_HELP: { title: HELP, points: ['ENROLLMENT_HELP.POINT.POWER', ...network] },
  NEED_HELP_CALL_OPERATOR: { title: HELP, points: reach },
  NEED_HELP_WIFI_CREDENTIALS: { title: HELP, points: [...password, 'ENROLLMENT_HELP.POINT.BAND'] },
  WIFI_PREPARATION: { title: HELP, points: network },
  TIMEOUT_ERROR: { title: 'ENROLLMENT_COMMON.APPLIANCE_CONNECTION_STATUS_ERROR_TIME.DRAWER_TITLE', points: network },
  ENROLLMENT_RESULT: {
    title: 'ENROLLMENT_COMMON.APPLIANCE_CONNECTION_STATUS_ERROR_SERIAL_NUMBER.DRAWER_TITLE',
    points: serialNumber,
  },
  APPLIANCE_CONNECTION: { title: 'ENROLLMENT_COMMON.APPLIANCE_CONNECTION.DRAWER_TITLE', points: gesture },
};

/** Keyed by the step to which "retry" returns. */
const errorDrawers = {
  credentials: { title: 'ENROLLMENT_HELP.DRAWER.NETWORK', points: [...password, ...network] },
  search: { title: 'ENROLLMENT_HELP.DRAWER.REACH', points: reach },
  connection: { title: 'ENROLLMENT_HELP.DRAWER.REACH', points: reach },
  serialNumber: drawers.ENROLLMENT_RESULT,
};

const labelDrawer = (type: string): DrawerContent => ({
  title: 'ENROLLMENT_HELP.DRAWER.LABEL',
  points: [`ENROLLMENT_COMMON.FIND_LABEL.PLACE_${labelPlaceOf(type)}`, ...serialNumber],
});

export function drawerContentOf(
  topic: DrawerContentType,
  type?: string,
  errorCode?: EnrollmentErrorCode,
): DrawerContent {
  // Without a type the place of the label can't be named, so only the two points on the serial
  // number remain, and no title.
  if (topic === 'APPLIANCE_DATA') return type ? labelDrawer(type) : { points: serialNumber };
  // Each topic that gets here needs a row in `drawers`. Only the connection error goes on, as its
  // drawer depends on the error code.
  if (topic !== 'CONNECTION_STATUS_ERROR') return drawers[topic];
  const retryAt = errorCode && failures[errorCode].retryAt;
  // Without a code, or for a failure without `retryAt`, the drawer has no title and no points.
  // With `retryAt` being 'credentials' it lists two password points and then three network points.
  return retryAt ? errorDrawers[retryAt] : { points: [] };
}

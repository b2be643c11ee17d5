import { translate } from '@/app/core/translate';
import { IS_IOS } from '@/platform/platformFlags';
import type { EnrollmentError, EnrollmentErrorCode } from '../model/EnrollmentError';

/**
 * An iPhone doesn't tell the app that it may not use the local network. Without the location it doesn't tell either
 * whose access point it has joined.
 */
const maybeForbidden: readonly EnrollmentErrorCode[] = ['WIFI_ERROR', 'OTHER_APPLIANCE'];

/** The translated title and description of an error. */
export function failureTexts({ errorCode, ownerEmail }: EnrollmentError) {
  const description = IS_IOS && maybeForbidden.includes(errorCode) ? 'ON_IPHONE' : 'DESCRIPTION';
  return {
    title: translate(`ENROLLMENT_COMMON.FAILURE.${errorCode}.TITLE`),
    description: [
      translate(`ENROLLMENT_COMMON.FAILURE.${errorCode}.${description}`),
      ownerEmail && translate('ENROLLMENT_COMMON.FAILURE.OWNER', { ownerEmail }),
    ]
      .filter(Boolean)
      .join(' '),
  };
}

import { translate } from '@/app/core/translate';
import { IS_IOS } from '@/platform/platformFlags';
import type { EnrollmentError } from '../model/EnrollmentError';

/** The translated title and description of an error. */
export function failureTexts({ errorCode, ownerEmail }: EnrollmentError) {
  // An iPhone doesn't tell the app that it may not use the local network.
  const mayBeForbidden = IS_IOS && errorCode === 'WIFI_ERROR';
  return {
    title: translate(`ENROLLMENT_COMMON.FAILURE.${errorCode}.TITLE`),
    description: [
      translate(`ENROLLMENT_COMMON.FAILURE.${errorCode}.${mayBeForbidden ? 'ON_IPHONE' : 'DESCRIPTION'}`),
      ownerEmail && translate('ENROLLMENT_COMMON.FAILURE.OWNER', { ownerEmail }),
    ]
      .filter(Boolean)
      .join(' '),
  };
}

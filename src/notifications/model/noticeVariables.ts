import { translate } from '@/app/core/translate';
import type { Notice } from './Notice';

/** The names that the texts of a notice may use. It brings that of an appliance which has left the list itself. */
export const noticeVariables = ({ userInfo }: Pick<Notice, 'userInfo'>, applianceLabel?: string) => ({
  applianceName: applianceLabel || (userInfo?.applianceNickname ?? ''),
  personName: userInfo?.personName || translate('NOTICES.FAMILY.SOMEBODY'),
});

import { momentText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';

export const lastCheckText = (moment: string | null | undefined) =>
  moment
    ? translate('MAINTENANCE.CHECK_UP.LAST', { moment: momentText(moment) })
    : translate('MAINTENANCE.CHECK_UP.NEVER');

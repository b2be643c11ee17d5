import { momentText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';

export const lastCheckText = (moment: string | null | undefined, today: Date) =>
  moment
    ? translate('MAINTENANCE.CHECK_UP.LAST', { moment: momentText(moment, today) })
    : translate('MAINTENANCE.CHECK_UP.NEVER');

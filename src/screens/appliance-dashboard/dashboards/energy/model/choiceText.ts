import { timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { TimeChoice } from './tariffChoice';

/** The selected time as a text. */
export const choiceText = (choice: TimeChoice | undefined) =>
  choice
    ? translate(`SMART_SOLAR.SMART_TARIFF.CHOICE.${choice.type}`, {
        start: timeText(choice.start),
        end: timeText(choice.end),
      })
    : translate('SMART_SOLAR.SMART_TARIFF.CHOICE.CHEAPEST');

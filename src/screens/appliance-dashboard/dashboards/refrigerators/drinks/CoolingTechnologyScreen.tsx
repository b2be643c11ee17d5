/*
 * Asks for the cooling technology with one tile per entry of RefrigeratorTechnology: the entry's
 * name selects the texts, while its value is the answer and selects the icon.
 */
import { translate } from '@/app/core/translate';
import { RefrigeratorTechnology } from '@/services/model/records/drinkOptions';
import { drinkIcon } from './components/drinkIcons';
import { DrinkQuestion } from './components/DrinkQuestion';

export const CoolingTechnologySelection = () => (
  <DrinkQuestion
    field="technology"
    look="tiles"
    cards={Object.entries(RefrigeratorTechnology).map(([name, value]) => ({
      value,
      title: translate(`REF.SMART_DRINK_ASSISTANT.TECHNOLOGIES.${name}`),
      description: translate(`REF.SMART_DRINK_ASSISTANT.TECHNOLOGIES.${name}_HINT`),
      Icon: drinkIcon(value),
    }))}
  />
);

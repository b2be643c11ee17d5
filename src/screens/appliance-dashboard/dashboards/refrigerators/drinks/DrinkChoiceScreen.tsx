/*
 * Builds four steps of the assistant from one component, which differ only in the field of the
 * drink they ask for. The cards are the values that the options still allow after the earlier
 * answers.
 */
import { translate } from '@/app/core/translate';
import type { Drink } from '@/services/model/records/drinkOptions';
import { drinkIcon } from './components/drinkIcons';
import { DrinkQuestion } from './components/DrinkQuestion';
import { choicesOf, drinkTexts } from './model/smartDrinkShared';
import { useDrinkFlow } from './useDrinkFlow';
import { useDrinkOptions } from './useDrinkOptions';
import { useFirstStep } from './useFirstStep';

/** In order, starting with the warmest temperature on offer. */
const CHILLS = ['COOL', 'COLD', 'VERY_COLD'];

function DrinkChoice({ field }: { field: keyof Drink }) {
  const { answers } = useDrinkFlow();
  const { options, page } = useDrinkOptions();
  const choices = options ? choicesOf(options, answers, field) : [];
  // Only loaded options without a matching choice count here, not options that are still loading.
  // The page then shows its loading state.
  const givesWay = useFirstStep(!!options && choices.length === 0);
  // No drinks at all is shown as a failure, unless givesWay already applies.
  const isEmpty = !!options && options.drinks.length === 0;

  const cards = choices.map((value, index) => {
    // Counts from the end, so the last choice is COOL. With two choices, the first gets COLD and
    // the second COOL; a fourth from the end gets no text.
    const chill = field === 'temperature' && CHILLS[choices.length - 1 - index];
    return {
      value,
      title: drinkTexts[field](value),
      description: chill ? translate(`REF.SMART_DRINK_ASSISTANT.CHILLS.${chill}`) : undefined,
      Icon: typeof value === 'string' ? drinkIcon(value) : undefined,
    };
  });
  return (
    <DrinkQuestion
      field={field}
      look={field === 'type' ? 'tiles' : 'rows'}
      cards={cards}
      onRetry={page.onRetry}
      status={givesWay ? 'loading' : isEmpty ? 'failed' : page.status}
    />
  );
}

export const SmartDrinkType = () => <DrinkChoice field="type" />;
export const SmartDrinkContainer = () => <DrinkChoice field="container" />;
export const SmartDrinkCapacity = () => <DrinkChoice field="capacity" />;
export const SmartDrinkTemperature = () => <DrinkChoice field="temperature" />;

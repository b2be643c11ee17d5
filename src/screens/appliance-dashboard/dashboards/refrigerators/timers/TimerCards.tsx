/*
 * Lists the running timers of a refrigerator as cards: the assisted recipe's first, if it has a
 * recipeId, and then one for each drink that cools in this appliance. Without timers it draws
 * nothing.
 */
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { RecipeTimerCard } from '../assisted/RecipeTimerCard';
import { drinkName, drinkTexts } from '../drinks/model/smartDrinkShared';
import { useTimers } from '../drinks/useTimers';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { TimerCard } from './TimerCard';

export function TimerCards({ macAddress }: { macAddress: string }) {
  const recipeTimer = useAppSelector(refrigeratorSlice.selectors.getAssistedRecipeTimer);
  // The drink timers of all appliances come in one list, so those of other appliances are dropped
  // here. The tab's count in useDashboardTabs filters in the same way.
  const drinks = useTimers().timers.filter(({ activeApplianceId }) => activeApplianceId === macAddress);
  // One button for all the drink cards, as it opens the common screen of timers and not a single
  // drink's.
  const allDrinks = {
    label: translate('REF.SMART_DRINK_ASSISTANT.ALL_TIMERS'),
    onPress: () => NavigationService.navigate('SmartDrinkTimers'),
  };
  return (
    <>
      {recipeTimer?.recipeId && <RecipeTimerCard id={recipeTimer.recipeId} timer={recipeTimer} />}
      {drinks.map(({ timerId, timerEndDate, drink }) => (
        <TimerCard
          key={timerId}
          title={drinkName(drink)}
          stepTitle={drinkTexts.container(drink.container)}
          endsAt={timerEndDate}
          rows={[
            {
              icon: 'icon.cross.temperature',
              caption: 'REF.SMART_DRINK_ASSISTANT.SERVED_AT',
              description: drinkTexts.temperature(drink.temperature),
            },
          ]}
          button={allDrinks}
        />
      ))}
    </>
  );
}

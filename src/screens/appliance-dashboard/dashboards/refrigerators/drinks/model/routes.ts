import type { WidgetParams } from '@/screens/home/model/WidgetParams';
import type { Drink, RefrigeratorTechnology } from '@/services/model/records/drinkOptions';

/** The answers so far. They are route parameters, so going back drops the later ones. */
export interface DrinkAnswers extends Partial<Drink>, WidgetParams {
  technology?: RefrigeratorTechnology;
}

declare module '@/app/core/Routes' {
  interface Routes {
    CoolingTechnologySelection: DrinkAnswers;
    SmartDrinkType: DrinkAnswers;
    SmartDrinkContainer: DrinkAnswers;
    SmartDrinkCapacity: DrinkAnswers;
    SmartDrinkTemperature: DrinkAnswers;
    SmartDrinkSuggestedTime: DrinkAnswers;
    SmartDrinkTimers: WidgetParams;
  }
}

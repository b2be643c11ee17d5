import type { WidgetParams } from '@/screens/home/model/WidgetParams';
import type { Drink, RefrigeratorTechnology } from '@/services/model/records/drinkOptions';

/** The answers so far. They travel from page to page, so going back takes the later ones away. */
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

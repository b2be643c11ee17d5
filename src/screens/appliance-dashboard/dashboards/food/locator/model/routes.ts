/*
 * Adds both food locator routes to the app's route types, with the same optional parameters for
 * either.
 */
import type { WidgetParams } from '@/screens/home/model/WidgetParams';

interface FoodLocatorParams extends WidgetParams {
  /** Set by the header's info button. */
  openInfo?: boolean;
  hideInfoButton?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    FoodLocatorRefrigerator: FoodLocatorParams;
    HubFoodLocator: FoodLocatorParams;
  }
}

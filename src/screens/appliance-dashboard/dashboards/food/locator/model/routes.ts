import type { WidgetParams } from '@/screens/home/model/WidgetParams';

interface FoodLocatorParams extends WidgetParams {
  /** Raised by the header. */
  openInfo?: boolean;
  hideInfoButton?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    FoodLocatorRefrigerator: FoodLocatorParams;
    HubFoodLocator: FoodLocatorParams;
  }
}

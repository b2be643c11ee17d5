/*
 * Adds the converter's screen and its parameters to the app's route types.
 */
import type { WidgetParams } from '../../model/WidgetParams';

declare module '@/app/core/Routes' {
  interface Routes {
    HubVirtualLibra: WidgetParams;
  }
}

/*
 * Adds the screens of the scale, with their parameters, to the app's route map through declaration
 * merging.
 */
import type { NoParams } from '@/app/core/Routes';
import type { WidgetParams } from '../../model/WidgetParams';

declare module '@/app/core/Routes' {
  interface Routes {
    HubVirtualScale: WidgetParams;
    HubGarmentSearch: NoParams;
    HubSelectAppliance: NoParams;
    HubMeasureUnitEdit: NoParams;
  }
}

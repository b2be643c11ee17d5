/*
 * Adds the stain screens to the app's route map. The result screen can't be opened without a full
 * query.
 */
import type { NoParams } from '@/app/core/Routes';
import type { StainQuery } from '@/services/model/records/stains';
import type { WidgetParams } from '../../model/WidgetParams';

declare module '@/app/core/Routes' {
  interface Routes {
    HubStainsWidget: WidgetParams;
    HubStainsResult: StainQuery;
    ScanToCareTutorial: NoParams;
  }
}

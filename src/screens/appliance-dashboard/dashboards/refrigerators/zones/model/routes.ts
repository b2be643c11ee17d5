/*
 * Adds the parameters of the `SetApplianceParameters` screen to the app's shared route types.
 */
import type { RefrigeratorZone } from '../../model/RefrigeratorZone';

declare module '@/app/core/Routes' {
  interface Routes {
    SetApplianceParameters: {
      headerTitle: string;
      type: 'TEMPERATURE' | 'MODE_SELECTION';
      selectedZone: RefrigeratorZone;
    };
  }
}

import { tap } from 'rxjs';
import { logger } from '@/app/core/logger';
import type { AppThunk } from '@/app/core/storeHandle';
import { noteChange } from '@/app/frame/unlessChanged';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { hubsSlice } from '@/screens/home/state/hubsSlice';
import { httpClients } from '@/services/httpClients';
import { getWidgetStatus } from '@/services/model/records/widgetStatus';

/** Resets the pets' widget to its initial, disabled state. The pets aren't deleted. */
export const deactivatePetWidget = (): AppThunk => (dispatch, getState) => {
  const warn = (error: unknown) => logger.warn('Uncaught error in deactivateWidget:', error);
  try {
    const widget = widgetsSlice.selectors.getPetWidget(getState());
    if (!widget) return logger.warn('Pet widget not found in widgets list');
    const switchedOff = { ...widget, default: true };
    httpClients.configMicroservice
      .updateWidgets([switchedOff])
      .pipe(tap(noteChange))
      .subscribe({
        error(failure: unknown) {
          warn(failure);
          dispatch(widgetsSlice.actions.updateWidget(widget));
          dispatch(hubsSlice.actions.setRefusedChange('widgets'));
        },
      });
    // Updates the home before the response.
    const currentStatus = getWidgetStatus(switchedOff);
    dispatch(widgetsSlice.actions.updateWidget({ ...switchedOff, currentStatus }));
  } catch (error) {
    warn(error);
  }
};

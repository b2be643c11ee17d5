/*
 * Switches the pets' widget off without waiting for the service: the request is started, and the
 * store is updated right after it. If the request fails, the former widget is put back and the
 * HTTP error is set.
 */
import { tap } from 'rxjs';
import { logger } from '@/app/core/logger';
import type { AppThunk } from '@/app/core/storeHandle';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { noteChange } from '@/app/frame/unlessChanged';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { getWidgetStatus } from '@/services/model/records/widgetStatus';

/** Resets the pets' widget to its initial, disabled state, and takes it off the home. The pets aren't deleted. */
export const deactivatePetWidget = (): AppThunk => (dispatch, getState) => {
  // Shared by the failed request and by exceptions thrown while the thunk runs, so neither reaches
  // the caller.
  const warn = (error: unknown) => logger.warn('Uncaught error in deactivateWidget:', error);
  try {
    // This object is never changed, only copied, as the error handler needs it to restore the
    // earlier state.
    const widget = widgetsSlice.selectors.getPetWidget(getState());
    if (!widget) return logger.warn('Pet widget not found in widgets list');
    const switchedOff = { ...widget, default: true, visible: false };
    // `tap` gives the response to `noteChange` and passes it on unchanged; a failed request
    // doesn't get there.
    const request = httpClients.configMicroservice.updateWidgets([switchedOff]).pipe(tap(noteChange));
    untilSessionEnds(request).subscribe({
      error(failure: unknown) {
        warn(failure);
        dispatch(widgetsSlice.actions.updateWidget(widget));
        dispatch(appliancesSlice.actions.setHttpError(true));
      },
    });
    // Updates the home before the response.
    const currentStatus = getWidgetStatus(switchedOff);
    // The spread copied the old `currentStatus`, so the store gets one derived from the new flags.
    dispatch(widgetsSlice.actions.updateWidget({ ...switchedOff, currentStatus }));
  } catch (error) {
    warn(error);
  }
};

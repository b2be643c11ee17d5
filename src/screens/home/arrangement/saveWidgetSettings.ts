/*
 * Applies an edited widget list to the store and starts its saving, in one synchronous run. The
 * edit is compared with the stored list to find the changed pins and the widgets just hidden, and
 * what undoing needs is kept. `updateWidgetsEpic` reads the unsaved pins from the store, so they
 * must be set before `hubs.updateWidgets` is dispatched.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { orderOf } from '@/app/frame/widgets/model/customOrder';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { hubsSlice } from '../state/hubsSlice';

const { actions: hubs } = hubsSlice;
const { actions: widgets } = widgetsSlice;

/** Updates the widgets in the store at once, then saves them. Widgets unknown to this app version aren't changed. */
export const saveWidgetSettings =
  (edited: readonly HubWidget[]): AppThunk =>
  (dispatch, getState) => {
    const before = widgetsSlice.selectors.getAllWidgets(getState());
    const editOf = ({ id }: HubWidget) => edited.find((widget) => widget.id === id);
    // With A, B and C stored and C, A edited, the list is C, A, B.
    const list = [...edited, ...before.filter((widget) => !editOf(widget))];
    const hidden = before.filter((widget) => widget.visible && editOf(widget)?.visible === false);
    // `!!` makes a missing `visible` equal to false, so such a widget doesn't count as changed
    // when it stays unpinned.
    const isChanged = (widget: HubWidget) => !!(editOf(widget) ?? widget).visible !== !!widget.visible;
    const changed = before.filter(isChanged).map(({ id }) => id);
    const unsaved = hubsSlice.selectors.getUnsavedWidgetPins(getState());
    const isDemoMode = demoSlice.selectors.getIsDemoMode(getState());

    // Earlier unsaved pins are kept. An id may occur twice, as `savePins` only asks whether it's
    // included.
    dispatch(hubs.setUnsavedWidgetPins([...unsaved, ...changed]));
    // Without `visible` where this changes nothing: another phone may do so before "Undo" is pressed.
    const undone = (widget: HubWidget) => ({ ...widget, visible: isChanged(widget) ? !!widget.visible : undefined });
    dispatch(hubs.setWidgetsBeforeChange(before.map(undone)));
    dispatch(widgets.setWidgetsOrder({ newOrder: orderOf(list.map(({ id }) => id)), isDemoMode }));
    dispatch(widgets.saveWidgets(list));
    dispatch(hubs.updateWidgets(list));
    dispatch(hubs.setSelectedWidget(hidden.map(({ name }) => name)));
    dispatch(hubs.setShowWidgetSettingsSavedToast(hidden.length > 0));
  };

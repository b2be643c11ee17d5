/*
 * Keeps the widgets, their pins and order, and the measure units in step with the cloud and with
 * local storage. The epics hand over to each other by actions: saving a list ends in a reload,
 * activation counts up its progress and then reloads, and undoing goes through the same saving as
 * an edit. The unsaved pins in the store tell for which widgets this phone's pin outranks the
 * cloud's; a successful reload clears them.
 */
import type { Action, PayloadAction } from '@reduxjs/toolkit';
import { concat, defer, map, mergeMap, of, switchMap, take, tap, timer } from 'rxjs';
import { personalValue } from '@/account/session/personalStorage';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { changeStored } from '@/app/frame/changeStored';
import { requestEpic } from '@/app/frame/requestEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { noteChange } from '@/app/frame/unlessChanged';
import { measureUnitsOf, type MeasureUnits } from '@/app/frame/widgets/model/MeasureUnits';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { CacheService } from '@/services/CacheService';
import { refusal } from '@/services/HttpFailure';
import { httpClients } from '@/services/httpClients';
import { addressOf } from '@/services/model/microServices';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { withStatus } from '../model/withStatus';
import { hubsSlice } from '../state/hubsSlice';
import { storedArrangement } from '../storedArrangement';

const { actions: hubs } = hubsSlice;
const { actions: widgets, selectors } = widgetsSlice;
const { getIsDemoMode } = demoSlice.selectors;
const client = httpClients.configMicroservice;

/**
 * `isUnsent` is stored with the units, so that `askForUnits` can choose between sending them and
 * asking the cloud.
 */
const lastUnits = personalValue<{ units: MeasureUnits; isUnsent: boolean }>('measureUnits');

/**
 * Writes the units to local storage and returns the action that puts them in the store, so a
 * caller has to emit the result. The write isn't awaited.
 */
function keepUnits(units: MeasureUnits, isUnsent = false) {
  void lastUnits.set({ units, isUnsent });
  return widgets.saveMeasurementUnitWidget({ ...units });
}

/**
 * The count rises by 1/25 every 500 ms and reaches 1 after 12.5 s. One more tick, at 13 s, starts
 * the reload, and 3 s after that the count is set to `over`.
 */
const PROGRESS = { steps: 25, stepMs: 500, staysMs: 3000, over: 9999 };

const setLoading = (value: boolean) => loadersSlice.actions.setLoader({ loaderName: 'retrieveWidgets', value });

/** Clears the cached response first, as it would be older than the last change. */
const freshList = () =>
  defer(() => CacheService.getInstance().drop(addressOf({ service: 'endpoint' }), 'widget')).pipe(
    switchMap(() => client.getWidgetList()),
  );

/**
 * `tap` sees values but not errors, so a failed request isn't noted as a change.
 */
const save = (list: readonly HubWidget[]) => client.updateWidgets(list).pipe(tap(noteChange));

/** Another phone may have switched widgets on meanwhile, or pinned others. */
const savePins = (list: readonly HubWidget[], changed: readonly string[]) =>
  changeStored(
    freshList(),
    ({ payload }) =>
      list.map((widget) => {
        // A widget that the cloud's list lacks is sent as this phone has it.
        const stored = payload.find(({ id }) => id === widget.id) ?? widget;
        // If only A is in `changed`, A gets this phone's pin and keeps the cloud's other fields,
        // while B goes back just as the cloud has it.
        return changed.includes(widget.id) ? { ...stored, visible: widget.visible } : stored;
      }),
    client.updateWidgets,
  ).pipe(tap(noteChange));

export const widgetEpics = [
  /** Also listens to changes: they cancel a pending request, whose response would be older than the change. */
  defineEpic<Action>(
    'retrieveWidgetsEpic',
    [widgets.retrieveWidgets, hubs.updateWidgets],
    'latest',
    (action, state) => {
      // The run ends without an action: 'latest' has dropped the pending request by then, which is
      // all that's wanted here.
      if (hubs.updateWidgets.match(action)) return [];
      const isDemoMode = getIsDemoMode(state);
      // In the demo changes exist only in the store, so the list isn't requested again.
      if (isDemoMode && selectors.getAllWidgets(state).length > 0) return [setLoading(false)];
      // The pins are cleared only together with a list that has arrived. If the request fails they
      // stay marked, and the next save still sends them.
      const stored = freshList().pipe(
        mergeMap(({ data }) => [
          widgets.saveWidgets(withStatus(data.payload, isDemoMode)),
          hubs.setUnsavedWidgetPins([]),
        ]),
      );
      // After an error `concat` doesn't reach its last part, so `onFailure` has to switch the
      // loader off as well.
      return untilSessionEnds(concat([setLoading(true)], stored, [setLoading(false)]));
    },
    { onFailure: () => [setLoading(false)] },
  ),

  defineEpic(
    'updateWidgetsEpic',
    hubs.updateWidgets,
    'latest',
    ({ payload: list }, state) => {
      // The unsaved pins may include those of an earlier save that this one has cancelled; without
      // them that change would be lost.
      const saved = savePins(list, hubsSlice.selectors.getUnsavedWidgetPins(state));
      // The loader stays on after saving, as the reload that follows switches it off, whether it
      // succeeds or fails.
      return untilSessionEnds(concat([setLoading(true)], saved.pipe(map(() => widgets.retrieveWidgets()))));
    },
    {
      failureText: 'updateWidgetsEpic: ',
      // The store keeps the edited list although the cloud refused it. The unsaved pins aren't
      // cleared either, so a later save tries them again.
      onFailure: (_, { payload }) => [
        setLoading(false),
        widgets.saveWidgets(payload),
        hubs.setRefusedChange('widgets'),
      ],
    },
  ),

  defineEpic('undoWidgetSettingsEpic', hubs.undoWidgetsOrderAndHidden, 'latest', (_, state) => {
    // The first undo clears this list, so a second one does nothing.
    const before = hubsSlice.selectors.getWidgetsBeforeChange(state);
    if (!before) return [];
    const shown = new Map(selectors.getAllWidgets(state).map(({ id, visible }) => [id, visible]));
    // `undefined` marks a pin that the edit left alone, so the one shown now is kept. `false` is a
    // real value and is restored: `??` passes over only null and undefined.
    const undone = before.map((widget) => ({ ...widget, visible: widget.visible ?? shown.get(widget.id) }));
    // Restored pins count as changes of this phone; otherwise `savePins` would take the cloud's
    // value and the undoing would have no effect.
    const changed = before.filter(({ visible }) => visible !== undefined).map(({ id }) => id);
    // `updateWidgets` has to come last, as its epic reads the unsaved pins that the first action
    // sets.
    return [
      hubs.setUnsavedWidgetPins([...hubsSlice.selectors.getUnsavedWidgetPins(state), ...changed]),
      hubs.setWidgetsBeforeChange(undefined),
      widgets.undoWidgetsOrder({ isDemoMode: getIsDemoMode(state) }),
      widgets.saveWidgets(undone),
      hubs.updateWidgets(undone),
    ];
  }),

  defineEpic<PayloadAction<{ isDemoMode: boolean }>>(
    'keepWidgetsOrder',
    [widgets.setWidgetsOrder, widgets.updateWidgetsOrder, widgets.undoWidgetsOrder],
    'sideBySide',
    ({ payload }, state) =>
      silently(storedArrangement.widgetsOrder(payload.isDemoMode).set(selectors.getWidgetsOrder(state))),
  ),

  requestEpic('activeWidgetEpic', {
    on: hubs.activeWidget,
    order: 'inTurn',
    call: (widget) => save([{ ...widget, default: false }]),
    // An empty answer is turned into a failure, so that no progress starts for a widget that
    // wasn't written.
    store({ payload: [written] }, widget) {
      if (!written) throw refusal('The service has written no widget');
      // Such a widget gets a reload at once, besides the one at the end of the progress.
      const isPets = written.Attributes.default && written.Attributes.name.includes('PET');
      return [
        // Updated at once: otherwise saving the list before it's reloaded would deactivate the widget again.
        widgets.updateWidget({ ...widget, default: false }),
        hubs.activeWidgetLoading(widget.id),
        ...(isPets ? [widgets.retrieveWidgets()] : []),
      ];
    },
    failureText: 'Uncaught error in epic activeWidgetEpic:',
  }),

  defineEpic('activeWidgetLoadingEpic', hubs.activeWidgetLoading, 'sideBySide', ({ payload: id }) => {
    const { steps, stepMs, staysMs, over } = PROGRESS;
    // This only describes the timer. Its 3 s start when `concat` gets to it, after the reload has
    // been requested.
    const cleared = timer(staysMs).pipe(map(() => hubs.setLoadingWidget({ id, count: over })));
    // Widgets activated shortly after each other count up independently, as 'sideBySide' doesn't
    // cancel the earlier run.
    return untilSessionEnds(
      timer(stepMs, stepMs).pipe(
        take(steps + 1),
        mergeMap((step) =>
          step < steps
            ? of(hubs.setLoadingWidget({ id, count: (step + 1) / steps }))
            : concat([widgets.retrieveWidgets()], cleared),
        ),
      ),
    );
  }),

  /** A choice that the cloud has refused, or never got, is sent again. */
  defineEpic('askForUnits', sessionSlice.actions.homeShown, 'latest', () =>
    untilSessionEnds(defer(lastUnits.get)).pipe(
      mergeMap((last) => [
        ...(last ? [widgets.saveMeasurementUnitWidget(measureUnitsOf(last.units))] : []),
        last?.isUnsent ? hubs.updateUnitMeasureWidget(last.units) : hubs.retrieveUnitMeasureWidget(),
      ]),
    ),
  ),

  requestEpic('retrieveUnitMeasureWidgetEpic', {
    on: hubs.retrieveUnitMeasureWidget,
    call: () => client.getUnitMeasureWidget(),
    // `isUnsent` defaults to false here: units that come from the cloud needn't be sent back.
    store: (units) => keepUnits(measureUnitsOf(units)),
    failureText: 'Uncaught error in epic retrieveUnitMeasureWidgetEpic:',
  }),

  /** The choice is stored locally even if the request fails. */
  requestEpic('updateUnitMeasureWidgetEpic', {
    on: hubs.updateUnitMeasureWidget,
    order: 'inTurn',
    call: (units) => client.postUnitMeasure(units),
    // Keeps the units that were sent, not the response, and removes an earlier unsent mark.
    store: (_, units) => keepUnits(units),
    failureText: 'Uncaught error in epic updateUnitMeasureWidgetEpic:',
    // With the mark, the next `homeShown` sends this choice instead of fetching the cloud's units,
    // which would overwrite it.
    onFailure: (_, units) => [keepUnits(units, true)],
  }),
];

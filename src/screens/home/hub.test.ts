/*
 * Exercises the home's arrangement, widgets and units through the store against a test cloud. A
 * test dispatches a change, waits until it shows, and compares the store, the cloud and what
 * `readArrangement` reads back from the phone. Another phone is played by calling the HTTP clients
 * directly, which leaves this store with its older data. Saving runs asynchronously, so most
 * results are awaited with `vi.waitFor` or `settled`.
 */
import { describe, expect, test, vi } from 'vitest';
import { holdBack } from '../../../cloud/test/holdBack';
import { withCloud } from '../../../cloud/test/withCloud';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import { orderOf } from '@/app/frame/widgets/model/customOrder';
import { AVAILABLE_WIDGET_ID as Id } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { sendChange } from '@/app/frame/sendChange';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { firstValueFrom, lastValueFrom } from 'rxjs';
import { saveWidgetSettings } from './arrangement/saveWidgetSettings';
import { hubsSlice } from './state/hubsSlice';
import { readArrangement } from './storedArrangement';

const world = withCloud();
const state = () => world.store.getState();
const { actions: hubs, selectors } = hubsSlice;
const { getAllWidgets, getMeasureUnitsWidget } = widgetsSlice.selectors;

/**
 * Without a second argument the fault is a 500. Await it before dispatching the change, or the
 * request could reach the cloud ahead of the fault.
 */
const failNext = (path: string, fault: object = { status: 500 }) => world.control('faults', { path, ...fault });
/**
 * Reads the store at the moment of the call: a widget kept in a variable from before a change
 * still has its old values.
 */
const widgetNamed = (name: string) => getAllWidgets(state()).find((widget) => widget.name === name)!;
/**
 * Asks the cloud anew instead of the store, so it shows what was really saved. The result is
 * undefined if no widget has the name.
 */
const inCloud = async (name: string) =>
  (await lastValueFrom(httpClients.configMicroservice.getWidgetList())).data.payload.find((one) => one.name === name);
/**
 * Waits for the home's data as well as for the widget list. The loader has to be exactly false; an
 * undefined one does not pass.
 */
const settled = () =>
  vi.waitFor(() => {
    expect(appliancesSlice.selectors.isHomeInitialised(state())).toBe(true);
    expect(loadersSlice.selectors.getLoader(state(), 'retrieveWidgets')).toBe(false);
  });

describe('appliances', () => {
  const pinsInCloud = async () =>
    (await firstValueFrom(httpClients.appliancesMicroService.retrievePinnedAppliances())).data.payload;

  // The same change is sent twice: first it is refused and must leave no trace, then it gets
  // through and is undone.
  test('an arrangement applies after the cloud has confirmed it, and one undo restores all of it', async () => {
    await settled();
    const before = selectors.getPinnedAppliances(state());
    const macAddress = Object.keys(appliancesSlice.selectors.getAppliances(state())).at(-1)!;
    const change = hubs.saveAppliancesArrangement({
      pinned: [{ macAddress }],
      order: { [macAddress]: 0 },
      isCellarHidden: true,
    });
    // Four pins are about to be replaced by one, so the undo has something to bring back.
    expect(before).toHaveLength(4);

    await failNext('commands/pins');
    // `sendChange` resolves to false when the cloud refuses. Pins, order and hidden cellar then
    // still have their former values, as none of them is applied in advance.
    expect(await world.store.dispatch(sendChange(change))).toBe(false);
    expect([selectors.getPinnedAppliances(state()), selectors.getAppliancesOrder(state())]).toEqual([before, {}]);
    expect(selectors.isVWCHidden(state())).toBe(false);

    // A service that has no list to read takes the change all the same.
    await failNext('commands/pins', { status: 404 });
    world.store.dispatch(change);
    // The change was dispatched without `sendChange`, so there is no result to await, and the
    // toast tells that it is done.
    await vi.waitFor(() => expect(selectors.showApplianceSettingsSavedToast(state())).toBe(true));
    expect(await pinsInCloud()).toEqual([{ macAddress }]);
    expect(selectors.isVWCHidden(state())).toBe(true);
    expect((await readArrangement(false)).appliancesOrder).toEqual({ [macAddress]: 0 });
    // The arrangement that is read with `true` stays empty: the two are stored apart.
    expect((await readArrangement(true)).appliancesOrder).toEqual({});

    world.store.dispatch(hubs.undoAppliancesArrangement());
    await vi.waitFor(() => expect(selectors.getPinnedAppliances(state())).toEqual(before));
    // The undo has to reach the cloud too, not just the store.
    expect(await pinsInCloud()).toEqual(before);
    expect(selectors.isVWCHidden(state())).toBe(false);
    expect((await readArrangement(false)).appliancesOrder).toEqual({});
  });

  test('what another phone has pinned and unpinned meanwhile stays so, also after an undo', async () => {
    await settled();
    const { updatePinnedAppliances } = httpClients.appliancesMicroService;
    const before = selectors.getPinnedAppliances(state());
    const [first, second, ...others] = before;
    const isPinned = (address: string) => before.some(({ macAddress }) => macAddress === address);
    const macAddress = Object.keys(appliancesSlice.selectors.getAppliances(state())).find((one) => !isPinned(one))!;
    // If the pins were 1, 2, 3, 4 and the new one is 5, the other phone has made them 2, 3, 4, 5.
    // This store still has 1, 2, 3, 4.
    const byOther = [second!, ...others, { macAddress }];
    await lastValueFrom(updatePinnedAppliances(byOther));
    // A service without this list tells them with the home's data.
    await failNext('commands/pins', { status: 404, answer: 'html' });
    const save = (pinned: typeof before) =>
      world.store.dispatch(sendChange(hubs.saveAppliancesArrangement({ pinned, order: {}, isCellarHidden: false })));

    // Compared with what this phone knew, 1, 3, 4 takes off only pin 2. Applied to the cloud's 2,
    // 3, 4, 5 that gives 3, 4, 5. Pin 1 is in the saved list but does not return, because this
    // phone did not add it.
    await save([first!, ...others]);
    const both = [...others, { macAddress }];
    expect([await pinsInCloud(), selectors.getPinnedAppliances(state())]).toEqual([both, both]);
    await failNext('commands/pins', { status: 501 });
    await world.store.dispatch(sendChange(hubs.undoAppliancesArrangement()));
    // The undo reverses only this phone's own step: pin 2 is back in its place, giving 2, 3, 4, 5,
    // and pin 1 stays off.
    expect([await pinsInCloud(), selectors.getPinnedAppliances(state())]).toEqual([byOther, byOther]);

    // The cloud keeps no pin of a probe.
    const probe = { macAddress: 'probe' };
    world.store.dispatch(appliancesSlice.actions.addAppliance({ ...probe, applianceTypeName: 'SP' }));
    await save([probe]);
    // This save meets a cloud list without the probe. Its absence must not be taken for an
    // unpinning on another phone, so the pin stays.
    await save([probe, first!]);
    expect(selectors.getPinnedAppliances(state())).toEqual([probe, first]);
    // Takes the probe away again and saves the pins with which the test began.
    world.store.dispatch(appliancesSlice.actions.removeAppliance(probe.macAddress));
    await save([...before]);
  });

  test.each([true, false])('the hidden wine cellar reads back as %s', async (isHidden) => {
    world.store.dispatch(hubs.setVWCHIddenOrVisible(isHidden));
    // The read follows the dispatch without a wait, so it has to include a change that was
    // requested just before.
    expect((await readArrangement(false)).hiddenVWC).toBe(isHidden);
  });

  test('a new order of the same pins is saved and undone without the cloud', async () => {
    await settled();
    // Reversing keeps the same set of pins, so only their order differs and the cloud has nothing
    // to learn.
    const pinned = selectors.getPinnedAppliances(state()).toReversed();
    const order = orderOf(pinned.map(({ macAddress }) => macAddress));
    // With `fetch` rejecting, a save or an undo that depended on the cloud could not finish.
    const asked = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
    world.store.dispatch(hubs.saveAppliancesArrangement({ pinned, order, isCellarHidden: false }));
    await vi.waitFor(() => expect(selectors.showApplianceSettingsSavedToast(state())).toBe(true));
    expect(selectors.getAppliancesOrder(state())).toEqual(order);
    world.store.dispatch(hubs.undoAppliancesArrangement());
    await vi.waitFor(() => expect(selectors.getAppliancesOrder(state())).toEqual({}));
    // Other parts of the app may try to reach the network meanwhile, so only requests about pins
    // are counted.
    expect(asked.mock.calls.filter(([address]) => (address as string).includes('pins'))).toEqual([]);
    asked.mockRestore();
  });
});

describe('widgets', () => {
  // Passes just the edited widget. The rest of the list has to survive without being mentioned.
  const hideStains = () => world.store.dispatch(saveWidgetSettings([{ ...widgetNamed(Id.STAINS), visible: false }]));

  test('a hidden one stays hidden, those that were not edited stay, and a second undo does nothing', async () => {
    const count = getAllWidgets(state()).length;
    // Dispatched before waiting for the home, so a list that arrives afterwards must not show the
    // widget again.
    hideStains();
    await settled();
    expect([widgetNamed(Id.STAINS).visible, getAllWidgets(state()).length]).toEqual([false, count]);
    expect(selectors.getSelectedWidget(state())).toEqual([Id.STAINS]);
    const { widgetsOrder } = await readArrangement(false);
    // The order is kept by the widget's id, not by its name. As the only edited one it gets place
    // 0.
    expect(widgetsOrder[widgetNamed(Id.STAINS).id]).toBe(0);

    world.store.dispatch(saveWidgetSettings([{ ...widgetNamed(Id.PET), visible: false }]));
    await settled();
    world.store.dispatch(hubs.undoWidgetsOrderAndHidden());
    // The first undo takes back the second edit. The repeated one must not go on to the first
    // edit, so the stored order below is still the one that edit left.
    world.store.dispatch(hubs.undoWidgetsOrderAndHidden());
    await settled();
    expect([widgetNamed(Id.PET).visible, (await inCloud(Id.PET))?.visible]).toEqual([true, true]);
    expect(selectors.showWidgetSettingsSavedToast(state())).toBe(false);
    expect((await readArrangement(false)).widgetsOrder).toEqual(widgetsOrder);
  });

  test('one that another phone has switched on stays on, whatever is pinned here', async () => {
    await settled();
    const water = widgetNamed(Id.WATER_TRACKER);
    // Flips `default` in the cloud alone; the store keeps the old value.
    await lastValueFrom(httpClients.configMicroservice.updateWidgets([{ ...water, default: !water.default }]));
    world.store.dispatch(saveWidgetSettings([{ ...widgetNamed(Id.STAINS), visible: true }]));
    await settled();
    await vi.waitFor(async () => expect(await inCloud(Id.STAINS)).toMatchObject({ visible: true }));
    // If the save had sent this phone's whole list, its older `default` would have overwritten the
    // flip.
    expect(await inCloud(Id.WATER_TRACKER)).toMatchObject({ default: !water.default });
  });

  test('one that another phone has taken off stays off, whatever is taken off here and brought back', async () => {
    await settled();
    const isVisible = async (name: string) => (await inCloud(name))?.visible;
    const arrange = (visible: boolean) =>
      saveWidgetSettings([Id.PET, Id.WATER_TRACKER].map((name) => ({ ...widgetNamed(name), visible })));
    // Both widgets have to be on in the cloud first, so that taking them off later is a real
    // change on either side.
    world.store.dispatch(arrange(true));
    await settled();
    await vi.waitFor(async () => expect(await isVisible(Id.PET)).toBe(true));
    await lastValueFrom(
      httpClients.configMicroservice.updateWidgets([{ ...widgetNamed(Id.WATER_TRACKER), visible: false }]),
    );
    // The second change comes while the first one is still on its way.
    world.store.dispatch(saveWidgetSettings([{ ...widgetNamed(Id.PET), visible: false }]));
    // Both edits must arrive: the later one may neither cancel the earlier one nor send its widget
    // as still visible.
    world.store.dispatch(saveWidgetSettings([{ ...widgetNamed(Id.STAINS), visible: false }]));
    await vi.waitFor(async () => expect([await isVisible(Id.PET), await isVisible(Id.STAINS)]).toEqual([false, false]));
    expect(await isVisible(Id.WATER_TRACKER)).toBe(false);
    // The store also takes over what the other phone has changed.
    await vi.waitFor(() => expect(widgetNamed(Id.WATER_TRACKER).visible).toBe(false));
    await settled();
    world.store.dispatch(hubs.undoWidgetsOrderAndHidden());
    await vi.waitFor(async () => expect(await isVisible(Id.STAINS)).toBe(true));
    // Only the last save is undone, which brings back one widget. The one hidden by the save
    // before stays off, and so does the one the other phone has hidden.
    expect([await isVisible(Id.PET), await isVisible(Id.WATER_TRACKER)]).toEqual([false, false]);
    await settled();
    world.store.dispatch(arrange(true));
    await settled();
  });

  test('one that is hidden while the home’s data are still on their way stays hidden', async () => {
    await settled();
    const { answered, release } = holdBack('POST unified/home');
    // Not awaited here, because it can't finish until the answer is released.
    const home = world.store.dispatch(sendChange(appliancesSlice.actions.initHomepage()));
    // From here on the cloud's answer exists and is merely held back, so it still describes the
    // widget as it was before the edit below.
    await vi.waitFor(() => expect(answered).toHaveBeenCalled());
    world.store.dispatch(saveWidgetSettings([{ ...widgetNamed(Id.PET), visible: false }]));
    await settled();
    release();
    await home;
    // The older answer has been processed by now, and the edit has to outlast it.
    expect(widgetNamed(Id.PET).visible).toBe(false);
  });

  test('a list that can’t be saved stays as edited, and an error is shown', async () => {
    await failNext('configuration/widget');
    world.store.dispatch(saveWidgetSettings([{ ...widgetNamed(Id.WATER_TRACKER), visible: false }]));
    await settled();
    // Unlike a refused arrangement of appliances, the edit stays in the store. The refusal is told
    // separately, under the name 'widgets'.
    expect([widgetNamed(Id.WATER_TRACKER).visible, selectors.getRefusedChange(state())]).toEqual([false, 'widgets']);
  });

  test('a list that is saved during an activation does not switch the widget off again', async () => {
    const converter = widgetNamed(Id.VIRTUAL_LIBRA);
    world.store.dispatch(hubs.activeWidget(converter));
    // A defined percentage proves that the activation has begun, so the save below falls in the
    // middle of it.
    await vi.waitFor(() => expect(selectors.getActivationPercentage(state(), converter.id)).toBeDefined());
    hideStains();
    await settled();
    expect(widgetNamed(Id.VIRTUAL_LIBRA).currentStatus).toBe('WIDGET_ENABLED');
  });

  test('two widgets that are activated quickly both get there', async () => {
    const chosen = [Id.STAINS, Id.FOOD_LOCATOR].map(widgetNamed);
    // No wait between the two: the second activation must not end the first one.
    for (const widget of chosen) world.store.dispatch(hubs.activeWidget(widget));
    const progress = () => chosen.map(({ id }) => selectors.getActivationPercentage(state(), id) !== undefined);
    await vi.waitFor(() => expect(progress()).toEqual([true, true]));
    await settled();
  });

  // Fake timers make the 16 seconds pass at once and allow checks to the millisecond.
  test('the progress reaches exactly 1, and is cleared after 16 seconds', async () => {
    vi.useFakeTimers();
    try {
      world.store.dispatch(hubs.activeWidgetLoading('one'));
      const after = (milliseconds: number) => {
        vi.advanceTimersByTime(milliseconds);
        return selectors.getActivationPercentage(state(), 'one');
      };
      // The times add up: 0.04 at 500 ms, 1 at 12,500 ms, still 1 at 15,999 ms, and cleared at
      // 16,000 ms. At 0.04 for each half second, 25 steps make 1. Plain repeated addition could
      // miss it by a rounding error, which `toEqual` would notice.
      expect([after(500), after(12_000), after(3499), after(1)]).toEqual([0.04, 1, 1, undefined]);
    } finally {
      // Has to happen after a failure too, since the other tests wait in real time.
      vi.useRealTimers();
    }
  });

  test('the unit is stored by the cloud, and applies on this phone even if that fails', async () => {
    const mass = () => getMeasureUnitsWidget(state()).mass;
    world.store.dispatch(hubs.updateUnitMeasureWidget({ mass: 'lb' }));
    await vi.waitFor(() => expect(mass()).toBe('lb'));
    await failNext('unit-measure');
    world.store.dispatch(hubs.updateUnitMeasureWidget({ mass: 'oz' }));
    await vi.waitFor(() => expect(mass()).toBe('oz'));
    // The cloud still has 'lb', as storing 'oz' failed. Retrieving the unit therefore replaces the
    // phone's choice.
    world.store.dispatch(hubs.retrieveUnitMeasureWidget());
    await vi.waitFor(() => expect(mass()).toBe('lb'));

    // A choice that never reached the cloud is sent again at the next start.
    await failNext('unit-measure');
    world.store.dispatch(hubs.updateUnitMeasureWidget({ mass: 'oz' }));
    await vi.waitFor(() => expect(mass()).toBe('oz'));
    // Stands for the next start: showing the home has to send the 'oz' that the cloud has not
    // received.
    world.store.dispatch(sessionSlice.actions.homeShown());
    const unitsInCloud = async () => (await lastValueFrom(httpClients.configMicroservice.getUnitMeasureWidget())).data;
    await vi.waitFor(async () => expect(await unitsInCloud()).toMatchObject({ mass: 'oz' }));

    // Of two quick choices the last one counts, however slow the first is.
    await failNext('unit-measure', { isChange: true, delayMs: 300 });
    world.store.dispatch(hubs.updateUnitMeasureWidget({ mass: 'lb' }));
    // Gives the first, slow request time to leave before the second choice is made.
    await new Promise((resolve) => setTimeout(resolve, 50));
    world.store.dispatch(hubs.updateUnitMeasureWidget({ mass: 'kg' }));
    // Outlasts the delay of 300 ms, so a late 'lb' would have overwritten 'kg' by now and the
    // check would find it.
    await new Promise((resolve) => setTimeout(resolve, 600));
    expect(await unitsInCloud()).toMatchObject({ mass: 'kg' });
  });
});

test('the last of several quick arrangements is still there after a sign-out at once', async () => {
  // The logic has to be in place before the changes are dispatched.
  await world.store.loadLogic('homeArrangement');
  // Two rounds without a wait: the first writes place 0 and a visible cellar, the second place 1
  // and a hidden one. Only the second may remain.
  for (const place of [0, 1]) {
    world.store.dispatch(hubs.setAppliancesOrder({ a: place }));
    world.store.dispatch(hubs.setVWCHIddenOrVisible(place === 1));
    world.store.dispatch(widgetsSlice.actions.setWidgetsOrder({ newOrder: { b: place }, isDemoMode: false }));
  }
  // The sign-out follows at once, so writes that are still pending must be neither lost nor
  // overtaken by older ones.
  await world.store.dispatch(leaveSession());
  await world.store.dispatch(signIn(world.cloud.email, world.cloud.password));
  expect(await readArrangement(false)).toEqual({ appliancesOrder: { a: 1 }, widgetsOrder: { b: 1 }, hiddenVWC: true });
});

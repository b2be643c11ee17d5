/*
 * Checks that a slow or stored answer from the cloud doesn't undo or hide a newer change. The
 * first table works on the store: a read starts, its answer is held back, a change is made
 * meanwhile, and the changed value must outlast the answer's arrival. The test for the notices
 * also demands that their list is requested just once. The last table leaves the store's values
 * aside and calls the clients directly: read, change, read again, where the first thing that the
 * second read emits must already differ.
 */
import type { Action } from '@reduxjs/toolkit';
import { firstValueFrom, last, lastValueFrom, switchMap, type Observable } from 'rxjs';
import { beforeAll, describe, expect, test, vi } from 'vitest';
import { holdBack } from '../../cloud/test/holdBack';
import { withCloud } from '../../cloud/test/withCloud';
import { createInvitation, leaveTheGroup, retrieveMyGroupInfo } from '@/account/family/multiAccountThunks';
import { multiAccountSlice } from '@/account/family/state/multiAccountSlice';
import type { AppState } from '@/app/core/AppState';
import { isoDay } from '@/app/core/dates';
import { sessionStarted } from '@/app/core/session';
import type { AppThunk } from '@/app/core/storeHandle';
import { sendChange } from '@/app/frame/sendChange';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { weeklyReminder } from '@/appliances/favourites/model/Reminder';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { idOf } from '@/notifications/model/notificationRecords';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { airPurifierSlice } from '@/screens/appliance-dashboard/dashboards/climate/air-purifier/state/airPurifierSlice';
import { hobsSlice } from '@/screens/appliance-dashboard/dashboards/cooking/state/hobsSlice';
import { energySlice } from '@/screens/appliance-dashboard/dashboards/energy/state/energySlice';
import { foodCountSlice } from '@/screens/appliance-dashboard/dashboards/food/state/foodCountSlice';
import { foodListsSlice } from '@/screens/appliance-dashboard/dashboards/food/state/foodListsSlice';
import { smartInventorySlice } from '@/screens/appliance-dashboard/dashboards/food/state/smartInventorySlice';
import { deactivatePetWidget } from '@/screens/appliance-dashboard/dashboards/pets/deactivatePetWidget';
import { refrigeratorSlice } from '@/screens/appliance-dashboard/dashboards/refrigerators/state/refrigeratorSlice';
import { wineCellarSlice } from '@/screens/appliance-dashboard/dashboards/wine/state/wineCellarSlice';
import { appGallerySlice } from '@/screens/content/gallery/state/appGallerySlice';
import { hubsSlice } from '@/screens/home/state/hubsSlice';
import { waterSlice } from '@/screens/home/water/state/waterSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { httpClients } from '@/services/httpClients';
import type { GarmentLabel } from '@/services/model/records/garmentRecords';

/**
 * The change must make `value` differ from what it was while the read was pending, or the test
 * times out before it checks anything. Some cases therefore first bring the store into a state in
 * which the change is visible, such as a mode that is switched on before it's switched off.
 */
interface Case {
  /** The request whose answer comes late. */
  held: string;
  /**
   * Has to send the request named in `held`; otherwise the test waits for it in vain.
   */
  read: Action | AppThunk<unknown>;
  /**
   * Dispatched while the answer is held, so its effect has to reach the store without that answer.
   */
  change: Action | AppThunk<unknown>;
  /** What has to stay as it was changed. */
  value: (state: AppState) => unknown;
}

const { actions: appliances } = appliancesSlice;
const { actions: programs, selectors: ofPrograms } = programsSlice;
const { actions: food } = foodListsSlice;
const { actions: widgets, selectors: ofWidgets } = widgetsSlice;

const world = withCloud();
/**
 * A function, because the store replaces its state with each change; a state kept in a constant
 * would stay the old one.
 */
const state = () => world.store.getState();
/**
 * Repeats its callback until it stops throwing, so an `expect` inside is a condition to wait for.
 * When the time is up, the last error fails the test.
 */
const until = vi.waitFor;

/**
 * Some actions below, such as createInventoryFoodList, are given no address, so their cases make
 * an appliance active first. The address is returned for the paths of held requests and for values
 * that are kept by appliance.
 */
function open(type: string) {
  const { macAddress } = world.applianceOf(type);
  world.store.dispatch(appliances.setActiveApplianceId(macAddress));
  return macAddress;
}

/**
 * Waits until the favourites are in the store, as there would be no first one to take before. The
 * path is that of the whole list; with `/` and the id appended it's that of one favourite.
 */
async function openFavourite() {
  const macAddress = open('WD');
  await until(() => expect(ofPrograms.getFavoriteCommands(state())).not.toEqual([]));
  const { id = '' } = ofPrograms.getFavoriteCommands(state())[0]!;
  return { id, path: `commands/appliance/${macAddress}/favourite` };
}

/**
 * The value is the number of widgets with `default` set, so the change has to alter that number:
 * if 3 become 4, a late answer that brings back 3 fails the test. The store is read at once, which
 * is why the table calls this inside a function, when the test runs and not while the table is
 * built.
 */
function activation(held: string, read: Action): Case {
  const value = (now: AppState) => ofWidgets.getAllWidgets(now).filter((widget) => widget.default).length;
  const off = ofWidgets.getAllWidgets(state()).find((widget) => widget.default)!;
  return { held, read, change: hubsSlice.actions.activeWidget(off), value };
}

// Each entry is a function, since addresses and ids come from the world and the store when the
// test runs. What it loads or changes by itself comes before the answer is held.
test.each<[string, () => Case | Promise<Case>]>([
  [
    'units',
    () => ({
      held: 'GET configuration/unit-measure',
      read: hubsSlice.actions.retrieveUnitMeasureWidget(),
      change: hubsSlice.actions.updateUnitMeasureWidget({ mass: 'lb' }),
      value: ofWidgets.getMeasureUnitsWidget,
    }),
  ],
  [
    'pins',
    () => ({
      held: 'GET commands/pins',
      read: sessionStarted(),
      change: hubsSlice.actions.saveAppliancesArrangement({ pinned: [], order: {}, isCellarHidden: false }),
      value: hubsSlice.selectors.getPinnedAppliances,
    }),
  ],
  [
    'pins that are restored, which come with the home’s data',
    async () => {
      const { actions, selectors } = hubsSlice;
      // The pin is set and awaited first, so that undoing it changes the value. A late answer that
      // still lists the pin mustn't bring it back.
      const pinned = [{ macAddress: world.applianceOf('KT').macAddress }];
      world.store.dispatch(actions.saveAppliancesArrangement({ pinned, order: {}, isCellarHidden: false }));
      await until(() => expect(selectors.getPinnedAppliances(state())).toEqual(pinned));
      return {
        held: 'POST unified/home',
        read: appliances.initHomepage(),
        change: actions.undoAppliancesArrangement(),
        value: selectors.getPinnedAppliances,
      };
    },
  ],
  [
    'the pets’ widget, which comes with the home’s data',
    async () => {
      // Undefined as long as the store has no widget for pets, so the wait below covers its
      // loading too. Only from the enabled state does the deactivation show as a change.
      const value = (now: AppState) => ofWidgets.getPetWidget(now)?.currentStatus;
      await until(() => expect(value(state())).toBe('WIDGET_ENABLED'));
      return { held: 'POST unified/home', read: appliances.initHomepage(), change: deactivatePetWidget(), value };
    },
  ],
  ['a widget that is activated', () => activation('GET configuration/widget', widgets.retrieveWidgets())],
  [
    'a widget that is activated, which comes with the home’s data',
    () => activation('POST unified/home', appliances.initHomepage()),
  ],
  [
    'the goal of the water tracker',
    () => {
      const today = isoDay(new Date());
      return {
        held: 'GET widget/water-tracking',
        read: waterSlice.actions.retrieveWaterTrackingReport({ view: 'DAILY', startDate: today, endDate: today }),
        change: waterSlice.actions.setWaterTrackingGoal(1234),
        // The 1234 above has to differ from the goal in the store, or the wait for a change would
        // time out.
        value: (now) => waterSlice.select(now).goal,
      };
    },
  ],
  [
    'places for food',
    () => ({
      held: 'GET label-inventory/smart-inventory/positions',
      read: smartInventorySlice.actions.retrieveSmartInventoryAllPositions(),
      change: smartInventorySlice.actions.createSmartInventoryPosition({ customName: 'Cellar' }),
      value: smartInventorySlice.selectors.getSmartInventoryCustomPositions,
    }),
  ],
  [
    'food lists',
    () => {
      const macAddress = open('REF');
      return {
        held: `GET label-inventory/refrigerator/${macAddress}/food-list`,
        read: food.retrieveInventoryFoodList({ macAddress }),
        change: food.createInventoryFoodList({ name: 'Party' }),
        // Goes from false to true. Only the name is looked for, so an id or another detail that
        // the cloud adds later doesn't count as a difference.
        value: (now) => foodListsSlice.selectors.getFoodListRefrigerator(now).some(({ name }) => name === 'Party'),
      };
    },
  ],
  [
    'the number of items in a freezer',
    async () => {
      // The item is deleted through smartInventorySlice but counted in foodCountSlice, so the
      // change has to reach across slices. The items are loaded first because the deletion needs
      // the id of one. If the count is 5, it has to become 4 and stay 4 when a list of 5 arrives
      // late.
      const macAddress = open('FRE');
      const { actions, selectors } = smartInventorySlice;
      world.store.dispatch(actions.retrieveSmartInventoryItems({ macAddress }));
      await until(() => expect(selectors.getSmartInventoryItems(state(), macAddress)).not.toEqual([]));
      const { id: itemId } = selectors.getSmartInventoryItems(state(), macAddress)[0]!;
      return {
        held: `GET label-inventory/smart-inventory/${macAddress}/items?orderBy=recentlyAdded`,
        read: foodCountSlice.actions.retrieveFoodInventoryCount(macAddress),
        change: actions.deleteSmartInventoryItem({ macAddress, itemId }),
        value: (now) => foodCountSlice.selectors.getFoodInventoryCount(now).length,
      };
    },
  ],
  [
    'the food in a drawer',
    () => {
      const macAddress = open('REF');
      return {
        held: `GET label-inventory/refrigerator/${macAddress}/tar-nix-category`,
        read: food.retrieveFoodCategoryTarNix(macAddress),
        change: food.updateFoodCategoryTarNix({ macAddress, categories: [1, 2] }),
        // The actions belong to foodListsSlice, but the categories are kept in refrigeratorSlice,
        // so they're looked up there.
        value: (now) => refrigeratorSlice.select(now).tarNixCategories,
      };
    },
  ],
  [
    'a refrigerator’s mode for shopping days',
    async () => {
      const { actions, select } = refrigeratorSlice;
      open('REF');
      const value = (now: AppState) => select(now).shoppingEnabled;
      // Switched on and awaited first, so that switching off is visible: true becomes false, and a
      // late true mustn't return.
      world.store.dispatch(actions.saveProfileHabitInfo({ enabled: true }));
      await until(() => expect(value(state())).toBe(true));
      return {
        held: 'GET config/v1/habits-profile',
        read: actions.retrieveProfileHabit(),
        change: actions.saveProfileHabitInfo({ enabled: false }),
        value,
      };
    },
  ],
  [
    'a refrigerator’s mode for hot days',
    () => {
      const macAddress = open('REF');
      const { actions, selectors } = refrigeratorSlice;
      return {
        held: `GET utils/proactive-temperature/${macAddress}`,
        read: actions.retrieveProactiveTemperatureModes(),
        change: actions.saveProactiveTemperatureWeatherMode({ macAddress, enabled: true, manual: true }),
        // Only the part for the weather is compared. The same selector also gives the habits,
        // which have their own case below.
        value: (now) => selectors.getAllProactiveTemperature(now).weather,
      };
    },
  ],
  [
    'a refrigerator’s mode for the usual time',
    () => {
      const macAddress = open('REF');
      const { actions, selectors } = refrigeratorSlice;
      return {
        held: `GET notifications/proactive-temperature/${macAddress}/habits`,
        read: actions.retrieveProactiveTemperatureHabitsModes(),
        change: actions.setProactiveTemperatureHabitsMode({
          macAddress,
          status: 'ON',
          scheduledLocalTimeForCron: '18:15',
        }),
        value: (now) => selectors.getAllProactiveTemperature(now).habits,
      };
    },
  ],
  [
    'whom a purifier calls',
    () => {
      const { actions, selectors } = airPurifierSlice;
      const contact = { id: 1, name: 'Anna', prefix: '+39', phoneNumber: '3331234567' };
      return {
        held: 'GET auth/phone-numbers',
        read: actions.retrievePhoneNumbers(),
        change: actions.sendPhoneNumbers({ id: 1, known: [], contact }),
        value: selectors.getPhoneNumbers,
      };
    },
  ],
  [
    'films',
    async () => {
      open('OV');
      const { actions, select } = appGallerySlice;
      world.store.dispatch(actions.retrieveCewTimelapses());
      // With at least two films, deleting the first one lowers the length without emptying the
      // list.
      await until(() => expect(select(state()).timelapses.length).toBeGreaterThan(1));
      return {
        held: 'GET recipes/timelapses',
        read: actions.retrieveCewTimelapses(),
        change: actions.deleteCewTimelapses([select(state()).timelapses[0]!.id]),
        value: (now) => select(now).timelapses.length,
      };
    },
  ],
  [
    'the wines of a cellar',
    () => {
      const macAddress = open('WC');
      const { actions, select } = wineCellarSlice;
      return {
        held: `GET winecellar/${macAddress}/wines`,
        read: actions.retrieveAllWines(macAddress),
        change: actions.addMockWines(),
        // Undefined where no list is stored for this cellar, which also counts as different from a
        // number.
        value: (now) => select(now).wines[macAddress]?.length,
      };
    },
  ],
  [
    'the first wines of a long list',
    async () => {
      const macAddress = open('WC');
      const { actions, select } = wineCellarSlice;
      // Dispatched twice: here to fill the list, and later by the test as the read whose answer is
      // late. Its limit of 3 recurs in the awaited length and in the address of the held request,
      // so these have to be changed together.
      const read = actions.retrieveAllWinesFiltered({ limit: 3 });
      // The flags in the order of the list. If they are false, true, false, liking the first wine
      // makes them true, true, false.
      const value = (now: AppState) => select(now).filteredWines[macAddress]?.map((wine) => wine.favourite);
      world.store.dispatch(read);
      await until(() => expect(value(state())).toHaveLength(3));
      // The flag is sent inverted, so the change shows whichever way the wine starts.
      const { id, favourite } = select(state()).filteredWines[macAddress]![0]!;
      return {
        held: `POST winecellar/${macAddress}/wines?skip=0&limit=3`,
        read,
        change: sendChange(actions.sendLikedWine({ id, favourite: !favourite })),
        value,
      };
    },
  ],
  [
    'the heart of a recipe that is opened again',
    async () => {
      open('OV');
      const { actions, selectors } = hobsSlice;
      await until(() => expect(selectors.getFavouriteRecipes(state())).not.toEqual([]));
      const { idRef: id } = selectors.getFavouriteRecipes(state())[0]!;
      // The first load puts the recipe into the store, so that the late answer is a second one for
      // a recipe already there.
      const read = actions.retrieveRecipeDetail({ id });
      world.store.dispatch(read);
      await until(() => expect(selectors.getRecipeDetail(state())).toBeDefined());
      // The id is a single segment of the path, so it's encoded: a `/` in it becomes `%2F`. The
      // held request has to be spelt as it's sent.
      return {
        held: `GET recipes/recipes/${encodeURIComponent(id)}`,
        read,
        change: actions.deleteFavourite(id),
        value: (now) => selectors.getIsFavouriteRecipe(now, id),
      };
    },
  ],
  [
    'a family that one has left',
    async () => {
      // The setting for the country has to be known before the thunks run. These are awaited in
      // turn, because `userGroupId` is taken from the group that the second one loads.
      await until(() => expect(configSlice.selectors.getMultiAccountEnabledForThisCountry(state())).toBeDefined());
      const value = (now: AppState) => multiAccountSlice.selectors.getMultiAccountMyGroupInfo(now)?.users;
      await world.store.dispatch(createInvitation());
      await world.store.dispatch(retrieveMyGroupInfo());
      const { userGroupId = '' } = value(state())![0]!;
      return {
        held: 'GET sharing/group',
        read: retrieveMyGroupInfo(),
        // Leaving is awaited before the group is read again, so that this read asks for the state
        // after it.
        change: async (dispatch) => {
          await dispatch(leaveTheGroup({ userGroupId }));
          await dispatch(retrieveMyGroupInfo());
        },
        value,
      };
    },
  ],
  [
    'a holiday',
    () => {
      const macAddress = open('AC');
      return {
        held: 'GET commands/holiday-mode',
        read: airConditionerSlice.actions.retrieveHolidayMode({ macAddress }),
        change: airConditionerSlice.actions.setHolidayMode({ macAddress, isActive: true }),
        value: (now) => airConditionerSlice.selectors.getHolidayMode(now, macAddress),
      };
    },
  ],
  [
    'the scenarios of an inverter',
    async () => {
      const { actions, selectors } = energySlice;
      const inverterMacAddress = open('IN');
      // This pair of addresses names the scenario both when it's stored and when it's deleted.
      const address = { inverterMacAddress, applianceMacAddress: world.applianceOf('AC').macAddress };
      const command = { macAddress: address.applianceMacAddress };
      const body = { isActive: true, command, timeSlot: { date: '2031-03-01', start: '10:00' } };
      world.store.dispatch(actions.upsertInverterAppliancePresets({ ...address, body }));
      // Waits for exactly one scenario, so the deletion has just this one to remove and the list
      // is sure to change.
      await until(() => expect(selectors.getInverterPresets(state())).toHaveLength(1));
      return {
        held: `GET commands/inverter/${inverterMacAddress}/presets`,
        read: actions.retrieveInverterPresets({ inverterMacAddress }),
        change: actions.deleteInverterAppliancePresets(address),
        value: selectors.getInverterPresets,
      };
    },
  ],
  [
    'the hours for the night, which come with the dashboard',
    () => {
      // Looked up without open(), because making the appliance active is itself the read here. If
      // it were opened in advance, the request for its dashboard would go out before the answer is
      // held.
      const { macAddress } = world.applianceOf('WM');
      const timeRange = { eveningTime: '21:01', morningTime: '07:01' };
      return {
        held: 'POST unified/dashboard',
        read: appliances.setActiveApplianceId(macAddress),
        change: configSlice.actions.setGoodnightOptions({ macAddress, goodnightOptions: { enabled: true, timeRange } }),
        // Only the hours are compared, not `enabled`. Undefined where nothing is stored for this
        // appliance.
        value: (now) => configSlice.selectors.getGoodnightOption(now)?.[macAddress]?.timeRange,
      };
    },
  ],
  [
    'favourites',
    async () => {
      const { id, path } = await openFavourite();
      return {
        held: `GET ${path}`,
        read: programs.retrieveFavoriteCommands(),
        change: programs.deleteFavoriteCommand({ commandId: id }),
        // Compared by id, so a deleted favourite that comes back is noticed, while another detail
        // of the remaining ones makes no difference.
        value: (now) => ofPrograms.getFavoriteCommands(now).map((favourite) => favourite.id),
      };
    },
  ],
  [
    'the reminder of a favourite, which another service changes',
    async () => {
      const { id, path } = await openFavourite();
      // The reminder is looked up in programsSlice, although it's set and deleted by actions of
      // appliancesSlice.
      const reminder = (now: AppState) => ofPrograms.getFavoriteCommand(now, id)?.reminder;
      const data = weeklyReminder([0, 2], '07:05');
      // There has to be a reminder before one can be deleted. The favourite's id serves as the
      // reminder's id too, here and in the deletion.
      world.store.dispatch(appliances.updateFavoriteReminder({ id, favoriteId: id, data }));
      // As the cloud has it.
      await until(() => expect(reminder(state())).toHaveProperty('macAddress'));
      return {
        held: `GET ${path}/${id}`,
        read: programs.retrieveFavoriteReminder(id),
        change: sendChange(appliances.deleteFavoriteReminder({ reminderId: id, favoriteId: id })),
        value: reminder,
      };
    },
  ],
])('what is changed while it’s being read stays so: %s', async (_, prepare) => {
  const { held, read, change, value } = await prepare();
  // Comes after the preparation, whose own requests have to be answered, and before the read,
  // whose answer could otherwise slip through.
  const { answered, release } = holdBack(held);
  // Not awaited: the promise of a thunk could wait for the held answer, which is released only
  // further down, and the test would hang. The cast lets one call take both plain actions and
  // thunks.
  void world.store.dispatch(read as Action);
  // Without this wait the change could be done before the request is out, and the answer would
  // then contain it.
  await until(() => expect(answered).toHaveBeenCalled());
  // Taken only now, so that whatever other loads have written since the preparation belongs to the
  // old value.
  const before = value(state());
  void world.store.dispatch(change as Action);
  // The answer is still held here, so a change that shows only after it would time out.
  await until(() => expect(value(state())).not.toEqual(before));
  const changed = value(state());
  release();
  // Gives the late answer time to reach the store. Polling wouldn't do, since the expected value
  // is already there and the first look would pass before the answer had any effect.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(value(state())).toEqual(changed);
});

// The table above would also pass if a late answer were dropped and the list then read once more.
// For the notices that's ruled out, so the change has to survive with the one request that was
// already under way.
test('the notices, which may be those of years, aren’t read again because one of them was', async () => {
  const { actions, selectors } = notificationsSlice;
  const first = () => selectors.getNotificationsList(state())[0]!;
  // Covers the first load too: as long as the list is empty there is no first notice, the match
  // fails and is tried again.
  await until(() => expect(first()).toMatchObject({ readed: false }));
  const { answered, release } = holdBack('GET notifications/history');
  world.store.dispatch(actions.retrieveNotifications());
  await until(() => expect(answered).toHaveBeenCalled());
  world.store.dispatch(actions.setAsReadNotification({ id: idOf(first()), title: '' }));
  await until(() => expect(first()).toMatchObject({ readed: true }));
  release();
  // Time for the late answer to arrive, and also for a second request to show itself if one were
  // sent.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(first()).toMatchObject({ readed: true });
  // The load that filled the list came before the answer was held, so the one call is that of the
  // read above.
  expect(answered).toHaveBeenCalledOnce();
});

describe('what was stored before a change isn’t shown after it', () => {
  const { appliancesMicroService: home, cronMicroservice: plans, labelInventoryMicroService: stock } = httpClients;
  const macAddress = 'a';
  const groupId = 'flat';
  // Shared by the preparation and the case of the cart, so that both mean the same list.
  const list = { macAddress, shoppingList: 'market' };

  // The case of the cart marks this item, so it has to be in the list beforehand. lastValueFrom
  // subscribes and gives a promise for beforeAll to wait for.
  beforeAll(() =>
    lastValueFrom(stock.addFoodItemToSmartStorageShoppingList({ ...list, data: { id: 'tea', name: 'Tea' } })),
  );

  // Reads and changes are functions because each call has to start a request of its own; `read` is
  // called twice. Some client methods are passed bare, so they have to work without their object
  // as `this`. In the deletion of a group, `last()` lets only the final list through, so one
  // deletion is sent even if the read emits several times.
  test.each<[change: string, read: () => Observable<{ data: unknown }>, change: () => Observable<unknown>]>([
    [
      'a new favourite',
      () => home.retrieveFavoriteCommands({ macAddress }),
      () => home.createFavoriteCommand({ macAddress, data: { favouriteName: 'Shirts' } }),
    ],
    [
      'a new group',
      home.getApplianceGroup,
      () => home.createNewGroupOfAppliances({ name: 'Flat', appliances: [macAddress] }),
    ],
    [
      'a deleted group',
      home.getApplianceGroup,
      () =>
        home.getApplianceGroup().pipe(
          last(),
          switchMap(({ data }) => home.deleteAppliancesGroup(data.payload.groups![0]!.id)),
        ),
    ],
    [
      'a plan of a heat pump',
      () => plans.getAirToWaterSchedule(macAddress),
      () => plans.insertATWSchedule({ macAddress, name: 'Evening', active: true, days: [] }),
    ],
    [
      'a plan of several air conditioners',
      () => plans.getACGroupScheduledPrograms(groupId),
      () => plans.sendACGroupScheduleProgram({ groupId, timezoneOffset: 0 }),
    ],
    [
      'another provider of energy',
      () => stock.retrieveEnergyProvider({ category: 'grid' }),
      () => stock.setEnergyProvider({ name: 'EDF' }),
    ],
    [
      'a new shopping list',
      () => stock.retrieveSmartStorageShoppingList({ macAddress }),
      () => stock.createSmartStorageShoppingList({ macAddress, name: 'Party' }),
    ],
    [
      'an entry in the cart',
      () => stock.retrieveSmartStorageDetailShoppingList(list),
      () => stock.manageSmartStorageShoppingListCart({ shoppingListItem: 'tea', inCart: true }),
    ],
    ['a new garment', stock.itemList, () => stock.updateItem({ id: 'shirt' } as GarmentLabel)],
    ['a deleted garment', stock.itemList, () => stock.deleteItem('shirt')],
    [
      'a removed appliance',
      () => home.retrieveFavoriteCommands(world.applianceOf('WD')),
      () => home.disenrollAppliance({ applianceMacAddress: world.applianceOf('WD').macAddress }),
    ],
  ])('%s', async (_, read, change) => {
    // A read may emit more than once, so the last value is taken as the state before the change.
    // This read also gives the client the chance to store an answer that could be outdated later.
    const { data: before } = await lastValueFrom(read());
    // Awaited to its end, because a read that overtook the change could rightly still show the old
    // data.
    await lastValueFrom(change());
    // The first value, unlike above, since a stored answer would be emitted before a fresh one.
    // With lastValueFrom an outdated first value would go unnoticed.
    const { data: after } = await firstValueFrom(read());
    expect(after).not.toEqual(before);
  });
});

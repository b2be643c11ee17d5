import { format, isValid, parse } from 'date-fns';

// `any`: each of these knows the record that it changes, as the cloud's own handlers write it.
type Trait = (content: any, sent?: any) => unknown;

const without =
  (...names: string[]) =>
  (record: object) =>
    Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)));

const each =
  (trait: Trait): Trait =>
  (list) =>
    Array.isArray(list) ? list.map((entry) => trait(entry)) : list;

const inPayload =
  (trait: Trait): Trait =>
  (body, sent) => ({ ...body, payload: trait(body.payload, sent) });

const isoDate = (text: unknown) => {
  const date = parse(String(text), 'yyyy/MM/dd', new Date(0));
  return isValid(date) ? `${format(date, 'yyyy-MM-dd')}T00:00:00.000Z` : text;
};

const daysAsDuration: Trait = (food) => ({
  ...food,
  fridgeExpiryTime: `P${food.fridgeExpiryTime}D`,
  freezerExpiryTime: `P${food.freezerExpiryTime}D`,
});

const shoppingEntry: Trait = (entry) => ({
  ...without('preservationType', 'unit')(entry),
  ...(entry.expirationDate && { expirationDate: isoDate(entry.expirationDate) }),
});

const textual: Trait = (values) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, String(value)]));

/** Those of a hob are a list. */
const programStatistics: Trait = (statistics, sent) =>
  sent.applianceType === 'IH'
    ? statistics.mostUsedPrograms?.map(({ count, ...use }: { count: number }) => ({ ...use, counter: count }))
    : statistics;

/** A step of 1 goes without saying, except for a switch: its step is its maximum. */
const withoutUsualStep: Trait = ({ incrementValue, ...definition }) =>
  Number(incrementValue) === 1 && definition.maximumValue !== incrementValue
    ? definition
    : { ...definition, incrementValue };

/** A definition also names what only those of another typology have. */
const ofOtherTypologies = { fixedValue: null, defaultValue: null, enumValues: null };

const switchAsChoice = { typology: 'enum', enumValues: ['0', '1'], defaultValue: '1', mandatory: '1' };

const programWithLooseParameters: Trait = ({ parameters, ...program }) => {
  const loose = Object.entries(parameters ?? {}).map(([name, definition]) =>
    name === 'onOffStatus'
      ? [name, switchAsChoice]
      : [name, { ...ofOtherTypologies, ...(withoutUsualStep(definition) as object) }],
  );
  return { ...program, parameters: Object.fromEntries(loose) };
};

/** What the app would like to be told by a model, but can also see from its programs and its status. "0" is told. */
const UNSAID = ['steam', 'probeType', 'jollySlots', 'vtRoom1', 'zones'];
const taciturnModel: Trait = (model) => ({
  ...model,
  attributes: model.attributes?.filter(
    ({ parName, parValue }: Record<string, string>) => parValue === '0' || !UNSAID.includes(parName!),
  ),
});

const looseDictionary: Trait = (dictionary) =>
  dictionary?.startProgram && {
    ...dictionary,
    applianceModel: taciturnModel(dictionary.applianceModel),
    startProgram: Object.fromEntries(
      Object.entries(dictionary.startProgram).map(([name, program]) => [name, programWithLooseParameters(program)]),
    ),
  };

/** The content of a notice stands inside its entry. */
const framedNotice: Trait = ({ id, date, readed, ...data }) => ({ id, date, readed, data });

/** Not every dish is known by the app's name, and what is a list for hobs is a plain value for ovens. */
const otherCookbook: Trait = ({ payload }, { applianceType, foodCategory, probe }) => ({
  payload: foodCategory === 'PORK' ? {} : { ...payload, ...(applianceType === 'OV' && { probe }) },
});

/** What a load consists of goes by another name. */
const otherLoads: Trait = ({ fabric, dishes = fabric, ...questions }) => ({ contents: dishes, ...questions });

/** A filter's switch that some recipes pass goes without saying. */
const filtersWithoutTrue: Trait = (filters) =>
  Object.fromEntries(Object.entries(filters).filter(([, value]) => value !== true));

/** An accepted registration says nothing; a refused one says why. */
const silentIfAccepted: Trait = (body) => (body.payload?.resultCode === '0' ? undefined : body);

/** The factory's record has no more than the app can't do without. */
const briefPlate: Trait = ({ appliance, ...standing }) => ({
  ...standing,
  ...(appliance && { appliance: without('fwLabel', 'firstEnrollment')(appliance) }),
});

const otherStates: Record<string, string> = { QUEUED: 'WAITING', PROCESSING: 'IN_PROCESS', SUCCEEDED: 'COMPLETED' };
const campaignInOtherWords: Trait = ({ state, ...campaign }) => ({ ...campaign, state: otherStates[state] ?? state });

/** Temperatures are texts, and a zone without rooms of the schedule is named too. */
const looseHeatPumpSchedule: Trait = ({ days, zones, ...schedule }) => ({
  ...schedule,
  ...(days && { days: days.map(({ timeSlots, ...day }: any) => ({ ...day, timeSlots: timeSlots.map(textual) })) }),
  ...(zones && { zones: zones.map((zone: object) => ({ zone1: null, zone2: null, ...zone })) }),
});

/** Of its wine an entry of a cellar's history only has a few fields. */
const shortEvent: Trait = (event) => {
  const { id, wineId, typeActivity, createdAt, quantity, name, wineYard, type, favourite, vivinoWineId } = event;
  return { id, wineId, typeActivity, createdAt, quantity, name, wineYard, type, favourite, vivinoWineId };
};

/**
 * How a stranger's cloud answers where its maker has promised less than ours does: by the operation's name. What has
 * been promised stays, and so does what a page is there to show.
 */
export const answerTraits: Record<string, Trait> = {
  checkEnrollment: inPayload(briefPlate),
  getACScheduledPrograms: inPayload(each(without('maintenance'))),
  getAirToWaterSchedule: ({ scheduling }) => ({ scheduling: scheduling.map(looseHeatPumpSchedule) }),
  getMyWines: inPayload(each(without('createdAt', 'link'))),
  getMyActivities: inPayload(({ activities }) => activities.map(shortEvent)),
  getAllGrapes: inPayload(each((name) => ({ name }))),
  getAllRegions: inPayload(each((name) => ({ name }))),
  getFilters: filtersWithoutTrue,
  getGuidedCooking: otherCookbook,
  retrieveGuidedWashingCluster: inPayload(otherLoads),
  retrieveGuidedDryingCluster: inPayload(otherLoads),
  getGuidedDefrost: ({ foods }) => foods.map(({ category, times }: any) => ({ name: category, times })),
  login: without('otp_required'),
  retrieveActiveOtaCampaigns: inPayload(each(campaignInOtherWords)),
  retrieveApplianceModel: inPayload(taciturnModel),
  retrieveApplianceModelDictionary: inPayload(looseDictionary),
  retrieveDetailShoppingList: inPayload(({ items }) => ({ items: items.map(shoppingEntry) })),
  retrieveFoodItemRefrigerator: inPayload(({ foodItems }) => ({ foodItems: foodItems.map(daysAsDuration) })),
  retrieveDishPlacerPositions: inPayload(({ positions, ...advice }) => ({
    ...advice,
    positions: positions.map(({ basket, image }: any) => ({ picture: image, position: basket })),
  })),
  retrieveHistoricalCleaningReports: inPayload(({ reports, ...page }) => ({
    ...page,
    cleanings: reports.map(without('id')),
  })),
  retrieveNotifications: inPayload(({ history }) => ({ history: history.map(framedNotice) })),
  retrieveSmartStorageDetailShoppingList: inPayload(({ items }) => ({ items: items.map(shoppingEntry) })),
  getScheduledDataAP: inPayload(({ aromaDiffuser: { days: weekDays, custom, ...session }, ...schedule }) => ({
    ...schedule,
    aromaDiffuser: { ...session, weekDays },
    ...(custom && { custom }),
  })),
  getTemperatureTrend: inPayload(programStatistics),
  retrieveSmartInventoryItemList: inPayload(
    each(({ idMacrocategoryCategory: category, ...item }) => ({ ...item, category })),
  ),
  submitEnrollment: silentIfAccepted,
  updateRoom: ({ roomName: _, ...room }) => ({ ...room, zone: Number(room.zone) }),
  updateZone: ({ zoneName: _, ...zone }) => ({ ...zone, zoneId: Number(zone.zoneId) }),
  token: without('data_integration_required'),
};

/** A group's commands without their history, and members that are still about to follow them. */
const briefGroup: Trait = ({ lastCommand, appliances }) => ({
  lastCommand: { commands: lastCommand.map(({ command }: any) => command) },
  appliances: appliances.map(({ PK, status }: any) => ({ PK, status: status === 'ACTIVE' ? 'PENDING' : status })),
});

/** The same for the modules of the home and of the dashboards. */
export const moduleTraits: Record<string, Trait> = {
  airToWaterConfiguration: inPayload(({ data }) => ({ data: { zone1: null, zone2: null, ...data } })),
  lastCommandsGroups: briefGroup,
  wineBottlesCount: ({ counts }) => ({
    counts: Object.fromEntries(Object.entries(counts).map(([cellar, { bottles }]: any) => [cellar, bottles])),
  }),
  favoriteRecipes: ({ recipes, ...rest }) => ({ ...rest, recipes: recipes.map((recipe: unknown) => ({ recipe })) }),
};

const names = (text: string) => new Set(text.split(/\s+/));

/** Operations and modules whose records have ids of no stated type. */
export const numbered = names(
  `retrieveFoodListRefrigerator createFoodListRefrigerator retrieveFoodListInventory retrieveFoodItemRefrigerator
  retrieveFoodCategoryRefrigerator retrieveShoppingListRef retrieveDetailShoppingList retrieveSmartInventoryItemList
  retrieveSmartInventoryCategories retrieveSmartInventoryTags fetchSmartInventoryPositions createSmartInventoryPosition
  updateSmartInventoryPosition deleteSmartInventoryPosition retrieveSmartStorageShoppingList
  retrieveSmartStorageDetailShoppingList getACScheduledPrograms getAirToWaterSchedule getQBreviaData updateRoom
  updateZone sendCreatedRecipe editCreatedRecipe retrieveFavoriteCommands retrieveFavoriteDetail createFavoriteCommand
  retrieveNotifications retrieveNotification setAsReadNotification updateNotificationList deleteNotification
  retrieveUpcomingPetTasks retrieveDefaultPetTasks retrievePetTasksHistory petTasks petTasksHistory
  airConditionerSchedule airToWaterConfiguration favourite userRecipes recipeHistory retrieveLastCommands
  applianceHistory`,
);

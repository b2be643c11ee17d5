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

/** The list alone, instead of a record around it. */
const bare =
  (name: string): Trait =>
  (record) =>
    record?.[name] ?? record;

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

const looseDictionary: Trait = (dictionary) =>
  dictionary?.startProgram && {
    ...dictionary,
    startProgram: Object.fromEntries(
      Object.entries(dictionary.startProgram).map(([name, program]) => [name, programWithLooseParameters(program)]),
    ),
  };

/** The content of a notice stands inside its entry. */
const framedNotice: Trait = ({ id, date, readed, ...data }) => ({ id, date, readed, data });

/** An accepted registration says nothing; a refused one says why. */
const silentIfAccepted: Trait = (body) => (body.payload?.resultCode === '0' ? undefined : body);

/**
 * How a stranger's cloud answers where its maker has promised less than ours does: by the operation's name. What has
 * been promised stays.
 */
export const answerTraits: Record<string, Trait> = {
  getACScheduledPrograms: inPayload(each(without('maintenance'))),
  getFilters: without('occasions', 'seasons', 'duration'),
  getWidgetList: bare('payload'),
  retrieveApplianceModelDictionary: inPayload(looseDictionary),
  retrieveDetailShoppingList: inPayload(({ items }) => ({ items: items.map(shoppingEntry) })),
  retrieveFoodItemRefrigerator: inPayload(({ foodItems }) => ({ foodItems: foodItems.map(daysAsDuration) })),
  retrieveHistoricalCleaningReports: bare('payload'),
  retrieveNotifications: inPayload(({ history }) => ({ history: history.map(framedNotice) })),
  retrieveInverterStatistics: inPayload(bare('records')),
  retrieveSmartStorageDetailShoppingList: inPayload(({ items }) => ({ items: items.map(shoppingEntry) })),
  getTemperatureTrend: inPayload(programStatistics),
  submitEnrollment: silentIfAccepted,
};

/** The same for the modules of the home and of the dashboards. */
export const moduleTraits: Record<string, Trait> = {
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
  airConditionerSchedule airToWaterConfiguration favourite userRecipes recipeHistory`,
);

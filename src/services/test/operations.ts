import { MultipleModeSelection } from '@/notifications/model/notificationRecords';
import { ToggleFeature } from '../configuration/model/configEnums';
import { sampleWines } from '../clients/wines/sampleWines';
import type { httpClients } from '../httpClients';
import { FileUpload } from '../model/FileUpload';
import { ServiceName } from '../model/storedFile';

/**
 * A call's arguments, the expected request below the API's URL, and the members of the response that its callers read,
 * both from the cloud and in the demo.
 */
type Operation<Method> = Method extends (...args: infer Args) => unknown ? [Args, string, string?] : never;

/** All operations of a client: a missing one is a type error. */
type Operations<Client> = { [Name in keyof Client]: Operation<Client[Name]> };

type Clients = typeof httpClients;

/** Appliances of the family's home in the local cloud. */
const WASHER = '02-bd-81-97-b4-50';
const AC = '02-5d-53-3c-63-3e';
const REF = '02-75-02-3b-b5-69';
const CELLAR = '02-61-a8-00-b1-9f';
const HEAT_PUMP = '02-93-91-69-88-ba';
const EVENING = { name: 'Evening', active: true, days: [] };
const PURIFIER = '02-68-7d-ca-69-ae';
const GLASSES = 'DW_CMD&CTRL.DISH_PLACER_CATEGORIES.GLASSES';
const MUG = 'DW_CMD&CTRL.DISH_PLACER_TYPOLOGIES.MUG';
export const PHOTO = new URL('../../../cloud/assets/documents/example.pdf', import.meta.url).href;

const from = '2026-03-02';
const to = '2026-03-08';
const week = { macAddress: AC, from, to };
const anybody = { country: 'DE', language: 'de' };
const CMS = 'GET blog/o/headless-delivery/v1.0/content-structures';

const config: Operations<Clients['configMicroservice']> = {
  fetchLanguagesList: [[], 'GET configuration/languages', '0.code'],
  retrieveAssetsList: [[], 'GET configuration/assets'],
  getAppUrls: [[], 'GET configuration/app-urls', 'payload.0.value'],
  getDemoExclusionLanguage: [[], 'GET configuration/demo-exclusion-languages', 'payload'],
  getMatrixUpdateConfiguration: [[], 'GET configuration/matrix-update', 'payload.0.key'],
  retrieveFeedbackSupportedLanguages: [[], 'GET configuration/feedback-languages', 'payload.0.key'],
  retrieveGetfeedbackCampaigns: [[], 'GET configuration/feedback-campaigns', 'payload'],
  retrieveMultiaccountEnabledThisCountry: [[], 'GET configuration/family-sharing', 'payload.groupExperience'],
  getAllHowToMultiAccount: [[], 'GET configuration/family-sharing/how-to', 'length'],
  getDiscoverCategories: [[], 'GET configuration/discover/categories', 'payload.discoverCategories.0'],
  getDiscoverSection: [['DE', 'all'], 'GET configuration/discover?country=DE&category=all', 'payload.discover.0.id'],
  registerHintVisitByUser: [[{ id: 'hint' }], 'POST configuration/hint-visit'],
  retrieveSupport: [[{ applianceType: 'AC' }], 'GET configuration/support?applianceType=AC', 'payload.support.0.id'],
  retrieveAssistance: [[], 'GET configuration/assistance', 'payload.phone'],
  getSupportByEmail: [[], 'GET configuration/support-by-email', 'payload.0.id'],
  getWhatsappConfiguration: [[], 'GET configuration/messaging-assistance', 'payload.0.value'],
  getSupportCategory: [[{ applianceType: 'WM' }], 'GET configuration/support/categories?applianceType=WM'],
  getSupportSteps: [[{ category: 'wifi' }], 'GET configuration/support/steps?category=wifi'],
  getTutorialHelp: [[{ type: 'qr' }], 'GET configuration/help-tutorial?type=qr', 'steps'],
  getVideoTutorials: [[{ lang: 'de' }], 'GET configuration/video-tutorials?lang=de', 'payload'],
  getManual: [['31019'], 'GET configuration/manual/31019'],
  getWarrantyConfiguration: [[], 'GET configuration/warranty', 'payload.0.SK'],
  getWarrantyDataEnrollmentRequest: [[], 'GET configuration/warranty/enrollment-data', 'payload.0.key'],
  getReportEnrollmentConfiguration: [[], 'GET configuration/enrollment-report', 'payload.0.value'],
  getQuickPairFlag: [[], 'GET configuration/quick-pair', 'payload.0.id'],
  getMissingGestureSupport: [[], 'GET configuration/missing-gesture', 'payload.0.value'],
  getInstallers: [[], 'GET configuration/remote-monitoring/installers', 'payload.cards'],
  addInstaller: [
    [{ fullName: 'Ada Reed', email: 'ada@reed.example' }],
    'POST configuration/remote-monitoring/installers',
  ],
  updateInstallerAuthorization: [[{ id: '1' }], 'PUT configuration/remote-monitoring/authorization'],
  getMaintenanceInstructions: [
    [
      {
        category: 'filter',
        applianceType: 'WD',
        brand: '',
        series: 'Kivra 7',
        unitName: 'TD',
        installationType: 'rac',
      },
    ],
    `GET configuration/maintenance-instructions?filter=${encodeURIComponent(
      '{"category":"filter","applianceType":"WM-WD","series":"Kivra%207","installationType":"RAC","dryingTechnology":"heatpump"}',
    )}`,
  ],
  getConfigMaintenance: [
    ['WM', ' tresk ', 'de', ''],
    'GET configuration/maintenance/tresk/WM?countryCode=de&interfaceType=',
    'payload',
  ],
  getTroubleShooting: [
    [{ applianceType: 'TD', dryingTechnology: 'hybrid' }],
    'GET configuration/troubleshooting?applianceType=TD&dryingTechnology=%5B%22hybrid%22%5D',
    'payload',
  ],
  getSmartCheckup: [[{ applianceType: 'AC' }], 'GET configuration/smart-checkup?applianceType=AC', 'payload'],
  retrieveErrorLog: [[HEAT_PUMP], `GET configuration/error-log/${HEAT_PUMP}`, 'currentError'],
  getProgramsInEvidence: [
    [{ applianceType: 'WM', brand: 'tresk', series: 'kw5' }],
    'GET configuration/program-list-page?applianceType=WM&brand=tresk&series=kw5&type=PROGRAMS_IN_EVIDENCE',
    'data',
  ],
  getAutodoseDetergent: [[], 'GET configuration/autodose/detergent', 'payload.0.value'],
  getAutodoseSoftener: [[], 'GET configuration/autodose/softener', 'payload.0.value'],
  getSnapAndDryConfiguration: [[], 'GET configuration/snap-and-dry', 'payload'],
  getTimelapseVideo: [[], 'GET configuration/timelapse-video', 'payload.0.id'],
  getInventoryBarcodeScanning: [[], 'GET configuration/barcode-scanning/inventory', 'payload.0.value'],
  getSmartInventoryBarcodeScanning: [[], 'GET configuration/barcode-scanning/smart-inventory', 'payload.0.value'],
  retrieveUnitConfiguration: [[], 'GET configuration/unit-configurations', 'payload.configurations.0'],
  getGuidedDefrost: [[], 'POST configuration/guided-defrost'],
  retrieveAllergicProfile: [[], 'GET configuration/allergic-profile', 'payload.allergic'],
  setAllergicProfile: [[{ allergic: true }], 'PUT configuration/allergic-profile'],
  setGoodnightOptions: [[WASHER, { enabled: true }], `PUT configuration/goodnight/${WASHER}`, 'enabled'],
  getApplicationProcess: [['TANK'], 'GET configuration/application-process/TANK', 'payload.id'],
  putApplicationProcess: [['TANK', { step: 2 }], 'PUT configuration/application-process/TANK', 'payload.step'],
  deleteApplicationProcess: [['TANK'], 'DELETE configuration/application-process/TANK'],
  getElectronicDevices: [[{ deviceId: 'p' }], 'GET configuration/electronic-devices?deviceId=p', 'length'],
  updateElectronicDevice: [
    [{ deviceId: 'p', deviceType: 'COOKING_PROBE' }],
    'POST configuration/electronic-devices',
    'payload.userId',
  ],
  retrieveCategories: [[], 'GET configuration/room-categories', 'payload.data.0'],
  updateRoom: [
    [{ macAddress: HEAT_PUMP, zone: '1', roomId: '1', roomName: 'Den', category: 'OFFICE' }],
    'PATCH configuration/rooms/1',
    'roomName',
  ],
  updateZone: [[{ macAddress: HEAT_PUMP, zoneId: '1', zoneName: 'Attic' }], 'PATCH configuration/zones/1', 'zoneName'],
  getWidgetList: [[], 'GET configuration/widget', 'payload.0.name'],
  updateWidgets: [
    [[{ id: 'widget-1', name: 'HUBS.WIDGET.PET', default: false, createdAt: from }]],
    'PUT configuration/widget',
    'payload.0.Attributes.name',
  ],
  getUnitMeasureWidget: [[], 'GET configuration/unit-measure'],
  postUnitMeasure: [[{ mass: 'kg' }], 'POST configuration/unit-measure'],
  saveReceiptWidget: [[{ receiptName: 'Kettle', category: 'Kitchen' }], 'POST configuration/receipt', 'payload.uuid'],
  saveAllReceipts: [[], 'GET configuration/receipt', '0.uuid'],
  getSingleReceiptWallet: [['washer-dryer'], 'GET configuration/receipt/washer-dryer', 'receiptName'],
  updateSingleReceiptWallet: [
    [{ uuid: 'washer-dryer', receiptName: 'Dryer' }],
    'PUT configuration/receipt/washer-dryer',
  ],
  deleteSingleReceiptWallet: [[{ uuid: 'washer-dryer' }], 'DELETE configuration/receipt/washer-dryer'],
  saveAllCategories: [[], 'GET configuration/receipt-categories', 'categories.0'],
  deleteCategoryWallet: [['Kitchen'], 'DELETE configuration/receipt-categories/Kitchen'],
  retrieveStainsInfo: [[], 'GET configuration/stains', 'stainTypology.0'],
  retrieveStainsResults: [
    [{ stain: 'COFFEE', fabric: 'COTTON', colour: 'WHITE', preTreatment: 'NONE' }],
    'POST configuration/stains/results',
    'result.temperature',
  ],
  getCampaigns: [[], 'GET configuration/campaigns', 'campaigns'],
  retrieveCampaignsManager: [
    [{ language: 'de-DE', campaignApplianceType: 'PET' }],
    `${CMS}/campaign-manager-pet/structured-contents`,
    'items',
  ],
  retrieveExternalCampaigns: [[], `${CMS}/campaign-external-wc/structured-contents`, 'items'],
  retrieveCouponCampaigns: [[], `${CMS}/campaign-coupon-wc/structured-contents`, 'items'],
  retrieveAvailablePromoSpaces: [[{ appVersion: '1' }], 'GET configuration/promo-spaces?appVersion=1'],
  promoCodeValidation: [
    [{ appVersion: '1', promoCode: 'X', promoSpaceSlug: 'a' }],
    'POST configuration/promo-codes/validation',
  ],
  retrievePromoCodes: [[{ promoSpaceSlug: 'a' }], 'GET configuration/promo-codes?promoSpaceSlug=a', 'promoRewards'],
  retrieveMock: [[], ''],
};

const cron: Operations<Clients['cronMicroservice']> = {
  getACScheduledPrograms: [[AC], `GET schedule/air-conditioner/${AC}`, 'payload'],
  sendACScheduledProgram: [
    [{ macAddress: AC, start: '07:00' }],
    'POST schedule/air-conditioner',
    'payload.scheduledProgramsMaintenance',
  ],
  updateACScheduledProgram: [[{ macAddress: AC, start: '08:00' }, 's1'], 'PUT schedule/air-conditioner/s1'],
  sendScheduledProgram: [
    [{ macAddress: 'w', hours: 7, minutes: 5, timezoneOffset: 0 }],
    'POST schedule/program',
    'payload.id',
  ],
  deleteACScheduledProgram: [[{ macAddress: AC, maintenance: false }, 's1'], 'DELETE schedule/air-conditioner/s1'],
  getACGroupScheduledPrograms: [['g1'], 'GET schedule/air-conditioner-group/g1', 'scheduledGroupPrograms'],
  sendACGroupScheduleProgram: [[{ groupId: 'g1', timezoneOffset: 0 }], 'POST schedule/air-conditioner-group'],
  updateACGroupScheduleProgram: [[{ groupId: 'g1', timezoneOffset: 0 }, 's2'], 'PUT schedule/air-conditioner-group/s2'],
  deleteACGroupScheduleProgram: [[{ groupId: 'g1' }, 's2'], 'DELETE schedule/air-conditioner-group/s2'],
  getAirToWaterSchedule: [[HEAT_PUMP], `GET schedule/air-to-water/schedule/${HEAT_PUMP}`, 'scheduling'],
  insertATWSchedule: [
    [{ macAddress: HEAT_PUMP, ...EVENING }],
    `POST schedule/air-to-water/schedule/${HEAT_PUMP}`,
    'payload.SK',
  ],
  updateATWSchedule: [
    [{ macAddress: HEAT_PUMP, SK: 'a', ...EVENING }],
    `PUT schedule/air-to-water/schedule/${HEAT_PUMP}`,
  ],
  deleteATWSchedule: [[{ macAddress: HEAT_PUMP, SK: 'a' }], `DELETE schedule/air-to-water/schedule/${HEAT_PUMP}`],
  editScheduledProgram: [[{ id: 7, macAddress: 'w', isActive: true, timezoneOffset: 0 }], 'PUT schedule/program/7'],
  deleteScheduledProgram: [[{ macaddress: WASHER, creationdate: from }], `DELETE schedule/program/${from}`],
  scheduledSuperBoostProgramRef: [[REF, { setup: {} }], `POST schedule/refrigerator/${REF}/super-boost`],
  getScheduledDataAP: [[PURIFIER], `GET schedule/air-purifier/${PURIFIER}`, 'payload.aromaDiffuser'],
  sendScheduleAP: [
    [{ macAddress: PURIFIER, type: 'sleepMode', start: '22:00', end: '6:00', days: [0], timezoneOffset: 0 }],
    `POST schedule/air-purifier/${PURIFIER}/sleepMode`,
  ],
  deleteSchedulation: [
    [{ macAddress: PURIFIER, type: 'sleepMode' }],
    `DELETE schedule/air-purifier/${PURIFIER}/sleepMode`,
  ],
  getQBreviaData: [[PURIFIER], `GET schedule/qbrevia?macAddress=${PURIFIER}`, 'payload.0.editable'],
  sendCreationRoom: [[{ roomName: 'Den', macAddress: PURIFIER, active: true, date: from }], 'POST schedule/qbrevia'],
  editReminderRoom: [
    [{ id: 'r1', roomName: 'Den', macAddress: PURIFIER, active: true, date: from }],
    'PUT schedule/qbrevia/r1',
  ],
  deleteCreatedRoom: [[{ roomId: 'r1', macAddress: PURIFIER }], 'DELETE schedule/qbrevia/r1'],
  deleteFilterClean: [[{ macAddress: AC }], `DELETE schedule/reminder/${AC}/filter-cleaning`],
  deleteFilterCleanComplete: [[{ macAddress: AC }], `DELETE schedule/reminder/${AC}/filter-cleaned`],
  deleteFavoriteReminder: [[{ macAddress: WASHER, reminderId: '3' }], `DELETE schedule/reminder/${WASHER}/favourite/3`],
  updatePeriodicalReminder: [[{ data: { macAddress: WASHER } }], 'PUT schedule/reminder'],
  getAsCleanCoilDustReminder: [[AC], `GET schedule/reminder/${AC}/coil-dust`, 'payload.command'],
  putAsCleanCoilDustReminder: [[AC], `PUT schedule/reminder/${AC}/coil-dust`],
};

const HISTORY = 'payload.history.0.date';
const notifications: Operations<Clients['notificationsMicroService']> = {
  retrieveNotifications: [[], 'GET notifications/history', HISTORY],
  retrieveNotification: [['n/1#'], 'GET notifications/history/n%2F1%23', 'payload.history'],
  setAsReadNotification: [['n1'], 'PUT notifications/history/n1', HISTORY],
  setNotificationsAsRead: [[{ ids: ['n1'] }], 'POST notifications/history/read-many', HISTORY],
  registerPushToken: [[{ token: 't', kind: 'ios' }], 'POST notifications/push-tokens'],
  removePushToken: [[{ token: 't' }], 'POST notifications/push-tokens/remove'],
  setAllNotificationsAsRead: [[], 'POST notifications/history/read-all', HISTORY],
  updateNotificationList: [
    [{ actionType: MultipleModeSelection.DELETE, ids: ['n1'] }],
    'POST notifications/update-history-list',
    HISTORY,
  ],
  deleteNotification: [[{ ids: ['n1'] }], 'POST notifications/history/remove-many', HISTORY],
  retrieveNotificationSettings: [
    [{ macAddress: WASHER }],
    `GET notifications/settings?macAddress=${WASHER}`,
    'payload',
  ],
  setNotificationSetting: [
    [{ warnings: true }, { macAddress: WASHER }],
    `POST notifications/settings?macAddress=${WASHER}`,
    'payload.warnings',
  ],
  clearCarbonFilter: [[{ macAddress: WASHER, parameters: { carbon: '0' } }], `PUT commands/appliance/${WASHER}`],
  clearFilterCleaningCount: [[WASHER], `POST notifications/filter-cleaning/${WASHER}/reset`],
  retrieveAutodoseStatus: [[WASHER], `GET notifications/autodose/${WASHER}`, 'enabled'],
  updateAutodoseStatus: [[{ macAddress: WASHER, enabled: false }], `PUT notifications/autodose/${WASHER}`],
  setProactiveTemperatureHabitsMode: [
    [{ macAddress: REF, status: 'OFF', timezoneOffset: 0 }],
    `PUT notifications/proactive-temperature/${REF}/habits`,
  ],
  retrieveProactiveTemperatureHabitsMode: [
    [REF],
    `GET notifications/proactive-temperature/${REF}/habits`,
    'command.status',
  ],
  retrieveUpcomingPetTasks: [[], 'GET pet/v3/pet-tasks', 'payload.0.taskName'],
  retrieveDefaultPetTasks: [[], 'GET pet/v3/pet-tasks/default', 'payload.0.isActive'],
  retrievePetTasksHistory: [[], 'GET pet/v3/pet-tasks/history', 'payload'],
  addPetTask: [[{ taskName: 'Walk', category: 'CUSTOM_TASK' }], 'POST pet/v3/pet-tasks'],
  updatePetTask: [['demo-brushing', { taskName: 'Brush', category: 'GROOMING' }], 'PUT pet/v3/pet-tasks/demo-brushing'],
  postponePetTask: [['demo-brushing'], 'POST pet/v3/pet-tasks/demo-brushing/postpone', 'numberOfRecordsUpdated'],
  skipPetTaskDate: [[{ id: 'demo-brushing' }], 'POST pet/v3/pet-tasks/demo-brushing/skip', 'numberOfRecordsUpdated'],
  updateTaskStatus: [['demo-brushing', true], 'PATCH pet/v3/pet-tasks/demo-brushing', 'numberOfRecordsUpdated'],
  updateTaskSettings: [
    ['default-GROOMING', false],
    'PATCH pet/v3/pet-tasks/default/default-GROOMING',
    'numberOfRecordsUpdated',
  ],
  deletePetTask: [['demo-brushing', true], 'DELETE pet/v3/pet-tasks/demo-brushing?all=true'],
};

const FOOD = `label-inventory/refrigerator/${REF}`;
const STORAGE = `label-inventory/smart-inventory/${REF}`;
const labelInventory: Operations<Clients['labelInventoryMicroService']> = {
  retrieveEnergyProvider: [
    [{ country: 'DE', category: 'SMARTSOLAR' }],
    'GET label-inventory/energy-providers?country=DE&category=SMARTSOLAR',
    'payload.0.name',
  ],
  setEnergyProvider: [[{ name: 'EDF' }], 'POST label-inventory/energy-provider'],
  retrieveFoodItemRefrigerator: [[], 'GET label-inventory/refrigerator/food-item', 'payload.foodItems.0.name'],
  retrieveFoodCategoryRefrigerator: [[], 'GET label-inventory/refrigerator/food-category', 'payload.items.0.id'],
  retrieveFoodCategoryTemperature: [
    [{ brand: 'tresk', seriesVersion: 'v1' }],
    'GET label-inventory/refrigerator/food-category-temperature?brand=tresk&series=v1',
    'payload',
  ],
  retrieveFoodLocatorRefrigerator: [
    [{ foodCategory: 'REF.FOOD_CATEGORY.MEAT', series: 'multidoorqv90b' }],
    'POST label-inventory/refrigerator/food-locator',
    'payload.0.zone',
  ],
  retrieveFoodLocatorCategories: [
    ['tresk', 'v1'],
    'GET label-inventory/food-locator-categories?series=v1&brand=tresk',
    'payload.0.name',
  ],
  updateTarNixCategory: [[REF, { categories: [2, 3] }], `POST ${FOOD}/tar-nix-category`],
  retrieveTarNixCategory: [[REF], `GET ${FOOD}/tar-nix-category`, 'payload.category1'],
  createFoodListRefrigerator: [[{ macAddress: REF, name: 'Cellar' }], `POST ${FOOD}/food-list`, 'payload.id'],
  retrieveFoodListRefrigerator: [[REF], `GET ${FOOD}/food-list`, 'payload.foodLists.0.type'],
  editFoodListRefrigerator: [
    [{ macAddress: REF, inventoryId: 'pantry', name: 'Shelf' }],
    `PUT ${FOOD}/food-list/pantry`,
  ],
  deleteFoodListRefrigerator: [[{ macAddress: REF, inventoryId: 'pantry' }], `DELETE ${FOOD}/food-list/pantry`],
  addManyItemsToFoodList: [
    [{ macAddress: REF, inventoryId: 'fridge', items: [{ name: 'Butter', qty: 1 }] }],
    `POST ${FOOD}/food-item/fridge/bulk`,
  ],
  addFoodItemToList: [[{ macAddress: REF, foodList: 'fridge', data: { name: 'Jam', qty: 1 } }], `POST ${FOOD}/fridge`],
  retrieveFoodListInventory: [[REF], `GET ${FOOD}/ref-items`, 'payload.0.name'],
  editFoodItemInventoryList: [
    [{ macAddress: REF, foodList: 'fridge', foodListItem: 'i1', data: { name: 'Jam', qty: 2 } }],
    `PUT ${FOOD}/fridge/i1`,
  ],
  deleteFoodItemInventoryList: [
    [{ macAddress: REF, foodList: 'fridge', foodListItem: 'i1' }],
    `DELETE ${FOOD}/fridge/i1`,
  ],
  createShoppingListRef: [[{ macAddress: REF, name: 'Party' }], `POST ${FOOD}/shopping-list`],
  retrieveShoppingListRef: [[{ macAddress: REF }], `GET ${FOOD}/shopping-list`, 'payload.foodLists.0.name'],
  editShoppingListRef: [
    [{ macAddress: REF, shoppingListId: 'l1', name: 'Party', completed: true }],
    `PUT ${FOOD}/food-list/l1`,
  ],
  deleteShoppingListRef: [[{ macAddress: REF, shoppingListId: 'l1' }], `DELETE ${FOOD}/food-list/l1`],
  addFoodItemToShoppingList: [
    [{ macAddress: REF, shoppingList: `${REF}-list-1`, data: { name: 'Salt' } }],
    `POST ${FOOD}/${REF}-list-1`,
  ],
  retrieveDetailShoppingList: [
    [{ macAddress: REF, shoppingList: `${REF}-list-1` }],
    `GET ${FOOD}/${REF}-list-1`,
    'payload.items.0.name',
  ],
  editFoodItemShoppingList: [
    [{ macAddress: REF, shoppingList: 'l2', shoppingListItem: 'i2', data: { name: 'Salt' } }],
    `PUT ${FOOD}/l2/i2`,
  ],
  deleteFoodItemShoppingList: [
    [{ macAddress: REF, shoppingList: 'l2', shoppingListItem: 'i2' }],
    `DELETE ${FOOD}/l2/i2`,
  ],

  retrieveSmartInventoryCategories: [
    [],
    'GET label-inventory/smart-inventory/user-categories',
    'payload.items.0.macrocategory',
  ],
  retrieveSmartInventoryMacroCategories: [
    [],
    'GET label-inventory/smart-inventory/macro-category',
    'payload.records.0',
  ],
  retrieveSmartInventoryTags: [[], 'GET label-inventory/smart-inventory/tags', 'payload.records.0'],
  retrieveSmartInventoryItemList: [
    [{ macAddress: REF }],
    `GET ${STORAGE}/items?orderBy=recentlyAdded`,
    'payload.0.quantity',
  ],
  editSmartInventoryItems: [
    [{ macAddress: REF, quickEdit: true, items: [{ id: 'demo-rice' }] }],
    `PUT ${STORAGE}/items`,
  ],
  createSmartInventoryItem: [[{ macAddress: REF, item: { name: 'Oats', quantity: 1 } }], `POST ${STORAGE}/items`],
  multipleInsertSmartInventoryItems: [
    [{ macAddress: REF, items: [{ name: 'Oats', quantity: 1 }] }],
    `POST ${STORAGE}/items/bulk`,
  ],
  removeSmartInventoryItems: [[{ macAddress: REF, itemIds: ['demo-rice'] }], `POST ${STORAGE}/items/remove`],
  sendBarcode: [[{ eanRecognized: '2000000000015' }], 'POST label-inventory/smart-inventory/ean', 'payload.name'],
  createSmartInventoryPosition: [
    [{ customName: 'Garage' }],
    'POST label-inventory/smart-inventory/positions',
    'payload.id',
  ],
  fetchSmartInventoryPositions: [[], 'GET label-inventory/smart-inventory/positions', 'payload.0.preservationType'],
  getSmartInventoryPositionDetails: [[{ id: 'p1' }], 'GET label-inventory/smart-inventory/positions/p1'],
  updateSmartInventoryPosition: [
    [{ id: 'p1', customName: 'Attic' }],
    'PUT label-inventory/smart-inventory/positions/p1',
    'payload.records.0.customName',
  ],
  deleteSmartInventoryPosition: [[{ id: 'p1' }], 'DELETE label-inventory/smart-inventory/positions/p1', 'payload.0'],
  createSmartStorageShoppingList: [[{ macAddress: REF, name: 'Week' }], `POST ${STORAGE}/list`],
  retrieveSmartStorageShoppingList: [[{ macAddress: REF }], `GET ${STORAGE}/list`, 'payload.foodLists.0.name'],
  editSmartStorageShoppingList: [[{ macAddress: REF, shoppingListId: 'l3', completed: true }], `PUT ${STORAGE}/list`],
  deleteSmartStorageShoppingList: [[{ macAddress: REF, shoppingListId: 'l3' }], `DELETE ${STORAGE}/list/l3`],
  addFoodItemToSmartStorageShoppingList: [
    [{ macAddress: REF, shoppingList: 'l4', data: { id: 'i4', name: 'Tea' } }],
    `POST ${STORAGE}/list/item/l4`,
  ],
  retrieveSmartStorageDetailShoppingList: [
    [{ macAddress: REF, shoppingList: 'l4' }],
    `GET ${STORAGE}/list/items/l4`,
    'payload.items.0.name',
  ],
  manageSmartStorageShoppingListCart: [
    [{ shoppingListItem: 'i4', inCart: true }],
    'PATCH label-inventory/smart-inventory/item/i4/cart',
    'payload.inCart',
  ],

  updateItem: [[{ id: 'shirt', name: 'Shirt' }], 'PUT label-inventory/label/shirt', 'payload.name'],
  itemList: [[], 'GET label-inventory/label', 'payload.labels.0.id'],
  itemDetails: [['shirt'], 'GET label-inventory/label/shirt', 'payload'],
  deleteItem: [['shirt'], 'DELETE label-inventory/label/shirt'],
  predictSymbols: [[PHOTO], 'POST label-inventory/predict', 'payload.clusters.0.confidence'],
  retrieveSnapWashCycle: [[{ imagePath: PHOTO }], 'POST label-inventory/snap-wash-cycle', 'payload.prName'],
  retrieveSnapWashDW: [[{ imagePath: PHOTO, data: {} }], 'POST label-inventory/snap-wash-cycle', 'payload.prName'],
  tagList: [[], 'GET label-inventory/tags', 'payload.tags.3'],
  retrieveInventoryRules: [['WM', 'tresk'], 'GET label-inventory/inventory-rules/WM/tresk'],
  retrieveWashLoadCapacities: [[], 'GET label-inventory/wash-load-capacity', 'shirt.Weight'],
  retrieveDishPlacerCategories: [['d1'], 'GET label-inventory/dishplacer/d1/categories', 'payload.categories.0'],
  retrieveDishPlacerTypologies: [
    [{ macAddress: 'd1', category: GLASSES }],
    `GET label-inventory/dishplacer/d1/elements?category=${encodeURIComponent(GLASSES)}`,
    'payload.elements.0',
  ],
  retrieveDishPlacerPositions: [
    [{ macAddress: 'd1', category: GLASSES, element: MUG }],
    `GET label-inventory/dishplacer/d1/positions?category=${encodeURIComponent(GLASSES)}&element=${encodeURIComponent(MUG)}`,
    'payload.tips.0',
  ],
};

const wine = `winecellar/${CELLAR}`;
const ofCellar = { macAddress: CELLAR };
const bottle = `${CELLAR}-1`;
const wineCellar: Operations<Clients['winecellarMicroservice']> = {
  getCountryList: [[], 'GET winecellar/countries', 'payload.countryList.0.countryName'],
  getWineTypeList: [[], 'GET winecellar/wines/types', 'payload.wineTypes.0'],
  retrieveWineList: [[ofCellar], `GET winecellar/statistics?macAddress=${CELLAR}`, 'payload.0.name'],
  retrieveEStoreData: [['de-DE'], 'GET winecellar/partners?lang=de-DE', 'items.0.contentFields.0.name'],
  getMyWines: [[ofCellar], `GET ${wine}/wines?macAddress=${CELLAR}`, 'payload.0.name'],
  getMyWinesFiltered: [[ofCellar], `POST ${wine}/wines?skip=0&limit=10`, 'payload.0.favourite'],
  addBottle: [[{ ...ofCellar, data: sampleWines[0]! }], `POST ${wine}/bottles`, 'payload.id'],
  addOne: [[{ ...ofCellar, id: bottle }], `POST ${wine}/bottles/${bottle}/add`, 'payload.quantity'],
  getMyActivities: [
    [{ ...ofCellar, offset: 0, limit: 5 }],
    `POST ${wine}/history?skip=0&limit=5`,
    'payload.activities.0.wineId',
  ],
  getSingleBottle: [[{ ...ofCellar, id: bottle }], `GET ${wine}/bottles/${bottle}`, 'payload.name'],
  sendDrink: [[{ ...ofCellar, id: bottle }], `POST ${wine}/bottles/${bottle}/drink`, 'payload.quantity'],
  sendLike: [
    [{ ...ofCellar, favourite: { id: bottle, favourite: true } }],
    `PATCH ${wine}/bottles/${bottle}`,
    'payload.favourite',
  ],
  editBottle: [[{ ...ofCellar, data: { id: bottle, price: 9 } }], `PUT ${wine}/bottles`, 'payload.price'],
  deleteBottle: [[{ ...ofCellar, id: bottle }], `DELETE ${wine}/bottles/${bottle}`, 'payload.id'],
  retrieveInventory: [[ofCellar], `GET ${wine}/tags`, 'payload.0'],
  editTag: [[{ ...ofCellar, data: { id: bottle, tags: ['Gift'] } }], `PUT ${wine}/tags`],
  getAllGrapes: [[ofCellar], `GET ${wine}/grapes`, 'payload.0'],
  getAllRegions: [[ofCellar], `GET ${wine}/regions`, 'payload.0'],
  getMinMaxWineYears: [[ofCellar], `GET ${wine}/years`, 'payload.min'],
  getPreferences: [[ofCellar], `GET ${wine}/preferences`, 'payload'],
  sendPreferences: [[{ ...ofCellar, preferences: { type: 'x' } }], `PUT ${wine}/preferences`],
  getSurveyBeginner: [[], 'GET winecellar/survey/beginner'],
  getSurveyExpert: [[], 'GET winecellar/survey/expert'],
  completeSurvey: [[{ PK: 'p', SK: 's' }], 'POST winecellar/survey/complete'],
  sendPhoto: [[{ imagePath: { imagePath: PHOTO }, ...ofCellar }], `POST winecellar/wines/scan/${CELLAR}`],
  scanDemo: [[{ imagePath: { imagePath: PHOTO } }], 'POST winecellar/wines/scan-demo'],
  uploadPhoto: [[PHOTO], 'POST winecellar/uploadWineImage'],
  restoreWineList: [
    [{ values: { uri: PHOTO, name: 'wines.xls' }, cellarId: CELLAR }],
    'POST winecellar/import-wine-list-xls',
  ],
  addMockWines: [[CELLAR], `POST ${wine}/sample-wines`, 'success'],
  exportWineList: [[{ cellarId: CELLAR, format: 'pdf' }], 'POST winecellar/export-wine-list', 'src'],
  claimCoupon: [[{ slug: 'summer', idCampaignManager: 3 }], 'POST winecellar/coupons/claim', 'valid'],
};

const utility: Operations<Omit<Clients['utilityMicroService'], 'sendLogFile'>> = {
  retrieveWeatherForecast: [
    [WASHER, 'de'],
    `GET commands/weather?macAddress=${WASHER}&phoneLanguage=de`,
    'payload.list.0.weather.0.main',
  ],
  getEcoDelayStart: [[{ country: 'DE' }], 'GET utils/eco-delay-start?country=DE', 'payload'],
  retrieveEcoDelayStartAppliances: [
    [{ applianceType: 'DW', brand: 'tresk' }],
    'GET utils/eco-delay-start?applianceType=DW&brand=tresk',
    'payload',
  ],
  setEcoDelayStart: [[{ isActive: true }], 'POST utils/eco-delay-start', 'result.resultCode'],
  updloadGenericFile: [
    [{ file: PHOTO, macAddress: WASHER, serviceName: ServiceName.RECEIPTS }],
    'POST utils/file-upload',
  ],
  retrieveGenericDownload: [
    [WASHER, ServiceName.RECEIPTS],
    `GET utils/file-download?macAddress=${WASHER}&serviceName=receipts`,
    'payload.Body.data.0',
  ],
  deleteGenericDownload: [['k1'], 'DELETE utils/files/k1'],
  retrieveGenericFileDownload: [[{ key: 'none' }], 'GET utils/files/none'],
  readReceiptDates: [
    [new FileUpload({ path: PHOTO, fieldName: 'image', mimeType: 'image/jpeg' })],
    'POST utils/receipt-dates',
    'dates',
  ],
  retrievePetData: [[], 'GET pet/v3/pet', '0.name'],
  addPet: [[{ name: 'Rex' }], 'POST pet/v3/pet'],
  editPet: [[{ id: 'demo-luna', name: 'Luna' }], 'PUT pet/v3/pet/demo-luna'],
  uploadPetPhoto: [
    [new FileUpload({ path: PHOTO, fieldName: 'image', mimeType: 'image/jpeg' })],
    'POST pet/v3/pet-photo',
  ],
  deletePet: [['demo-luna'], 'DELETE pet/v3/pet/demo-luna'],
  setFamilySizeRef: [['big'], 'PUT configuration/family-ref'],
  retrieveFamilyRef: [[], 'GET configuration/family-ref', 'familyType'],
  setProfileRef: [['vegan', REF], `PATCH configuration/profile-ref/${REF}`],
  setProfileTemperature: [[true, REF], `PATCH configuration/profile-ref/${REF}`],
  retrieveProfileRef: [[REF], `GET configuration/profile-ref?macAddress=${REF}`, 'profile'],
  saveProactiveTemperatureWeatherMode: [
    [{ macAddress: REF, proactiveModes: { weather: { enabled: true, manual: false } } }],
    `PUT utils/proactive-temperature/${REF}`,
  ],
  retrieveProactiveTemperatureModes: [[REF], `GET utils/proactive-temperature/${REF}`, 'weatherEnabled'],
  retrieveWatchdogStatus: [[''], 'GET commands/watchdog?macAddress=', 'payload'],
  startFilterCleanClaimHood: [[{ macAddress: 'h', timeZone: 'UTC', name: 'f' }], 'POST commands/claims/filter'],
  startOVCleanClaim: [[{ macAddress: 'o', timeZone: 'UTC', name: 'c' }], 'POST commands/claims/oven'],
  startOVCleanClaimConfirmed: [[{ macAddress: 'o', counterName: 'c' }], 'POST commands/claims/oven/confirmed'],
  resetCounterCleaningMaintenance: [
    [{ macAddress: 'o', counterName: 'c', counterValue: 0 }],
    'PUT commands/maintenance-counter/o',
  ],
  setTabs: [[WASHER, 30], `PUT commands/maintenance-tabs/${WASHER}`, 'tabs'],
  setDustLevel: [['s1', 2], 'PUT commands/dust-level/s1'],
  sendEventToEudata: [[{ name: 'opened' }], 'POST utils/chatbot-event'],
};

const byDay = { ...week, filter: 'day', step: 'day' } as const;

const statistics: Operations<Clients['statisticsMicroService']> = {
  getTemperatureTrend: [[{ macAddress: WASHER }], 'POST commands/v2/getStatistics', 'payload.temperatureUsage'],
  retrieveStatistics: [[{ macAddress: 'h' }, true], 'POST commands/v2/getStatistics', 'payload'],
  getLastCommandsDetails: [
    [WASHER],
    `GET commands/appliance/${WASHER}/last-commands?limit=10&scanIndexForward=false`,
    'payload',
  ],
  retrieveRefDoorStats: [[REF, from, to], `GET utils/doors-stats/${REF}?from=${from}&to=${to}`, 'payload.13.value'],
  getACStatisticsPrograms: [[byDay], 'POST statistics/operation-mode', 'payload'],
  retrieveInfluxStatistics: [
    [byDay],
    `GET statistics/influx/retrieve?macAddress=${AC}&from=${from}&to=${to}&filter=day&step=day`,
    'payload.payload',
  ],
  getOVStatisticsPrograms: [
    [week],
    `POST statistics/retrieveFiltered?macAddress=${AC}&from=${from}&to=${to}`,
    'payload.response',
  ],
  retrieveChangeMode: [[week], `GET statistics/change-mode?macAddress=${AC}&from=${from}&to=${to}`, 'payload'],
  getInverterStatistics: [[{ macAddress: 'i' }], 'POST statistics/change-mode-counter?macAddress=i', 'payload'],
  retrieveInverterStatistics: [
    [{ ...week, aggregation: 'day' }],
    'POST statistics/inverter/retrieve',
    'payload.records',
  ],
  retrieveSmartGridStatistics: [
    [{ ...week, aggregation: 'day' }],
    `GET statistics/smartgrid?macAddress=${AC}&from=${from}&to=${to}&aggregation=day`,
    'payload.totalConsumption',
  ],
};

const page = (structure: string, rest = '') => `${CMS}/${structure}/structured-contents${rest}`;
const newest = 'sort=datePublished%3Adesc&lang=de-DE';
const blog: Operations<Clients['blogMicroservice']> = {
  retrieveInformationalContent: [['PET', 2], page('pet-informational', `?page=2&pageSize=7&${newest}`), 'items'],
  retrieveBehavioralContent: [['WC'], page('behavioral', `?page=1&pageSize=7&${newest}`), 'items'],
  retrieveInformationalContentFilteredByTopic: [
    ['PET', [4, '5 or 1 eq 1']],
    page('pet-informational', `?page=1&pageSize=7&${newest}&filter=taxonomyCategoryIds%2Fany(t%3At%20eq%204)`),
    'items',
  ],
  retrieveDiscoveryArticles: [[1], page('discovery', '?page=1'), 'items'],
  retrieveTDPurchaseProposalDetail: [
    ["o'x"],
    page('td-purchase-proposal', "?filter=contentFields%2Fbrand%20eq%20'o''x'"),
    'items',
  ],
  retrieveSmartGridDetail: [[1], page('smart-grid', `?page=1&${newest}`), 'items'],
  retrieveSmartTariffDetail: [[1], page('smart-tariff', `?page=1&${newest}`), 'items'],
  fetchPromoPartners: [[], page('promo-partners'), 'items'],
  retrieveArticle: [[101], `${CMS.replace('content-structures', 'structured-contents')}/101`, 'contentFields'],
  retrieveHowToMultiAccount: [[3], page('family-sharing', '?filter=id%20eq%203'), 'items'],
  fetchEnergyProviderPromos: [
    ['EDF'],
    page('energy-provider-promo', "?filter=contentFields%2FproviderName%20eq%20'EDF'"),
    'items',
  ],
  fetchEnergyProviderCard: [[{ card: '7' }], page('energy-provider-card', "?filter=id%20eq%20'7'"), 'items'],
  fetchEnergyProviderDetails: [[], page('energy-provider-detail'), 'items'],
  fetchEnergyProviderDescription: [[1], page('energy-provider-description', `?page=1&${newest}`), 'items'],
  getECommerceContent: [[{ structureId: '9' }], page('9', '?page=1'), 'items'],
  retrieveEStoreData: [['it-IT'], page('e-store', '?lang=de-DE'), 'items'],
  retrieveEStoreAdditionalSection: [['it-IT'], page('e-store-additional', '?lang=de-DE'), 'items'],
  retrievePetEncyclopediaCategories: [[], page('pet-encyclopedia-categories', `?${newest}`), 'items'],
  retrievePetEncyclopediaArticles: [[], page('pet-encyclopedia-articles', `?${newest}&page=1&pageSize=100`), 'items'],
  saveFavoriteBlogArticle: [[{ id: 5 }], 'POST utils/liferay/favourite'],
  fetchFavoriteBlogArticles: [[], 'GET utils/liferay/favourite', 'Items'],
  removeFavoriteBlogArticle: [[{ id: 5 }], 'DELETE utils/liferay/favourite/5'],
};

const hobs: Operations<Clients['hobsMicroservice']> = {
  sendCreatedJollyFunction: [[{ macAddress: 'o' }], 'PUT recipes/o/jolly-function'],
  getJollyFunction: [[{ macAddress: 'o' }], 'GET recipes/o/jolly-function', 'payload'],
  sendDeleteJollyFunction: [[{ macAddress: 'o' }], 'DELETE recipes/o/jolly-function'],
  getCustomisedHabitDurations: [['o'], 'GET recipes/o/user-customization/?category=recipes'],
  updateNewHabitForDuration: [
    [{ macAddress: 'o', id: '1#OV' }],
    'PUT recipes/o/user-customization/1%23OV/?category=recipes',
  ],
  resetCustomDurationHabit: [
    [{ macAddress: 'o', recipeIdArray: ['1#OV'], category: 'programs' }],
    'PUT recipes/o/user-customization/?category=programs',
  ],
  getRecipeDetail: [
    [{ id: '100#OV', applianceType: 'OV', seriesVersion: 'qem' }],
    'GET recipes/recipes/100%23OV?applianceType=OV&seriesVersion=qem',
    'payload.title',
  ],
  getDailyRecipe: [
    [{ applianceType: 'OV', series: 's', brand: 'tresk' }],
    'GET recipes/daily-recipes?recipesNumber=1&applianceType=OV&seriesVersion=qem&brand=tresk',
    'payload.recipe.idRef',
  ],
  sendFilters: [
    [{ applianceType: 'OV' }, { limit: 30, offset: 0 }],
    'POST recipes/recipes/filtered?limit=30&offset=0',
    'recipes.0',
  ],
  getFilters: [[{ applianceType: 'OV' }], 'GET recipes/recipes/filters?applianceType=OV'],
  sendIngredients: [[{ applianceType: 'OV', ingredients: [] }], 'POST recipes/ingredients/filtered', 'payload.recipes'],
  getIngredients: [
    [{ macAddress: 'o', applianceType: 'OV', offset: 0, limit: 9, lang: 'de' }],
    'GET recipes/ingredients?macAddress=o&applianceType=OV&offset=0&limit=9&lang=de',
    'payload.ingredientsResult.0',
  ],
  retriveMainIngredients: [[{}], 'POST recipes/ingredients/main', 'payload.mainIngredients.0'],
  sendIsFavourite: [
    [{ macAddress: 'o', applianceType: 'OV', recipeId: '2#OV' }],
    'PUT recipes/favourite-recipes/2%23OV',
    'payload.favourite',
  ],
  favouriteDelete: [
    [{ macAddress: 'o', applianceType: 'OV', recipeId: '2#OV' }],
    'DELETE recipes/favourite-recipes/2%23OV',
  ],
  sendCreatedRecipe: [
    [{ applianceType: 'OV', data: { applianceType: 'OV', recipeName: 'Pie', steps: [] } }],
    'POST recipes/user-recipes/OV',
    'id',
  ],
  editCreatedRecipe: [
    [
      {
        macAddress: 'o',
        applianceType: 'OV',
        recipeId: 'r1',
        data: { applianceType: 'OV', recipeName: 'Tart', steps: [] },
      },
    ],
    'PUT recipes/user-recipes/OV/r1',
    'payload.recipeName',
  ],
  deleteUcreateRecipe: [[{ applianceType: 'OV', recipeId: 'r1' }], 'DELETE recipes/user-recipes/OV/r1'],
  retrieveCoilConfiguration: [[{}], 'POST recipes/coil-configuration', 'payload'],
  getGuidedCooking: [
    [{ applianceType: 'OV', technique: 'BAKING', foodCategory: 'CAKE' }],
    'POST recipes/guided-cooking',
    'payload.suggestedCycle',
  ],
  getTolvitasteClusters: [[], 'GET recipes/tolvitaste-clusters'],
  retrieveTimelapses: [[{ macAddress: AC }], `GET recipes/timelapses?macAddress=${AC}`],
  deleteTimelapses: [[{ macAddress: AC, ids: [1] }], 'DELETE recipes/timelapses'],
  getTolviSync: [['h'], 'GET commands/tolvisync/h', 'payload'],
  setTolviSync: [[{ hood: 'h', hob: 'i', on: true }], 'PUT commands/tolvisync'],
  setActivationTolviSync: [[{ hood: 'h', on: true }], 'PUT commands/tolvisync/activation'],
};

const smartgrid: Operations<Clients['smartgridMicroservice']> = {
  setScheduleCommandOptions: [
    [{ macAddress: WASHER, provider: 'EDF', toggleFeature: ToggleFeature.ENABLE }],
    `PUT smartgrid/options/${WASHER}`,
  ],
  retrieveSmartGridOptions: [
    [{ macAddress: WASHER, provider: 'EDF' }],
    `GET smartgrid/options/${WASHER}?provider=EDF`,
    'payload.toggleFeature',
  ],
  setScheduleCommand: [[{ macAddress: WASHER, provider: 'EDF', payload: {} }], 'POST smartgrid/schedule'],
  saveLinkedEnergyProvider: [['EDF'], 'POST smartgrid/providers/EDF'],
  retrieveSmartSolar: [[], 'GET smartgrid/providers', 'payload.providers.0.name'],
  retrieveEnergyProviderLinkLogin: [['EDF'], 'GET smartgrid/providers/EDF/login', 'result.link'],
  retrieveEnergyProviderUserContracts: [['EDF'], 'GET smartgrid/providers/EDF/contracts', 'result.data.0'],
  unlinkEnergyProvider: [[], 'DELETE smartgrid/providers'],
  retrieveEnergyTariff: [[], 'GET smartgrid/tariff', 'payload.23.color'],
};

const MADE = { transactionId: 't', serialNumber: 's', brand: 'tresk', modelName: 'KW5' };

/**
 * All clients except those of sign-in, profile and appliances, which have separate tests, and the log, which is sent to
 * another server.
 */
export const operations = {
  configMicroservice: config,
  cronMicroservice: cron,
  notificationsMicroService: notifications,
  labelInventoryMicroService: labelInventory,
  winecellarMicroservice: wineCellar,
  utilityMicroService: utility,
  statisticsMicroService: statistics,
  blogMicroservice: blog,
  hobsMicroservice: hobs,
  smartgridMicroservice: smartgrid,

  enrollmentMicroService: {
    checkEnrollment: [
      [{ serialNumber: 's', scope: 'enrollment' }],
      'GET enrollment/check?serialNumber=s&scope=enrollment',
      'payload.resultCode',
    ],
    submitEnrollment: [[{ ...MADE, applianceTypeName: 'WM' }], 'POST enrollment/submit'],
    submitInverterEnrollment: [
      [{ ...MADE, applianceTypeName: 'IN', deviceId: 'd' }],
      'POST enrollment/submit-inverter',
    ],
    synchEnrollment: [[{ macAddress: WASHER }], 'POST enrollment/synchronise'],
    abortEnrollment: [[{ macAddress: '', serialNumber: '' }], 'POST enrollment/abort'],
    sendReportEnrollment: [[{ error: 'x' }], 'POST enrollment/report'],
    getApplianceWakeUpSlides: [[{ reset_gesture: true }], 'GET enrollment/wake-up-slides?reset_gesture=true', 'items'],
  },
  updateFirmwareMicroservice: {
    updateStatus: [
      [
        {
          status: 'DONE',
          serialNumber: 's',
          macAddress: 'm',
          targetFwVersion: '2',
          applianceFwVersion: '1',
          fwLabel: 'f',
        },
      ],
      'POST enrollment/local-ota/update-status',
    ],
    getLocalOtaFirmwareBySerial: [
      [{ serialNumber: 's', macAddress: 'm', fwLabel: 'kuv-iot' }],
      'GET enrollment/local-ota/firmware/s?macAddress=m&category=iot&fwLabel=kuv-iot',
      'payload.version',
    ],
  },
  unifiedApiMicroservice: {
    retrieveHome: [
      [
        {
          deviceId: 'd',
          userTimezone: {},
          appBundleUpdate: { os: 'android', appVersion: '1', country: 'de' },
          gamification: { os: 'android', appVersion: '1', country: 'DE' },
          sharing: { country: 'DE' },
          applianceHistory: {},
        },
      ],
      'POST unified/home',
      'modules.widget.payload.0.name',
    ],
    retrieveDashboard: [
      [{ macAddress: 'w', applianceType: 'WH', modules: ['schedule'] }],
      'POST unified/dashboard',
      'modules.schedule.success',
    ],
  },
  hintsTipsMicroservice: {
    retrieveHints: [[{ applianceType: 'AC' }], 'GET config/v1/hints?applianceType=AC', 'payload.2.title'],
    retrieveHintsCategory: [
      [{ applianceType: 'OV' }],
      'GET config/v1/hint-categories?applianceType=OV',
      'payload.2.code',
    ],
    retrieveTroubleshootingCategory: [
      [{ applianceType: 'OV' }],
      'GET config/v1/troubleshooting-categories?applianceType=OV',
      'payload',
    ],
  },
  profileHabitMicroservice: {
    saveProfileHabit: [[{ enabled: true }], 'POST config/v1/habits-profile', 'payload.enabled'],
    tryProfileHabit: [[{ enabled: true }], 'POST config/v1/habits-profile', 'payload.enabled'],
    retrieveProfileHabit: [[], 'GET config/v1/habits-profile', 'payload.enabled'],
  },
  dishwasherMicroService: {
    getEnergyEfficiency: [[13], 'GET dishwasher/energy-efficiency/13', 'payload.programs.0'],
  },
  robotMicroservice: {
    retrieveHistoricalCleaningReports: [
      ['r', 10, 'k=1'],
      'GET commands/cleaning-history?macAddress=r&limit=10&lastEvaluatedKey=k%3D1',
    ],
  },
  wmSmartAiCycleMicroservice: {
    retrieveStatisticsSmartAI: [
      [{ macAddress: WASHER, unit: '' }],
      `GET commands/statistics/smartAI?macAddress=${WASHER}`,
      'payload.statisticsAICycle.texture',
    ],
  },
  googlePlacesMicroservice: {
    getNearbyPlaces: [
      [{ latitude: 1.5, longitude: 2, radius: 500, type: 'supermarket' }],
      'GET places/nearbysearch/json?location=1.5%2C2&radius=500&type=supermarket&key=',
      'results.0.geometry.location.lat',
    ],
    findPlaces: [
      [{ latitude: 1.5, longitude: 2, radius: 500, input: 'a & b' }],
      'GET places/nearbysearch/json?location=1.5%2C2&radius=500&keyword=a%20%26%20b&key=',
      'results.0.place_id',
    ],
  },
  dosivantMicroservice: {
    enrollDosivantSubscription: [['s', 'u'], 'GET dosivant/serial-number/s/subscription?sfUserId=u', 'payload'],
    startDosivantDecouple: [['s'], 'POST dosivant/serial-number/s/decouple'],
    retrieveDosivantMaxTanksLevel: [['f'], 'GET dosivant/max-tanks-level?firmwareName=f', 'payload'],
  },
  snapMicroservice: { retrieveRecognizedItem: [[{ image: 'x' }], 'POST snap/snap-and-cook'] },
  otaMicroservice: {
    updateOtaFirmware: [[{ jobId: 'j', macAddresses: [WASHER] }], 'POST ota/update-ota-firmware', 'success'],
    retrieveActiveOtaCampaigns: [[WASHER], `GET ota/active-campaigns?macAddress=${WASHER}`, 'payload'],
    retrieveAppBundleUpdate: [
      [{ platform: 'android', version: '1', country: 'de' }],
      'GET ota/check-app-bundle-update?platform=android&version=1&country=de',
    ],
  },
  widgetMicroservice: {
    storeWaterTrackingData: [[{ quantity: 500 }], 'POST widget/water-tracking/drink-water'],
    retrieveWaterTrackingReport: [
      [{ view: 'DAILY', startDate: '2020-01-01', endDate: '2099-01-01' }],
      'GET widget/water-tracking?view=DAILY&startDate=2020-01-01&endDate=2099-01-01',
      'result.0.amount',
    ],
  },
  gamificationMicroservice: {
    retrieveGamificationUserLink: [['vizeva', anybody], 'POST gamification/vizeva/user-link', 'link'],
    retrieveGamificationUserStatistics: [
      ['vizeva', anybody],
      'GET gamification/vizeva/user-statistics?country=DE&language=de',
      'found',
    ],
  },
  airPurifierMicroservice: {
    getAirQuality: [[PURIFIER], `GET air-purifier/air-quality/${PURIFIER}`, 'payload.livePollution.values.PM10.aqi'],
    getMonthlyIndoorHistory: [[PURIFIER], `GET air-purifier/indoor-history/${PURIFIER}`, 'payload.0.aqi_value'],
  },
  refrigeratorMicroservice: {
    getSmartDrinkOptions: [
      [{ celsius: -18, technology: 'tnf' }],
      'POST refrigerator/drink-options',
      'payload.drinks.0',
    ],
    retrieveVisualTarNixProSuggestions: [
      [{ categories: [1, 2, 3] }],
      'POST refrigerator/tar-nix-suggestions',
      'result.categoriesToMove.0',
    ],
  },
  sharingMicroservice: {
    createInvitation: [[], 'POST sharing/invitation', 'payload.code'],
    // There's no group before somebody is invited.
    retrieveMultiAccountMyGroupInfo: [[], 'GET sharing/group', 'payload.users.0.isOwner'],
    retrieveInvitation: [['c1'], 'GET sharing/invitation/c1'],
    answerRequest: [[{ userGroupId: 'u1', status: 'CONFIRMED' }], 'PUT sharing/group/users/u1'],
    updateInvitation: [[{ code: 'c1', status: 'ACCEPTED' }], 'PUT sharing/invitation/c1'],
    removeUserFromGroup: [['u1'], 'DELETE sharing/group/users/u1'],
    leaveTheGroup: [[{ userGroupId: 'me' }], 'POST sharing/group/leave'],
  },
} satisfies {
  [
    Name in Exclude<
      keyof Clients,
      'appliancesMicroService' | 'authMicroservice' | 'ciamMicroservice' | 'userMicroservice'
    >
  ]: Operations<Omit<Clients[Name], 'sendLogFile'>>;
};

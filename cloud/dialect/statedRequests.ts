/**
 * The requests that the maker has stated, by folder and by the operation's name. They are written down here and not
 * taken from the app's own tables, so that an error in those shows.
 *
 *     'PUT refrigerator/:macAddress/food-list/:list?lang {name, icon} => payload'
 *
 * The query and the members of the body that have to be there, and the members of the answer to a write: without them
 * it's empty. "{[]}" is a list, "form{image}" a multipart form. Where there is no path, only the rest is stated, and the
 * app's own path is used. So it is for all that isn't listed here.
 */
export const statedRequests: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  commands: {
    appliancesList: 'GET appliance',
    appliancesOptions: 'GET appliance-options/:applianceType',
    retrieveApplianceModel: 'GET appliance-model?macAddress',
    retrieveAppliance: 'GET retrieve-appliance/:macAddress',
    retrieveApplianceModelDictionary: 'GET retrieve-appliance-model-dictionary?macAddress',
    startTimer: 'POST start-timer',
    sendCommand: 'POST send {macAddress, commandName}',
    sendCommandMultilevel: 'POST sendCommandMultilevel {macAddress, commandName}',
    updateAppliance: 'PATCH update-appliance {macAddress}',
    retrieveLastCommands: 'GET appliance/:macAddress/history',
    retrieveLastCommandGroupAppliance: 'GET lastCommandsGroupAppliance/:groupId',
    retrieveLastActivity: 'GET retrieve-last-activity?macAddress',
    sendGroupCommand: 'POST appliance-group/:groupId/send-commands {commands}',
    retrieveFavoriteCommands: 'GET appliance/:macAddress/favourite',
    createFavoriteCommand: 'POST appliance/:macAddress/favourite => payload',
    retrieveGuidedWashingCluster: 'GET guided-washing/cluster-choices/:applianceType',
    retrieveGuidedDryingCluster: 'GET guided-drying/cluster-choices?applianceType',
    retrieveGuidedWashingSuggestedProgram: 'POST guided-:kind/cycle {applianceType} => payload',
    retrieveApplianceMaintenance: 'GET maintenance-cycle?macAddress',
    getApplianceGroup: 'GET appliance-group',
    createNewGroupOfAppliances: 'POST appliance-group {name, appliances}',
    editGroup: 'PUT appliance-group/:id {id, name, appliances}',
    retrieveSnapAndDryProgram: 'GET snap-and-dry/cycle',
    retrieveCookingReports: 'GET statistics/:applianceType?macAddress',
    isRegistered: 'GET retrieve-appliance-oc/:serialNumber',
    updateApplianceName: '{name}',
    renameAppliances: '{[]} => payload',
    updateApplianceParameters: '=> payload',
    retrieveSuggestedJollyCycleParams: '=> payload',
    resetCounterDW: '{macAddress, counterType}',

    clearCarbonFilter: 'PUT appliance/:macAddress',
    getLastCommandsDetails: 'GET appliance/:macAddress/last-commands?limit,scanIndexForward',
    retrieveHistoricalCleaningReports: 'GET cleaning-history?macAddress,limit',
    retrieveStatisticsSmartAI: 'GET statistics/smartAI?macAddress',
    retrieveWeatherForecast: 'GET weather?macAddress,phoneLanguage',
    getTolviSync: 'GET tolvisync/:macAddress',
    setTolviSync: 'PUT tolvisync',
    setActivationTolviSync: 'PUT tolvisync/activation',

    startFilterCleanClaimHood: '{timeZone, macAddress, name}',
    startOVCleanClaim: '{timeZone, macAddress, name}',
    startOVCleanClaimConfirmed: '{macAddress, counterName}',
    resetCounterCleaningMaintenance: '{macAddress, counterName, counterValue}',
    setTabs: '=> tabs',
  },

  'commands/v2': {
    getTemperatureTrend: 'POST getStatistics => payload',
    retrieveStatistics: '=> payload',
  },

  configuration: {
    getProgramsInEvidence: 'GET program-list-page?applianceType,type',
    getMaintenanceInstructions: 'GET maintenance-instructions?filter',
    getGuidedDefrost: 'POST guided-defrost {applianceType, platform} => foods, payload',
    getTroubleShooting: 'GET troubleshooting?dryingTechnology',
    getConfigMaintenance: 'GET maintenance/:brand/:applianceType',
    getApplicationProcess: 'GET application-process/:id',
    putApplicationProcess: 'PUT application-process/:id {payload} => payload',
    getWidgetList: 'GET widget',
    updateWidgets: 'PUT widget {[]} => payload',
    getUnitMeasureWidget: 'GET unit-measure',
    saveReceiptWidget: 'POST receipt',
    getSmartCheckup: 'GET smart-checkup',
    retrieveOnboarding: 'GET onboarding',
    promoCodeValidation: '{promoCode, promoSpaceSlug} => promoReward',
    retrieveStainsResults: '=> result',
    setGoodnightOptions: '=> enabled, macAddress, options',
    updateSingleReceiptWallet: '{uuid}',
    updateRoom: '{macAddress, zone, roomId, roomName, category} => zone, roomId, roomName, category',
    updateZone: '{macAddress, zoneId, zoneName} => zoneId, zoneName',
  },

  'config/v1': {
    retrieveProfileHabit: 'GET habits-profile',
    saveProfileHabit: 'POST habits-profile => payload',
    tryProfileHabit: 'POST habits-profile => payload',
  },

  blog: {
    retrieveCampaignsManager: 'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents',
    retrieveExternalCampaigns: 'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents',
    retrieveCouponCampaigns: 'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents',
    retrieveInformationalContent:
      'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?page,pageSize,sort,lang',
    retrieveBehavioralContent:
      'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?page,pageSize,sort,lang',
    retrieveInformationalContentFilteredByTopic:
      'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?page,pageSize,sort,lang',
    retrieveDiscoveryArticles: 'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?page',
    retrieveTDPurchaseProposalDetail:
      'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?filter',
    retrieveSmartGridDetail:
      'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?page,sort,lang',
    retrieveSmartTariffDetail:
      'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?page,sort,lang',
    fetchPromoPartners: 'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents',
    retrieveHowToMultiAccount: 'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents',
    fetchEnergyProviderPromos: 'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?filter',
    fetchEnergyProviderCard: 'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?filter',
    fetchEnergyProviderDetails: 'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents',
    fetchEnergyProviderDescription:
      'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?page,sort,lang',
    getECommerceContent: 'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?page',
    retrieveEStoreData: 'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?lang',
    retrieveEStoreAdditionalSection:
      'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?lang',
    retrievePetEncyclopediaCategories:
      'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?sort,lang',
    retrievePetEncyclopediaArticles:
      'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents?sort,lang,page,pageSize',
  },

  utils: {
    getEcoDelayStart: 'GET eco-delay-start',
    retrieveEcoDelayStartAppliances: 'GET eco-delay-start',
    setEcoDelayStart: 'POST eco-delay-start',
    updloadGenericFile: 'POST file-upload form{file} => payload',
    retrieveRefDoorStats: 'GET doors-stats/:macAddress?from,to',
    fetchFavoriteBlogArticles: 'GET liferay/favourite',
    saveProactiveTemperatureWeatherMode: '{macAddress, proactiveModes}',
    readReceiptDates: 'form => dates',
  },

  'pet/v3': {
    retrievePetData: 'GET pet',
    uploadPetPhoto: 'form{image} => url',
    postponePetTask: '=> numberOfRecordsUpdated',
    skipPetTaskDate: '=> numberOfRecordsUpdated',
    updateTaskStatus: '=> numberOfRecordsUpdated',
    updateTaskSettings: '=> numberOfRecordsUpdated',
  },

  notifications: {
    retrieveNotifications: 'GET history',
    retrieveNotification: 'GET history/:id',
    setAsReadNotification: 'PUT history/:id => payload',
    updateNotificationList: 'POST update-history-list {actionType, ids} => payload',
    deleteNotification: 'POST history/remove-many {ids} => payload',
    retrieveNotificationSettings: 'GET settings',
    setNotificationSetting: 'POST settings => payload',
    setNotificationsAsRead: '{ids}',
    updateAutodoseStatus: '{macAddress, enabled}',
  },

  statistics: {
    retrieveSmartGridStatistics: 'GET smartgrid?macAddress,from,to,aggregation',
    getACStatisticsPrograms: 'POST operation-mode => payload',
    retrieveInfluxStatistics: 'GET influx/retrieve',
    getOVStatisticsPrograms: 'POST retrieveFiltered => payload',
    retrieveChangeMode: 'GET change-mode?macAddress,from,to',
    getInverterStatistics: 'POST change-mode-counter => payload',
    retrieveInverterStatistics: 'POST inverter/retrieve => payload',
  },

  schedule: {
    sendACScheduledProgram: 'POST air-conditioner {macAddress}',
    updateACScheduledProgram: 'PUT air-conditioner/:id {macAddress}',
    deleteACScheduledProgram: 'DELETE air-conditioner/:id {macAddress, maintenance}',
    getACScheduledPrograms: 'GET air-conditioner/:macAddress',
    getACGroupScheduledPrograms: 'GET air-conditioner-group/:groupId',
    getAirToWaterSchedule: 'GET air-to-water/schedule/:macAddress',
    sendACGroupScheduleProgram: '{groupId, timezoneOffset}',
    updateACGroupScheduleProgram: '{timezoneOffset}',
    deleteACGroupScheduleProgram: '{groupId}',
    insertATWSchedule: '{macAddress}',
    updateATWSchedule: '{macAddress, SK}',
    deleteATWSchedule: '{SK}',
    sendScheduledProgram: '{macAddress, timezoneOffset}',
    editScheduledProgram: '{id, macAddress, timezoneOffset, isActive}',
    deleteScheduledProgram: '{macaddress, creationdate}',
    scheduledSuperBoostProgramRef: '{setup}',
    sendScheduleAP: '{macAddress, type, start, end, days}',
    deleteSchedulation: '{macAddress, type}',
    sendCreationRoom: '{roomName, macAddress, active, date}',
    editReminderRoom: '{roomName, macAddress, active, date, id}',
    deleteCreatedRoom: '{roomId, macAddress}',
    deleteFilterClean: '{macAddress}',
    deleteFilterCleanComplete: '{macAddress}',
    deleteFavoriteReminder: '{macAddress, reminderId}',
    updatePeriodicalReminder: '{data}',
  },

  gamification: {
    retrieveGamificationUserLink: 'POST :key/user-link {country, language} => link, expiresAt',
    retrieveGamificationUserStatistics: 'GET :key/user-statistics?country,language',
  },

  ota: {
    updateOtaFirmware: 'POST update-ota-firmware {jobId, macAddresses} => success',
    retrieveActiveOtaCampaigns: 'GET active-campaigns?macAddress',
    retrieveAppBundleUpdate: 'GET check-app-bundle-update?platform,version,country',
  },

  snap: { retrieveRecognizedItem: 'POST snap-and-cook => payload' },

  widget: {
    storeWaterTrackingData: 'POST water-tracking/drink-water',
    retrieveWaterTrackingReport: 'GET water-tracking?view,startDate,endDate',
  },

  enrollment: {
    ping: 'GET ping',
    updateStatus:
      'POST local-ota/update-status {status, serialNumber, macAddress, targetFwVersion, applianceFwVersion, fwLabel}',
    getLocalOtaFirmwareBySerial: 'GET local-ota/firmware/:serialNumber?macAddress,category,fwLabel',
    submitEnrollment: '{transactionId, serialNumber, applianceTypeName, brand, modelName} => *',
    submitInverterEnrollment: '{transactionId, serialNumber, applianceTypeName, deviceId, brand, modelName} => *',
    abortEnrollment: '{macAddress, serialNumber}',
  },

  'label-inventory': {
    retrieveEnergyProvider: 'GET energy-providers',
    setEnergyProvider: 'POST energy-provider',
    sendBarcode: 'POST smart-inventory/ean {eanRecognized} => payload',

    retrieveFoodLocatorRefrigerator: 'POST refrigerator/food-locator {foodCategory} => payload',
    retrieveFoodItemRefrigerator: 'GET refrigerator/food-item',
    retrieveFoodCategoryRefrigerator: 'GET refrigerator/food-category',
    retrieveFoodCategoryTemperature: 'GET refrigerator/food-category-temperature?brand,series',
    retrieveFoodLocatorCategories: 'GET food-locator-categories',
    retrieveTarNixCategory: 'GET refrigerator/:macAddress/tar-nix-category',
    updateTarNixCategory: 'POST refrigerator/:macAddress/tar-nix-category {categories}',

    retrieveFoodListRefrigerator: 'GET refrigerator/:macAddress/food-list',
    createFoodListRefrigerator: 'POST refrigerator/:macAddress/food-list {macAddress, name} => payload',
    editFoodListRefrigerator: 'PUT refrigerator/:macAddress/food-list/:list {macAddress, inventoryId, name}',
    deleteFoodListRefrigerator: 'DELETE refrigerator/:macAddress/food-list/:list',
    retrieveFoodListInventory: 'GET refrigerator/:macAddress/ref-items',
    addManyItemsToFoodList: 'POST refrigerator/:macAddress/food-item/:list/bulk {items}',
    addFoodItemToList: 'POST refrigerator/:macAddress/:list {name}',
    editFoodItemInventoryList: 'PUT refrigerator/:macAddress/:list/:item {name}',
    deleteFoodItemInventoryList: 'DELETE refrigerator/:macAddress/:list/:item',

    retrieveShoppingListRef: 'GET refrigerator/:macAddress/shopping-list',
    createShoppingListRef: 'POST refrigerator/:macAddress/shopping-list {name, completed}',
    editShoppingListRef: 'PUT refrigerator/:macAddress/food-list/:list {name, completed}',
    deleteShoppingListRef: 'DELETE refrigerator/:macAddress/food-list/:list',
    retrieveDetailShoppingList: 'GET refrigerator/:macAddress/:list',
    addFoodItemToShoppingList: 'POST refrigerator/:macAddress/:list {name}',
    editFoodItemShoppingList: 'PUT refrigerator/:macAddress/:list/:item',
    deleteFoodItemShoppingList: 'DELETE refrigerator/:macAddress/:list/:item',

    retrieveSmartInventoryCategories: 'GET smart-inventory/user-categories',
    retrieveSmartInventoryMacroCategories: 'GET smart-inventory/macro-category',
    fetchSmartInventoryPositions: 'GET smart-inventory/positions',
    retrieveSmartInventoryItemList: 'GET smart-inventory/:macAddress/items',
    editSmartInventoryItems: 'PUT smart-inventory/:macAddress/items {quickEdit, items}',
    createSmartInventoryPosition: '{customName} => payload',
    updateSmartInventoryPosition: '{customName} => payload',
    deleteSmartInventoryPosition: '=> payload',
    multipleInsertSmartInventoryItems: '{items}',
    removeSmartInventoryItems: '{itemIds}',

    createSmartStorageShoppingList: 'POST smart-inventory/:macAddress/list {name}',
    retrieveSmartStorageShoppingList: 'GET smart-inventory/:macAddress/list',
    editSmartStorageShoppingList: 'PUT smart-inventory/:macAddress/list {foodList}',
    deleteSmartStorageShoppingList: 'DELETE smart-inventory/:macAddress/list/:list',
    retrieveSmartStorageDetailShoppingList: 'GET smart-inventory/:macAddress/list/items/:list',
    addFoodItemToSmartStorageShoppingList: 'POST smart-inventory/:macAddress/list/item/:list {name}',
    manageSmartStorageShoppingListCart: 'PATCH smart-inventory/item/:item/cart {inCart}',

    itemDetails: 'GET label/:id',
    deleteItem: 'DELETE label/:id',
    tagList: 'GET tags',
    retrieveDishPlacerCategories: 'GET dishplacer/:macAddress/categories',
    retrieveDishPlacerTypologies: 'GET dishplacer/:macAddress/elements?category',
    retrieveDishPlacerPositions: 'GET dishplacer/:macAddress/positions?category,element',
    retrieveWashLoadCapacities: 'GET wash-load-capacity',
    predictSymbols: 'POST predict form{image} => payload',
    retrieveSnapWashCycle: 'POST snap-wash-cycle form{image, payload} => payload',
    retrieveSnapWashDW: 'POST snap-wash-cycle form{image, payload} => payload',
  },

  winecellar: {
    getCountryList: 'GET countries',
    getWineTypeList: 'GET wines/types',
    retrieveWineList: 'GET statistics',
    getMyActivities: 'POST :macAddress/history?skip,limit => payload',
    getMyWinesFiltered: 'POST :macAddress/wines?skip,limit => payload',
    getMyWines: 'GET :macAddress/wines?macAddress',
    retrieveEStoreData: 'GET partners?lang',
    sendPhoto: 'POST wines/scan/:macAddress form{image} => payload',
    scanDemo: 'POST wines/scan-demo form{image} => payload',
    uploadPhoto: 'POST uploadWineImage form{image} => url',
    restoreWineList: 'POST import-wine-list-xls form{xls, cellarId} => payload',
    addMockWines: '=> success',
    addBottle: '=> payload',
    addOne: '=> payload',
    sendDrink: '=> payload',
    sendLike: '=> payload',
    editBottle: '=> payload',
    deleteBottle: '=> payload',
    sendPreferences: '=> payload',
    exportWineList: '=> valid, src',
    claimCoupon: '{slug, idCampaignManager} => valid',
  },

  recipes: {
    getJollyFunction: 'GET :macAddress/jolly-function',
    sendCreatedJollyFunction: 'PUT :macAddress/jolly-function',
    sendDeleteJollyFunction: 'DELETE :macAddress/jolly-function {macAddress}',
    updateNewHabitForDuration: 'PUT :macAddress/user-customization/:id?category',
    resetCustomDurationHabit: 'PUT :macAddress/user-customization?category {[]}',
    getCustomisedHabitDurations: 'GET :macAddress/user-customization?category',
    getRecipeDetail: 'GET recipes/:id',
    sendCreatedRecipe: 'POST user-recipes/:applianceType => *',
    retrieveCoilConfiguration: 'POST coil-configuration => payload',
    getDailyRecipe: 'GET daily-recipes?recipesNumber,applianceType,seriesVersion',
    getGuidedCooking: 'POST guided-cooking => payload',
    sendFilters: 'POST recipes/filtered?limit,offset => total, recipes',
    sendIngredients: 'POST ingredients/filtered {applianceType, ingredients} => payload',
    favouriteDelete: '=> *',
    sendIsFavourite: '=> *',
    editCreatedRecipe: '=> payload',
    retriveMainIngredients: '=> payload',
  },

  dosivant: {
    enrollDosivantSubscription: 'GET serial-number/:serialNumber/subscription?sfUserId',
    retrieveDosivantMaxTanksLevel: 'GET max-tanks-level?firmwareName',
  },

  smartgrid: { setScheduleCommand: '{macAddress, provider}', setScheduleCommandOptions: '{macAddress, provider}' },

  ciam: {
    login: '=> *',
    socialLogin: '=> *',
    setOTP: '{otp, session_id} => *',
    resendOTP: '{session_id} => *',
    token: '{session_id} => *',
    refreshToken: '{session_id} => *',
    endSession: '{session_id}',
  },

  auth: {
    updateUserInfo: '=> payload',
    setUserLanguage: '{userLanguage}',
    sendPhoneNumbers: '{contacts} => payload',
    startSmartHomeLink: '=> payload',
    sendAlexaConsent: '=> payload',
  },

  user: {
    registrationRequest: '{userdata, password, policies, preferredMFA} => *',
    validateRegistration: '{session_id, code, code_challenge} => *',
    resetPassword: '=> *',
    retrieveApplicationProfile: '{context} => *',
    upsertUserProfiling: '=> payload',
    removeCompletedActions: '{actions}',
    sendPurchaseProposalFeedback: '{applianceType, macAddress, feedbackType, userFeedback}',
  },

  sharing: { createInvitation: '=> payload', updateInvitation: '=> payload' },
  unified: { retrieveHome: '=> modules', retrieveDashboard: '=> modules' },
  places: {
    getNearbyPlaces: 'GET nearbysearch/json?location,radius,type,key',
    findPlaces: 'GET nearbysearch/json?location,radius,keyword,key',
  },

  refrigerator: {
    getSmartDrinkOptions: '=> payload',
    retrieveVisualTarNixProSuggestions: '{categories} => result',
  },
};

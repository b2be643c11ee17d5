/**
 * Holds the requests and answers that Operation.ts turns into patterns and checks: it splits each
 * row with one regular expression, puts "api/" and the folder before the path, and throws while
 * loading if a row doesn't fit. Spacing matters: query names are parted by a bare comma, members
 * by a comma and a space. This constant ends with its path because the blog rows append their own
 * query and arrow, as in "?page => *". The set after the table gives operations without a row a
 * promised whole body, and the last table has only the answer's part of a row, by module.
 */
const CONTENTS = 'GET o/headless-delivery/v1.0/content-structures/:structure/structured-contents';

/**
 * What the maker has stated, by folder and by the operation's name. It's written down here and not taken from the app's
 * own tables, so that an error in those shows.
 *
 *     'PUT refrigerator/:macAddress/food-list/:list?lang {name, icon} => payload.list{id, name}, found'
 *
 * First the query and the members of the body that have to be there; "{[]}" is a list, "form{image}" a multipart form.
 * Where there is no path, none is stated, and the app's own one is used. So it is for all that isn't listed here.
 *
 * Then the members of the answer, also those inside of others: nothing else is promised. "payload" alone leaves open what
 * form its content has, "payload.*" is the content as the app reads it, and "*" the whole body. "?" is an answer of which
 * no member is stated. That also goes for each GET without an arrow; any other request is then answered with nothing.
 */
export const statedRequests: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  commands: {
    appliancesList: 'GET appliance',
    appliancesOptions: 'GET appliance-options/:applianceType => payload.options',
    retrieveApplianceModel: 'GET appliance-model?macAddress => payload.*',
    retrieveAppliance: 'GET retrieve-appliance/:macAddress => payload.appliance',
    retrieveApplianceModelDictionary: 'GET retrieve-appliance-model-dictionary?macAddress => payload.*',
    startTimer: 'POST start-timer',
    sendCommand: 'POST send {macAddress, commandName}',
    sendCommandMultilevel: 'POST sendCommandMultilevel {macAddress, commandName}',
    updateAppliance: 'PATCH update-appliance {macAddress}',
    retrieveLastCommands: 'GET appliance/:macAddress/history => payload.history',
    retrieveLastCommandGroupAppliance: 'GET lastCommandsGroupAppliance/:groupId',
    retrieveLastActivity: 'GET retrieve-last-activity?macAddress => payload.*',
    sendGroupCommand: 'POST appliance-group/:groupId/send-commands {commands}',
    retrieveFavoriteCommands: 'GET appliance/:macAddress/favourite => payload.favourites',
    createFavoriteCommand: 'POST appliance/:macAddress/favourite => payload',
    retrieveGuidedWashingCluster: 'GET guided-washing/cluster-choices/:applianceType',
    retrieveGuidedDryingCluster: 'GET guided-drying/cluster-choices?applianceType',
    retrieveGuidedWashingSuggestedProgram: 'POST guided-:kind/cycle {applianceType} => payload',
    retrieveApplianceMaintenance: 'GET maintenance-cycle?macAddress => payload.*',
    getApplianceGroup: 'GET appliance-group => payload.groups',
    createNewGroupOfAppliances: 'POST appliance-group {name, appliances}',
    editGroup: 'PUT appliance-group/:id {id, name, appliances}',
    retrieveSnapAndDryProgram: 'GET snap-and-dry/cycle => *',
    retrieveCookingReports: 'GET statistics/:applianceType?macAddress',
    isRegistered: 'GET retrieve-appliance-oc/:serialNumber => *',
    updateApplianceName: '{name}',
    renameAppliances: '{[]} => payload',
    updateApplianceParameters: '=> payload',
    retrieveSuggestedJollyCycleParams: '=> payload',
    resetCounterDW: '{macAddress, counterType}',

    clearCarbonFilter: 'PUT appliance/:macAddress',
    getLastCommandsDetails: 'GET appliance/:macAddress/last-commands?limit,scanIndexForward => payload',
    retrieveHistoricalCleaningReports: 'GET cleaning-history?macAddress,limit',
    retrieveStatisticsSmartAI: 'GET statistics/smartAI?macAddress => payload{statisticsAICycle, statisticsAutoCycle}',
    retrieveWeatherForecast: 'GET weather?macAddress,phoneLanguage => payload{list, city.sunrise, city.sunset}',
    getTolviSync: 'GET tolvisync/:macAddress => payload{tolvisync.on, tolvisync.hob.macAddress, activation.on}',
    setTolviSync: 'PUT tolvisync',
    setActivationTolviSync: 'PUT tolvisync/activation',

    startFilterCleanClaimHood: '{timeZone, macAddress, name}',
    startOVCleanClaim: '{timeZone, macAddress, name}',
    startOVCleanClaimConfirmed: '{macAddress, counterName}',
    resetCounterCleaningMaintenance: '{macAddress, counterName, counterValue}',
    setTabs: '=> tabs',

    retrieveFavoriteDetail: '=> payload',
    retrieveJollyCycleParams: '=> payload',
    getHolidayMode: '=> payload',
    retrieveWatchdogStatus: '=> payload',
    retrieveRecipeTimer: '=> payload.timers.body{recipeDetail, recipeStepId, steps}',
    retrieveInverterPresets: '=> result',
    retrieveRulesEnginePresets: '=> result',
    retrieveRuleEngineInverterPreset: '=> result',
  },

  'commands/v2': {
    getTemperatureTrend: 'POST getStatistics => payload.*',
    retrieveStatistics: '=> payload.*',
  },

  configuration: {
    getProgramsInEvidence: 'GET program-list-page?applianceType,type',
    getMaintenanceInstructions: 'GET maintenance-instructions?filter',
    getGuidedDefrost: 'POST guided-defrost {applianceType, platform} => ?',
    getTroubleShooting: 'GET troubleshooting?dryingTechnology',
    getConfigMaintenance: 'GET maintenance/:brand/:applianceType',
    getApplicationProcess: 'GET application-process/:id => payload',
    putApplicationProcess: 'PUT application-process/:id {payload} => payload',
    getWidgetList: 'GET widget',
    updateWidgets: 'PUT widget {[]} => payload.Attributes',
    getUnitMeasureWidget: 'GET unit-measure => *',
    saveReceiptWidget: 'POST receipt',
    getSmartCheckup: 'GET smart-checkup => payload.*',
    retrieveOnboarding: 'GET onboarding',
    promoCodeValidation:
      '{promoCode, promoSpaceSlug} => promoReward{externalCmsStructureId, externalCmsContentId, slug, code, rewardType, codeType}',
    retrieveStainsResults: '=> result',
    setGoodnightOptions: '=> *',
    updateSingleReceiptWallet: '{uuid}',
    updateRoom: '{macAddress, zone, roomId, roomName, category} => zone, roomId, roomName, category',
    updateZone: '{macAddress, zoneId, zoneName} => zoneId, zoneName',

    fetchLanguagesList: '=> *',
    getElectronicDevices: '=> *',
    retrieveAssetsList: '=> *',
    getAppUrls: '=> payload',
    getAutodoseDetergent: '=> payload',
    getAutodoseSoftener: '=> payload',
    getDemoExclusionLanguage: '=> payload',
    getMatrixUpdateConfiguration: '=> payload',
    getVideoTutorials: '=> payload',
    getWarrantyConfiguration: '=> payload',
    getWhatsappConfiguration: '=> payload',
    retrieveAllergicProfile: '=> payload.*',
    getSnapAndDryConfiguration: '=> payload.*',
    getInventoryBarcodeScanning: '=> payload.value',
    getMissingGestureSupport: '=> payload.value',
    getReportEnrollmentConfiguration: '=> payload.value',
    getSmartInventoryBarcodeScanning: '=> payload.value',
    getQuickPairFlag: '=> payload.id',
    getSupportByEmail: '=> payload{id, value}',
    getTimelapseVideo: '=> payload{id, value}',
    getWarrantyDataEnrollmentRequest: '=> payload{key, value}',
    getDiscoverCategories: '=> payload.discoverCategories',
    getDiscoverSection: '=> payload.discover',
    retrieveCategories: '=> payload.data',
    retrieveUnitConfiguration: '=> payload.configurations',
    getCampaigns: '=> campaigns',
    saveAllCategories: '=> categories',
    retrieveErrorLog: '=> currentError, errorLogs',
    retrieveAvailablePromoSpaces: '=> promoSpace{externalCmsStructureId, externalCmsContentId, slug}',
    retrieveFamilyRef: '=> familyType',
    retrieveProfileRef: '=> active, profile, defaultTemperature',
  },

  'config/v1': {
    retrieveProfileHabit: 'GET habits-profile => payload{enabled, shoppingPlaces, shoppingDays}',
    saveProfileHabit:
      'POST habits-profile => payload{enabled, shoppingPlaces, shoppingDays, automaticProactiveTemperature}',
    tryProfileHabit:
      'POST habits-profile => payload{enabled, shoppingPlaces, shoppingDays, automaticProactiveTemperature}',
  },

  blog: {
    retrieveCampaignsManager: `${CONTENTS} => *`,
    retrieveExternalCampaigns: `${CONTENTS} => *`,
    retrieveCouponCampaigns: `${CONTENTS} => *`,
    retrieveInformationalContent: `${CONTENTS}?page,pageSize,sort,lang => *`,
    retrieveBehavioralContent: `${CONTENTS}?page,pageSize,sort,lang => *`,
    retrieveInformationalContentFilteredByTopic: `${CONTENTS}?page,pageSize,sort,lang => *`,
    retrieveDiscoveryArticles: `${CONTENTS}?page => *`,
    retrieveTDPurchaseProposalDetail: `${CONTENTS}?filter => *`,
    retrieveSmartGridDetail: `${CONTENTS}?page,sort,lang => *`,
    retrieveSmartTariffDetail: `${CONTENTS}?page,sort,lang => *`,
    fetchPromoPartners: `${CONTENTS} => *`,
    retrieveHowToMultiAccount: `${CONTENTS} => *`,
    fetchEnergyProviderPromos: `${CONTENTS}?filter => *`,
    fetchEnergyProviderCard: `${CONTENTS}?filter => *`,
    fetchEnergyProviderDetails: `${CONTENTS} => *`,
    fetchEnergyProviderDescription: `${CONTENTS}?page,sort,lang => *`,
    getECommerceContent: `${CONTENTS}?page => *`,
    retrieveEStoreData: `${CONTENTS}?lang => *`,
    retrieveEStoreAdditionalSection: `${CONTENTS}?lang => *`,
    retrievePetEncyclopediaCategories: `${CONTENTS}?sort,lang => *`,
    retrievePetEncyclopediaArticles: `${CONTENTS}?sort,lang,page,pageSize => *`,
  },

  utils: {
    getEcoDelayStart: 'GET eco-delay-start',
    retrieveEcoDelayStartAppliances: 'GET eco-delay-start',
    setEcoDelayStart: 'POST eco-delay-start',
    updloadGenericFile: 'POST file-upload form{file} => ?',
    retrieveRefDoorStats: 'GET doors-stats/:macAddress?from,to => payload',
    fetchFavoriteBlogArticles: 'GET liferay/favourite => *, Items.id',
    saveProactiveTemperatureWeatherMode: '{macAddress, proactiveModes}',

    retrieveGenericDownload: '=> payload{Body.data, ContentType, LastModified, Key}',
    retrieveGenericFileDownload: '=> *',
    retrieveProactiveTemperatureModes: '=> weatherEnabled, weatherManual',
  },

  'pet/v3': {
    retrievePetData: 'GET pet => *',
    postponePetTask: '=> numberOfRecordsUpdated',
    skipPetTaskDate: '=> numberOfRecordsUpdated',
    updateTaskStatus: '=> numberOfRecordsUpdated',
    updateTaskSettings: '=> numberOfRecordsUpdated',

    retrieveDefaultPetTasks: '=> payload',
    retrieveUpcomingPetTasks: '=> payload',
    retrievePetTasksHistory: '=> payload',
  },

  notifications: {
    retrieveNotifications: 'GET history => payload.history',
    retrieveNotification: 'GET history/:id => payload.history',
    setAsReadNotification: 'PUT history/:id => payload.history',
    updateNotificationList: 'POST update-history-list {actionType, ids} => payload.history',
    deleteNotification: 'POST history/remove-many {ids} => payload.history',
    retrieveNotificationSettings: 'GET settings => payload',
    setNotificationSetting: 'POST settings => payload',
    setNotificationsAsRead: '{ids}',
    updateAutodoseStatus: '{macAddress, enabled}',

    retrieveAutodoseStatus: '=> enabled',
    retrieveProactiveTemperatureHabitsMode: '=> command{scheduledLocalTimeForCron, status}',
  },

  statistics: {
    retrieveSmartGridStatistics: 'GET smartgrid?macAddress,from,to,aggregation => payload',
    getACStatisticsPrograms: 'POST operation-mode => payload.*',
    retrieveInfluxStatistics: 'GET influx/retrieve => payload.payload',
    getOVStatisticsPrograms: 'POST retrieveFiltered => payload.response',
    retrieveChangeMode: 'GET change-mode?macAddress,from,to => payload',
    getInverterStatistics: 'POST change-mode-counter => ?',
    retrieveInverterStatistics: 'POST inverter/retrieve => ?',
  },

  schedule: {
    sendACScheduledProgram: 'POST air-conditioner {macAddress}',
    updateACScheduledProgram: 'PUT air-conditioner/:id {macAddress}',
    deleteACScheduledProgram: 'DELETE air-conditioner/:id {macAddress, maintenance}',
    getACScheduledPrograms: 'GET air-conditioner/:macAddress => payload',
    getACGroupScheduledPrograms:
      'GET air-conditioner-group/:groupId => scheduledGroupPrograms, scheduledGroupProgramEnd',
    getAirToWaterSchedule: 'GET air-to-water/schedule/:macAddress => scheduling',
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

    getScheduledDataAP: '=> payload{aromaDiffuser, custom}',
    getAsCleanCoilDustReminder: '=> payload',
  },

  gamification: {
    retrieveGamificationUserLink: 'POST :key/user-link {country, language} => link, expiresAt',
    retrieveGamificationUserStatistics: 'GET :key/user-statistics?country,language => url, found',
  },

  ota: {
    updateOtaFirmware: 'POST update-ota-firmware {jobId, macAddresses} => success',
    retrieveActiveOtaCampaigns: 'GET active-campaigns?macAddress => *, payload.state',
    retrieveAppBundleUpdate: 'GET check-app-bundle-update?platform,version,country',
  },

  snap: { retrieveRecognizedItem: 'POST snap-and-cook => ?' },

  widget: {
    storeWaterTrackingData: 'POST water-tracking/drink-water',
    retrieveWaterTrackingReport: 'GET water-tracking?view,startDate,endDate => result{goal, amount}, existPreviousData',
  },

  enrollment: {
    ping: 'GET ping',
    updateStatus:
      'POST local-ota/update-status {status, serialNumber, macAddress, targetFwVersion, applianceFwVersion, fwLabel}',
    getLocalOtaFirmwareBySerial:
      'GET local-ota/firmware/:serialNumber?macAddress,category,fwLabel => payload{version, name, category, md5}',
    submitEnrollment: '{transactionId, serialNumber, applianceTypeName, brand, modelName} => *',
    submitInverterEnrollment: '{transactionId, serialNumber, applianceTypeName, deviceId, brand, modelName} => *',
    abortEnrollment: '{macAddress, serialNumber}',

    getApplianceWakeUpSlides: '=> items',
  },

  'label-inventory': {
    retrieveEnergyProvider: 'GET energy-providers',
    setEnergyProvider: 'POST energy-provider',
    sendBarcode: 'POST smart-inventory/ean {eanRecognized} => ?',

    retrieveFoodLocatorRefrigerator: 'POST refrigerator/food-locator {foodCategory} => payload',
    retrieveFoodItemRefrigerator: 'GET refrigerator/food-item => payload.foodItems',
    retrieveFoodCategoryRefrigerator: 'GET refrigerator/food-category => payload.items.id',
    retrieveFoodCategoryTemperature: 'GET refrigerator/food-category-temperature?brand,series => payload',
    retrieveFoodLocatorCategories: 'GET food-locator-categories => payload',
    retrieveTarNixCategory: 'GET refrigerator/:macAddress/tar-nix-category => payload{category1, category2}',
    updateTarNixCategory: 'POST refrigerator/:macAddress/tar-nix-category {categories}',

    retrieveFoodListRefrigerator: 'GET refrigerator/:macAddress/food-list => payload.foodLists{id, name}',
    createFoodListRefrigerator: 'POST refrigerator/:macAddress/food-list {macAddress, name} => payload',
    editFoodListRefrigerator: 'PUT refrigerator/:macAddress/food-list/:list {macAddress, inventoryId, name}',
    deleteFoodListRefrigerator: 'DELETE refrigerator/:macAddress/food-list/:list',
    retrieveFoodListInventory: 'GET refrigerator/:macAddress/ref-items',
    addManyItemsToFoodList: 'POST refrigerator/:macAddress/food-item/:list/bulk {items}',
    addFoodItemToList: 'POST refrigerator/:macAddress/:list {name}',
    editFoodItemInventoryList: 'PUT refrigerator/:macAddress/:list/:item {name}',
    deleteFoodItemInventoryList: 'DELETE refrigerator/:macAddress/:list/:item',

    retrieveShoppingListRef: 'GET refrigerator/:macAddress/shopping-list => payload.foodLists',
    createShoppingListRef: 'POST refrigerator/:macAddress/shopping-list {name, completed}',
    editShoppingListRef: 'PUT refrigerator/:macAddress/food-list/:list {name, completed}',
    deleteShoppingListRef: 'DELETE refrigerator/:macAddress/food-list/:list',
    retrieveDetailShoppingList: 'GET refrigerator/:macAddress/:list => payload.items',
    addFoodItemToShoppingList: 'POST refrigerator/:macAddress/:list {name}',
    editFoodItemShoppingList: 'PUT refrigerator/:macAddress/:list/:item',
    deleteFoodItemShoppingList: 'DELETE refrigerator/:macAddress/:list/:item',

    retrieveSmartInventoryCategories: 'GET smart-inventory/user-categories => payload.items.macrocategory',
    retrieveSmartInventoryMacroCategories: 'GET smart-inventory/macro-category => payload.records',
    fetchSmartInventoryPositions: 'GET smart-inventory/positions => payload.preservationType',
    retrieveSmartInventoryItemList: 'GET smart-inventory/:macAddress/items',
    editSmartInventoryItems: 'PUT smart-inventory/:macAddress/items {quickEdit, items}',
    createSmartInventoryPosition: '{customName} => payload',
    updateSmartInventoryPosition: '{customName} => payload.records',
    deleteSmartInventoryPosition: '=> payload',
    multipleInsertSmartInventoryItems: '{items}',
    removeSmartInventoryItems: '{itemIds}',

    createSmartStorageShoppingList: 'POST smart-inventory/:macAddress/list {name}',
    retrieveSmartStorageShoppingList: 'GET smart-inventory/:macAddress/list => payload.foodLists',
    editSmartStorageShoppingList: 'PUT smart-inventory/:macAddress/list {foodList}',
    deleteSmartStorageShoppingList: 'DELETE smart-inventory/:macAddress/list/:list',
    retrieveSmartStorageDetailShoppingList: 'GET smart-inventory/:macAddress/list/items/:list => payload.items',
    addFoodItemToSmartStorageShoppingList: 'POST smart-inventory/:macAddress/list/item/:list {name}',
    manageSmartStorageShoppingListCart: 'PATCH smart-inventory/item/:item/cart {inCart}',

    itemDetails: 'GET label/:id => payload',
    deleteItem: 'DELETE label/:id',
    tagList: 'GET tags => payload.tags',
    retrieveDishPlacerCategories: 'GET dishplacer/:macAddress/categories => payload.categories',
    retrieveDishPlacerTypologies: 'GET dishplacer/:macAddress/elements?category => payload.elements',
    retrieveDishPlacerPositions:
      'GET dishplacer/:macAddress/positions?category,element => payload{images, positions, tips}',
    retrieveWashLoadCapacities: 'GET wash-load-capacity => *',
    predictSymbols: 'POST predict form{image} => payload.clusters.confidence',
    retrieveSnapWashCycle: 'POST snap-wash-cycle form{image, payload} => payload',
    retrieveSnapWashDW: 'POST snap-wash-cycle form{image, payload} => payload',

    retrieveSmartInventoryTags: '=> payload.records',
    retrieveInventoryRules: '=> payload.*',
  },

  winecellar: {
    getCountryList: 'GET countries => payload',
    getWineTypeList: 'GET wines/types => payload.wineTypes',
    retrieveWineList: 'GET statistics',
    getMyActivities: 'POST :macAddress/history?skip,limit {sort, filter} => payload',
    getMyWinesFiltered: 'POST :macAddress/wines?skip,limit {sort, filter} => payload.favourite',
    getMyWines: 'GET :macAddress/wines?macAddress',
    retrieveEStoreData: 'GET partners?lang',
    sendPhoto: 'POST wines/scan/:macAddress form{image} => ?',
    scanDemo: 'POST wines/scan-demo form{image} => ?',
    uploadPhoto: 'POST uploadWineImage form{image} => url',
    restoreWineList: 'POST import-wine-list-xls form{xls, cellarId} => payload.results',
    addMockWines: '=> success',
    addOne: '=> payload',
    sendDrink: '=> payload',
    sendLike: '=> payload',
    editBottle: '=> payload',
    deleteBottle: '=> payload',
    sendPreferences: '=> *',
    exportWineList: '=> valid, src',
    claimCoupon: '{slug, idCampaignManager} => valid',

    getSingleBottle: '=> payload',
    retrieveInventory: '=> payload',
    getAllGrapes: '=> payload',
    getAllRegions: '=> payload',
    getMinMaxWineYears: '=> payload',
    getPreferences: '=> payload.datatype',
  },

  recipes: {
    getJollyFunction: 'GET :macAddress/jolly-function',
    sendCreatedJollyFunction: 'PUT :macAddress/jolly-function',
    sendDeleteJollyFunction: 'DELETE :macAddress/jolly-function {macAddress}',
    updateNewHabitForDuration: 'PUT :macAddress/user-customization/:id?category',
    resetCustomDurationHabit: 'PUT :macAddress/user-customization?category {[]}',
    getCustomisedHabitDurations: 'GET :macAddress/user-customization?category',
    getRecipeDetail: 'GET recipes/:id => payload',
    sendCreatedRecipe: 'POST user-recipes/:applianceType => *',
    retrieveCoilConfiguration: 'POST coil-configuration => ?',
    getDailyRecipe: 'GET daily-recipes?recipesNumber,applianceType,seriesVersion => payload.recipe',
    getGuidedCooking: 'POST guided-cooking => payload',
    sendFilters: 'POST recipes/filtered?limit,offset => total, recipes',
    sendIngredients: 'POST ingredients/filtered {applianceType, ingredients} => payload.recipes',
    favouriteDelete: '=> *',
    sendIsFavourite: '=> *',
    editCreatedRecipe: '=> payload',
    retriveMainIngredients: '=> payload.mainIngredients',

    getIngredients: '=> payload.ingredientsResult',
    retrieveTimelapses: '=> records',
  },

  dosivant: {
    enrollDosivantSubscription: 'GET serial-number/:serialNumber/subscription?sfUserId => payload',
    retrieveDosivantMaxTanksLevel: 'GET max-tanks-level?firmwareName => payload',
  },

  smartgrid: {
    setScheduleCommand: '{macAddress, provider}',
    setScheduleCommandOptions: '{macAddress, provider}',
    retrieveEnergyProviderLinkLogin: '=> result.link',
    retrieveEnergyProviderUserContracts: '=> result.data',
  },

  ciam: {
    setOTP: '{otp, session_id} => error',
    refreshToken: '{session_id} => tokens{access_token, cognito_token, id_token}',
  },

  auth: {
    updateUserInfo: '=> payload.userDnd',
    setUserLanguage: '{userLanguage}',
    sendPhoneNumbers: '{contacts} => payload.contacts{id, name, prefix, phoneNumber}',

    introspectCognitoToken: '=> payload.tokenSigned',
    getUserInfo: '=> payload.tdCrossSell{allCycles, badWeatherCycles}',
    getPhoneNumbers: '=> payload.contacts{id, name, prefix, phoneNumber}',
    getAllPrefixPhone: '=> payload',
  },

  user: {
    registrationRequest: '{userdata, password, policies, preferredMFA} => session_id, verify_required, error',
    validateRegistration: '{session_id, code, code_challenge} => error',
    resetPassword: '=> error, otp',
    retrieveApplicationProfile: '{context} => *',
    upsertUserProfiling: '=> payload.success',
    removeCompletedActions: '{actions}',
    sendPurchaseProposalFeedback: '{applianceType, macAddress, feedbackType, userFeedback}',

    retrieveUserProfile: '=> user',
    retrieveUserProfiling: '=> payload.payload',
  },

  sharing: { retrieveMultiAccountMyGroupInfo: '=> payload{id, users.status, users.email, users.isOwner}' },
  unified: { retrieveHome: '=> modules', retrieveDashboard: '=> modules' },
  places: {
    getNearbyPlaces: 'GET nearbysearch/json?location,radius,type,key => results{name, place_id, geometry, vicinity}',
    findPlaces: 'GET nearbysearch/json?location,radius,keyword,key => results{name, place_id, geometry, vicinity}',
  },

  refrigerator: {
    getSmartDrinkOptions: '=> payload',
    retrieveVisualTarNixProSuggestions: '{categories} => result{suggestedTemp, categoriesToMove, categoriesInTarNix}',
  },

  dishwasher: {
    getEnergyEfficiency: '=> payload',
  },

  hints: {
    retrieveHints: '=> payload',
    retrieveHintsCategory: '=> payload',
  },
};

/** Changes that only the app knows, and whose answers it needs. Whoever connects the maker's cloud has to add them. */
export const assumedAnswers: ReadonlySet<string> = new Set([
  'addBottle',
  'createInvitation',
  'login',
  'readReceiptDates',
  'resendOTP',
  'sendAlexaConsent',
  'socialLogin',
  'startSmartHomeLink',
  'token',
  'updateInvitation',
  'uploadPetPhoto',
]);

/** The same for the modules of the home and of the dashboards: the members of their content. */
export const statedModules: Readonly<Record<string, string>> = {
  adaptiveGoodNight: 'enabled, timeRange{eveningTime, morningTime}',
  airToWaterConfiguration: 'payload.data',
  favoriteRecipes: 'recipes, history',
  favourite: 'favourites',
  lastCommandsGroups: 'lastCommand, appliances',
  programListRules: 'Items',
  recipeFiltered: 'recipes, total',
  recipeHistory: 'history',
  recipes: 'recipes',
  userRecipes: 'recipesWithSeriesVersion',
  wineBottlesCount: 'counts',
};

/**
 * The words that the maker has stated, by what they name. Like the requests, they are written down here and not taken from
 * the app's own lists. Those that the maker confirms are added, and `npm run assumptions` no longer asks about them. "N" is
 * a number.
 */
export const statedWords = {
  parameter: `
    10degreeHeatingStatus airQuality anodeCommunicationStatus anodeLowLevelIndicate batteryCurrent batteryLevel
    batterySOC batteryStatus batteryVoltage blendingEndTime boostStatus breadSize cewMacAddress channel combiModeZN
    compressorHeatingCurrentStatus configTempConN connectionStatusEmployedProbeN cookingEndTime cookingMode
    dailyConsumption dailyProduction delayTime delayTimeStatus dhwPriorityStatus directionControl displayedApp dvMode
    ecoMode edgeStatus electricHeatingCurrentStatus endTimeEcoMode endTimeHolidayMode endTimeQuietModeN eppParserSet
    error errorZN errors externalHeatSource fanSpeedTempConN fastDhw findSound freshAirStatus freshnessLevel
    fromWatchdog fullAndGo goodNight gridPhase1Current gridPhase1Power gridPhase1Voltage gridPhase2Current
    gridPhase2Power gridPhase2Voltage gridPhase3Current gridPhase3Power gridPhase3Voltage healthMode heatingStatus
    highOutdoorTempCurveN highWaterTempCurveN holidayMode hotStatusZN humidificationStatus humidityIndoor
    humiditySelHigh humiditySelLow humiditySelMed idAvailableProbeN idEmployedProbeN inverterCurrentAc1
    inverterCurrentAc2 inverterCurrentAc3 inverterVoltageAc1 inverterVoltageAc2 inverterVoltageAc3 lang lightStatus
    lowOutdoorTempCurveN lowWaterTempCurveN machMode manualDefrostingStatus modeTempConN muteStatus nightWashStatus
    onOffStatus onOffStatusTempConN onOffStatusZN opp1EcoDays opp1EcoEndTime1 opp1EcoEndTime2 opp1EcoEndTime3
    opp1EcoStartTime1 opp1EcoStartTime2 opp1EcoStartTime3 opp2EcoEndTime1 opp2EcoEndTime2 opp2EcoEndTime3
    opp2EcoStartTime1 opp2EcoStartTime2 opp2EcoStartTime3 panStatusZN powerManagement powerMode powerSel powerZN prCode
    prCodeZN prPhase prPhaseZN prPosition prTime preheatStatus pvInput1Current pvInput1Power pvInput1Voltage
    pvInput2Current pvInput2Power pvInput2Voltage pvInput3Current pvInput3Power pvInput3Voltage quickModeZN quietModeN
    rapidMode recipeId remainingTimeHH remainingTimeHHZN remainingTimeMM remainingTimeMMZN remoteCtrValid returnToBase
    rgbLightColors rgbLightStatus selfCleaning56Status selfCleaningStatus sensorAlgoIdZN sensorTempZN shadeLevel
    silentMode silentSleepStatus solarHeatingCurrentStatus speedLevel startTimeEcoMode startTimeHolidayMode
    startTimeQuietModeN sterilizationCurrentStatus sterilizationInterval sterilizationMode sterilizationStatus
    sterilizationTempSel sterilizationTime tanksStatus temp tempDhw tempEmployedProbeN tempIndoor tempOutdoor tempSel
    tempSelDhw tempSelEmployedProbeN tempSelLZ tempSelSterilizationMode tempSelTempConN tempSelUZ tempSelZN
    tempTempConN tempUnit tempZN touchToneStatus turboMode vacEndDate vacStartDate volume waterHard weight
    whiteLightTemp windSpeed workingMode zoneEmployedProbeN zoneTempConN
  `,
  attribute: `
    cewMacAddress cleaningType configSetup dhwTankHeaterStatus drawerType dvMode endOfCycleLock eppParserSet
    optCompatibility option photoPlasmaFunction platform power preheatType probe remainingTimeMainCycle seriesVersion
    skeuoMap structure tankPosition zoneCombination zoneConfig zoneNType
  `,
  notice: `
    ASSISTED_RECIPE_STEP_ENDING AUTODOSE_DETERGENT AUTODOSE_SOFTENER AUTO_CYCLE_STATISTICS END_CYCLE_CLASSIC_IH
    END_CYCLE_ONLY_CHECK_UP ERROR LINT_FILTER MISSING_RINSE_AID MISSING_SALT_WITHOUT_SENSOR NEW_SEASONAL_RECIPES
    PROACTIVE_TEMPERATURE RESUME_CYCLE_SPINNING_PHASE VWC_ENROLLMENT_NOTIFICATION WATER_DISCHARGE_FINISHED
    WATER_DISCHARGE_IN_PROGRESS
  `,
  action: `
    CLEAR_CARBON_FILTER CLEAR_FILTER_CLEANING_COUNT HANDLER_PROACTIVE_TEMPERATURE_MY_HABITS_TEMPERATURE_ACTION
    OPEN_FILTER_CLEANING_TUTORIAL OPEN_SPRAY_ARMS_CLEANING_TUTORIAL OPEN_WATER_TANK_TUTORIAL OV_TIME_TO_CLEAN_CONFIRMED
    OV_TIME_TO_CLEAN_DELAYED RESET_COUNTER_DW RETRIEVE_AUTODOSE_STATUS SET_NOTIFICATION_SETTINGS
    SET_NOTIFICATION_SETTINGS_OPEN_DOOR_END_CYCLE START_DOSIVANT_TANK_EXHAUSTED START_FILTER_CLEAN_CLAIM
    START_FILTER_CLEAN_CLAIM_CVC START_FILTER_CLEAN_CLAIM_HOOD START_FILTER_CLEAN_COMPLETED_CLAIM
    START_MOTOR_FILTER_CLAIM_CVC STOP_PROGRAM UPDATE_AUTODOSE_STATUS
  `,
  program: `
    PROGRAMS.AC.IOT_AUTO PROGRAMS.AC.IOT_COOL PROGRAMS.AC.IOT_HEAT PROGRAMS.AC.IOT_SELF_CLEAN
    PROGRAMS.AC.IOT_SELF_CLEAN_56 PROGRAMS.AC.IOT_SIMPLE_START PROGRAMS.AC.IOT_UV_AND_AUTO
    PROGRAMS.AC.IOT_UV_AND_COOL PROGRAMS.AC.IOT_UV_AND_DRY PROGRAMS.AC.IOT_UV_AND_FAN PROGRAMS.AC.IOT_UV_AND_HEAT
    PROGRAMS.ATW.ECO_MODE PROGRAMS.BL.CURRENT_STOP_COMMAND_FAILED PROGRAMS.BL.MANUAL PROGRAMS.BL.TEXTURE_
    PROGRAMS.DW.AUTO_CARE PROGRAMS.DW.DISHWASHER_CARE PROGRAMS.DW.ODOR_SAFE_MODE PROGRAMS.IH.IOT_STANDARD_BOILING
    PROGRAMS.IH.IOT_STANDARD_DEEP_FRYING PROGRAMS.IH.IOT_STANDARD_GRILLING PROGRAMS.IH.IOT_STANDARD_KEEP_WARM
    PROGRAMS.IH.IOT_STANDARD_MANUAL PROGRAMS.IH.IOT_STANDARD_MELTING PROGRAMS.IH.IOT_STANDARD_PAN_FRYING
    PROGRAMS.IH.IOT_STANDARD_SIMMERING PROGRAMS.KT.CURRENT_COMMAND_FAILED PROGRAMS.KT.CURRENT_COMMAND_STOP
    PROGRAMS.KT.MANUAL PROGRAMS.OV.GORVA_BAKE PROGRAMS.OV.GORVA_BAKE_CATA PROGRAMS.OV.TOLVITASTE
    PROGRAMS.OV.VEGETABLES PROGRAMS.REF.ECO PROGRAMS.REF.NO_MODE_SELECTED PROGRAMS.REF.QUICK_SET_DESCRIPTION
    PROGRAMS.REF.ZERO_FRESH PROGRAMS.TD.DELICATES PROGRAMS.TO.MANUAL PROGRAMS.WC.IOT_CHAMPAGNE
    PROGRAMS.WC.IOT_DESSERT PROGRAMS.WC.IOT_FORTIFIED PROGRAMS.WC.IOT_ROSE PROGRAMS.WC.IOT_WHISKY PROGRAMS.WC.RED
    PROGRAMS.WC.SPARKLING PROGRAMS.WC.WHITE PROGRAMS.WH.ECO PROGRAMS.WH.EVERYDAY_SCHEDULE
    PROGRAMS.WH.EVERY_SCHEDULE PROGRAMS.WH.FROM_MONDAY_TO_FRIDAY_SCHEDULE PROGRAMS.WH.MAX
    PROGRAMS.WH.ONCE_SCHEDULE PROGRAMS.WH.WEEKEND_SCHEDULE
  `,
  counter: 'cleaningCounter drawerCleaning drumCleaning filterCleaning sprayArmsCleaning waterFilter',
  signIn: 'GENERIC_INV_OTP',
  dish: 'BEEF_FILLET ENTRECOTE LAMB_CUTLET PORK_FILLET PORK_RIBS',
};

/** The names that members of requests and answers have, beside those above and in `statedRequests`. */
export const statedMembers = `
  accessibilityBoxInfo actionData actionName activeFeedback activeOTACampaigns activities activity activityEnded
  activityStarted adaptiveGoodNight additive addressConsent advancedDrinkAssistant airConditionerGroupSchedule
  airConditionerSchedule airToWaterConfiguration all allDay allergic allergicProfile allergyId alpha-2
  ancillaryParameters ancillaryParametersFlat animation appBundleUpdate appFeatures applianceBrand
  applianceConfiguration applianceConnectivity applianceDate applianceHistory applianceId applianceInstallationType
  applianceMacAddress applianceModel applianceNickname applianceOptions applianceSerialNumber applianceSeries
  applianceTypeId appOperation appUpdate appVersion aqi aqi_value asset assetPath attributes availableArticleLanguages
  availableLanguages backgroundAlertReminder batteryTotalChargedEnergy batteryTotalDischargedEnergy birch breed
  cancelAction cancelLabel canProbeBeUsed capacity cards categoryId celsius checkbox checkboxAction client_id clouds
  cluster color colorLabel commandHistory company completeShoppingListAlert conditionOfUse confirmAction confirmLabel
  connectionStatus connectivity container contentFields contentFieldValue contentUrl cooking_mode cookingLevels
  cookingProgram cookingTime coordinate coords cost count countryList countryName countryShortCode course createdAt
  createdAtUnix current currentActual currentDefault currentStatus D dateISO dateISOend dateISOstart datePublished day
  dealer default defaultCategoryId defaultValue delay deletable deleteShoppingListAlert deltaProgram descr description
  detergent detergentSaving device deviceModel deviceType dictionaryId difficulty dirtyLevel disease display distance
  dndOptions dob dontAskOpenDoorDW doorKey draw dryLevel dt duration durations dvTransitionStatus eanCode
  easy_enrollment ecoDelayStart editable eepromName effectiveness enabledAnalytics endTime energySaving enrollmentDate
  enrollOption enumValues errorCode eula evening eveningTime eventCode expirationDate expiryDate extendedWarranty
  extraCare extraDry fabric fabricTypology favoriteRecipes favouriteName feedback firstConfiguration firstEnrollment
  fixedValue foodCategoryId foodItemId foodQuantity foods forceUpdateVersion forecast format freezerExpiryTime frequency
  frequencyName frequencyType FRIDAY fridgeExpiryTime fullName functionalId fwVersion Garment garmentColour gems gender
  geoEndOfCycle grapes grass gridTotalEnergyIn gridTotalEnergyOut groupExperience halfLoad hasNewItems hasScheduleRange
  historyId historyTitle hour hours hoursActual hoursDefault hoursEnd icon idMacrocategoryCategory idRef image_path
  imagePath imgs incrementValue info infusion_time_kivra5 infusion_time_kivra7 installationType installer instantTime
  intensity inverterMacAddress invitation isDefault isDone isDryFood isHalfBreed isIgnoredByUser isMultipleRecord isNew
  isWaterTank jollyFunction jugCompatibility kWh lastActivity lastCheckUp lastCheckup lastCommandsGroups lastConnEvent
  lastEvaluatedKey lastPage lastShadow lastUpdate lat latitude liked link_video linked linkVideo listId listName
  listType livePollen livePollution lng loadingPercentage loadSize lon longitude main mainIngredient mandatory manual
  manuals marketingJXBPersonal max maximumValue maxValue medicalInfo medicineAndDosage message microchipCode min
  minimumValue minutes minutesEnd minValue missingSalt missionsDone missionsTotal mobileId mobileOs modelId MONDAY
  months morning morningTime mostUsedPrograms motivationalPhrases multilevel multipleCards multipleRecords navParams
  nestedContentFields newFeatures nextNotificationDate nickName nIngredients noRange note notes notificationDate nStep
  olive once origin originScreen os osVersion otaUpdate ownerEmail parameters parametersFlat parametersUIScreen parName
  parNewVal parOldVal particularSigns parValue pauseProgram pendingActions people percentage period pets petTasks
  petTasksHistory phases phone phonenumber photo pictureAbove pinnedAppliances PK PM10 PM25 pollens popupInfo
  popupServiceCommunication position pr_name preferences preheating preparationTime preTreatment price primaryButton
  privacy_version privacyPolicy privacyPolicyVersion privacyThirdParties prName probeTemperature productType profession
  professionals professionalType programListRules programName programRules programs programsCounter programTime
  programType protocolType providers prStr pumpOff pumpOn PUN purchaseDate pvTotalEnergy qty quantity question ragweed
  rating readed receiptName receiptPhotoFilename receiptPhotoUrl recipeFiltered recipeHistory recipeIngredients
  recipeName recipeStep region remaining reminder remindOnPreviousDay repeatShoppingListAlert reset_gesture resultCode
  resumeProgram rmp rooms runningScenario salesforceId SATURDAY scheduledCommand scheduledMode scheduledProgram
  scheduledPrograms scheduledProgramsMaintenance scheduleEnd scheduleId scope screen seconds seeds selected sensorInCoil
  setParameters setupEnd setupStart sfPersonAccountId sfPersonContactId shopping signup sleepMode slotsSuggested
  smartTariff solarProduction sortOrder Special_consent_1__pc Special_consent_2__pc Special_consent_3__pc speed
  spinSpeed stain stainTypology standard standard_enrollment startAfter startBefore startProgram startTime steam
  step_subtitle step_title sterilization stopProgram streak structuredContentLink subscriptionNumber suggestedCycle
  suggestion suggestionAccessory suggestionLevel suggestions SUNDAY support surname targetfwversion taskDates taskName
  taskTime taxonomyCategoryBriefs taxonomyCategoryId taxonomyCategoryName temp0to30 temp40 temp60to90 temp_freezer
  temp_tar_nix temperature temperature_kivra7 temperatureCata temperatureProbe temperaturePyro temperatureTargetProbe
  temperatureUsage temperatureVision tempSelEmployedProbe1 tempSelZ1 tempSelZ2 termsAndCondition texture textUrl therapy
  thumbnail_src thumbnailImage THURSDAY time timeCata timeEnd timeFrame timePyro timer timeRange timerStep timeSaving
  timeSlot timeSlots timeSmartGrid timestamp timestampAccepted timestampEvent timestampExecuted timeStart timeVision
  timezone title titleKey toggleFeature token tot totalConsumption triggerEvent TUESDAY typeActivity typology uiType
  unit unitConfiguration unitName update_credentials updatedAt userChoseInTheMorning userCookingData userGroupId userId
  userInfo userLinkedProviders userRating userRecipes userTimezone vaccines vaccineType val value_gpm values video
  video_src visible vivinoWineId warnings warningText waterSaving WEDNESDAY week weekDays weekN weeks Weight
  whatUserChose whenUserChose wind wineBottlesCount wineId wineYard withProbe withVideo year zone1 zone2 zones
`;

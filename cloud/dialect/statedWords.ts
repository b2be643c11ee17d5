/**
 * The words that the maker has stated, by what they name: parameters of the status, attributes of a model, kinds and
 * actions of notices, programs, counters of the maintenance, reasons of a refused sign-in, dishes of guided cooking. Like
 * the requests, they are written down here and not taken from the app's own lists. "N" is a number.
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

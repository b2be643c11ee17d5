import { firstClients } from './firstClients';
import { lazyClient } from './lazyClient';

/** One client for each service of the maker's cloud. A client's code is loaded by its first call. */
export const httpClients = {
  ...firstClients,
  authMicroservice: lazyClient(async () => (await import('@/account/AuthMicroservice')).AuthMicroservice),
  userMicroservice: lazyClient(async () => (await import('@/account/UserMicroservice')).UserMicroservice),

  enrollmentMicroService: lazyClient(
    async () => (await import('./clients/EnrollmentMicroservice')).EnrollmentMicroservice,
  ),
  notificationsMicroService: lazyClient(
    async () => (await import('./clients/NotificationsMicroservice')).NotificationsMicroservice,
  ),
  utilityMicroService: lazyClient(async () => (await import('./clients/UtilityMicroservice')).UtilityMicroservice),
  hintsTipsMicroservice: lazyClient(
    async () => (await import('./clients/HintsTipsMicroservice')).HintsTipsMicroservice,
  ),
  configMicroservice: lazyClient(async () => (await import('./clients/ConfigMicroservice')).ConfigMicroservice),
  unifiedApiMicroservice: lazyClient(
    async () => (await import('./clients/UnifiedApiMicroservice')).UnifiedApiMicroservice,
  ),
  statisticsMicroService: lazyClient(
    async () => (await import('./clients/StatisticsMicroservice')).StatisticsMicroservice,
  ),
  labelInventoryMicroService: lazyClient(
    async () => (await import('./clients/LabelInventoryMicroservice')).LabelInventoryMicroservice,
  ),
  dishwasherMicroService: lazyClient(
    async () => (await import('./clients/DishwasherMicroservice')).DishwasherMicroservice,
  ),
  robotMicroservice: lazyClient(async () => (await import('./clients/RobotMicroservice')).RobotMicroservice),
  cronMicroservice: lazyClient(async () => (await import('./clients/CronMicroservice')).CronMicroservice),
  wmSmartAiCycleMicroservice: lazyClient(
    async () => (await import('./clients/WmSmartAiCycleMicroservice')).WmSmartAiCycleMicroservice,
  ),
  googlePlacesMicroservice: lazyClient(
    async () => (await import('./clients/GooglePlacesMicroservice')).GooglePlacesMicroservice,
  ),
  profileHabitMicroservice: lazyClient(
    async () => (await import('./clients/ProfileHabitMicroservice')).ProfileHabitMicroservice,
  ),
  dosivantMicroservice: lazyClient(async () => (await import('./clients/DosivantMicroservice')).DosivantMicroservice),
  updateFirmwareMicroservice: lazyClient(
    async () => (await import('./clients/UpdateFirmwareMicroservice')).UpdateFirmwareMicroservice,
  ),
  smartgridMicroservice: lazyClient(
    async () => (await import('./clients/SmartgridMicroservice')).SmartgridMicroservice,
  ),
  snapMicroservice: lazyClient(async () => (await import('./clients/SnapMicroservice')).SnapMicroservice),
  otaMicroservice: lazyClient(async () => (await import('./clients/OtaMicroservice')).OtaMicroservice),
  widgetMicroservice: lazyClient(async () => (await import('./clients/WidgetMicroservice')).WidgetMicroservice),
  gamificationMicroservice: lazyClient(
    async () => (await import('./clients/GamificationMicroservice')).GamificationMicroservice,
  ),
  winecellarMicroservice: lazyClient(
    async () => (await import('./clients/WineCellarMicroservice')).WineCellarMicroservice,
  ),
  blogMicroservice: lazyClient(async () => (await import('./clients/BlogMicroservice')).BlogMicroservice),
  hobsMicroservice: lazyClient(async () => (await import('./clients/HobsMicroservice')).HobsMicroservice),
  airPurifierMicroservice: lazyClient(
    async () => (await import('./clients/AirPurifierMicroservice')).AirPurifierMicroservice,
  ),
  refrigeratorMicroservice: lazyClient(
    async () => (await import('./clients/RefrigeratorMicroservice')).RefrigeratorMicroservice,
  ),
  sharingMicroservice: lazyClient(async () => (await import('./clients/SharingMicroservice')).SharingMicroservice),
};

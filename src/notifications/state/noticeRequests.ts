import { request } from '@/app/core/defineSlice';
import type { NotificationSettings } from '../model/notificationRecords';

/** `applianceId` is a MAC address, `unit` that of the notice. */
export type OfAppliance<More = object> = { applianceId: string; unit?: 'WM' | 'TD' } & More;
export type Claim = OfAppliance<{ eventName: string }>;

/** The actions of notices' buttons. The cloud refers to them by their types; epics handle them. */
export const noticeRequests = {
  setNotificationSettings: request<{ data: NotificationSettings; applianceId?: string; unit?: string }>(),
  setNotificationSettingsOpenDoorEndCycle: request<Partial<OfAppliance> | undefined>(),
  retrieveAutodoseStatus: request<Partial<OfAppliance> | undefined>(),
  updateAutodoseStatus: request<Partial<OfAppliance> & { enabled: boolean }>(),

  clearCarbonFilter: request<{ macAddress: string; parameters: object }>(),
  clearFilterCleaningCount: request<string>(),
  resetCounterDW: request<{
    macAddress: string;
    counterType: 'sprayArmsCleaning' | 'filterCleaning' | 'drawerCleaning';
  }>(),

  ovTimeToCleanConfirmed:
    request<OfAppliance<{ maintenanceSectionName?: string; applianceTypeFromPayload?: string; series?: string }>>(),
  ovTimeToCleanDelayed: request<Claim>(),
  startFilterCleanClaim: request<OfAppliance<{ tutorial?: string; screen?: string; title?: string }>>(),
  startFilterCleanCompletedClaim: request<OfAppliance>(),
  startFilterCleanClaimCvc: request<Claim>(),
  startMotorFilterClaimCvc: request<Claim>(),
  startFilterCleanClaimHood: request<Claim>(),
  startFilterCleanClaimCac: request<Claim>(),

  openFilterCleaningTutorial: request<OfAppliance>(),
  openSprayArmsCleaningTutorial: request<OfAppliance>(),
  openWaterTankTutorial: request<OfAppliance>(),
  startDosivantTankExhausted: request<OfAppliance<{ selectedTank: string }>>(),
  startAutoClean: request<Partial<OfAppliance> | undefined>(),
  startLimestone: request<Partial<OfAppliance> | undefined>(),
  startNotificationCheckup: request<OfAppliance>(),
  startFavoriteCycle: request<Partial<OfAppliance> | undefined>(),
  recipeStepEnding: request<OfAppliance<{ recipeId: string }>>(),

  handlerProactiveTemperatureMyHabitsTemperatureAction: request<OfAppliance<{ rule?: { output?: string | number } }>>(),
  /** The rule's output names a mode. */
  handlerProactiveTemperatureMyHabitsModeAction: request<OfAppliance<{ rule?: { output?: string } }>>(),
  handleProactiveTemperatureWeatherAction: request<OfAppliance>(),
  openDoorEndCycleDw: request<OfAppliance>(),
  startTumbling: request<OfAppliance>(),
  startEndPreheating: request<OfAppliance>(),
  stopProgram: request<OfAppliance>(),
  resumeProgram: request<OfAppliance>(),
};

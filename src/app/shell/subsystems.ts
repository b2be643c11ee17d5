/*
 * Builds the list of subsystems from two groups: `ground`, whose members are read directly, and
 * `features`, each behind a function. While this module is evaluated, ifSound calls these
 * functions in order and gives a list of one subsystem, or an empty one after an error; flatMap
 * joins the results behind the ground. The list is therefore flat, begins with the ground and
 * keeps the order of the features, less those that failed. A new subsystem needs an import and an
 * entry in one of the groups, and subsystems.test.ts fails if the export of a register.ts is in
 * neither.
 */
import { logger } from '@/app/core/logger';
import type { Subsystem } from '@/app/core/Subsystem';
import { sharedUi } from '@/_shared/kuv-ui/register';
import { account } from '@/account/register';
import { voiceAssistants } from '@/account/assistants/register';
import { family } from '@/account/family/register';
import { profile } from '@/account/profile/register';
import { settings } from '@/account/settings/register';
import { frame } from '@/app/frame/register';
import { appliances } from '@/appliances/register';
import { notifications } from '@/notifications/register';
import { programs } from '@/programs/register';
import { delayedStart } from '@/scheduling/delayed-start/register';
import { ecoDelay } from '@/scheduling/eco-delay/register';
import { scheduling } from '@/scheduling/register';
import { statistics } from '@/scheduling/statistics/register';
import { pets } from '@/screens/appliance-dashboard/dashboards/pets/register';
import { petTasks } from '@/screens/appliance-dashboard/dashboards/pets/tasks/register';
import { applianceDashboard } from '@/screens/appliance-dashboard/register';
import { contentsOnly } from '@/screens/appliance-dashboard/contents-only/register';
import { remoteControl } from '@/screens/appliance-dashboard/remote-control/register';
import { applianceSettings } from '@/screens/appliance-dashboard/settings/register';
import { airConditionerGroups } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/groups/register';
import { airConditioners } from '@/screens/appliance-dashboard/dashboards/climate/air-conditioner/register';
import { airPurifiers } from '@/screens/appliance-dashboard/dashboards/climate/air-purifier/register';
import { airQuality } from '@/screens/appliance-dashboard/dashboards/climate/air-quality/register';
import { airScanners } from '@/screens/appliance-dashboard/dashboards/climate/air-scanner/register';
import { climate } from '@/screens/appliance-dashboard/dashboards/climate/register';
import { recipes } from '@/screens/appliance-dashboard/dashboards/cooking/lists/register';
import { ownCooking } from '@/screens/appliance-dashboard/dashboards/cooking/own/register';
import { guidedCooking } from '@/screens/appliance-dashboard/dashboards/cooking/guided/register';
import { cooking } from '@/screens/appliance-dashboard/dashboards/cooking/register';
import { energy } from '@/screens/appliance-dashboard/dashboards/energy/register';
import { food } from '@/screens/appliance-dashboard/dashboards/food/register';
import { heatPumps } from '@/screens/appliance-dashboard/dashboards/heat-pumps/register';
import { heatPumpSchedules } from '@/screens/appliance-dashboard/dashboards/heat-pumps/schedules/register';
import { waterTanks } from '@/screens/appliance-dashboard/dashboards/heat-pumps/tank/register';
import { heatPumpSettings } from '@/screens/appliance-dashboard/dashboards/heat-pumps/settings/register';
import { heatPumpThermostats } from '@/screens/appliance-dashboard/dashboards/heat-pumps/thermostats/register';
import { inverters } from '@/screens/appliance-dashboard/dashboards/inverter/register';
import { laundryFeatures } from '@/screens/appliance-dashboard/dashboards/laundry-features/register';
import { goodnight } from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/register';
import { laundry } from '@/screens/appliance-dashboard/dashboards/laundry/register';
import { cookingPrograms } from '@/screens/appliance-dashboard/dashboards/ovens/programs/register';
import { probe } from '@/screens/appliance-dashboard/dashboards/ovens/probe/register';
import { ovenCamera } from '@/screens/appliance-dashboard/dashboards/ovens/camera/register';
import { snapAndCook } from '@/screens/appliance-dashboard/dashboards/cooking/snap/register';
import { ovens } from '@/screens/appliance-dashboard/dashboards/ovens/register';
import { drinks } from '@/screens/appliance-dashboard/dashboards/refrigerators/drinks/register';
import { proactiveTemperature } from '@/screens/appliance-dashboard/dashboards/refrigerators/proactive/register';
import { refrigerators } from '@/screens/appliance-dashboard/dashboards/refrigerators/register';
import { hobs } from '@/screens/appliance-dashboard/dashboards/hobs/register';
import { hoods } from '@/screens/appliance-dashboard/dashboards/hoods/register';
import { smallKitchen } from '@/screens/appliance-dashboard/dashboards/small-appliances/dashboard/register';
import { smallAppliances } from '@/screens/appliance-dashboard/dashboards/small-appliances/register';
import { televisions } from '@/screens/appliance-dashboard/dashboards/tv/register';
import { cordlessVacuums } from '@/screens/appliance-dashboard/dashboards/cordless-vacuum/register';
import { dishPlacer } from '@/screens/appliance-dashboard/dashboards/dish-placer/register';
import { robot } from '@/screens/appliance-dashboard/dashboards/robot/register';
import { heatPumpWaterHeaters } from '@/screens/appliance-dashboard/dashboards/water-heaters/heat-pump/register';
import { waterHeaters } from '@/screens/appliance-dashboard/dashboards/water-heaters/register';
import { wine } from '@/screens/appliance-dashboard/dashboards/wine/register';
import { wineAdding } from '@/screens/appliance-dashboard/dashboards/wine/adding/register';
import { wineDetail } from '@/screens/appliance-dashboard/dashboards/wine/detail/register';
import { wineExport } from '@/screens/appliance-dashboard/dashboards/wine/export/register';
import { wineExplore } from '@/screens/appliance-dashboard/dashboards/wine/explore/register';
import { wineHistory } from '@/screens/appliance-dashboard/dashboards/wine/history/register';
import { wineList } from '@/screens/appliance-dashboard/dashboards/wine/list/register';
import { wineTaste } from '@/screens/appliance-dashboard/dashboards/wine/taste/register';
import { wineStatistics } from '@/screens/appliance-dashboard/dashboards/wine/statistics/register';
import { wineZones } from '@/screens/appliance-dashboard/dashboards/wine/zones/register';
import { content } from '@/screens/content/register';
import { articles } from '@/screens/content/articles/register';
import { campaigns } from '@/screens/content/campaigns/register';
import { feedback } from '@/screens/content/feedback/register';
import { promotions } from '@/screens/content/promotions/register';
import { hints } from '@/screens/content/hints/register';
import { tutorials } from '@/screens/content/tutorials/register';
import { localUpdate } from '@/screens/enrollment/firmware/local/register';
import { firmware } from '@/screens/enrollment/firmware/register';
import { enrollmentHelp } from '@/screens/enrollment/help/register';
import { enrollmentLastSteps } from '@/screens/enrollment/last-steps/register';
import { enrollmentRadios } from '@/screens/enrollment/radio/register';
import { enrollment } from '@/screens/enrollment/register';
import { homeArrangement } from '@/screens/home/arrangement/register';
import { receiptWallet } from '@/screens/support/receipts/register';
import { home } from '@/screens/home/register';
import { kitchenConverter } from '@/screens/home/converter/register';
import { virtualScale } from '@/screens/home/scale/register';
import { stainGuide } from '@/screens/home/stains/register';
import { waterTracking } from '@/screens/home/water/register';
import { support } from '@/screens/support/register';
import { maintenance } from '@/screens/support/maintenance/register';
import { session } from '@/session/register';

/** Loaded first: the home can't work without these. */
const ground = [frame, sharedUi, session, notifications, account, appliances, home];

/**
 * Metro evaluates a module on first use, which is inside these functions. So a module that throws only disables its own
 * subsystem.
 */
const features: (() => Subsystem)[] = [
  () => homeArrangement,
  () => waterTracking,
  () => virtualScale,
  () => kitchenConverter,
  () => stainGuide,
  () => family,
  () => settings,
  () => profile,
  () => voiceAssistants,
  () => applianceDashboard,
  () => applianceSettings,
  () => contentsOnly,
  () => remoteControl,
  () => enrollment,
  () => firmware,
  () => localUpdate,
  () => enrollmentHelp,
  () => enrollmentLastSteps,
  () => enrollmentRadios,
  () => programs,
  () => scheduling,
  () => delayedStart,
  () => ecoDelay,
  () => statistics,
  () => content,
  () => tutorials,
  () => hints,
  () => support,
  () => articles,
  () => campaigns,
  () => promotions,
  () => feedback,
  () => maintenance,
  () => laundryFeatures,
  () => laundry,
  () => goodnight,
  () => ovens,
  () => probe,
  () => cookingPrograms,
  () => ovenCamera,
  () => cooking,
  () => snapAndCook,
  () => guidedCooking,
  () => ownCooking,
  () => recipes,
  () => refrigerators,
  () => drinks,
  () => proactiveTemperature,
  () => food,
  () => wine,
  () => wineList,
  () => wineZones,
  () => wineStatistics,
  () => wineExport,
  () => wineDetail,
  () => wineAdding,
  () => wineHistory,
  () => wineExplore,
  () => wineTaste,
  () => climate,
  () => airConditioners,
  () => airConditionerGroups,
  () => airPurifiers,
  () => airQuality,
  () => airScanners,
  () => heatPumps,
  () => heatPumpSchedules,
  () => waterTanks,
  () => heatPumpSettings,
  () => heatPumpThermostats,
  () => waterHeaters,
  () => heatPumpWaterHeaters,
  () => inverters,
  () => pets,
  () => petTasks,
  () => receiptWallet,
  () => energy,
  () => robot,
  () => smallAppliances,
  () => televisions,
  () => cordlessVacuums,
  () => dishPlacer,
  () => smallKitchen,
  () => hoods,
  () => hobs,
];

/**
 * Returns a list rather than a subsystem or undefined, so that flatMap can drop a failure without
 * a second step. If the second of three features throws, the results [a], [] and [c] become [a,
 * c]. The members of `ground` don't pass through here: an error while they are read leaves this
 * module, and then there is no list at all. So an entry moved from `features` to `ground` loses
 * this protection, and one moved the other way may be absent while the app runs.
 */
function ifSound(feature: () => Subsystem): Subsystem[] {
  // Covers only the moment in which the subsystem is read. What its parts do later, such as a
  // `bring` called by the store's `register` or the loading of its late logic, happens long after
  // this block has ended, and errors there have to be handled where they arise.
  try {
    // The call has to stay inside the `try`, because reading the imported name is what evaluates
    // the module. If the array held the subsystems themselves instead of functions, they would be
    // read while the array is built, before ifSound is called, and one error would stop the whole
    // list.
    return [feature()];
  } catch (error) {
    // The app goes on without the feature, so this entry is the trace that tells why its screens
    // or slices are absent. The message can't name the subsystem, since its `name` would have to
    // be read from the very object that couldn't be had. The error is passed along whole, as its
    // own text and stack are what lead to the module.
    logger.error('A subsystem could not be registered', error);
    // An empty list adds no element. With undefined in its place, the list would have a hole that
    // breaks code reading `name` or `slices` of each subsystem, and throwing again would cost all
    // the other features too. There is no second attempt: `subsystems` is computed once, so a
    // feature that failed stays out until this module is evaluated anew.
    return [];
  }
}

/** Every subsystem, once. What each brings is told in its own register.ts. */
export const subsystems: readonly Subsystem[] = [...ground, ...features.flatMap(ifSound)];

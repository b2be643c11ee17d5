/*
 * Registers everything that refrigerators and freezers contribute to the app: state logic,
 * screens, dashboards, tutorials, menus, settings, notices, maintenance and home card lines. Each
 * part is given as a `load` function with a dynamic import, so this module stays small and the
 * code behind a part is fetched when something calls its loader. The `for` lists tie a
 * contribution to appliance families, and `brings` adds them to registries that belong to other
 * areas.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { firstSteps, walkthroughs } from '@/screens/content/tutorials/model/walkthroughs';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { noticeFinders } from '@/notifications/noticeFinders';
import { utilsSlice } from '@/services/state/utilsSlice';
import { menusFor } from '../../menus/model/applianceMenus';
import { dashboardBodies } from '../../model/dashboardBodies';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

/**
 * Both walkthrough screens come from this one module. It is a function, so the import doesn't
 * start when this file is read, and a repeated call gets the module that is already loaded.
 */
const tutorials = () => import('./walkthroughs/REFTutorial');

/**
 * The `menus` and `settings` modules export objects with the keys REF and FRE. A family added to
 * `menusFor` or `settingsFor` needs its key there as well.
 */
export const refrigerators: Subsystem = {
  name: 'refrigerators',
  subject: { activeAppliance: true },
  logic: {
    slices: ['refrigerator'],
    // Loaded with the removal of an appliance to delete its saved supermarkets.
    on: [appliancesSlice.actions.removeAppliance, utilsSlice.actions.retrieveWebcam],
    // Holds the logic behind the 'refrigerator' slice. An action that has to be handled before any
    // refrigerator screen is open belongs in the `on` list above.
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    [Screen.SetApplianceParameters]: {
      // `subject.params` names the route parameters and their types. Keep it in step with what
      // callers pass when they navigate here.
      load: async () => (await import('./zones/SetApplianceParametersScreen')).SetApplianceParametersScreen,
      subject: { params: { headerTitle: 'string', type: 'string', selectedZone: 'string' } },
    },
    REFModeSelection: { load: async () => (await import('./modes/REFModeSelectionScreen')).REFModeSelection },
    IceMakerTypes: { load: async () => (await import('./ice-maker/IceMakerTypesScreen')).IceMakerTypes },
    [Screen.IceMakerDetails]: {
      load: async () => (await import('./ice-maker/IceMakerDetailsScreen')).IceMakerDetails,
      subject: { params: { iceMakerData: 'object' } },
    },
    [Screen.RefStatistics]: { load: async () => (await import('./doors/RefStatisticsScreen')).RefStatisticsScreen },
    Webcam: { load: async () => (await import('./camera/WebcamScreen')).WebcamScreen },
    REFWalkthrough: { load: async () => (await tutorials()).REFWalkthrough },
    ChestFREWalkthrough: { load: async () => (await tutorials()).ChestFREWalkthrough },
    MyPersonalTemperature: {
      // Shown after consent; until then `myPersonalTemperatureTemp` leads to the privacy terms
      // instead.
      load: async () => (await import('./profiles/MyPersonalTemperatureScreen')).MyPersonalTemperature,
    },
    FamilyTypeScreen: { load: async () => (await import('./profiles/FamilyTypeScreen')).FamilyTypeScreen },
    PersonalProfileDetails: {
      // The profile travels as a whole object, whereas the assisted recipe screens below get just
      // an id.
      load: async () => (await import('./profiles/PersonalProfileDetailsScreen')).PersonalProfileDetails,
      subject: { params: { profileSelected: 'object' } },
    },
    AssistedRecipeDetail: {
      load: async () => (await import('./assisted/AssistedRecipeDetailScreen')).AssistedRecipeDetail,
      subject: { params: { id: 'string' } },
    },
    AssistedRecipesWalkthrough: {
      load: async () => (await import('./assisted/AssistedRecipesWalkthroughScreen')).AssistedRecipesWalkthrough,
      subject: { params: { id: 'string' } },
    },
  },
  brings: [
    dashboardBodies.with({
      for: ['FRE'],
      // Freezers and refrigerators have separate dashboards, although they share menus and
      // settings modules.
      load: async () => (await import('./freezer/FreezerDashboard')).FreezerDashboard,
    }),
    dashboardBodies.with({
      for: ['REF'],
      load: async () => (await import('./dashboard/RefrigeratorDashboard')).RefrigeratorDashboard,
    }),
    walkthroughs.with({
      ...firstSteps,
      for: ['REF'],
      route: 'REFWalkthrough',
      // Doesn't depend on the appliance, in contrast to the freezer's walkthrough below, which is
      // left out if there is a `seriesVersion`.
      atFirstOpening: () => 'REF_Walkthrough',
    }),
    walkthroughs.with({
      ...firstSteps,
      for: ['FRE'],
      route: 'ChestFREWalkthrough',
      // Chest freezers have no `seriesVersion`.
      atFirstOpening: ({ seriesVersion }) => (seriesVersion ? undefined : 'ChestFRE_Walkthrough'),
    }),
    ...menusFor(['REF', 'FRE'], async () => (await import('./refrigeratorMenus')).menus),
    ...settingsFor(['REF', 'FRE'], async () => (await import('./refrigeratorSettings')).settings),

    noticeFinders.with({
      for: ['REF', 'FRE', 'WC'],
      // Serves WC too, the one place here where a family other than REF and FRE is named.
      load: async () => (await import('./notices/CoolNotice')).CoolNotice,
    }),

    maintenanceSections.with({ for: ['REF', 'FRE'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['REF'], load: async () => (await import('./ActivityInfoREF')).ActivityInfoREF }),
    cardLines.with({ for: ['FRE'], load: async () => (await import('./ActivityInfoFRE')).ActivityInfoFRE }),
  ],
};

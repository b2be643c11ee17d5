/*
 * Describes the probe feature to the app as one Subsystem object: its state, its epics, what it
 * adds to other parts of the app, and its screens. The slice and the start epics are imported
 * statically and so come with this module, while the screens, menus, settings and logic sit behind
 * async functions whose dynamic imports run when they are called. The contributions under `brings`
 * read the probe state through probeSelectors or are keyed by 'SP'. A new screen needs a dynamic
 * import too, or its code is pulled in together with this module.
 */
import { signOutWarnings } from '@/account/profile/signOutWarnings';
import type { AppState } from '@/app/core/AppState';
import type { Subsystem } from '@/app/core/Subsystem';
import { outsideSources } from '@/appliances/state/outsideSources';
import { noticeFinders } from '@/notifications/noticeFinders';
import { noticeSlots } from '@/notifications/noticeSlots';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { configSlice } from '@/services/configuration/state/configSlice';
import { activeAccessory } from '../../../frame/model/activeAccessory';
import { menusFor } from '../../../menus/model/applianceMenus';
import { dashboardBodies } from '../../../model/dashboardBodies';
import { settingsFor } from '../../../settings/model/settingsOfFamilies';
import { applianceOf } from './model/applianceOf';
import { startEpics } from './startEpics';
import { accessoriesSlice, probeActions, probeSelectors } from './state/accessoriesSlice';

/** Contains only the id, so that components using it don't re-render with every reading. */
function getOpenProbe(state: AppState) {
  // With no active id the result is `undefined` rather than an object without an id, so callers
  // can test the result itself. The same function feeds activeAccessory and noticeSlots, so a
  // change here reaches both.
  const id = probeSelectors.getActiveProbeId(state);
  return id ? ({ id, applianceTypeName: 'SP' } as const) : undefined;
}

/** An open probe is also the active appliance. */
const subject = { activeAppliance: true } as const;
/**
 * Shared by the GroupItemsList and ProbeList routes, so both names open the same screen. As in the
 * other loaders, the named export is picked from the awaited module.
 */
const groupItemsList = { load: async () => (await import('./pairing/GroupItemsListScreen')).GroupItemsListScreen };

export const probe: Subsystem = {
  name: 'probe',
  // Loaded at the start, as the home shows probes among the appliances.
  slices: [accessoriesSlice],
  epics: startEpics,
  logic: {
    slices: [],
    on: [
      probeActions.retrieveCookingProbes,
      probeActions.watchProbes,
      probeActions.setProbeSettings,
      configSlice.actions.retrieveElectronicDeviceConfig,
    ],
    // The logic lists no slice of its own, as accessoriesSlice is already registered above and its
    // state has to exist before the selectors here read it.
    load: async () => (await import('./logic')).logic,
  },
  brings: [
    ...menusFor(['SP'], async () => (await import('./probeMenus')).menus),
    ...settingsFor(['SP'], async () => (await import('./settings/probeSettings')).settings),
    activeAccessory.with({ of: getOpenProbe }),
    noticeSlots.with({ getActiveProbe: getOpenProbe }),
    outsideSources.with({
      // Joins each paired probe with the status stored under its id and turns the pair into an
      // appliance. Two paired probes give two appliances, in the order of the selector, and no
      // paired probe gives an empty list.
      getAccessories: (state) =>
        probeSelectors
          .getPairedProbes(state)
          .map((paired) => applianceOf(paired, probeSelectors.getProbeStatusOf(state, paired.id))),
    }),
    signOutWarnings.with({
      // Due while at least one probe id is still awaited; once the list is empty, the warning no
      // longer applies.
      isDue: (state) => probeSelectors.getAwaitedIds(state).length > 0,
      title: 'PROBE.SIGN_OUT_TITLE',
      description: 'PROBE.SIGN_OUT',
    }),
    cardLines.with({ for: ['SP'], load: async () => (await import('./ActivityInfoSP')).ActivityInfoSP }),
    noticeFinders.with({ for: ['SP'], load: async () => (await import('./ProbeNotice')).ProbeNotice }),
    dashboardBodies.with({
      for: ['SP'],
      load: async () => (await import('./dashboard/ProbeDashboard')).ProbeDashboard,
    }),
  ],
  screens: {
    BleRadarAccessory: {
      load: async () => (await import('./pairing/BleRadarAccessoryScreen')).BleRadarAccessoryScreen,
    },
    BleRadarAccessoryNotFound: {
      load: async () => (await import('./pairing/BleRadarAccessoryNotFoundScreen')).BleRadarAccessoryNotFoundScreen,
    },
    SPWalkthrough: {
      // This route names the appliance id as a string param, in contrast to the routes below that
      // use the shared `subject`.
      load: async () => (await import('./pairing/SPWalkthroughScreen')).SPWalkthroughScreen,
      subject: { params: { activeApplianceId: 'string' } },
    },
    GroupItemsList: groupItemsList,
    ProbeList: groupItemsList,
    ProbeInfo: { load: async () => (await import('./settings/ProbeInfoScreen')).ProbeInfoScreen, subject },
    TemperatureScale: {
      load: async () => (await import('./settings/ProbeSettingsScreen')).ProbeSettingsScreen,
      subject,
    },
    TroubleshootingSP: { load: async () => (await import('./help/TroubleshootingSPScreen')).TroubleshootingSPScreen },

    SelectGoalTemperature: {
      load: async () => (await import('./cooking/SelectGoalTemperatureScreen')).SelectGoalTemperatureScreen,
      subject,
    },
    InsertProbe: {
      // Spreading `subject` builds a new object, so the params added here don't leak into the
      // other routes that share the constant.
      load: async () => (await import('./cooking/InsertProbeScreen')).InsertProbeScreen,
      subject: { ...subject, params: { plan: 'object' } },
    },
    ProbeTargetChange: {
      load: async () => (await import('./cooking/ProbeTargetChangeScreen')).ProbeTargetChangeScreen,
      subject: { ...subject, params: { targetTemperature: 'number' } },
    },
    ProbeGuidedSuggestedProgram: {
      load: async () => (await import('./cooking/ProbeGuidedSuggestedProgramScreen')).ProbeGuidedSuggestedProgramScreen,
      subject,
    },
    StandaloneProbeHistory: {
      load: async () => (await import('./reports/StandaloneProbeHistoryScreen')).StandaloneProbeHistoryScreen,
      subject,
    },
    ProbeCookingReport: {
      // The name and type of the param have to agree with what reportCard passes on navigation and
      // what the report screen reads from its route: a numeric startTimeStamp.
      load: async () => (await import('./reports/ProbeCookingReportScreen')).ProbeCookingReportScreen,
      subject: { ...subject, params: { startTimeStamp: 'number' } },
    },

    ProbeActivation: {
      // Three of the four params are functions, which have to be handed over in memory, since JSON
      // can't carry them.
      load: async () => (await import('./oven/ProbeActivationScreen')).ProbeActivationScreen,
      subject: {
        ...subject,
        params: {
          isProbeOn: 'boolean',
          setPressedSwitchProbe: 'function',
          setProgramDetailsIdSelectedProbe: 'function',
          setProbeTemp: 'function',
        },
      },
    },
    ProbeStatus: { load: async () => (await import('./oven/ProbeStatusScreen')).ProbeStatusScreen, subject },
    ProbeTroubleshooting: {
      load: async () => (await import('./oven/ProbeTroubleshootingScreen')).ProbeTroubleshootingScreen,
    },
    HowConnectProbe: { load: async () => (await import('./oven/HowConnectProbeScreen')).HowConnectProbeScreen },
    HobPairingProbe: {
      load: async () => (await import('./oven/HobPairingProbeScreen')).HobPairingProbeScreen,
      subject,
    },
  },
};

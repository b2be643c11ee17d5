import type { InverterPreset, RuleEngineRecord } from '@/services/model/records/scenarios';
import type { HolidayMode } from '@/services/model/records/schedules';
import { as, endpoints, type Body } from '@/services/model/endpoint';
import type { PinnedAppliance } from '@/services/model/records/PinnedAppliance';
import { leftOut } from '@/services/model/readBody';
import { maybe, recordOf, sift, something, withoutNulls, withoutAnyNulls } from '@/services/model/shape';
import type { Reminder } from '../favourites/model/Reminder';
import type { ApplianceMaintenance } from '../maintenance/model/ApplianceMaintenance';
import type { DisenrollmentRequest } from '../maintenance/model/DisenrollmentRequest';
import type { RunningTimer } from '@/services/model/records/recipeTimer';
import type { AssistedRecipeTimerRequest } from './AssistedRecipeTimerRequest';
import type { Appliance, LastActivity } from './Appliance';
import type { ApplianceCommands } from './ApplianceCommands';
import type { ApplianceGroupRecord } from './ApplianceGroupRecord';
import type { CommandHistory, ListedAppliance } from './ApplianceSnapshot';
import type { ProgramAdvice } from '@/services/model/records/programAdvice';
import type { CommandPayload } from './CommandPayload';
import { snapAndDryQuery, type SnapAndDryChoice } from './snapAndDryQuery';

type OfMac<More = {}> = { macAddress: string } & More;
type OfInverter<More = {}> = { inverterMacAddress: string; applianceMacAddress: string } & More;

export interface FavoriteCommand {
  id?: string;
  SK?: string;
  /** What the person calls it. Shown as plain text. */
  favouriteName?: string;
  command?: Partial<CommandPayload>;
  /** Comes with the favourite's detail; null if there is none. */
  reminder?: Reminder | null;
}

interface GuidedWashingModel {
  applianceType: string;
  series?: string;
  brand?: string;
  platform?: string;
}

/**
 * The number of minutes for which a cached response is used without a request. With 0 it's emitted first, followed by
 * the new one.
 */
const keptFor = (ttl: number) => ({ ttl, keepFirstInvalidated: true });

const isString = (value: unknown) => typeof value === 'string';

const listed = { macAddress: isString, applianceTypeName: isString };

type Home = Body<{ appliances: readonly ListedAppliance[] }>;

/** A program, or another command, in an appliance's dictionary. */
const definitions = maybe(recordOf(withoutNulls));
const command = { parameters: definitions, ancillaryParameters: definitions };
/** There may be no programs, but not because all of them are broken. */
const programs = (value: unknown) => {
  const sifted = sift(value, recordOf(command));
  return (something(sifted && sifted[0]) || !something(value)) && sifted;
};
const dictionary = { applianceModel: maybe({}), startProgram: maybe(programs), settings: maybe(recordOf(command)) };

/** The appliances service: records, models, commands, favourites, groups and what belongs to them. */
export const appliancesEndpoints = endpoints({
  appliancesList: {
    method: 'GET',
    path: 'appliance',
    answer: as<Home>(),
    holds: { payload: { appliances: withoutAnyNulls([listed]) } },
    // A list that's left out may be an empty one, but not before appliances that were stored.
    store: {
      replaces: ({ payload: { appliances } }: Home, { payload: known }: Home) =>
        appliances !== leftOut || known.appliances.length === 0,
    },
    timeout: 20_000,
    demo: 'delayed',
  },
  retrieveAppliance: {
    method: 'GET',
    path: 'retrieve-appliance/:macAddress',
    request: (macAddress: string) => ({ path: { macAddress } }),
    answer: as<Body<{ appliance?: ListedAppliance }>>(),
    holds: { payload: { appliance: maybe(withoutAnyNulls(listed)) } },
    store: keptFor(0),
    demo: 'empty',
  },
  appliancesOptions: {
    method: 'GET',
    path: 'appliance-options/:applianceType',
    request: (applianceType: string) => ({ path: { applianceType } }),
    answer: as<Body<{ options?: Record<string, string> } | undefined>>(),
    store: keptFor(5),
    demo: 'delayed',
  },
  retrieveApplianceModel: {
    method: 'GET',
    path: 'appliance-model',
    request: (params: OfMac<{ code?: string }>) => ({ params }),
    store: keptFor(5),
    demo: 'empty',
  },
  /** The appliance's command dictionary. */
  retrieveApplianceModelDictionary: {
    method: 'GET',
    path: 'retrieve-appliance-model-dictionary',
    request: (params: OfMac<{ code?: string }>) => ({ params }),
    answer: as<Body<ApplianceCommands | undefined>>(),
    holds: { payload: (payload) => something(payload) && sift(payload, dictionary) },
    store: keptFor(5),
    demo: 'delayed',
  },
  updateAppliance: {
    method: 'PATCH',
    path: 'update-appliance',
    request: (body: OfMac<Partial<Appliance>>) => ({ body }),
    demo: 'atOnce',
  },
  updateApplianceParameters: {
    method: 'PATCH',
    path: 'appliance/:macAddress/parameters',
    request: ({ macAddress, payload }: OfMac<{ payload: Partial<Appliance> }>) => ({
      path: { macAddress },
      body: payload,
    }),
    answer: as<Body<Partial<Appliance> | undefined>>(),
    demo: 'atOnce',
  },
  updateApplianceName: {
    method: 'PATCH',
    path: 'appliance/:macAddress/name',
    request: ({ macAddress, name }: OfMac<{ name: string }>) => ({ path: { macAddress }, body: { name } }),
    demo: 'atOnce',
  },
  retrievePinnedAppliances: {
    method: 'GET',
    path: 'pins',
    answer: as<Body<PinnedAppliance[]>>(),
    holds: { payload: [{}] },
    demo: 'atOnce',
  },
  updatePinnedAppliances: {
    method: 'PUT',
    path: 'pins',
    request: (body: readonly PinnedAppliance[]) => ({ body }),
    demo: 'atOnce',
  },
  /** Answers with the names as they now are. */
  renameAppliances: {
    method: 'PATCH',
    path: 'appliance-names',
    request: (body: OfMac<{ nickName: string }>[]) => ({ body }),
    answer: as<Body<OfMac<{ nickName: string }>[]>>(),
    demo: 'atOnce',
  },
  /** Removes an appliance from the account. One without a connection goes by its serial number. */
  disenrollAppliance: {
    method: 'DELETE',
    path: 'appliance/:id',
    request: ({ applianceMacAddress, serialNumber, enrollmentDate }: DisenrollmentRequest) => ({
      path: { id: applianceMacAddress || serialNumber },
      params: { serialNumber, enrollmentDate },
    }),
    drops: 'appliance',
    demo: 'atOnce',
  },

  sendCommand: {
    method: 'POST',
    path: 'send',
    request: (body: CommandPayload, fromNotification?: boolean) => ({
      body,
      params: fromNotification ? { fromNotification } : {},
    }),
    language: true,
    demo: 'atOnce',
  },
  sendCommandMultilevel: {
    method: 'POST',
    path: 'sendCommandMultilevel',
    request: (body: CommandPayload) => ({ body }),
    language: true,
    demo: 'atOnce',
  },
  sendGroupCommand: {
    method: 'POST',
    path: 'appliance-group/:groupId/send-commands',
    request: (body: { commands: CommandPayload[] }, groupId: string) => ({ path: { groupId }, body }),
    demo: 'atOnce',
  },
  startTimer: { method: 'POST', path: 'start-timer', request: (body: unknown) => ({ body }), demo: 'atOnce' },
  setRecipeTimer: {
    method: 'POST',
    path: 'recipe-timer',
    request: (body: AssistedRecipeTimerRequest) => ({ body }),
    demo: 'atOnce',
  },
  retrieveRecipeTimer: {
    method: 'GET',
    path: 'recipe-timer',
    request: (macAddress: string) => ({ params: { macAddress } }),
    answer: as<Body<{ timers?: RunningTimer } | undefined>>(),
    holds: { payload: maybe({ timers: maybe({ body: maybe({}) }) }) },
    demo: 'empty',
  },

  retrieveLastCommands: {
    method: 'GET',
    path: 'appliance/:macAddress/history',
    request: ({
      macAddress,
      showTolviTasteCommands,
    }: OfMac<{ applianceTypeName?: string; showTolviTasteCommands?: boolean }>) => ({
      path: { macAddress },
      params: showTolviTasteCommands ? { showTolviTasteCommands } : {},
    }),
    /** The history of a laundry centre comes in records by unit name. */
    answer: as<Body<{ history?: (CommandHistory | Record<string, CommandHistory[]>)[] }>>(),
    holds: { payload: { history: withoutAnyNulls([{}]) } },
    store: keptFor(0),
    demo: 'delayed',
  },
  retrieveLastCommandGroupAppliance: {
    method: 'GET',
    path: 'lastCommandsGroupAppliance/:groupId',
    request: (groupId: string) => ({ path: { groupId } }),
    holds: { payload: () => true },
    store: keptFor(0),
    demo: 'delayed',
  },
  retrieveLastActivity: {
    method: 'GET',
    path: 'retrieve-last-activity',
    request: (macAddress: string) => ({ params: { macAddress } }),
    answer: as<Body<LastActivity | undefined>>(),
    holds: { payload: maybe(withoutAnyNulls({})) },
    store: keptFor(5),
    demo: 'empty',
  },

  retrieveFavoriteCommands: {
    method: 'GET',
    path: 'appliance/:macAddress/favourite',
    request: ({ macAddress }: OfMac<{ applianceTypeName?: string }>) => ({ path: { macAddress } }),
    answer: as<Body<{ favourites?: FavoriteCommand[] } | ''>>(),
    holds: { payload: { favourites: withoutAnyNulls([{}]) } },
    store: keptFor(0),
    demo: 'delayed',
  },
  retrieveFavoriteDetail: {
    method: 'GET',
    path: 'appliance/:macAddress/favourite/:favouriteId',
    request: (path: OfMac<{ favouriteId: string }>) => ({ path }),
    answer: as<Body<FavoriteCommand>>(),
    demo: 'delayed',
  },
  createFavoriteCommand: {
    method: 'POST',
    path: 'appliance/:macAddress/favourite',
    request: ({ macAddress, data }: OfMac<{ data: FavoriteCommand }>) => ({ path: { macAddress }, body: data }),
    answer: as<Body<FavoriteCommand | undefined>>(),
    drops: 'appliance/:macAddress/favourite',
    demo: 'delayed',
  },
  deleteFavoriteCommand: {
    method: 'DELETE',
    path: 'appliance/:macAddress/favourite/:favouriteId',
    request: (path: OfMac<{ favouriteId: string }>) => ({ path }),
    drops: 'appliance/:macAddress/favourite',
    demo: 'atOnce',
  },

  retrieveGuidedWashingCluster: {
    method: 'GET',
    path: 'guided-washing/cluster-choices/:applianceType/',
    request: ({ applianceType, ...params }: GuidedWashingModel) => ({ path: { applianceType }, params: { ...params } }),
    holds: { payload: {} },
    store: keptFor(5),
    demo: 'delayed',
  },
  retrieveGuidedDryingCluster: {
    method: 'GET',
    path: 'guided-drying/cluster-choices',
    request: (model: GuidedWashingModel & { structure?: string; unit?: string }) => ({ params: { ...model } }),
    holds: { payload: {} },
    store: keptFor(0),
    demo: 'delayed',
  },
  retrieveGuidedWashingSuggestedProgram: {
    method: 'POST',
    path: 'guided-:kind/cycle',
    request: ({ data }: { data: Record<string, unknown> }, kind: string) => ({ path: { kind }, body: data }),
    answer: as<Body<ProgramAdvice>>(),
    demo: 'delayed',
  },
  retrieveSnapAndDryProgram: {
    method: 'GET',
    path: 'snap-and-dry/cycle',
    request: (choice: SnapAndDryChoice) => ({ params: snapAndDryQuery(choice) }),
    answer: as<ProgramAdvice | undefined>(),
    demo: 'delayed',
  },
  retrieveJollyCycleParams: {
    method: 'GET',
    path: 'jolly-cycle/categories',
    answer: as<Body<unknown>>(),
    demo: 'delayed',
  },
  retrieveSuggestedJollyCycleParams: {
    method: 'POST',
    path: 'jolly-cycle/suggestion',
    request: (body: { categories?: unknown[]; applianceType: string }) => ({ body }),
    answer: as<Body<ProgramAdvice>>(),
    demo: 'delayed',
  },

  retrieveApplianceMaintenance: {
    method: 'GET',
    path: 'maintenance-cycle',
    request: (params: OfMac<{ applianceType?: string; unit?: string }>) => ({ params }),
    answer: as<Body<ApplianceMaintenance>>(),
    store: {},
    demo: 'delayed',
  },
  resetCounterDW: {
    method: 'POST',
    path: 'reset-counter',
    request: (body: OfMac<{ counterType: 'sprayArmsCleaning' | 'filterCleaning' | 'drawerCleaning' }>) => ({ body }),
    demo: 'atOnce',
  },
  retrieveCookingReports: {
    method: 'GET',
    path: 'statistics/:applianceType',
    request: ({ applianceType, macAddress }: OfMac<{ applianceType: string }>) => ({
      path: { applianceType: applianceType.toLowerCase() },
      params: { macAddress },
    }),
    store: keptFor(10),
  },

  getApplianceGroup: {
    method: 'GET',
    path: 'appliance-group',
    answer: as<Body<{ groups?: ApplianceGroupRecord[] }>>(),
    holds: { payload: { groups: [{}] } },
    store: keptFor(0),
    demo: 'delayed',
  },
  createNewGroupOfAppliances: {
    method: 'POST',
    path: 'appliance-group',
    request: (body: { name: string; appliances: string[] }) => ({ body }),
    answer: as<Body<{ groups?: ApplianceGroupRecord[] }>>(),
    drops: 'appliance-group',
    demo: 'delayed',
  },
  editGroup: {
    method: 'PUT',
    path: 'appliance-group/:id',
    request: (body: { id: string; name: string; appliances: string[] }) => ({ path: { id: body.id }, body }),
    answer: as<Body<{ groups?: ApplianceGroupRecord[] }>>(),
    drops: 'appliance-group',
    demo: 'delayed',
  },
  deleteAppliancesGroup: {
    method: 'DELETE',
    path: 'appliance-group/:id',
    request: (id: string) => ({ path: { id } }),
    drops: 'appliance-group',
    demo: 'atOnce',
  },

  getHolidayMode: {
    method: 'GET',
    path: 'holiday-mode',
    request: (params: OfMac) => ({ params }),
    answer: as<Body<HolidayMode>>(),
    holds: { payload: {} },
    demo: 'empty',
  },
  setHolidayMode: {
    method: 'PUT',
    path: 'holiday-mode',
    request: (body: OfMac & HolidayMode) => ({ body }),
    demo: 'empty',
  },

  retrieveInverterPresets: {
    method: 'GET',
    path: 'inverter/:inverterMacAddress/presets',
    request: (path: { inverterMacAddress: string }) => ({ path }),
    answer: as<{ result?: InverterPreset[] }>(),
    holds: { result: [{}] },
    demo: 'delayed',
  },
  retrieveInverterAppliancePresets: {
    method: 'GET',
    path: 'inverter/:inverterMacAddress/presets/:applianceMacAddress',
    request: (path: OfInverter) => ({ path }),
    answer: as<{ result?: InverterPreset | null }>(),
    demo: 'empty',
  },
  upsertInverterAppliancePresets: {
    method: 'PUT',
    path: 'inverter/:inverterMacAddress/presets/:applianceMacAddress',
    request: ({ body, ...path }: OfInverter<{ body: InverterPreset }>) => ({ path, body }),
    demo: 'atOnce',
  },
  deleteInverterAppliancePresets: {
    method: 'DELETE',
    path: 'inverter/:inverterMacAddress/presets/:applianceMacAddress',
    request: (path: OfInverter) => ({ path }),
    demo: 'atOnce',
  },
  retrieveRulesEnginePresets: {
    method: 'GET',
    path: 'rules-engine/:inverterMacAddress/presets/:applianceMacAddress',
    request: (path: OfInverter) => ({ path }),
    answer: as<{ result?: RuleEngineRecord[] }>(),
    holds: { result: [withoutAnyNulls({})] },
    demo: 'delayed',
  },
  retrieveRuleEngineInverterPreset: {
    method: 'GET',
    path: 'rules-engine/:inverterMacAddress/user-preset/:applianceMacAddress',
    request: (path: OfInverter) => ({ path }),
    answer: as<{ result?: RuleEngineRecord | null }>(),
    demo: 'delayed',
  },
  upsertRuleEngineUserPreset: {
    method: 'PUT',
    path: 'rules-engine/:inverterMacAddress/user-preset/:applianceMacAddress',
    request: ({ body, ...path }: OfInverter<{ body: RuleEngineRecord }>) => ({ path, body }),
    demo: 'atOnce',
  },
  updateRuleEngineUserPreset: {
    method: 'PATCH',
    path: 'rules-engine/:inverterMacAddress/user-preset/:applianceMacAddress',
    request: ({ body, ...path }: OfInverter<{ body: RuleEngineRecord }>) => ({ path, body }),
    demo: 'atOnce',
  },
});

/*
 * Describes the requests of the appliances service as one table, in which an entry pairs a method
 * and path with the types of its arguments and answer. A call's arguments fill the `:name` places
 * of the path, the query or the body; an entry has its own `request` where they must be rearranged
 * for that. `holds` gives the shape that an answer has to have, built from the small shapes
 * declared before the table. Paths that several entries need are constants, so that a change and
 * the read it affects name the same resource.
 */
import type { InverterPreset, PresetAddress, PresetWrite, RuleEngineRecord } from '@/services/model/records/scenarios';
import type { HolidayMode } from '@/services/model/records/schedules';
import { endpoints, type Body } from '@/services/model/endpoint';
import type { PinnedAppliance } from '@/services/model/records/PinnedAppliance';
import { leftOut } from '@/services/model/readBody';
import {
  aList,
  anyPayload,
  aRecord,
  get,
  inDemo,
  keptFor,
  notInDemo,
  patch,
  post,
  put,
  remove,
  withData,
  type Done,
} from '@/services/model/rows';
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

/**
 * The empty default lets `OfMac` stand alone where the address is the whole argument, as for
 * `getHolidayMode`.
 */
type OfMac<More = {}> = { macAddress: string } & More;

/**
 * One type serves the rows of the list, the detail and the data for a new favourite. As these
 * carry different members, all are optional and readers have to check for them.
 */
export interface FavoriteCommand {
  id?: string;
  SK?: string;
  /** What the person calls it. Shown as plain text. */
  favouriteName?: string;
  /**
   * Partial, so code that sends a favourite again can't count on a complete payload here.
   */
  command?: Partial<CommandPayload>;
  /** Comes with the favourite's detail; null if there is none. */
  reminder?: Reminder | null;
}

/**
 * Only `applianceType` is required, as the washing path has a place for it. The drying call takes
 * the same model with two more optional members, and its path has no places.
 */
interface GuidedWashingModel {
  applianceType: string;
  series?: string;
  brand?: string;
  platform?: string;
}

/**
 * Looks at the type alone, so an empty string passes while null, undefined and numbers don't.
 */
const isString = (value: unknown) => typeof value === 'string';

/**
 * Shared by the list, where it describes each element, and by `retrieveAppliance`, where it
 * describes the single record, so both ask for the same two members.
 */
const listed = { macAddress: isString, applianceTypeName: isString };

/**
 * Named because `replaces` must annotate both of its arguments with the type that the list call
 * answers with.
 */
type Home = Body<{ appliances: readonly ListedAppliance[] }>;

/** A program, or another command, in an appliance's dictionary. */
const definitions = maybe(recordOf(withoutNulls));
/**
 * Either group of parameters may be missing. That suits `commandParameters`, which can build a
 * stop, pause or resume without any definitions.
 */
const command = { parameters: definitions, ancillaryParameters: definitions };
/** There may be no programs, but not because all of them are broken. */
const programs = (value: unknown) => {
  // `sifted` is either falsy or a list whose first item is what remains of the value. If the
  // answer had programs but none remain, the result is false, so the dictionary doesn't pass for
  // one without programs. If one of three is broken, the other two are enough; if there were none
  // to begin with, the sifted result goes through as it is.
  const sifted = sift(value, recordOf(command));
  return (something(sifted && sifted[0]) || !something(value)) && sifted;
};
/**
 * `startProgram` has its own check because losing all programs must be told apart from having
 * none. The other two members may simply be missing.
 */
const dictionary = { applianceModel: maybe({}), startProgram: maybe(programs), settings: maybe(recordOf(command)) };

/** In the demo the response comes from the client's demo file, without the usual delay. */
const atOnceInDemo = { demo: 'atOnce' } as const;
/**
 * Used by the two calls that send a single command; the group command goes without it.
 */
const inLanguage = { language: true } as const;
/** The member `body` is sent as the body, and the others fill the path. */
const withBody = { request: ({ body, ...path }: any) => ({ path, body }) };

/**
 * Used for reading the list, for creating and in `drops`, and as the beginning of the detail and
 * delete paths. Keeping it in one place keeps the dropped path equal to the one that's read.
 */
const FAVOURITES = 'appliance/:macAddress/favourite';
/**
 * `drops` names the path of the list, not of the single favourite, since creating or deleting one
 * changes what the list contains.
 */
const favouriteChange = { drops: FAVOURITES };
/**
 * Has to stay the same text as the path of `getApplianceGroup`, because creating, editing and
 * deleting a group all alter that answer.
 */
const groupChange = { drops: 'appliance-group' };
/**
 * Reading, writing and deleting share this address, which needs both the inverter and the
 * appliance. The list of an inverter's presets has a shorter path without the appliance.
 */
const INVERTER_PRESETS = 'inverter/:inverterMacAddress/presets/:applianceMacAddress';
/**
 * Holds a single record for an inverter and an appliance, whereas the similar path with `presets`
 * answers with a list of them.
 */
const USER_PRESET = 'rules-engine/:inverterMacAddress/user-preset/:applianceMacAddress';

/**
 * Creating and editing answer in the same form as reading. `groups` may be missing, so callers
 * need a fallback.
 */
type Groups = Body<{ groups?: ApplianceGroupRecord[] }>;

/** The appliances service: records, models, commands, favourites, groups and what belongs to them. */
export const appliancesEndpoints = endpoints({
  appliancesList: get<() => Home>('appliance', inDemo, {
    holds: { payload: { appliances: withoutAnyNulls([listed]) } },
    // A list that's left out may be an empty one, but not before appliances that were stored.
    store: {
      // The second argument is what was stored before. With two appliances stored, an answer
      // without a list gives false and the two remain; with none stored it gives true. A list that
      // did come replaces the stored one, even if it has fewer appliances.
      replaces: ({ payload: { appliances } }: Home, { payload: known }: Home) =>
        appliances !== leftOut || known.appliances.length === 0,
    },
    timeout: 20_000,
  }),
  retrieveAppliance: get<(macAddress: string) => Body<{ appliance?: ListedAppliance }>>(
    'retrieve-appliance/:macAddress',
    keptFor(0),
    notInDemo,
    { holds: { payload: { appliance: maybe(withoutAnyNulls(listed)) } } },
  ),
  appliancesOptions: get<(applianceType: string) => Body<{ options?: Record<string, string> } | undefined>>(
    'appliance-options/:applianceType',
    keptFor(5),
    inDemo,
  ),
  retrieveApplianceModel: get<(of: OfMac<{ code?: string }>) => Done>('appliance-model', keptFor(5), notInDemo),
  /** The appliance's command dictionary. */
  retrieveApplianceModelDictionary: get<(of: OfMac<{ code?: string }>) => Body<ApplianceCommands | undefined>>(
    'retrieve-appliance-model-dictionary',
    keptFor(5),
    inDemo,
    { holds: { payload: (payload) => something(payload) && sift(payload, dictionary) } },
  ),
  updateAppliance: patch<(appliance: OfMac<Partial<Appliance>>) => Done>('update-appliance', atOnceInDemo),
  updateApplianceParameters: patch<
    (of: OfMac<{ payload: Partial<Appliance> }>) => Body<Partial<Appliance> | undefined>
  >('appliance/:macAddress/parameters', atOnceInDemo, {
    // The changed members become the body themselves, without a `payload` around them, and the
    // address goes into the path only.
    request: ({ macAddress, payload }) => ({ path: { macAddress }, body: payload }),
  }),
  updateApplianceName: patch<(of: OfMac<{ name: string }>) => Done>('appliance/:macAddress/name', atOnceInDemo, {
    // Unlike the parameters above, the name stays wrapped in an object. The body is built anew so
    // that it doesn't repeat the address.
    request: ({ macAddress, name }) => ({ path: { macAddress }, body: { name } }),
  }),
  retrievePinnedAppliances: get<() => Body<PinnedAppliance[]>>('pins', aList, atOnceInDemo),
  updatePinnedAppliances: put<(pins: readonly PinnedAppliance[]) => Done>('pins', atOnceInDemo),
  /** Answers with the names as they now are. */
  renameAppliances: patch<(names: OfMac<{ nickName: string }>[]) => Body<OfMac<{ nickName: string }>[]>>(
    'appliance-names',
    atOnceInDemo,
  ),
  /** Removes an appliance from the account. One without a connection goes by its serial number. */
  disenrollAppliance: remove<(appliance: DisenrollmentRequest) => Done>('appliance/:id', atOnceInDemo, {
    // `||` rather than `??` lets an empty address fall back to the serial number too. With the
    // address '' and the serial number '123' the path becomes `appliance/123`. The serial number
    // is also sent as a parameter when the address is there.
    request: ({ applianceMacAddress, serialNumber, enrollmentDate }) => ({
      path: { id: applianceMacAddress || serialNumber },
      params: { serialNumber, enrollmentDate },
    }),
    drops: 'appliance',
  }),

  sendCommand: post<(command: CommandPayload, fromNotification?: boolean) => Done>('send', inLanguage, atOnceInDemo, {
    // The flag is left out entirely unless it's true, so false and undefined give the same
    // request. The command is the whole body.
    request: (body, fromNotification) => ({ body, params: fromNotification ? { fromNotification } : {} }),
  }),
  sendCommandMultilevel: post<(command: CommandPayload) => Done>('sendCommandMultilevel', inLanguage, atOnceInDemo),
  sendGroupCommand: post<(group: { commands: CommandPayload[] }, groupId: string) => Done>(
    'appliance-group/:groupId/send-commands',
    atOnceInDemo,
  ),
  startTimer: post<(timer: unknown) => Done>('start-timer', atOnceInDemo),
  setRecipeTimer: post<(timer: AssistedRecipeTimerRequest) => Done>('recipe-timer', atOnceInDemo),
  retrieveRecipeTimer: get<(macAddress: string) => Body<{ timers?: RunningTimer } | undefined>>(
    'recipe-timer',
    notInDemo,
    {
      // The path has no place for the address, so it goes into the query. The answer may lack its
      // payload, the timers or their `body`, and each of these has to be checked before use.
      request: (macAddress) => ({ params: { macAddress } }),
      holds: { payload: maybe({ timers: maybe({ body: maybe({}) }) }) },
    },
  ),

  /** The history of a laundry centre comes in records by unit name. */
  retrieveLastCommands: get<
    (
      of: OfMac<{ applianceTypeName?: string; showTolviTasteCommands?: boolean }>,
    ) => Body<{ history?: (CommandHistory | Record<string, CommandHistory[]>)[] }>
  >('appliance/:macAddress/history', keptFor(0), inDemo, {
    // `applianceTypeName` is accepted but not sent. The flag is added only when it's set. The
    // shape of a record stays open, as it may be one command or lists by unit name.
    request: ({ macAddress, showTolviTasteCommands }) => ({
      path: { macAddress },
      params: showTolviTasteCommands ? { showTolviTasteCommands } : {},
    }),
    holds: { payload: { history: withoutAnyNulls([{}]) } },
  }),
  retrieveLastCommandGroupAppliance: get<(groupId: string) => Done>(
    'lastCommandsGroupAppliance/:groupId',
    anyPayload,
    keptFor(0),
    inDemo,
  ),
  retrieveLastActivity: get<(macAddress: string) => Body<LastActivity | undefined>>(
    'retrieve-last-activity',
    keptFor(5),
    notInDemo,
    {
      // The argument is a bare string, so it needs a name here to become a query parameter.
      request: (macAddress) => ({ params: { macAddress } }),
      holds: { payload: maybe(withoutAnyNulls({})) },
    },
  ),

  retrieveFavoriteCommands: get<
    (of: OfMac<{ applianceTypeName?: string }>) => Body<{ favourites?: FavoriteCommand[] } | ''>
  >(FAVOURITES, keptFor(0), inDemo, {
    // Picks the address alone, so the `applianceTypeName` that callers may pass doesn't reach the
    // request.
    request: ({ macAddress }) => ({ path: { macAddress } }),
    holds: { payload: { favourites: withoutAnyNulls([{}]) } },
  }),
  retrieveFavoriteDetail: get<(of: OfMac<{ favouriteId: string }>) => Body<FavoriteCommand>>(
    `${FAVOURITES}/:favouriteId`,
    inDemo,
  ),
  createFavoriteCommand: post<(of: OfMac<{ data: FavoriteCommand }>) => Body<FavoriteCommand | undefined>>(
    FAVOURITES,
    favouriteChange,
    inDemo,
    withData,
  ),
  deleteFavoriteCommand: remove<(of: OfMac<{ favouriteId: string }>) => Done>(
    `${FAVOURITES}/:favouriteId`,
    favouriteChange,
    atOnceInDemo,
  ),

  retrieveGuidedWashingCluster: get<(model: GuidedWashingModel) => Done>(
    'guided-washing/cluster-choices/:applianceType/',
    aRecord,
    keptFor(5),
    inDemo,
  ),
  retrieveGuidedDryingCluster: get<(model: GuidedWashingModel & { structure?: string; unit?: string }) => Done>(
    'guided-drying/cluster-choices',
    aRecord,
    keptFor(0),
    inDemo,
  ),
  retrieveGuidedWashingSuggestedProgram: post<
    (of: { data: Record<string, unknown> }, kind: string) => Body<ProgramAdvice>
  >('guided-:kind/cycle', inDemo, { request: ({ data }, kind) => ({ path: { kind }, body: data }) }),
  retrieveSnapAndDryProgram: get<(choice: SnapAndDryChoice) => ProgramAdvice | undefined>(
    'snap-and-dry/cycle',
    inDemo,
    { request: (choice) => ({ params: snapAndDryQuery(choice) }) },
  ),
  retrieveJollyCycleParams: get<() => Body<unknown>>('jolly-cycle/categories', inDemo),
  retrieveSuggestedJollyCycleParams: post<
    (of: { categories?: unknown[]; applianceType: string }) => Body<ProgramAdvice>
  >('jolly-cycle/suggestion', inDemo),

  retrieveApplianceMaintenance: get<
    (of: OfMac<{ applianceType?: string; unit?: string }>) => Body<ApplianceMaintenance>
  >('maintenance-cycle', { store: {} }, inDemo),
  resetCounterDW: post<(of: OfMac<{ counterType: 'sprayArmsCleaning' | 'filterCleaning' | 'drawerCleaning' }>) => Done>(
    'reset-counter',
    atOnceInDemo,
  ),
  retrieveCookingReports: get<(of: OfMac<{ applianceType: string }>) => Done>(
    'statistics/:applianceType',
    keptFor(10),
    {
      // The path takes the type in lower case, so 'OV' asks for `statistics/ov`. The type has to
      // be given, as `toLowerCase` would throw on undefined.
      request: ({ applianceType, macAddress }) => ({
        path: { applianceType: applianceType.toLowerCase() },
        params: { macAddress },
      }),
    },
  ),

  getApplianceGroup: get<() => Groups>('appliance-group', { holds: { payload: { groups: [{}] } } }, keptFor(0), inDemo),
  createNewGroupOfAppliances: post<(group: { name: string; appliances: string[] }) => Groups>(
    'appliance-group',
    groupChange,
    inDemo,
  ),
  editGroup: put<(group: { id: string; name: string; appliances: string[] }) => Groups>(
    'appliance-group/:id',
    groupChange,
    inDemo,
    { request: (body) => ({ path: { id: body.id }, body }) },
  ),
  deleteAppliancesGroup: remove<(id: string) => Done>('appliance-group/:id', groupChange, atOnceInDemo),

  getHolidayMode: get<(of: OfMac) => Body<HolidayMode>>('holiday-mode', aRecord, notInDemo),
  setHolidayMode: put<(holiday: OfMac & HolidayMode) => Done>('holiday-mode', notInDemo),

  retrieveInverterPresets: get<(of: { inverterMacAddress: string }) => { result?: InverterPreset[] }>(
    'inverter/:inverterMacAddress/presets',
    inDemo,
    { holds: { result: [{}] } },
  ),
  retrieveInverterAppliancePresets: get<(of: PresetAddress) => { result?: InverterPreset | null }>(
    INVERTER_PRESETS,
    notInDemo,
  ),
  upsertInverterAppliancePresets: put<(of: PresetWrite<InverterPreset>) => Done>(
    INVERTER_PRESETS,
    atOnceInDemo,
    withBody,
  ),
  deleteInverterAppliancePresets: remove<(of: PresetAddress) => Done>(INVERTER_PRESETS, atOnceInDemo),
  retrieveRulesEnginePresets: get<(of: PresetAddress) => { result?: RuleEngineRecord[] }>(
    'rules-engine/:inverterMacAddress/presets/:applianceMacAddress',
    inDemo,
    { holds: { result: [withoutAnyNulls({})] } },
  ),
  retrieveRuleEngineInverterPreset: get<(of: PresetAddress) => { result?: RuleEngineRecord | null }>(
    USER_PRESET,
    inDemo,
  ),
  upsertRuleEngineUserPreset: put<(of: PresetWrite<RuleEngineRecord>) => Done>(USER_PRESET, atOnceInDemo, withBody),
  updateRuleEngineUserPreset: patch<(of: PresetWrite<RuleEngineRecord>) => Done>(USER_PRESET, atOnceInDemo, withBody),
});

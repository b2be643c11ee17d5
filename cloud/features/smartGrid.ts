/*
 * Links energy providers, stores smart grid plans, and keeps the inverter's scenarios and rules,
 * all in the person's records. Options are validated when they switch a plan on, and scenarios
 * when they are written. What a rule is doing now isn't stored: it is worked out from the
 * appliance's state and latest command at each read. A new home with providers gets sample rules
 * and scenarios, and a scenario is switched off once its command has been executed.
 */
import { firstScenarios, waitingRule } from '@/appliances/demo/demoScenarios';
import { appliancesEndpoints } from '@/appliances/model/appliancesEndpoints';
import { isOnce } from '@/scheduling/model/frequency';
import { smartgridDemoAnswers } from '@/services/clients/SmartgridDemoAnswers';
import { isProvider, ToggleFeature } from '@/services/configuration/model/configEnums';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import type { InverterPreset, RuleEngineRecord } from '@/services/model/records/scenarios';
import { isRecord } from '@/services/model/shape';
import { smartgridEndpoints } from '@/services/model/smartgridEndpoints';
import { serve } from '../api/Client';
import type { Call, Handlers } from '../api/Handlers';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Cloud } from '../Cloud';
import { SCENARIO } from '../energy/energyPlansOf';
import { isHeater, isStoringHeat } from '../energy/heaterRules';
import {
  categoryOf,
  link,
  OPTIONS,
  optionsAddress,
  PRESETS,
  presetsOf,
  PROVIDERS,
  providersOf,
  RULES,
  rulesOf,
} from '../energy/keptEnergy';
import type { Feature } from '../Feature';
import { Refusal } from '../http/Refusal';
import { minuteOf } from '../schedules/Plan';

const refuse = (message: string, status = 400) => new Refusal(status, { message });

function knownProvider({ path: { providerName = '' } }: Call) {
  // A name without a category counts as unknown, so nothing can be linked or queried under it.
  if (!categoryOf(providerName)) throw refuse('No such provider', 404);
  return providerName;
}

function checkPlan({ person }: Call, { provider, scheduledCommand: command }: SmartGridOptions) {
  if (!providersOf(person).some(({ name }) => isProvider(provider, name)))
    throw refuse('This provider isn’t linked', 409);
  if (!command) throw refuse('A plan needs a command');
  // False as well when a time can't be read, since a comparison with NaN fails. Equal start and
  // end pass. A repeating plan is let through without this window.
  const hasWindow = minuteOf(command.dateISOstart) <= minuteOf(command.dateISOend);
  if (isOnce(command.frequency) && !hasWindow) throw refuse('A single run needs its hours');
}

const membersOfCommand =
  'timezone timezoneOffset dateISOstart dateISOend groupId isActive frequency days setUpStart'.split(' ');

const providerHandlers: Handlers<typeof smartgridEndpoints> = {
  retrieveSmartSolar: ({ person }) => ({
    payload: { count: providersOf(person).length, providers: providersOf(person) },
  }),
  retrieveEnergyProviderLinkLogin: ({ headers }) => ({ result: { link: `http://${headers.host}/crm/provider` } }),
  retrieveEnergyProviderUserContracts: (call) => ({
    result: { data: [{ id: `${knownProvider(call)}-1`, name: 'Home' }] },
  }),
  saveLinkedEnergyProvider: (call) => ({ payload: link(call.person, knownProvider(call)) }),
  unlinkEnergyProvider({ person }) {
    // The options go along with the providers, because a stored plan would otherwise name a
    // provider that is no longer linked.
    for (const address of [PROVIDERS, OPTIONS]) person.records.remove(address);
    return { payload: {} };
  },

  retrieveSmartGridOptions({ person, path: { macAddress = '' }, query: { provider } }) {
    // Serves both as the key for the address and as the answer when nothing is stored, so an
    // appliance without a plan reads as disabled.
    const none = { macAddress, provider, toggleFeature: ToggleFeature.DISABLE };
    return { payload: (person.records.read(optionsAddress(none)) as SmartGridOptions | undefined) ?? none };
  },
  // Nothing to store: the app sends the command again with the options that follow.
  setScheduleCommand({ body: { applianceType, payload } }) {
    // A plan for the type HW has to bring `command` as well.
    const names = applianceType === 'HW' ? [...membersOfCommand, 'command'] : membersOfCommand;
    // Just undefined counts as missing; null, false and an empty string pass. A payload that isn't
    // an object lacks every name, so the message lists them all.
    const missing = names.filter((name) => !isRecord(payload) || payload[name] === undefined);
    if (missing.length > 0) throw refuse(`A plan’s command needs ${missing.join(', ')}`);
    return { payload: {} };
  },
  setScheduleCommandOptions(call) {
    const { person, body } = call;
    // Switching a plan off needs no checks. Switching it on checks the body alone and not the
    // merged record, so the request must carry its command even if one is already stored.
    if (body.toggleFeature === ToggleFeature.ENABLE) checkPlan(call, body);
    return { payload: person.records.merge(optionsAddress(body), body) };
  },
};

const isByScenario = (appliance: HomeAppliance) => appliance.history[0]?.command?.attributes?.channel === SCENARIO;

function inverterHandlers({ homes }: Cloud): Handlers<typeof appliancesEndpoints> {
  // Searches the person's own homes, so an appliance of somebody else is simply not found.
  const applianceOf = ({ person, path }: Call) =>
    homes.of(person).find(({ macAddress }) => macAddress === path.applianceMacAddress);

  function ruleOf(call: Call): RuleEngineRecord | undefined {
    const appliance = applianceOf(call);
    const rule = rulesOf(call.person).find(({ macAddress }) => macAddress === appliance?.macAddress);
    if (!rule || !appliance) return undefined;
    // The appliance must be on and its first history entry must come from a scenario. A program
    // started in another way therefore leaves the rule on standby.
    const isRunning = isByScenario(appliance) && appliance.status.onOffStatus === '1';
    const running = isHeater(rule.applianceType)
      ? isStoringHeat(appliance) && 'Ravenlo'
      : isRunning && rule.command?.programName;
    // An inactive rule reads 'Off' whatever the appliance does. For an active one, `||` turns
    // false, undefined or an empty program name into 'Standby'. `macAddress` is set to undefined
    // so that it drops out of the JSON.
    return { ...rule, macAddress: undefined, runningScenario: rule.isActive ? running || 'Standby' : 'Off' };
  }
  /** Writes merge, so that `isActive` alone keeps the rest. */
  function writeRule(call: Call) {
    const macAddress = applianceOf(call)?.macAddress;
    if (!macAddress) throw refuse('No such appliance', 404);
    // The keys follow the body, so that a body can't file the rule under another appliance.
    // `ruleOf` finds it again by this `macAddress`.
    const rule = { ...call.body, PK: macAddress, SK: macAddress, macAddress };
    return { payload: call.person.records.merge(`${RULES}/${macAddress}`, rule) };
  }

  return {
    retrieveInverterPresets: ({ person }) => ({ result: presetsOf(person) }),
    retrieveInverterAppliancePresets: ({ person, path }) => ({
      result: presetsOf(person).find(({ command }) => command?.macAddress === path.applianceMacAddress) ?? null,
    }),
    upsertInverterAppliancePresets({ person, path, body }) {
      const { timeSlot } = body as InverterPreset;
      // The slot's date and start are joined and read as UTC. Without a slot the text becomes
      // 'undefinedTundefinedZ', which gives NaN and is refused. Since the body itself is checked,
      // even a partial change has to repeat the slot.
      if (Number.isNaN(minuteOf(`${timeSlot?.date}T${timeSlot?.start}Z`))) throw refuse('A scenario needs its slot');
      return { payload: person.records.merge(`${PRESETS}/${path.applianceMacAddress}`, body) };
    },
    deleteInverterAppliancePresets: ({ person, path }) => ({
      payload: person.records.remove(`${PRESETS}/${path.applianceMacAddress}`),
    }),
    // The same rule as a list of one, or an empty list if there is none; the next handler answers
    // null instead.
    retrieveRulesEnginePresets: (call) => ({ result: [ruleOf(call)].filter((rule) => rule !== undefined) }),
    retrieveRuleEngineInverterPreset: (call) => ({ result: ruleOf(call) ?? null }),
    upsertRuleEngineUserPreset: writeRule,
    updateRuleEngineUserPreset: writeRule,
  };
}

export const feature: Feature = (cloud) => ({
  clients: [
    serve('smartgrid', smartgridEndpoints, providerHandlers, smartgridDemoAnswers),
    serve('commands', appliancesEndpoints, inverterHandlers(cloud)),
  ],
  furnishHome({ person, energyProviders = [] }, appliances) {
    for (const name of energyProviders) link(person, name);
    const macOf = (type: string) => appliances.find(({ record }) => record.applianceTypeName === type)?.macAddress;
    const [washer, dishwasher, heater] = ['WD', 'DW', 'HW'].map(macOf);
    // Homes without a provider get neither rule nor scenarios. With one, the rule needs just the
    // heater, while the scenarios need both washer and dishwasher.
    if (energyProviders.length === 0) return;
    if (heater) person.records.replace(`${RULES}/${heater}`, waitingRule(heater));
    if (!washer || !dishwasher) return;
    // In minutes and positive west of UTC, taken from the time zone of the machine that runs this.
    const timezoneOffset = new Date().getTimezoneOffset();
    // All are in the past: otherwise they would start when a test of another account moves the clock.
    for (const preset of firstScenarios(washer, dishwasher, -2))
      person.records.replace(`${PRESETS}/${preset.command?.macAddress}`, { ...preset, timezoneOffset });
  },
  listens: {
    commandExecuted(appliance) {
      const address = `${PRESETS}/${appliance.macAddress}`;
      // Everybody with access to the appliance may hold a scenario for it. The read comes first so
      // that the merge doesn't write a fragment for a person without one.
      for (const { records } of cloud.homes.peopleOf(appliance))
        if (isByScenario(appliance) && records.read(address)) records.merge(address, { isActive: false });
    },
  },
});

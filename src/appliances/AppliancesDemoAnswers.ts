/*
 * Answers the appliances endpoints from demo data in memory, so that no request has to go out.
 * Most answers are built anew at each call and wrapped in a payload or a result, as the endpoint
 * has it. Where a request names a MAC address, the appliance is often looked up first, and an
 * unknown address gets an empty answer instead of an error. Favourites are read, added and removed
 * through one shared collection, while renaming and parameter changes are merely echoed.
 */
import { translate } from '@/app/core/translate';
import { asRecognised, LATELY_RECOGNISED } from '@/services/clients/camera/cavity';
import type { DemoAnswers } from '@/services/model/endpoint';
import { commandsOf } from './catalogue/commandsOf';
import { washerDryers } from './catalogue/families/washers';
import { demoAppliances } from './demo/demoAppliances';
import { historyOf } from './demo/demoCommands';
import { demoFavourites } from './demo/demoFavourites';
import { demoGroup, editedGroup } from './demo/demoGroups';
import { demoPins } from './demo/demoPins';
import { firstScenarios, waitingRule } from './demo/demoScenarios';
import { demoStarts } from './demo/demoStarts';
import { getDemoMockObject } from './demo/getDemoMockObject';
import { adviseProgram, adviseSnapAndDry, adviseStarCycle, fabricNames } from './demo/programAdvice';
import { unitOfProgram, type LaundryUnit } from './model/laundryUnits';
import { snapAndDryQuery } from './model/snapAndDryQuery';
import { listDemoAppliances } from './demo/listDemoAppliances';
import type { CommandHistory } from './model/ApplianceSnapshot';
import type { appliancesEndpoints } from './model/appliancesEndpoints';

/**
 * Gives undefined for an address that isn't in the demo, so a caller has to settle what it answers
 * then.
 */
const find = (macAddress: string) => demoAppliances.find((appliance) => appliance.macAddress === macAddress);

/**
 * Takes the first appliance of a type in list order, so the order of the demo's list decides which
 * one the scenarios speak of.
 */
const firstOf = (type: string) =>
  demoAppliances.find(({ model }) => model.record.applianceTypeName === type)?.macAddress ?? '';
/** The sun shines on the demo's panels, so its water heater needn't wait for energy to spare. */
const ruleOf = (macAddress: string) =>
  macAddress === firstOf('HW') ? { ...waitingRule(macAddress), runningScenario: 'Ravenlo' } : null;

/**
 * Gives a whole number from 100 up to 10,099. Two calls may by chance give the same one.
 */
const randomId = () => 100 + Math.floor(Math.random() * 10_000);

/** What the appliances service answers in the demo. */
export const appliancesDemoAnswers: DemoAnswers<typeof appliancesEndpoints> = {
  appliancesList: () => ({ payload: { appliances: listDemoAppliances() } }),
  // Washer-dryers alone have options here. Another type gets undefined in place of the whole
  // answer, not an empty payload.
  appliancesOptions: (type) => (type === 'WD' ? { payload: { options: washerDryers.kormelPro.options } } : undefined),
  retrieveApplianceModelDictionary({ macAddress }) {
    const appliance = find(macAddress);
    // A new id each time, so that a dictionary that was cached in an earlier demo is never taken for the current one.
    return { payload: appliance && { ...commandsOf(appliance.model), dictionaryId: randomId() } };
  },

  retrieveLastCommands({ macAddress, showTolviTasteCommands }) {
    const appliance = find(macAddress);
    if (!appliance) return { payload: { history: [] } };
    // Pairs by place: the first start in the history gets the first recognition, the second start
    // the second. Starts beyond the end of the recognitions are passed on with undefined.
    if (showTolviTasteCommands)
      return {
        payload: { history: historyOf(appliance).map((start, turn) => asRecognised(start, LATELY_RECOGNISED[turn])) },
      };
    const started = demoStarts.at(macAddress);
    // Other types get one flat list, with the entries of demoStarts ahead of the prepared history.
    if (appliance.model.record.applianceTypeName !== 'LC')
      return { payload: { history: [...started, ...historyOf(appliance)] } };
    // Makes a record with the unit as its one key. A start is kept if its program belongs to that
    // unit, and a start without a program name is judged by an empty name. The prepared history is
    // asked for by prefix instead.
    const ofUnit = (unit: LaundryUnit, prefix: string): Record<string, CommandHistory[]> => ({
      [unit]: [
        ...started.filter(({ command }) => unitOfProgram(command?.programName ?? '') === unit),
        ...historyOf(appliance, prefix),
      ],
    });
    // An LC appliance holds two units, so its history is a list of two records and not of
    // commands: first the one under WM, then the one under TD.
    return { payload: { history: [ofUnit('WM', 'PROGRAMS.WM_'), ofUnit('TD', 'PROGRAMS.TD')] } };
  },
  // The first member's history stands for the whole group. That member has to be among the demo's
  // appliances, as nothing here catches a failed lookup.
  retrieveLastCommandGroupAppliance: () => ({ payload: { history: historyOf(find(demoGroup.appliances[0]!)!) } }),

  // The list is spread into a new array, so adding to the stored favourites later doesn't change
  // an answer that was already given. For an unknown address the payload isn't an object, so it
  // has no favourites to read.
  retrieveFavoriteCommands: ({ macAddress }) => ({
    payload: find(macAddress) ? { favourites: [...demoFavourites.at(macAddress)] } : '',
  }),
  retrieveFavoriteDetail: ({ macAddress, favouriteId }) => ({
    payload: demoFavourites.find(macAddress, favouriteId)!,
  }),
  createFavoriteCommand: ({ macAddress, data }) => ({ payload: demoFavourites.add(macAddress, data) }),
  // Answers with the id that was asked for, not with the favourite or with those that remain.
  deleteFavoriteCommand({ macAddress, favouriteId }) {
    demoFavourites.remove(macAddress, favouriteId);
    return { payload: favouriteId };
  },

  retrieveGuidedWashingCluster: ({ applianceType }) => getDemoMockObject('GUIDED_WASHING_CLUSTER', applianceType),
  retrieveGuidedDryingCluster: () => getDemoMockObject('GUIDED_DRYING_CLUSTER', 'TD'),
  retrieveGuidedWashingSuggestedProgram: ({ data }, kind) => ({ payload: adviseProgram(data, kind) }),
  retrieveSnapAndDryProgram: (choice) => adviseSnapAndDry(snapAndDryQuery(choice)),
  retrieveJollyCycleParams: () => ({ payload: fabricNames }),
  retrieveSuggestedJollyCycleParams: ({ categories }) => ({ payload: adviseStarCycle(categories) }),

  retrieveApplianceMaintenance() {
    // The numbers belong together: 45 of 90 remain, which is 50 percent. Drum and filter share
    // this one object, so a change to either would show in both.
    const cleaning = { count: 0, percentage: 50, remaining: 45, tot: 90 };
    return { payload: { drumCleaning: cleaning, filterCleaning: cleaning, lastCheckup: null, resultCode: '0' } };
  },

  // The demo group holds a translation key as its name. It's translated in a copy at each request,
  // which leaves the key in place for the next one.
  getApplianceGroup: () => ({ payload: { groups: [{ ...demoGroup, name: translate(demoGroup.name) }] } }),
  // Creating answers just as editing does: one group, made from the name alone. Which members were
  // chosen has no influence.
  createNewGroupOfAppliances: ({ name }) => ({ payload: { groups: [editedGroup(name)] } }),
  editGroup: ({ name }) => ({ payload: { groups: [editedGroup(name)] } }),

  // The washing is still to come; the dishwasher has already run.
  retrieveInverterPresets: () => ({
    result: firstScenarios(firstOf('WD'), firstOf('DW')).map((scenario, place) => ({
      ...scenario,
      isActive: place === 0,
    })),
  }),
  // A rule becomes a list of one. Without a rule, null is replaced by an empty list, which flat()
  // dissolves, so the result is empty and doesn't hold a null.
  retrieveRulesEnginePresets: ({ applianceMacAddress }) => ({ result: [ruleOf(applianceMacAddress) ?? []].flat() }),
  // The same rule as above, but single: here null itself says that there is none.
  retrieveRuleEngineInverterPreset: ({ applianceMacAddress }) => ({ result: ruleOf(applianceMacAddress) }),

  // Gives the new name back without storing it here.
  updateApplianceName: ({ name }) => ({ payload: name }),
  retrievePinnedAppliances: () => ({ payload: demoPins }),
  renameAppliances: (names) => ({ payload: names }),
  updateApplianceParameters: ({ payload }) => ({ payload }),
};

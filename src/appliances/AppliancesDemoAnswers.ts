import { translate } from '@/app/core/translate';
import { watchSession } from '@/app/core/untilSessionEnds';
import { asRecognised, LATELY_RECOGNISED } from '@/services/clients/camera/cavity';
import type { DemoAnswers } from '@/services/model/endpoint';
import { commandsOf } from './catalogue/commandsOf';
import { washerDryers } from './catalogue/families/washers';
import { demoAppliances } from './demo/demoAppliances';
import { favouritesOf, historyOf } from './demo/demoCommands';
import { demoGroup, editedGroup } from './demo/demoGroups';
import { demoPins } from './demo/demoPins';
import { firstScenarios, waitingRule } from './demo/demoScenarios';
import { getDemoMockObject } from './demo/getDemoMockObject';
import { adviseProgram, adviseSnapAndDry, adviseStarCycle, fabricNames } from './demo/programAdvice';
import { snapAndDryQuery } from './model/snapAndDryQuery';
import { listDemoAppliances } from './demo/listDemoAppliances';
import type { CommandHistory } from './model/ApplianceSnapshot';
import type { appliancesEndpoints, FavoriteCommand } from './model/appliancesEndpoints';

const find = (macAddress: string) => demoAppliances.find((appliance) => appliance.macAddress === macAddress);

const firstOf = (type: string) =>
  demoAppliances.find(({ model }) => model.record.applianceTypeName === type)?.macAddress ?? '';
/** The sun shines on the demo's panels, so its water heater needn't wait for energy to spare. */
const ruleOf = (macAddress: string) =>
  macAddress === firstOf('HW') ? { ...waitingRule(macAddress), runningScenario: 'Ravenlo' } : null;

const openFavourites = () => ({ byMac: new Map<string, readonly FavoriteCommand[]>(), isCurrent: watchSession() });
let opened: ReturnType<typeof openFavourites> | undefined;

/** Reset for each session of the demo; the person's changes are kept until then. */
function favourites() {
  if (!opened?.isCurrent()) opened = openFavourites();
  return opened.byMac;
}

function favouritesAt(macAddress: string): readonly FavoriteCommand[] {
  const appliance = find(macAddress);
  return favourites().get(macAddress) ?? (appliance ? favouritesOf(appliance) : []);
}

const isNamed = (favouriteId: string) => (favourite: FavoriteCommand) =>
  favourite.id === favouriteId || favourite.SK === favouriteId;

const randomId = () => 100 + Math.floor(Math.random() * 10_000);

/** What the appliances service answers in the demo. */
export const appliancesDemoAnswers: DemoAnswers<typeof appliancesEndpoints> = {
  appliancesList: () => ({ payload: { appliances: listDemoAppliances() } }),
  appliancesOptions: (type) => (type === 'WD' ? { payload: { options: washerDryers.kormelPro.options } } : undefined),
  retrieveApplianceModelDictionary({ macAddress }) {
    const appliance = find(macAddress);
    // A new id each time, so that a dictionary that was cached in an earlier demo is never taken for the current one.
    return { payload: appliance && { ...commandsOf(appliance.model), dictionaryId: randomId() } };
  },

  retrieveLastCommands({ macAddress, showTolviTasteCommands }) {
    const appliance = find(macAddress);
    if (!appliance) return { payload: { history: [] } };
    if (showTolviTasteCommands)
      return {
        payload: { history: historyOf(appliance).map((start, turn) => asRecognised(start, LATELY_RECOGNISED[turn])) },
      };
    const isCentre = appliance.model.record.applianceTypeName === 'LC';
    const byUnit = (): Record<string, CommandHistory[]>[] => [
      { WM: historyOf(appliance, 'PROGRAMS.WM_') },
      { TD: historyOf(appliance, 'PROGRAMS.TD') },
    ];
    return { payload: { history: isCentre ? byUnit() : historyOf(appliance) } };
  },
  retrieveLastCommandGroupAppliance: () => ({ payload: { history: historyOf(find(demoGroup.appliances[0]!)!) } }),

  retrieveFavoriteCommands: ({ macAddress }) => ({
    payload: find(macAddress) ? { favourites: [...favouritesAt(macAddress)] } : '',
  }),
  retrieveFavoriteDetail: ({ macAddress, favouriteId }) => ({
    payload: favouritesAt(macAddress).find(isNamed(favouriteId))!,
  }),
  createFavoriteCommand({ macAddress, data }) {
    const favourite = { id: `demo-${Date.now()}`, ...data };
    favourites().set(macAddress, [...favouritesAt(macAddress), favourite]);
    return { payload: favourite };
  },
  deleteFavoriteCommand({ macAddress, favouriteId }) {
    const isGone = isNamed(favouriteId);
    favourites().set(
      macAddress,
      favouritesAt(macAddress).filter((favourite) => !isGone(favourite)),
    );
    return { payload: favouriteId };
  },

  retrieveGuidedWashingCluster: ({ applianceType }) => getDemoMockObject('GUIDED_WASHING_CLUSTER', applianceType),
  retrieveGuidedDryingCluster: () => getDemoMockObject('GUIDED_DRYING_CLUSTER', 'TD'),
  retrieveGuidedWashingSuggestedProgram: ({ data }, kind) => ({ payload: adviseProgram(data, kind) }),
  retrieveSnapAndDryProgram: (choice) => adviseSnapAndDry(snapAndDryQuery(choice)),
  retrieveJollyCycleParams: () => ({ payload: fabricNames }),
  retrieveSuggestedJollyCycleParams: ({ categories }) => ({ payload: adviseStarCycle(categories) }),

  retrieveApplianceMaintenance() {
    const cleaning = { count: 0, percentage: 50, remaining: 45, tot: 90 };
    return { payload: { drumCleaning: cleaning, filterCleaning: cleaning, lastCheckup: null, resultCode: '0' } };
  },

  getApplianceGroup: () => ({ payload: { groups: [{ ...demoGroup, name: translate(demoGroup.name) }] } }),
  createNewGroupOfAppliances: ({ name }) => ({ payload: { groups: [editedGroup(name)] } }),
  editGroup: ({ name }) => ({ payload: { groups: [editedGroup(name)] } }),

  retrieveInverterPresets: () => ({ result: firstScenarios(firstOf('WD'), firstOf('DW')) }),
  retrieveRulesEnginePresets: ({ applianceMacAddress }) => ({ result: [ruleOf(applianceMacAddress) ?? []].flat() }),
  retrieveRuleEngineInverterPreset: ({ applianceMacAddress }) => ({ result: ruleOf(applianceMacAddress) }),

  updateApplianceName: ({ name }) => ({ payload: name }),
  retrievePinnedAppliances: () => ({ payload: demoPins }),
  renameAppliances: (names) => ({ payload: names }),
  updateApplianceParameters: ({ payload }) => ({ payload }),
};

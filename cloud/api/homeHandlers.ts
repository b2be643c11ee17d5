/*
 * Builds the two large answers of the app's start from ready-made modules and the person's own
 * records. The home answer puts own data over fixed modules, and the dashboard answer does the
 * same for one appliance, but only with modules that were asked for. Both read through the
 * person's records and the appliances in their homes, and neither changes anything.
 */
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { homeModules } from '@/services/clients/homeModules';
import { unifiedApiDemoAnswers as demo } from '@/services/clients/UnifiedApiDemoAnswers';
import { succeeded } from '@/services/model/modules';
import type { unifiedApiEndpoints } from '@/services/model/unifiedApiEndpoints';
import type { Cloud } from '../Cloud';
import type { Handlers } from './Handlers';

/**
 * History entries may have no command. These don't count as started programs.
 */
const started = ({ command }: CommandHistory) => command?.commandName === 'startProgram';

/** The home and the dashboards ask for many things at once: what everybody gets, and what is the person's own. */
export const homeHandlers = ({ homes }: Cloud): Handlers<typeof unifiedApiEndpoints> => ({
  retrieveHome({ person, headers }) {
    const { records } = person;
    // Pairs of address and started programs, which Object.fromEntries turns into one object keyed
    // by MAC address.
    const history = homes
      .of(person)
      .map((appliance) => [appliance.macAddress, { history: appliance.history.filter(started) }]);
    return succeeded({
      ...homeModules,
      accessibilityBoxInfo: [
        { key: 'accessibility-box-info-enabled', value: 'true' },
        { key: 'accessibility-box-info-url', value: `http://${headers.host}/crm/accessibility` },
      ],
      applianceHistory: Object.fromEntries(history),
      pets: records.list('api/pet/v3/pet'),
      petTasks: records.list('api/pet/v3/pet-tasks'),
      widget: records.read('api/configuration/widget') ?? [],
    });
  },

  retrieveDashboard({ person, body }) {
    const { records } = person;
    const { macAddress, modules } = body;
    const group = records.read(`api/commands/appliance-group/${macAddress}`) as ApplianceGroupRecord | undefined;
    // Without a saved group the test is undefined for every appliance, so the list stays empty.
    const members = homes.of(person).filter((appliance) => group?.appliances.includes(appliance.macAddress));
    // Each key has to be a module name, since the request's list of modules is compared with it.
    // For lastCommand, flatMap takes the first started program of each member and skips members
    // that have none.
    const own: Record<string, unknown> = {
      adaptiveGoodNight: records.read(`api/configuration/goodnight/${macAddress}`),
      favourite: { favourites: records.list(`api/commands/appliance/${macAddress}/favourite`) },
      jollyFunction: records.read(`api/recipes/${macAddress}/jolly-function`),
      lastCommandsGroups: {
        lastCommand: members.flatMap(({ history }) => history.filter(started).slice(0, 1)),
        appliances: members.map((appliance) => appliance.snapshot()),
      },
      userRecipes: { recipesWithSeriesVersion: records.list(`api/recipes/user-recipes/${body.applianceType}`) },
    };
    const first = demo.retrieveDashboard?.(body)?.modules ?? {};
    // A record that was never saved is undefined and drops out, so the demo answer for it stays.
    // The entries built as objects, such as favourite, pass even with nothing saved, and replace
    // the demo's.
    const saved = Object.entries(own).filter(([name, value]) => value && modules.includes(name));
    return { modules: { ...first, ...succeeded(Object.fromEntries(saved)).modules } };
  },
});

import type { Person } from '../accounts/Person';
import type { Commands } from '../appliances/Commands';
import type { Listeners } from '../appliances/Listeners';
import type { Homes } from '../homes/Homes';

const OF_APPLIANCE = /^(?:tresk\/things|\$aws\/events\/presence\/\w+)\/([^/]+)/;
const OF_PERSON = /^notify-mobile\/([^/]+)\//;
const COMMAND = /^tresk\/things\/([^/]+)\/(command|direct-command|live)$/;

/** The permissions to subscribe and publish. */
export const rulesFor = (homes: Homes, commands: Commands, listeners: Listeners) => ({
  /** Their own appliances, notices to themselves, and notices to everybody. */
  mayHear(person: Person, topic: string) {
    const macAddress = OF_APPLIANCE.exec(topic)?.[1];
    if (macAddress) return homes.find(macAddress, person) !== undefined;
    return topic === 'notify-mobile-all' || OF_PERSON.exec(topic)?.[1] === person.identityId;
  },

  /** Takes a command for one of their appliances, or a line for their log. */
  receive(person: Person, topic: string, message: Record<string, unknown>, cloudUrl: string) {
    const [, macAddress, channel = ''] = COMMAND.exec(topic) ?? [];
    const appliance = macAddress && homes.find(macAddress, person);
    if (appliance) {
      commands.take(appliance, message);
      listeners.tell('toldDirectly', appliance, { channel, message, cloudUrl });
    }
    return !!appliance || topic === `kuv-logger/${person.accountId}`;
  },
});

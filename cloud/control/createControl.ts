import { sign } from '../accounts/createTokens';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Cloud } from '../Cloud';
import type { Area } from '../http/httpServer';
import { pathPattern } from '../http/pathPattern';
import { Refusal } from '../http/Refusal';
import type { Request } from '../http/Request';

type Action = (request: Request, macAddress: string) => unknown;

const summaryOf = ({ record, macAddress, isConnected, answers, status, activity }: HomeAppliance) => ({
  name: record.nickName ?? record.modelName,
  type: record.applianceTypeName,
  macAddress,
  isConnected,
  answers,
  program: activity?.programName,
  status,
});

/** Everything that can be asked and changed from outside, for tests and for trying things by hand. */
const actionsOf = ({
  people,
  sessions,
  mailbox,
  storage,
  families,
  homes,
  clock,
  simulation,
  commands,
  broker,
  trouble,
}: Cloud) => {
  const find = (macAddress: string) => {
    const appliance = homes.find(macAddress);
    if (!appliance) throw new Refusal(404, { error: `No appliance ${macAddress}` });
    return appliance;
  };
  const personOf = (email: unknown) => {
    const person = people.find(email);
    if (!person) throw new Refusal(404, { error: `No account ${String(email)}` });
    return person;
  };

  return {
    'GET appliances': ({ query }) => (query.email ? homes.of(personOf(query.email)) : homes.all()).map(summaryOf),
    'GET appliances/:macAddress': (_, macAddress) => summaryOf(find(macAddress)),
    'POST appliances/:macAddress/status': ({ body }, macAddress) => {
      const values = Object.entries<unknown>(body).map(([name, value]) => [name, String(value)]);
      simulation.set(find(macAddress), Object.fromEntries(values));
      return summaryOf(find(macAddress));
    },
    'POST appliances/:macAddress/connect': (_, macAddress) => find(macAddress).connect(true),
    'POST appliances/:macAddress/disconnect': (_, macAddress) => find(macAddress).connect(false),
    'POST appliances/:macAddress/answers': ({ body }, macAddress) => {
      find(macAddress).answers = body.answers ?? 'obeys';
    },
    'GET commands': () => commands.received,

    'POST speed': ({ body }) => {
      clock.speed = Number(body.factor) || clock.speed;
      commands.answerMs = Number(body.answerMs ?? commands.answerMs);
      return { factor: clock.speed, answerMs: commands.answerMs };
    },

    'POST faults': ({ body }) => trouble.expect(body),
    'DELETE faults': () => trouble.clear(),

    'GET accounts': () => people.all().map(({ email, isConfirmed }) => ({ email, isConfirmed })),
    'GET mails': () => mailbox.mails,
    'GET files': () => Object.fromEntries(storage.files),
    'POST sessions': ({ body }) => {
      const { id_token: token, cognito_token } = sessions.start(personOf(body.email));
      const username = new URLSearchParams({ token, 'x-amz-customauthorizer-signature': sign(token) });
      return { headers: { 'id-token': token, 'cognito-token': cognito_token }, mqtt: { username: `?${username}` } };
    },
    'POST tokens/expire': () => sessions.expireTokens(),
    'POST refreshes': ({ body }) => {
      sessions.refusesRefreshes = body.refused !== false;
    },

    'POST invitations/expire': () => {
      for (const invitation of families.invitations.values()) invitation.expiresAt = 0;
    },

    'GET mqtt': () => ({ connections: broker.connections }),
    'POST mqtt/drop': ({ body }) => broker.dropConnections(Number(body.awayMs) || 0),
    'POST mqtt/publish': ({ body }) => broker.publish(body.topic, body.message),
  } satisfies Record<string, Action>;
};

export function createControl(cloud: Cloud): Area {
  const actions = Object.entries<Action>(actionsOf(cloud)).map(([name, run]) => {
    const [method, path] = name.split(' ') as [string, string];
    return { name, method, pattern: pathPattern(`control/${path}`), run };
  });
  return (request) => {
    if (typeof request.body !== 'object') throw new Refusal(400, { error: 'The body is not JSON' });
    for (const { method, pattern, run } of actions) {
      const path = method === request.method ? pattern.read(request.address) : undefined;
      if (path) return { body: run(request, path.macAddress ?? '') ?? { done: true } };
    }
    const names = actions.map(({ name }) => name);
    if (request.address === 'control') return { body: names };
    throw new Refusal(404, { error: 'No such action', actions: names });
  };
}

/*
 * Answers requests under `control` by running named actions on the cloud's parts: appliances,
 * accounts, sessions, faults, messages. Each action is keyed by method and path, and the features
 * add theirs to the same table. `createControl` compiles the keys into patterns once; each request
 * is then checked, matched against them in turn and handed to the first that fits. Actions change
 * the live cloud, so what one request sets stays in force for those that follow.
 */
import { sign } from '../accounts/createTokens';
import { catalogue } from '../appliances/catalogue';
import type { HomeAppliance } from '../appliances/HomeAppliance';
import type { Cloud } from '../Cloud';
import type { ControlAction } from '../Feature';
import { addAppliance } from '../homes/addAppliance';
import type { Area } from '../http/httpServer';
import { pathPattern } from '../http/pathPattern';
import { Refusal } from '../http/Refusal';
import { joinNamed } from '../joinNamed';
import { topics } from '../mqtt/topics';
import { copyAccount } from './copyAccount';
import { isFromPage } from './isFromPage';
import { asTexts, wishedAppliance } from './wishedAppliance';

/**
 * A missing nickname falls back to the model's name, but an empty one is kept. Without a running
 * activity `program` is undefined, and so drops out of the JSON.
 */
const summaryOf = ({ record, model, macAddress, isConnected, answers, status, activity }: HomeAppliance) => ({
  name: record.nickName ?? record.modelName,
  type: record.applianceTypeName,
  model: model.id,
  macAddress,
  isConnected,
  answers,
  program: activity?.programName,
  status,
});

/** Everything that can be asked and changed from outside, for tests and for trying things by hand. */
const actionsOf = (cloud: Cloud) => {
  const { people, sessions, mailbox, storage, families, homes, clock, simulation, commands, broker, trouble, dialect } =
    cloud;
  // Throws rather than returning undefined, so the actions can use the result at once and an
  // unknown address ends in a 404 before anything has changed.
  const find = (macAddress: string | undefined) => {
    const appliance = homes.find(macAddress);
    if (!appliance) throw new Refusal(404, { error: `No appliance ${macAddress}` });
    return appliance;
  };
  const personOf = (email: unknown) => {
    const person = people.find(email);
    if (!person) throw new Refusal(404, { error: `No account ${String(email)}` });
    return person;
  };

  // The part before the space is the method, the rest the path below `control/`. Parts with a
  // colon reach the action in its second argument.
  return {
    'GET models': () =>
      catalogue.map(({ id, modelName, record, attributes, sections }) => ({
        id,
        modelName,
        ...record,
        attributes,
        sections,
      })),
    'POST appliances': ({ body: { email, isLivedIn = true, ...wish } }) =>
      summaryOf(addAppliance(cloud, personOf(email), wishedAppliance(wish), isLivedIn)),
    'GET appliances': ({ query }) => (query.email ? homes.of(personOf(query.email)) : homes.all()).map(summaryOf),
    'GET appliances/:macAddress': (_, { macAddress }) => summaryOf(find(macAddress)),
    'POST appliances/:macAddress/status': ({ body }, { macAddress }) => {
      // Values become text first, so a body with the number 1 sets '1'.
      simulation.set(find(macAddress), asTexts(body));
      return summaryOf(find(macAddress));
    },
    'POST appliances/:macAddress/connect': (_, { macAddress }) => find(macAddress).connect(true),
    'POST appliances/:macAddress/disconnect': (_, { macAddress }) => find(macAddress).connect(false),
    // The broker doesn't keep the order, and tells the end of the former connection last.
    'POST appliances/:macAddress/reconnect': ({ body }, { macAddress }) => {
      const appliance = find(macAddress);
      appliance.connect(true);
      // At least one later than the connection's last event, even within the same millisecond:
      // with 5000 for both, the end is stamped 5001. The body is spread last and can replace any
      // of these fields.
      const timestamp = Math.max(Date.now(), appliance.connection.timestampEvent + 1);
      const end = { clientId: macAddress, eventType: 'disconnected', timestamp, ...body };
      broker.publish(topics.presence(appliance.macAddress, false), end);
    },
    'POST appliances/:macAddress/answers': ({ body }, { macAddress }) => {
      find(macAddress).answers = body.answers ?? 'obeys';
    },
    'GET commands': () => commands.received,

    'POST speed': ({ body }) => {
      // Zero, a missing factor or one that isn't a number keeps the present speed. For `answerMs`
      // zero does count, since only a missing value falls back.
      clock.speed = Number(body.factor) || clock.speed;
      commands.answerMs = Number(body.answerMs ?? commands.answerMs);
      return { factor: clock.speed, answerMs: commands.answerMs };
    },

    'GET dialect': () => ({ isOn: dialect.isOn, refused: dialect.refused }),
    'POST dialect': ({ body }) => {
      // Anything but an explicit false switches it on, an empty body included.
      dialect.isOn = body.isOn !== false;
      return { isOn: dialect.isOn };
    },

    'POST faults': ({ body }) => trouble.expect(body),
    'DELETE faults': () => trouble.clear(),

    'GET accounts': () => people.all().map(({ email, isConfirmed }) => ({ email, isConfirmed })),
    'POST accounts': ({ body }) => copyAccount(cloud, body),
    'GET mails': () => mailbox.mails,
    'GET files': () => Object.fromEntries(storage.files),
    'POST sessions': ({ body }) => {
      const { id_token: token, cognito_token } = sessions.start(personOf(body.email));
      // URLSearchParams escapes characters such as `+` and `=`, which would otherwise change the
      // meaning of the query string that serves as the user name.
      const username = new URLSearchParams({ token, 'x-amz-customauthorizer-signature': sign(token) });
      return { headers: { 'id-token': token, 'cognito-token': cognito_token }, mqtt: { username: `?${username}` } };
    },
    'POST tokens/expire': () => sessions.expireTokens(),
    'POST refreshes': ({ body }) => {
      sessions.refusesRefreshes = body.refused !== false;
    },

    'POST invitations/expire': () => {
      // Zero lies before any present time, so the invitations stay in the map but count as past.
      for (const invitation of families.invitations.values()) invitation.expiresAt = 0;
    },

    'GET mqtt': () => ({ connections: broker.connections }),
    'POST mqtt/drop': ({ body }) => broker.dropConnections(Number(body.awayMs) || 0),
    'POST mqtt/publish': ({ body }) => broker.publish(body.topic, body.message),
  } satisfies Record<string, ControlAction>;
};

export function createControl(cloud: Cloud): Area {
  const all = joinNamed<Record<string, ControlAction>>([actionsOf(cloud), cloud.features.table('controls')]);
  const actions = Object.entries(all).map(([name, run]) => {
    // 'POST mqtt/drop' gives the method POST and the pattern for `control/mqtt/drop`. A key with a
    // second space would lose what follows it.
    const [method, path] = name.split(' ') as [string, string];
    return { name, method, pattern: pathPattern(`control/${path}`), run };
  });
  return async (request) => {
    // Comes before the matching, so a page can neither run an action nor read the list of names.
    if (isFromPage(request)) throw new Refusal(403, { error: 'The controls are not open to pages' });
    // Applies to GET as well, so a request without a body has to arrive with an empty object. The
    // second test is for null, whose type is also 'object'.
    if (typeof request.body !== 'object' || !request.body) throw new Refusal(400, { error: 'The body is not JSON' });
    for (const { method, pattern, run } of actions) {
      const path = method === request.method ? pattern.read(request.address) : undefined;
      // Waits for actions that return a promise and takes plain results just the same. Those that
      // return nothing, such as 'POST refreshes', are answered with `done`.
      if (path) return { body: (await run(request, path)) ?? { done: true } };
    }
    const names = actions.map(({ name }) => name);
    // Reached only when no action has matched; the bare address lists the names whatever the
    // method.
    if (request.address === 'control') return { body: names };
    throw new Refusal(404, { error: 'No such action', actions: names });
  };
}

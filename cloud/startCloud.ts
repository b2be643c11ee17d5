/*
 * Builds a whole cloud in memory and puts it behind one HTTP server. The shared parts are made
 * first and gathered in `cloud`, which is then given to features, households and request handlers.
 * The server starts to listen only after all of these are in place, so the first request already
 * finds the furnished homes. The caller gets the address, an account to sign in with, the routes
 * and a way to close it all.
 */
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { Assistants } from './accounts/Assistants';
import { CloudStorage } from './accounts/CloudStorage';
import { Mailbox, type Mail } from './accounts/Mailbox';
import { People } from './accounts/People';
import { Sessions } from './accounts/Sessions';
import { serveAssets } from './api/assets';
import { serveManuals } from './api/manuals';
import { serveCavityPictures } from './cameras/drawCavity';
import { serveFirmware } from './enrollment/firmwareFile';
import { serveOpenContents } from './api/openContents';
import { serveAssistants } from './api/assistantHandlers';
import { createApi } from './api/createApi';
import { allRoutes } from './api/createRoutes';
import { createCrm } from './api/crm';
import { Clock } from './appliances/Clock';
import { Commands } from './appliances/Commands';
import { Listeners } from './appliances/Listeners';
import { Simulation } from './appliances/Simulation';
import { serveIdentities } from './api/socialSignIn';
import { serveIdentityPool, serveStorage } from './api/storage';
import { createControl } from './control/createControl';
import type { Cloud } from './Cloud';
import { Dialect } from './dialect/Dialect';
import { wordedByMaker } from './dialect/wordedByMaker';
import { Features } from './Features';
import { Families } from './homes/Families';
import { furnish } from './homes/furnish';
import { Homes } from './homes/Homes';
import { households, PASSWORD } from './homes/households';
import { createHttpServer } from './http/httpServer';
import { routeUpgrades } from './http/routeUpgrades';
import { Trouble } from './http/Trouble';
import { Broker } from './mqtt/Broker';
import { reportsTo } from './mqtt/reports';
import { rulesFor } from './mqtt/rulesFor';
import { createNearby } from './nearby/createNearby';
import { serveReceipts } from './receipts/serveReceipts';

interface Options {
  /** 0 takes any free one. */
  port?: number;
  /** Answers as strangely as the services may, and refuses what nobody has stated (`dialect/`). */
  isStrange?: boolean;
  onMail?: (mail: Mail) => void;
}

/** Starts a cloud with its accounts and appliances. Several can run side by side; each begins afresh. */
export async function startCloud({ port = 0, isStrange = process.env.KUV_DIALECT === 'on', onMail }: Options = {}) {
  const people = new People();
  const sessions = new Sessions();
  const families = new Families();
  const homes = new Homes(families);
  // One clock drives the simulation, and commands act on that simulation, so these three have to
  // be made in this order.
  const clock = new Clock();
  const simulation = new Simulation(clock);
  const commands = new Commands(simulation);
  const listeners = new Listeners();
  const dialect = new Dialect(isStrange);
  const broker = await Broker.start(sessions, rulesFor(homes, commands, listeners));
  // `createNearby` gets a function instead of the cloud itself, because `cloud` has no value yet
  // while this object is being built. It mustn't call that function before the object is complete.
  const cloud: Cloud = {
    people,
    sessions,
    mailbox: new Mailbox(onMail),
    storage: new CloudStorage(),
    assistants: new Assistants(),
    families,
    homes,
    clock,
    simulation,
    commands,
    listeners,
    features: new Features(),
    broker,
    nearby: createNearby(clock, homes, dialect, () => cloud),
    trouble: new Trouble(),
    dialect,
  };
  // The broker's rules were given this same `listeners` object, so a listener added now is known
  // to them too.
  cloud.listeners.add(reportsTo(broker, homes));
  cloud.features.startIn(cloud);
  const routes = allRoutes(cloud.features.clients);
  dialect.learn(routes);
  // Furnishing takes the complete cloud, so it comes after the features have been started.
  for (const household of households) furnish(cloud, household);

  // The keys are the first part of the path, as in `/api/` or `/control/`. Around the API the
  // wrappers are nested: `createApi` is innermost and `wordedByMaker` outermost.
  const server = createHttpServer({
    api: wordedByMaker(cloud.trouble.around(dialect.around(createApi(cloud.features.clients, sessions)))),
    crm: wordedByMaker(createCrm(sessions)),
    assistants: serveAssistants(cloud),
    identity: serveIdentities(cloud),
    'identity-pool': serveIdentityPool(cloud),
    storage: serveStorage(cloud),
    control: createControl(cloud),
    assets: serveAssets,
    camera: serveCavityPictures,
    manuals: serveManuals,
    receipts: serveReceipts,
    firmware: serveFirmware,
    o: wordedByMaker(serveOpenContents),
  });
  routeUpgrades(server, { '/mqtt': broker, '/nearby': cloud.nearby.phones });
  server.listen(port, '127.0.0.1');
  // With port 0 the system picks the port, which is known only once the server is listening. If
  // listening fails, as when the port is taken, `once` rejects and so does `startCloud`.
  await once(server, 'listening');

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    email: households[0]!.email,
    password: PASSWORD,
    /** What the app asks of the services. */
    routes,
    // `closeAllConnections` doesn't reach sockets that were upgraded, so the phones and the broker
    // are closed on their own. It does end idle HTTP connections, for which `server.close` would
    // otherwise wait.
    async close() {
      clock.stop();
      cloud.nearby.phones.close();
      await broker.close();
      server.close();
      server.closeAllConnections();
    },
  };
}

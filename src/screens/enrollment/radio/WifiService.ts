import { concatMap, defer, filter, Observable, shareReplay, startWith, switchMap, takeUntil } from 'rxjs';
import { logger } from '@/app/core/logger';
import { promiseWithTimeout } from '@/app/core/promiseWithTimeout';
import { rootConfig } from '@/app/core/rootConfig';
import { Service } from '@/app/core/Service';
import { connectivity } from '@/platform/connectivity/connectivity';
import type { ConnectivityState } from '@/platform/connectivity/types';
import { IS_IOS } from '@/platform/platformFlags';
import type { WifiNetwork } from '@/platform/wifi/types';
import { wifi } from '@/platform/wifi/wifi';
import { mapPromptLocationErrors, promptForEnableLocationIfNeeded } from './locationPrompt';
import {
  expectedAccessPoint,
  hasDigitsOf,
  isLikeAccessPoint,
  kindOf,
  updateAccessPoint,
  type WantedAppliance,
} from './model/accessPoints';
import { ConnectionStatusEnum } from './model/ConnectionStatusEnum';

const { CONNECTED, CONNECTION_FAILED, DISABLED, ENABLED, UNAUTHORIZED } = ConnectionStatusEnum;

/** Appliances only support the 2.4 GHz band. */
const BAND_LIMIT_MHZ = 4000;
const LOCATION_INTERVAL_MS = 10_000;
const BINDING_MS = 3000;

export interface ApplianceConnection {
  status: ConnectionStatusEnum;
  /** The access point that the phone tried to join. */
  applianceSsid?: string;
  /** The person has declined the system's question about the network. It isn't put again unasked. */
  isDeclined?: boolean;
}

/** Catches errors and returns a neutral value. Rejected calls and thrown errors are logged with different messages. */
async function orElse<T, Neutral>(neutral: Neutral, call: () => Promise<T>, refused: string, thrown = refused) {
  let text = thrown;
  try {
    const answer = call();
    text = refused;
    return await answer;
  } catch (error) {
    logger.log(text, error);
    return neutral;
  }
}

const works = (call: () => Promise<unknown>, refused: string, thrown?: string) =>
  orElse(false, () => call().then(() => true), refused, thrown);

async function connectionBy(join: () => Promise<void>, refused: string): Promise<ApplianceConnection> {
  try {
    await join();
    return { status: CONNECTED };
  } catch (error) {
    logger.log(refused, error);
    return { status: CONNECTION_FAILED, isDeclined: (error as { code?: string }).code === 'DECLINED' };
  }
}

/** Without this, Android may send the app's requests by mobile data. If the network is lost, it may never answer. */
const bindToWifi = () => works(() => promiseWithTimeout(wifi.preferCurrent(), BINDING_MS), 'network not bound');

function notFound(reason: string): ApplianceConnection {
  logger.log(reason);
  return { status: CONNECTION_FAILED };
}

const networkChanges$ = new Observable<ConnectivityState>((subscriber) =>
  connectivity.subscribe((state) => subscriber.next(state)),
);

/** The phone's Wi-Fi for enrollment and updates. Its promises never reject, and passwords are never logged. */
export class WifiService extends Service {
  /** The appliance's access point that the app has joined. */
  private applianceSsid?: string;
  /** How often the access point is still to be left. */
  private leavesAhead = 0;
  private lastMove: Promise<unknown> = Promise.resolve();

  private readonly currentWifiSsid$ = defer(() => this.enableWifi()).pipe(
    filter(Boolean),
    switchMap(() =>
      networkChanges$.pipe(
        filter(({ type }) => type === 'wifi'),
        startWith(undefined),
      ),
    ),
    concatMap(() => this.getCurrentWifiSsid()),
    takeUntil(this.destroyed$),
    shareReplay({ bufferSize: 1, refCount: true }),
  );

  async getWifiStatus(): Promise<ConnectionStatusEnum> {
    if (!(await this.enableWifi())) return DISABLED;
    return rootConfig.isHuawei ? ENABLED : this.enableGeolocation();
  }

  enableWifi() {
    return works(async () => (await wifi.isEnabled()) || wifi.enable(), 'error wifi');
  }

  async enableGeolocation(): Promise<ConnectionStatusEnum> {
    if (IS_IOS) return ENABLED;
    if (!(await orElse(false, wifi.requestLocationAccess, 'permission false', 'geolocation permission error')))
      return UNAUTHORIZED;
    const prompt = () =>
      promptForEnableLocationIfNeeded({ interval: LOCATION_INTERVAL_MS }).catch((error: { code?: string }) =>
        logger.warn('err', mapPromptLocationErrors(error.code ?? ''), error),
      );
    const answer = await orElse(undefined, prompt, 'geolocation enable error');
    return answer === 'enabled' || answer === 'already-enabled' ? ENABLED : DISABLED;
  }

  /** Null if the phone can't scan, for example because the location service is off. */
  async getWifiList(rescan = false): Promise<WifiNetwork[] | null> {
    const load = () => wifi.networks(rescan);
    if (IS_IOS) return orElse([], load, 'not find wifi list for ios', 'error to get wifi list for ios');
    // In this build the status doesn't ask for it.
    if (rootConfig.isHuawei) await works(wifi.requestLocationAccess, 'permission false');
    const networks = await orElse(null, load, '[error getting wifi list for android]');
    return networks && networks.filter(({ frequency }) => Number(frequency) < BAND_LIMIT_MHZ);
  }

  /** Joins the access point through which the appliance is set up. */
  async autoConnectToAppliance(wanted: WantedAppliance, password = ''): Promise<ConnectionStatusEnum> {
    const expected = expectedAccessPoint(wanted);
    // An iPhone can't list networks, and would look in vain for one whose digits are others than expected.
    return (await this.joinLike(IS_IOS ? kindOf(expected) : expected, password)).status;
  }

  /** Joins the access point that takes a firmware file. `suffix` is the end of the appliance's MAC address. */
  connectApplianceWifiOTA(applianceType: string, suffix: string): Promise<ApplianceConnection> {
    return this.joinLike(updateAccessPoint(applianceType, suffix), '');
  }

  /**
   * Whether there is no other access point like the one that the phone has joined. The digits in its name prove little:
   * they may be those of the next appliance from the same production. But an iPhone can't list networks, and has only
   * these.
   */
  async isUnmistakable(macAddress = '') {
    if (IS_IOS) return hasDigitsOf(macAddress, this.applianceSsid ?? '');
    const current = await this.getCurrentWifiSsid();
    const networks = await this.getWifiList();
    return !!networks?.every(({ SSID }) => SSID === current || !isLikeAccessPoint(current, SSID));
  }

  /** Leaves the appliance's access point, also if joining it is still in progress. */
  leaveAppliance() {
    this.leavesAhead += 1;
    return this.inTurn(async () => {
      this.leavesAhead -= 1;
      const ssid = this.applianceSsid;
      this.applianceSsid = undefined;
      if (ssid) await this.disconnectWifi(ssid);
    });
  }

  async disconnectWifi(ssid: string) {
    const hasLeft = await works(
      () => wifi.leave(ssid),
      IS_IOS ? 'disconnect failed' : 'error disconnect',
      'error disconnect',
    );
    if (hasLeft) logger.log(IS_IOS ? 'disconnect successfully ios!' : 'disconnect successfully android!', ssid);
    return hasLeft;
  }

  getCurrentWifiSsid(): Promise<string> {
    return orElse('', () => wifi.currentSsid(), '[Did not find currentWifiSsid]', 'error on get current wifi ssid');
  }

  getCurrentWifiSsid$() {
    return this.currentWifiSsid$;
  }

  protected override onDestroy() {
    void this.leaveAppliance();
  }

  /**
   * Joins the access point with the expected name, or else the nearest one like it, unless the phone is on one already.
   */
  private joinLike(expected: string, password: string) {
    return this.joinAppliance(async () => {
      const current = await this.getCurrentWifiSsid();
      // An iPhone doesn't name its network without the location permission, and refuses to join it again.
      if (IS_IOS && !current && this.applianceSsid?.startsWith(kindOf(expected)))
        return { status: CONNECTED, applianceSsid: this.applianceSsid };
      if (isLikeAccessPoint(expected, current)) {
        await bindToWifi();
        return { status: CONNECTED, applianceSsid: current };
      }
      if (IS_IOS) {
        const connection = await this.joinByPrefix(expected);
        const isDone = connection.status === CONNECTED || kindOf(expected) === expected;
        // Each time the system asks the person, who may have declined, or left the page.
        return isDone || connection.isDeclined || this.leavesAhead ? connection : this.joinByPrefix(kindOf(expected));
      }
      const networks = await this.getWifiList(true);
      if (!networks) {
        // In this build the list asks for the permission, and would do so again at each try.
        const isDeclined = rootConfig.isHuawei && (await wifi.isLocationOn());
        return { ...notFound('[Location is turned off!!!]'), isDeclined };
      }
      const alike = networks
        .filter(({ SSID }) => isLikeAccessPoint(expected, SSID))
        .sort((one, other) => Number(other.level) - Number(one.level));
      const likeliest = alike.find(({ SSID }) => SSID.toUpperCase() === expected) ?? alike[0];
      return likeliest
        ? this.joinByName(likeliest.SSID, password)
        : notFound('[Appliance Wifi not present in Wifi list]');
    });
  }

  private joinAppliance(join: () => Promise<ApplianceConnection>) {
    return this.inTurn(async () => {
      const connection = await orElse({ status: CONNECTION_FAILED }, join, 'wifi connect error');
      if (connection.status === CONNECTED) this.applianceSsid = connection.applianceSsid;
      return connection;
    });
  }

  private async joinByName(applianceSsid: string, password: string): Promise<ApplianceConnection> {
    logger.log('[Connecting to]', applianceSsid);
    const connection = await connectionBy(() => wifi.join(applianceSsid, password), 'Connection failed!');
    if (connection.status === CONNECTED) {
      logger.log('Connected successfully!');
      await bindToWifi();
    }
    return { ...connection, applianceSsid };
  }

  private async joinByPrefix(prefix: string): Promise<ApplianceConnection> {
    const connection = await connectionBy(() => wifi.joinByPrefix(prefix), `Connection failed! ${prefix}`);
    const isJoined = connection.status === CONNECTED;
    if (isJoined) logger.log(`Connected successfully! to ${prefix}`);
    const applianceSsid = await this.getCurrentWifiSsid();
    // Without the location permission iOS doesn't tell the network's name. The prefix is enough for leaving it.
    return { ...connection, applianceSsid: applianceSsid || (isJoined ? prefix : '') };
  }

  /** Queues joining and leaving, as joining a network can't be cancelled. */
  private inTurn<T>(move: () => Promise<T>) {
    const moved = this.lastMove.then(move);
    this.lastMove = moved;
    return moved;
  }
}

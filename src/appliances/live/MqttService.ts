import { firstValueFrom, merge, ReplaySubject, Subject, takeUntil, tap, type Observable } from 'rxjs';
import { AuthDataService } from '@/account/session/AuthDataService';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { logger } from '@/app/core/logger';
import { rootConfig } from '@/app/core/rootConfig';
import { Service } from '@/app/core/Service';
import { withoutSecrets } from '@/app/core/withoutSecrets';
import { device as phone } from '@/platform/device/device';
import type { MqttClient } from '@/platform/mqtt/types';
import { storage } from '@/platform/storage/storage';
import { httpClients } from '@/services/httpClients';
import { statusOf } from '@/services/HttpFailure';
import { HttpService } from '@/services/HttpService';
import { inMakersWords } from '@/services/model/makerWords';
import { commandStamp } from '../mapSendCommandPayload';
import type { NamedValue } from '../model/Appliance';
import { CommandName } from '../model/CommandPayload';
import { keepConnected, type LiveEvent } from './keepConnected';
import { createConnectionEntries, type AwsInfo, type ConnectionEntry } from './model/ConnectionEntry';
import { returned$ } from './returned';

export const MqttLogType = { INFO: 'INFO', WARNING: 'WARNING', ERROR: 'ERROR' } as const;
export type MqttLogType = keyof typeof MqttLogType;

export interface LoggerConfig {
  sfPersonAccountId?: string;
  /** Whether the log is also sent to the cloud: for everybody, and for this person. */
  globalKuvLogger?: unknown;
  userKuvLogger?: unknown;
}

type Command = { macAddress: string; command: NamedValue[] };

/** Manages the connection to the broker, and publishes the few commands that are sent directly to an appliance. */
export class MqttService extends Service {
  /** The client for publishing; undefined while disconnected. */
  device: MqttClient | undefined;
  /** Emits each time that a connection has been made, and the last of them to who comes later. */
  readonly connected$ = new ReplaySubject<void>(1);
  private readonly doubted$ = new Subject<void>();

  /** Connects, and reconnects until the session ends. */
  connect(): Observable<LiveEvent> {
    return keepConnected({
      getEntries: () => this.getAwsInfo(),
      renewTokens: () => HttpService.getInstance().forceRefreshSfToken(),
      returned$: merge(returned$, this.doubted$),
    }).pipe(
      tap((event) => {
        if (!('device' in event)) return;
        this.device = event.device;
        if (event.device) this.connected$.next();
      }),
      takeUntil(this.destroyed$),
    );
  }

  /** The clients to open. An error if the cloud rejects the request as invalid, and null if it can't be reached. */
  async getAwsInfo(): Promise<ConnectionEntry[] | unknown> {
    try {
      const { data } = await firstValueFrom(httpClients.authMicroservice.introspectCognitoToken());
      // Read after the request, which may have refreshed the tokens.
      const authData = AuthDataService.getInstance().getAuthData();
      if (!authData) throw new Error('Nobody is signed in');
      const own = `notify-mobile/${authData.cognitoIdentityId}`;
      return this.createAwsInfo({
        authData,
        sfIdToken: authData.sfIdToken,
        topicList: [
          ...rootConfig.mqttTopicsSubscribe,
          `${own}/${phone.uniqueId}`,
          `${own}/retrieveViewDataAsync`,
          'notify-mobile-all',
        ],
        signature: data?.payload?.tokenSigned ?? '',
      });
    } catch (error) {
      logger.warn('mqtt error', error);
      return statusOf(error) === 400 ? error : null;
    }
  }

  createAwsInfo(info: AwsInfo): ConnectionEntry[] {
    return createConnectionEntries(info, phone.uniqueId);
  }

  /**
   * Checks whether the broker still answers. If it doesn't, the connection is replaced, and what was published since it
   * broke is lost.
   */
  checkConnection() {
    this.doubted$.next();
  }

  /** Drives a robot by hand. */
  sendCommandRVC({ macAddress, command }: Command) {
    this.sendCommand('command', macAddress, { parameters: command });
  }

  /** Presses a key of a TV's remote control. */
  sendCommandTV({ macAddress, command }: Command) {
    this.sendCommand('direct-command', macAddress, { parameters: command });
  }

  /** Asks an oven's camera for live pictures. */
  sendCommandCEW({ macAddress, parameters }: { macAddress: string; parameters: { time: unknown } }) {
    this.sendCommand('live', macAddress, { time: parameters.time });
  }

  /** Asks an oven's camera what it sees. The address is that of the camera. */
  sendCommandSingleClassification(camera: { cewMacAddress: string }) {
    logger.log('CLASSIFICATION COMMAND SEND with payload', camera);
    this.sendCommand('direct-command', camera.cewMacAddress, {}, CommandName.startSingleClassification);
  }

  /** Logs locally and, if the stored configuration says so, also to the maker's support. Never throws. */
  mqttLogger(message: string, payload: unknown = {}, tag = 'NO_TAG', type: MqttLogType = MqttLogType.INFO) {
    logger.log(message, payload);
    void this.logRemotely({ type, tag, message, payload }).catch(() => undefined);
  }

  private sendCommand(
    channel: 'command' | 'direct-command' | 'live',
    macAddress: string,
    content: object,
    commandName: CommandName = CommandName.setParameters,
  ) {
    const command = { macAddress, commandName, ...commandStamp(macAddress), ...content };
    // Not queued while disconnected: a robot must not move a minute after the key was pressed.
    const text = inMakersWords(JSON.stringify(command));
    this.device?.publish(`tresk/things/${macAddress}/${channel}`, text, { qos: 0, retain: false });
  }

  private async logRemotely(entry: object) {
    const text = await storage.getItem(AsyncStorageKeys.LOGGER_CONFIG);
    const config = text === null ? null : (JSON.parse(text) as LoggerConfig | null);
    if (!config?.sfPersonAccountId || !(config.globalKuvLogger || config.userKuvLogger)) return;
    this.device?.publish(`kuv-logger/${config.sfPersonAccountId}`, JSON.stringify(withoutSecrets(entry)));
  }
}

import { Subject, Subscription, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { patience } from '@/app/core/patience';
import { Service } from '@/app/core/Service';
import { timeOf } from '@/app/core/timeOf';
import type { ShadowParameters } from '../model/Appliance';
import { ApplianceTimeoutErrors } from '../model/ApplianceTimeoutErrors';
import { isTransitional, WashingPhase } from '../model/phases/laundryPhases';
import type { Phase } from '../model/phases/Phase';
import { getApplianceStatus, type TypeData } from '../model/phases/getApplianceStatus';
import type { ApplianceSnapshot, ApplianceStatusUpdate } from './model/ApplianceStatusUpdate';
import { getStatusFromMqttMessage } from './model/getStatusFromMqttMessage';
import type { MqttEvent } from './model/MqttEvent';

/** How long an appliance may take to answer. */
export const ANSWER_MS = 60_000;
const STATUS_MS = 120_000;
/** How old an accepted or completed command may be to still end the timeouts. */
const RECENT_MS = 60_000;
/** How long an appliance may take to report its new phase after it has carried out a command. */
const GRACE_MS = 10_000;

const AT_REST = new Set<Phase | undefined>([undefined, 'UNKNOWN_STATUS', 'READY', 'OFF', 'STANDBY', 'CHARGING']);

const isRecent = (text: string | undefined) => Date.now() - timeOf(text) <= RECENT_MS;

/**
 * Determines the shown status of each appliance from the cloud's snapshots, the appliance's messages and the pending
 * commands, and detects appliances that don't respond.
 */
export class ApplianceStatusHandlerService extends Service {
  private readonly statuses = new Map<string, Phase>();
  /** The last confirmed status, for appliances whose response is pending. */
  private readonly confirmed = new Map<string, Phase | undefined>();
  /** What commands should lead to that haven't failed, in their order, until the appliance tells what it does. */
  private readonly expected = new Map<string, Set<Phase>>();
  private readonly timers = new Map<string, Subscription>();
  /** Those that have sent something since their command, but not whether they obey. */
  private readonly heard = new Set<string>();
  private readonly currentStream$ = new Subject<ApplianceStatusUpdate>();

  getCurrentStream$(): Observable<ApplianceStatusUpdate> {
    return this.currentStream$;
  }

  /**
   * Shows a status optimistically, before a command is sent. Returns the function that reverts it when the command is
   * refused, unless the appliance has reported something else in the meantime.
   */
  setSingleApplianceStatus(macAddress: string, status: Phase): () => void {
    const previous = this.lastConfirmed(macAddress);
    if (isTransitional(status)) {
      this.clearTimeouts(macAddress);
      this.confirmed.set(macAddress, previous);
      this.expected.set(macAddress, new Set(this.expected.get(macAddress)).add(status));
    }
    this.record(macAddress, status);
    return () => {
      const expected = this.expected.get(macAddress) ?? new Set();
      expected.delete(status);
      // What the appliance has reported since counts more than what it did before the command.
      const reported = isTransitional(status) ? this.confirmed.get(macAddress) : previous;
      // A start before a refused pause may still arrive, and can be stopped until then.
      this.replace(macAddress, status, [...expected].at(-1) ?? reported);
    };
  }

  /**
   * Call it when a command is sent: from then on the appliance has to respond. The first timeout depends on whether
   * it's connected; the second one is for its new status.
   */
  startTimeouts(macAddress: string, isConnected = true) {
    this.clearTimeouts(macAddress);
    this.heard.delete(macAddress);
    const { COMMAND_NOT_RECEIVED, APPLIANCE_NOT_REACHED, STATUS_CHANGE_TIMEOUT } = ApplianceTimeoutErrors;
    const reportAfter = (ms: number, error: ApplianceTimeoutErrors) =>
      patience(ms).subscribe(() => {
        if (!this.heard.has(macAddress)) this.setApplianceError(macAddress, error);
        this.dropGuess(macAddress);
      });
    const timeouts = new Subscription();
    timeouts.add(reportAfter(ANSWER_MS, isConnected ? COMMAND_NOT_RECEIVED : APPLIANCE_NOT_REACHED));
    timeouts.add(reportAfter(STATUS_MS, STATUS_CHANGE_TIMEOUT));
    this.timers.set(macAddress, timeouts);
  }

  /** Whether a status, by default the last reported one, is one that a pause, a resume or a stop could change. */
  isAtWork(macAddress: string, status = this.lastConfirmed(macAddress)) {
    return !AT_REST.has(status);
  }

  /** Call it when the appliance has responded, or the response no longer matters. */
  clearTimeouts(macAddress: string) {
    this.timers.get(macAddress)?.unsubscribe();
    this.timers.delete(macAddress);
  }

  /** Call it when the appliance has sent something. Its temperature, for example, doesn't tell that a start is lost. */
  hear(macAddress: string, tellsPhase: boolean) {
    const isStarting = isTransitional(this.statuses.get(macAddress)) && !this.isAtWork(macAddress);
    if (isStarting && !tellsPhase) this.heard.add(macAddress);
    else this.clearTimeouts(macAddress);
  }

  /** Processes a snapshot of the appliances service. */
  updateApplianceStatus(
    { macAddress, lastInformations }: { macAddress: string; lastInformations: ApplianceSnapshot },
    typeData: TypeData,
  ) {
    const { shadow, commandHistory, activity } = lastInformations;
    const parameters = shadow?.parameters ?? {};
    const previous = this.statuses.get(macAddress);
    const status = getApplianceStatus(previous, parameters, typeData);
    if (status === WashingPhase.ERROR) return this.record(macAddress, status);
    const isIdle = status === WashingPhase.READY && Object.keys(activity ?? {}).length === 0;
    // While a response is pending, a snapshot from before the command is ignored.
    const isFromBefore =
      this.timers.has(macAddress) && isTransitional(previous) && status === this.confirmed.get(macAddress);
    const isProcessing = this.readCommand(macAddress, commandHistory ?? {}, parameters, isIdle);
    if (isProcessing) {
      this.record(macAddress, WashingPhase.PROCESSING);
      this.after(macAddress, STATUS_MS, () => this.replace(macAddress, WashingPhase.PROCESSING, status));
    } else if (!isFromBefore) this.record(macAddress, status);
  }

  /**
   * Processes a message of an appliance, or of the broker about it. `parameters` are its values, already merged with
   * the new ones.
   */
  handleMqttEvent(event: MqttEvent, macAddress: string, parameters: ShadowParameters, typeData: TypeData) {
    try {
      if (event.category === 'EXECUTED_COMMAND') this.acknowledge(macAddress, GRACE_MS);
      const previous = this.statuses.get(macAddress);
      const status = getStatusFromMqttMessage(event, previous, parameters, typeData);
      if (status !== undefined) this.record(macAddress, status);
      if (event.category !== 'STATUS_CHANGE') return;
      if (status === undefined && isTransitional(previous)) this.heard.add(macAddress);
      else this.clearTimeouts(macAddress);
    } catch (error) {
      logger.warn('uncaught error in handleMqttEvent', (error as Error).message);
    }
  }

  setApplianceError(macAddress: string, error: ApplianceTimeoutErrors) {
    logger.log('SET_APPLIANCE_ERROR', error);
    this.currentStream$.next({ macAddress, error });
  }

  private lastConfirmed(macAddress: string) {
    const status = this.statuses.get(macAddress);
    return isTransitional(status) ? this.confirmed.get(macAddress) : status;
  }

  /** The command has been received, so silence is no longer an error. The optimistic status still needs a timeout. */
  acknowledge(macAddress: string, graceMs: number) {
    // What starts may run already, and can be stopped until it's told as ignored.
    const ms = this.statuses.get(macAddress) === WashingPhase.STARTING_PROGRAM ? ANSWER_MS : graceMs;
    if (this.timers.has(macAddress)) this.after(macAddress, ms, () => this.dropGuess(macAddress));
  }

  /** Replaces the appliance's timeouts with this one. */
  private after(macAddress: string, ms: number, act: () => void) {
    this.clearTimeouts(macAddress);
    const timer = patience(ms).subscribe(() => {
      this.timers.delete(macAddress);
      act();
    });
    this.timers.set(macAddress, timer);
  }

  private dropGuess(macAddress: string) {
    const status = this.statuses.get(macAddress);
    if (isTransitional(status)) this.replace(macAddress, status, this.confirmed.get(macAddress));
  }

  private record(macAddress: string, status: Phase) {
    this.statuses.set(macAddress, status);
    if (!isTransitional(status)) this.expected.delete(macAddress);
    this.currentStream$.next({ macAddress, status });
  }

  private replace(macAddress: string, status: Phase | undefined, by: Phase | undefined) {
    if (this.statuses.get(macAddress) === status) this.record(macAddress, by ?? WashingPhase.UNKNOWN_STATUS);
  }

  /** Reports the pending command; true when it has just been accepted by an idle appliance. */
  private readCommand(
    macAddress: string,
    { command, timestampAccepted, timestampExecuted }: NonNullable<ApplianceSnapshot['commandHistory']>,
    parameters: ShadowParameters,
    isIdle: boolean,
  ): boolean {
    if (!command) return false;
    const updates = Object.values(parameters).map((parameter) => timeOf(parameter?.lastUpdate));
    const latest = Math.max(...updates.filter(Number.isFinite));
    const lastUpdate = Number.isFinite(latest) ? latest : Date.now();
    if (timestampAccepted && !timestampExecuted) {
      this.currentStream$.next({ macAddress, commandInfo: command });
      if (isRecent(timestampAccepted)) this.acknowledge(macAddress, ANSWER_MS);
      return false;
    }
    if (timestampAccepted && timeOf(timestampExecuted) > lastUpdate) {
      if (isRecent(timestampExecuted)) this.acknowledge(macAddress, GRACE_MS);
      return false;
    }
    const sentAt = timeOf(command.timestamp);
    // A command that is older than this is no longer carried out: the appliance is ready, not busy.
    const isUnderWay = sentAt > lastUpdate && Date.now() - sentAt <= STATUS_MS;
    return isIdle && updates.length > 0 && isUnderWay;
  }

  protected override onDestroy() {
    for (const macAddress of this.timers.keys()) this.clearTimeouts(macAddress);
    this.currentStream$.complete();
  }
}

import { Subject, type Observable } from 'rxjs';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import type { ShadowParameters } from '../model/Appliance';
import { ApplianceTimeoutErrors } from '../model/ApplianceTimeoutErrors';
import { isTransitional, WashingPhase } from '../model/phases/laundryPhases';
import type { Phase } from '../model/phases/Phase';
import { PlaftormWashing } from '../model/PlaftormWashing';
import { getApplianceStatus, type TypeData } from '../model/phases/getApplianceStatus';
import type { ApplianceSnapshot, ApplianceStatusUpdate } from './model/ApplianceStatusUpdate';
import { getStatusFromMqttMessage } from './model/getStatusFromMqttMessage';
import type { MqttEvent } from './model/MqttEvent';

const ANSWER_MS = 60_000;
const STATUS_MS = 120_000;
/** How long ago a command may have been accepted or carried out and still end the time-outs. */
const RECENT_MS = 60_000;
/** How long an appliance that has carried a command out may take to tell its new phase. */
const GRACE_MS = 10_000;

const AT_REST = new Set<Phase | undefined>([undefined, 'UNKNOWN_STATUS', 'READY', 'OFF', 'STANDBY', 'CHARGING']);

const time = (text: string | undefined) => (text ? Date.parse(text) : Number.NaN);
const isRecent = (text: string | undefined) => Date.now() - time(text) <= RECENT_MS;

/**
 * Decides what each appliance is said to be doing, from the cloud's snapshots, the appliance's messages and the
 * commands that are on their way, and notices appliances that don't answer.
 */
export class ApplianceStatusHandlerService extends Service {
  private readonly statuses = new Map<string, Phase>();
  /** The last status that is no guess, for appliances whose answer is awaited. */
  private readonly confirmed = new Map<string, Phase | undefined>();
  private readonly timers = new Map<string, ReturnType<typeof setTimeout>[]>();
  private readonly runTimers = new Map<string, ReturnType<typeof setTimeout>>();
  private readonly currentStream$ = new Subject<ApplianceStatusUpdate>();

  getCurrentStream$(): Observable<ApplianceStatusUpdate> {
    return this.currentStream$;
  }

  /**
   * Says what an appliance is doing, also ahead of its own word: before a command is sent. The answer takes that
   * back when the command is refused, unless the appliance has said something else meanwhile.
   */
  setSingleApplianceStatus(macAddress: string, status: Phase): () => void {
    const previous = this.statuses.get(macAddress);
    if (isTransitional(status)) {
      this.clearTimeouts(macAddress);
      if (!isTransitional(previous)) this.confirmed.set(macAddress, previous);
    }
    this.record(macAddress, status);
    return () => this.replace(macAddress, status, previous);
  }

  /**
   * To be called when a command has been sent: from now on the appliance has to answer. The first time-out depends on
   * whether it can be reached; the second one is about its status.
   */
  startTimeouts(macAddress: string, isConnected = true) {
    this.clearTimeouts(macAddress);
    const { COMMAND_NOT_RECEIVED, APPLIANCE_NOT_REACHED, STATUS_CHANGE_TIMEOUT } = ApplianceTimeoutErrors;
    const report = (error: ApplianceTimeoutErrors) => () => {
      this.setApplianceError(macAddress, error);
      this.dropGuess(macAddress);
    };
    this.timers.set(macAddress, [
      setTimeout(report(isConnected ? COMMAND_NOT_RECEIVED : APPLIANCE_NOT_REACHED), ANSWER_MS),
      setTimeout(report(STATUS_CHANGE_TIMEOUT), STATUS_MS),
    ]);
  }

  /** Whether the appliance has, by its own last word, anything that a pause, a resume or a stop could change. */
  isAtWork(macAddress: string) {
    const status = this.statuses.get(macAddress);
    return !AT_REST.has(isTransitional(status) ? this.confirmed.get(macAddress) : status);
  }

  /**
   * For a pause, resume or stop that the cloud has taken. An appliance that ignores it goes on reporting its minutes,
   * and any report ends the other time-outs: this one stands until `wasIgnored` can tell.
   */
  awaitRunChange(macAddress: string, wasIgnored: () => boolean) {
    clearTimeout(this.runTimers.get(macAddress));
    const check = () => {
      this.runTimers.delete(macAddress);
      if (wasIgnored()) this.setApplianceError(macAddress, ApplianceTimeoutErrors.COMMAND_NOT_RECEIVED);
    };
    this.runTimers.set(macAddress, setTimeout(check, ANSWER_MS));
  }

  /** The appliance has answered, or nobody waits for its answer any more. */
  clearTimeouts(macAddress: string) {
    this.timers.get(macAddress)?.forEach(clearTimeout);
    this.timers.delete(macAddress);
  }

  /** Takes in a snapshot of the appliances service. */
  updateApplianceStatus(
    { macAddress, lastInformations }: { macAddress: string; lastInformations: ApplianceSnapshot },
    typeData: TypeData,
  ) {
    const { shadow, commandHistory = {}, activity } = lastInformations;
    const parameters = shadow?.parameters ?? {};
    const previous = this.statuses.get(macAddress);
    const status = getApplianceStatus(previous, parameters, typeData);
    if (status === WashingPhase.ERROR) return this.record(macAddress, status);
    const isIdle = status === WashingPhase.READY && Object.keys(activity ?? {}).length === 0;
    // While an answer is awaited, what was so before the command says nothing about it.
    const isFromBefore =
      this.timers.has(macAddress) && isTransitional(previous) && status === this.confirmed.get(macAddress);
    const isProcessing = this.readCommand(macAddress, commandHistory, parameters, isIdle);
    if (isProcessing) {
      this.record(macAddress, WashingPhase.PROCESSING);
      this.after(macAddress, STATUS_MS, () => this.replace(macAddress, WashingPhase.PROCESSING, status));
    } else if (!isFromBefore) this.record(macAddress, status);
  }

  /** Takes in what an appliance, or the broker about it, says. `parameters` are its values with the new ones in. */
  handleMqttEvent(event: MqttEvent, macAddress: string, parameters: ShadowParameters, typeData: TypeData) {
    try {
      if (event.category === 'EXECUTED_COMMAND') this.acknowledge(macAddress, GRACE_MS);
      if (event.category === 'STATUS_CHANGE') this.clearTimeouts(macAddress);
      const status = getStatusFromMqttMessage(event, this.statuses.get(macAddress), parameters, typeData);
      if (status !== undefined) this.record(macAddress, status);
    } catch (error) {
      logger.warn('uncaught error in handleMqttEvent', (error as Error).message);
    }
  }

  setApplianceError(macAddress: string, error: ApplianceTimeoutErrors) {
    logger.log('SET_APPLIANCE_ERROR', error);
    this.currentStream$.next({ macAddress, error });
  }

  /** Whether a washing machine is built on this platform. */
  isPlatformVqp(platform: string | undefined): boolean {
    return platform === PlaftormWashing.VQP;
  }

  /** The command has arrived, so silence is no error any more. What was said ahead of the appliance still has to end. */
  private acknowledge(macAddress: string, graceMs: number) {
    if (this.timers.has(macAddress)) this.after(macAddress, graceMs, () => this.dropGuess(macAddress));
  }

  /** In place of the appliance's time-outs. */
  private after(macAddress: string, ms: number, act: () => void) {
    this.clearTimeouts(macAddress);
    const timer = setTimeout(() => {
      this.timers.delete(macAddress);
      act();
    }, ms);
    this.timers.set(macAddress, [timer]);
  }

  private dropGuess(macAddress: string) {
    const status = this.statuses.get(macAddress);
    if (isTransitional(status)) this.replace(macAddress, status, this.confirmed.get(macAddress));
  }

  private record(macAddress: string, status: Phase) {
    this.statuses.set(macAddress, status);
    this.currentStream$.next({ macAddress, status });
  }

  private replace(macAddress: string, status: Phase | undefined, by: Phase | undefined) {
    if (this.statuses.get(macAddress) === status) this.record(macAddress, by ?? WashingPhase.UNKNOWN_STATUS);
  }

  /** Reports the command that is under way; true when one has just been accepted by an idle appliance. */
  private readCommand(
    macAddress: string,
    { command, timestampAccepted, timestampExecuted }: NonNullable<ApplianceSnapshot['commandHistory']>,
    parameters: ShadowParameters,
    isIdle: boolean,
  ): boolean {
    if (!command) return false;
    const updates = Object.values(parameters).map((parameter) => time(parameter?.lastUpdate));
    const latest = Math.max(...updates.filter(Number.isFinite));
    const lastUpdate = Number.isFinite(latest) ? latest : Date.now();
    if (timestampAccepted && !timestampExecuted) {
      this.currentStream$.next({ macAddress, commandInfo: command });
      if (isRecent(timestampAccepted)) this.acknowledge(macAddress, ANSWER_MS);
      return false;
    }
    if (timestampAccepted && time(timestampExecuted) > lastUpdate) {
      if (isRecent(timestampExecuted)) this.acknowledge(macAddress, GRACE_MS);
      return false;
    }
    const sentAt = time(command.timestamp);
    // What an appliance hasn't taken up by then it won't: it's ready, not busy.
    const isUnderWay = sentAt > lastUpdate && Date.now() - sentAt <= STATUS_MS;
    return isIdle && updates.length > 0 && isUnderWay;
  }

  protected override onDestroy() {
    for (const macAddress of this.timers.keys()) this.clearTimeouts(macAddress);
    for (const timer of this.runTimers.values()) clearTimeout(timer);
    this.currentStream$.complete();
  }
}

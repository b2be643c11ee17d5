/*
 * Turns the radio's callbacks into observables and its notifications into whole text answers.
 * Events become streams, `traced` logs the life of any piece of work, and `wholeAnswers` gathers
 * bytes until a line or a JSON value is complete.
 */
import { defer, Observable, tap, type ObservableInput } from 'rxjs';
import { ble } from '@/platform/ble/ble';
import type { BleEvents } from '@/platform/ble/types';
import { fromBase64 } from '@/platform/files/base64';
import { END_OF_ANSWER } from './model/bleProtocol';
import type { CharacteristicRecord } from './model/gattRecords';
import { mqttLogger } from './mqttLogger';

/**
 * The function returned by `ble.on` becomes the teardown, so unsubscribing removes the listener.
 */
export const bleEvent$ = <Event extends keyof BleEvents>(event: Event) =>
  new Observable<BleEvents[Event]>((subscriber) => ble.on(event, (detail) => subscriber.next(detail)));

interface Trace {
  /** The observable's name in the log. */
  as: string;
  starts: string;
  stops?: string;
  failure?: string;
}

/** Logs when an observable starts, fails and ends. */
export const traced = <T>({ as, starts, stops = '', failure = ' error: ' }: Trace, work: () => ObservableInput<T>) =>
  defer(work).pipe(
    tap({
      subscribe: () => mqttLogger(`BleManagerService.${as} got a subscriber! ${starts}`.trim()),
      error: (error: unknown) => mqttLogger(`BleManagerService.${as}${failure}`, error),
      // Runs after completion and after an error too, not just when somebody unsubscribes.
      finalize: () => mqttLogger(`BleManagerService.${as} subscriber unsubscribed! ${stops}`.trim()),
    }),
  );

function isWholeJson(text: string) {
  try {
    // A bare number doesn't count, as "12" might be the start of "123".
    return typeof JSON.parse(text) === 'object';
  } catch {
    return false;
  }
}

/**
 * Joins notifications into complete text responses. A character's bytes may be split between two notifications. JSON is
 * also complete without the end of its line.
 */
export const wholeAnswers = (notifications: Observable<CharacteristicRecord>) =>
  new Observable<CharacteristicRecord>((subscriber) => {
    // Each subscription has its own buffer. It holds bytes, since decoding half a character would
    // spoil it.
    const bytes: number[] = [];
    const text = () => new TextDecoder().decode(Uint8Array.from(bytes));
    return notifications.subscribe({
      next(record) {
        const emit = () => {
          const value = text();
          bytes.length = 0;
          // Drops empty lines, such as the line end after JSON that was already emitted.
          if (value) subscriber.next({ ...record, value });
        };
        for (const byte of fromBase64(record.value ?? '')) {
          if (byte === END_OF_ANSWER) emit();
          else bytes.push(byte);
        }
        if (isWholeJson(text())) emit();
      },
      error: (error: unknown) => subscriber.error(error),
      complete: () => subscriber.complete(),
    });
  });

import { useSyncExternalStore } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { createEmitter } from '@/app/core/createEmitter';
import { exchange } from './exchange';

/** Holds the last event of a kind, and forgets it after some milliseconds. */
function recent<Event extends object>(milliseconds: number) {
  let last: Event | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const changes = createEmitter();

  function change(event?: Event) {
    last = event;
    changes.emit();
  }
  function note(event: Event) {
    clearTimeout(timer);
    timer = setTimeout(exchange, milliseconds, () => last === event && change());
    change(event);
  }
  return {
    note,
    /** Makes the event last longer, if there is one. */
    renew: () => last && note({ ...last }),
    getLast: () => last,
    subscribe: changes.subscribe,
  };
}

export const useRecent = <Event extends object>({ subscribe, getLast }: ReturnType<typeof recent<Event>>) =>
  useSyncExternalStore(subscribe, getLast);

/** The position of the last press. In a window that it has opened, a second press there counts as a double tap. */
export const lastTap = recent<{ x: number; y: number }>(500);

/** The same where the press was made: who presses "Next" twice a second means it. */
export const freshTap = recent(250);

export function noteTap({ nativeEvent }: Partial<GestureResponderEvent>) {
  const { pageX: x = 0, pageY: y = 0 } = nativeEvent ?? {};
  // Presses by keyboard or screen reader have no position.
  if (!x && !y) return;
  lastTap.note({ x, y });
  freshTap.note({});
}

/** A window over the app has closed. Who presses sooner means what was in it. */
export const lastClosing = recent(300);

/** A value was confirmed. */
export const lastConfirmation = recent(1000);

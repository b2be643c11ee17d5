import { setTimeout as pause } from 'node:timers/promises';
import { aim } from './native/aim';
import { isField, isText, textOf, within, type View } from './native/ViewTree';
import type { NativeViews } from './native/NativeViews';

const PATIENCE_MS = 15_000;
const LONG_PRESS_MS = 600;

const isNamed = (view: View, name: string) =>
  view.props.testID === name || view.props.accessibilityLabel === name || (isText(view) && textOf(view) === name);

/** An iPhone's usual keyboard changes quotes and dashes in a text that is shown. */
const asTyped = ({ name, props }: View, text: string) =>
  name.startsWith('RCT') && props.keyboardType !== 'ascii-capable' && !props.secureTextEntry
    ? text.replaceAll("'", '’').replaceAll('--', '—')
    : text;

/**
 * Simulates a user who reads and presses views. Views are found by their text, label or test id; of several the topmost
 * is used.
 */
export function personAt(views: NativeViews, problems: readonly string[]) {
  const texts = () => views.all().filter(isText).map(textOf);
  let keystrokes = 0;

  async function see(name: string, patience = PATIENCE_MS): Promise<View> {
    for (const end = Date.now() + patience; Date.now() < end; await pause(10)) {
      const view = views.painted().findLast((candidate) => isNamed(candidate.view, name))?.view;
      if (view) return view;
    }
    throw new Error([`Never seen: ${name}`, `Shown: ${texts().join(' | ')}`, ...problems].join('\n'));
  }

  /** Waits until nothing else lies over its middle. */
  async function reach(name: string) {
    for (const end = Date.now() + PATIENCE_MS; ; await pause(10)) {
      const { target, at, obstacle } = aim(views, await see(name));
      if (target) return { target, at };
      if (Date.now() > end) throw new Error(`"${name}" ${obstacle}`);
    }
  }

  return {
    texts,
    see,
    /** Waits until nothing has changed for so long: lazy components and layout events follow a render. */
    async rest(ms: number) {
      const end = Date.now() + PATIENCE_MS;
      for (let last; last !== views.painted() && Date.now() < end; await pause(ms)) last = views.painted();
    },
    /** Resolves with what the field got. */
    async fill(name: string, text: string) {
      const field = within(await see(name)).find(isField);
      if (!field) throw new Error(`No field: ${name}`);
      const typed = asTyped(field, text);
      views.tell(field, 'topChange', { text: typed, eventCount: ++keystrokes });
      return typed;
    },
    async press(name: string, { isLong = false } = {}) {
      const { at, target } = await reach(name);
      const place = { pageX: at.x, pageY: at.y, locationX: 1, locationY: 1 };
      const touch = { identifier: 0, target: target.tag, timestamp: Date.now(), ...place };
      views.tell(target, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
      if (isLong) await pause(LONG_PRESS_MS);
      views.tell(target, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
    },
  };
}

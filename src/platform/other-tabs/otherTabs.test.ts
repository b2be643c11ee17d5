/*
 * Replaces the browser's channel with a constructor that throws, then calls both methods: neither
 * may pass the error on, and the constructor must have been tried.
 */
import { expect, test, vi } from 'vitest';
import { otherTabs } from './otherTabs';

test('the app also starts in a browser that refuses a channel to other tabs, as Firefox without cookies', () => {
  const refused = vi.fn<() => void>(function refuse() {
    throw new DOMException('The operation is insecure.', 'SecurityError');
  });
  vi.stubGlobal('BroadcastChannel', refused);
  otherTabs.follow(() => {});
  otherTabs.restart();
  expect(refused).toHaveBeenCalled();
});

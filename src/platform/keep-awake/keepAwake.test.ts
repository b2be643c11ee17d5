/*
 * Checks that tags left over from a closed window don't stop a later one from keeping the screen
 * on. The fake phone shares its tags between windows, and rejects every call while there is no
 * window.
 */
import { expect, test, vi } from 'vitest';
import { keepAwake } from './keepAwake.ts';

/** Android keeps the tags for all windows, but each window has to be told itself, and only the first tag does that. */
const phone = vi.hoisted(() => ({
  tags: new Set<string>(),
  window: { isKeptOn: false } as { isKeptOn: boolean } | null,
}));

vi.mock('expo-keep-awake', () => {
  const change = async (act: (window: { isKeptOn: boolean }) => void) => {
    if (!phone.window) throw new Error('The current activity is no longer available');
    act(phone.window);
  };
  return {
    activateKeepAwakeAsync: (tag: string) =>
      change((window) => {
        // With a tag left over, a new window would never be told.
        if (phone.tags.size === 0) window.isKeptOn = true;
        phone.tags.add(tag);
      }),
    deactivateKeepAwake: (tag: string) =>
      change((window) => {
        phone.tags.delete(tag);
        if (phone.tags.size === 0) window.isKeptOn = false;
      }),
  };
});

const settled = () => new Promise((resolve) => setTimeout(resolve));

test('a new window keeps the screen on, too, after the former one was closed with a page that did', async () => {
  const pages = [keepAwake(), keepAwake()];
  await settled();
  phone.window = null;
  // Both releases are rejected, so both tags stay on the phone and are remembered as left.
  pages.forEach((letGo) => letGo());
  await settled();

  phone.window = { isKeptOn: false };
  // This first releases the two former tags, so its own is the first again and reaches the new
  // window.
  const letGo = keepAwake();
  await settled();
  expect(phone.window.isKeptOn).toBe(true);
  letGo();
  await settled();
  expect(phone.window.isKeptOn).toBe(false);
});

import { expect, test, vi } from 'vitest';
import type { NoticeFinderInput } from '../noticeFinders';

const systemSettings = vi.hoisted(() => ({ canOpen: true }));
vi.mock('@/platform/settings/systemSettings', () => ({ systemSettings }));

test.each([
  [true, ['Go to my settings', 'No thanks']],
  [false, ['Got it', undefined]],
])('who lacks the location is led to the settings where the app can open them (%s)', async (canOpen, buttons) => {
  Object.assign(systemSettings, { canOpen });
  vi.resetModules();
  const { findCoreNotification } = await import('./findCoreNotification');
  const activeNotification = { type: 'LOCATION_NEEDED', uiType: 'IMMERSIVE_POPUP' };
  const popup = findCoreNotification({ activeNotification } as NoticeFinderInput);
  expect(popup?.props).toMatchObject({ primaryButtonText: buttons[0] });
  expect(popup?.props).toHaveProperty('secondaryButtonText', buttons[1]);
});

/*
 * Checks two rows of the core finder through the popup they produce: the button texts of
 * LOCATION_NEEDED and the target of the wine list's main button. The module under test is imported
 * inside each test, because its table depends on a setting that is read while it loads.
 */
import { expect, test, vi } from 'vitest';
import type { ImmersivePopupProps } from '../model/ImmersivePopupProps';
import type { NoticeFinderInput } from '../noticeFinders';

/**
 * Hoisted along with the mock, whose factory needs this object before ordinary constants exist.
 */
const systemSettings = vi.hoisted(() => ({ canOpen: true }));
vi.mock('@/platform/settings/systemSettings', () => ({ systemSettings }));

test.each([
  [true, ['Go to my settings', 'No thanks']],
  [false, ['Got it', undefined]],
])('who lacks the location is led to the settings where the app can open them (%s)', async (canOpen, buttons) => {
  Object.assign(systemSettings, { canOpen });
  // `canOpen` is read once, when the table is built. Without a fresh module the second case would
  // still see the first one's value.
  vi.resetModules();
  const { findCoreNotification } = await import('./findCoreNotification');
  const activeNotification = { type: 'LOCATION_NEEDED', uiType: 'IMMERSIVE_POPUP' };
  const popup = findCoreNotification({ activeNotification } as NoticeFinderInput);
  expect(popup?.props).toMatchObject({ primaryButtonText: buttons[0] });
  expect(popup?.props).toHaveProperty('secondaryButtonText', buttons[1]);
});

test('the list of wines is that of the cellar that was added last', async () => {
  const { findCoreNotification } = await import('./findCoreNotification');
  const { NavigationService } = await import('@/app/core/NavigationService');
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
  // The newest cellar is neither first nor last, so picking by position would fail. The one
  // without a date must not win either.
  const cellars = { unknown: undefined, old: '2020-01-01T10:00:00Z', last: '2026-01-01T10:00:00Z', next: '2025-01-01' };
  const appliances = Object.entries(cellars).map(([macAddress, enrollmentDate]) => {
    return [macAddress, { macAddress, applianceTypeName: 'WC', enrollmentDate }];
  });
  const state = { appliances: { appliances: Object.fromEntries(appliances) } };
  const activeNotification = { type: 'VWC_ENROLLMENT_NOTIFICATION', uiType: 'IMMERSIVE_POPUP' };
  // The empty `dispatch` swallows the notice's own action, which leaves the row's `onConfirm` as
  // the source of the navigation.
  const popup = findCoreNotification({ activeNotification, state, dispatch() {} } as unknown as NoticeFinderInput);
  (popup!.props as ImmersivePopupProps).onPressPrimaryButton?.(false);
  expect(navigate).toHaveBeenCalledWith('ApplianceDashboardWithTab', { activeApplianceId: 'last' });
});

/*
 * Tests how the dashboards filter hint categories and when the warranty reminder falls due.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { ImmersivePopupProps } from '@/notifications/model/ImmersivePopupProps';
import { newestCategories, withoutOwnTroubleshooting } from './model/hintCategories';
import { showWarrantyPopup } from './warranty/showWarrantyPopup';
import { isWarrantyReminderDue } from './warranty/warrantyReminder';

// Puts the real clock back, so that a date set in one test doesn't reach the next.
afterEach(() => void vi.useRealTimers());

test('the dashboards leave out troubleshooting, each in its own way', () => {
  // Each entry is a day newer than the one before, from `A` on the 1st to `KT_TROUBLESHOOTING` on
  // the 6th. Without the two for troubleshooting, the newest three are `D` (5th), the one without
  // a code (3rd) and `B` (2nd).
  const codes = ['A', 'B', undefined, 'CVC_TROUBLESHOOTING', 'D', 'KT_TROUBLESHOOTING'];
  const categories = codes.map((code, index) => ({ code, lastUpdate: `2026-01-0${index + 1}` }));
  expect(newestCategories(categories).map(({ code }) => code)).toEqual(['D', undefined, 'B']);
  expect(withoutOwnTroubleshooting(categories, 'KT')).toEqual(categories.slice(0, 5));
});

const waysOut = ['onPressCloseButton', 'onBackdropPress'] as const;

test.each(waysOut)('"later" brings the warranty offer back after 24 whole hours, and %s ends that', async (leave) => {
  let popup: ImmersivePopupProps = {};
  showWarrantyPopup({
    assets: {},
    notification: { immersivePopup: (_, props) => void (popup = props) },
    showRemindButton: true,
    activeAppliance: { applianceTypeName: 'CVC', macAddress: 'a' },
  });
  vi.setSystemTime('2026-03-01T10:00Z');
  popup.onPressSecondaryButton?.(false);
  // One minute short of 24 hours isn't due yet; the full 24 hours are.
  vi.setSystemTime('2026-03-02T09:59Z');
  expect(await isWarrantyReminderDue()).toBe(false);
  vi.setSystemTime('2026-03-02T10:00Z');
  expect(await isWarrantyReminderDue()).toBe(true);
  popup[leave]?.();
  expect(await isWarrantyReminderDue()).toBe(false);
});

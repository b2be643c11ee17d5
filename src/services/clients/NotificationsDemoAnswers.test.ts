/*
 * Checks that a deletion in the demo lasts for the session and that destroying the services brings
 * the sample history back.
 */
import { expect, test } from 'vitest';
import { Service } from '@/app/core/Service';
import { notificationsDemoAnswers as demo } from './NotificationsDemoAnswers';

// Notices are identified by their date, which is why the first date is passed as the id.
test('a deleted notice stays away until the visit ends', () => {
  const dates = () => demo.retrieveNotifications?.()?.payload.history.map(({ date }) => date) ?? [];
  const [first = '', ...others] = dates();
  demo.deleteNotification?.({ ids: [first] });
  expect(dates()).toEqual(others);
  Service.destroyServices();
  expect(dates()).toHaveLength(others.length + 1);
});

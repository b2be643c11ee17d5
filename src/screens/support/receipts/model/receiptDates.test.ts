/*
 * Pins down how dates of purchase are read, compared and shown, when a warranty ends, and which
 * warning follows from the dates recognized on a receipt. The cases centre on places where a day
 * can slip: time zones, the edges of a day, and swapped months and days.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { wholeReceipt } from '../wholeReceipt';
import { getDateString, isDateIncludePurchaseDate, mappedDataRadioGroup } from './receiptDates';
import { EventFromNav as Event, warningFor } from './warningModals';
import { isWarrantyOver, offeredWarranty, warrantyEnd, warrantyState } from './warranty';

// Puts back the real time zone and clock, which would otherwise carry over into later tests.
afterEach(() => {
  vi.unstubAllEnvs();
  vi.useRealTimers();
});

// The zones lie behind UTC, slightly ahead and far ahead, so mixing local time with UTC would
// shift the day in at least one of them.
test.each(['America/Los_Angeles', 'Europe/Berlin', 'Pacific/Kiritimati'])(
  'a purchase is on the same day in %s',
  (zone) => {
    vi.stubEnv('TZ', zone);
    expect(getDateString('2026-03-05')).toBe('05/03/2026');
    expect(isDateIncludePurchaseDate(['05/03/2026'], '2026-03-05')).toBe(true);
    // Near midnight the local day and the UTC day can differ: 23:30 on 5 March in Los Angeles is
    // already 6 March in UTC. Without a second argument the dates are compared with today.
    for (const hour of [0, 23]) {
      vi.setSystemTime(new Date(2026, 2, 5, hour, 30));
      expect(isDateIncludePurchaseDate(['05/03/2026'])).toBe(true);
    }
    expect(warrantyEnd('2026-03-05')).toBe('2028-03-05');
    // The last day counts in full, and the warranty is over from the next midnight.
    expect(warrantyState('2028-03-05', new Date(2028, 2, 5, 23, 59))).toBe('ENDING');
    expect(warrantyState('2028-03-05', new Date(2028, 2, 6))).toBe('OVER');
  },
);

test('an offer of five years counts from the purchase, and its last day isn’t over', () => {
  const offered = { purchaseDate: '2024-03-05', ...offeredWarranty(5) };
  // The first day is past the two years that warrantyEnd adds to a purchase, so only the offer
  // keeps the warranty running. The other two are the offer's last day and the day after.
  const days = [new Date(2026, 2, 6), new Date(2029, 2, 5), new Date(2029, 2, 6)];
  expect(days.map((day) => isWarrantyOver(offered, day))).toEqual([false, false, true]);
  expect([isWarrantyOver({}, days[0]!), offeredWarranty(), offeredWarranty(2)]).toEqual([false, undefined, undefined]);
});

test('dates are read in four forms, and shown in one', () => {
  // 23:30 at two hours behind UTC is 01:30 on 6 March in UTC, and the UTC day is the one shown.
  expect(getDateString('2024-03-05T23:30:00-02:00')).toBe('06/03/2024');
  expect([getDateString(undefined), getDateString('')]).toEqual([undefined, undefined]);
  // The same day is tried in each form; the one with dots isn't recognized, so it doesn't match.
  const isThere = (text: string) => isDateIncludePurchaseDate([text], '2024-03-05');
  expect(['05/03/2024', '2024/03/05', '05-03-2024', '2024-03-05', '05.03.2024'].map(isThere)).toEqual([
    true,
    true,
    true,
    true,
    false,
  ]);
  expect(isDateIncludePurchaseDate(undefined, '2024-03-05')).toBe(false);
  // The title has the common form, while the value stays as it was read.
  expect(mappedDataRadioGroup(['05-03-2024'])).toEqual([{ id: 0, title: '05/03/2024', value: '05-03-2024' }]);
});

test('only days of the calendar are read, also where the month is printed first', () => {
  // "03/04/2026" makes sense both ways, and the day first wins. "03/15/2026" works only with the
  // month first. 2028 is a leap year, so 29 February exists, while the last three fit in neither
  // order.
  const printed = ['03/04/2026', '03/15/2026', '2026-15-03', '29/02/2028', '31/02/2026', '15/13/2026', '00/00/2026'];
  expect(printed.map(getDateString)).toEqual(['03/04/2026', '15/03/2026', '15/03/2026', '29/02/2028', ...Array(3)]);
});

test('a receipt of another app keeps its date, in whatever form that has stored it', () => {
  // The first four are the same day: printed in two orders, with a time, and in milliseconds. The
  // last two are no dates and give undefined.
  const stored = ['15/03/2026', '2026/03/15', '2026-03-15T09:30:00.000Z', Date.UTC(2026, 2, 15), 'soon', null];
  const days = stored.map((purchaseDate) => wholeReceipt({ purchaseDate } as never).purchaseDate);
  expect(days).toEqual([...Array(4).fill('2026-03-15'), undefined, undefined]);
  // An appliance's own date comes as it was stored.
  expect(stored.map((date) => getDateString(warrantyEnd(date as string)))).toEqual([
    ...Array(4).fill('15/03/2028'),
    undefined,
    undefined,
  ]);
});

// A single recognized date leads to a warning only if it differs from the purchase date, and an
// unknown or missing event leads to none.
test.each([
  [Event.NO_DATE_RECOGNIZED, [], '2024-03-05', 'PURCHASE_ERROR'],
  [Event.NO_DATE_RECOGNIZED, [], undefined, 'PURCHASE_MANUALLY'],
  [Event.SINGLE_DATE_RECOGNIZED, ['05/03/2024'], '2024-03-05', undefined],
  [Event.SINGLE_DATE_RECOGNIZED, ['06/03/2024'], '2024-03-05', 'PURCHASE_SINGLE_DATE'],
  [Event.MULTIPLE_DATE_RECOGNIZED, ['06/03/2024', '07/03/2024'], undefined, 'PURCHASE_MULTIPLE_DATE'],
  ['another', [], undefined, undefined],
  [undefined, [], undefined, undefined],
])(
  '%s with %j for a purchase on %s: %s',
  (navigationEventName, currentRecognizeDate, purchaseDateAtEndEnroll, kind) => {
    const shown = warningFor({ navigationEventName, currentRecognizeDate, purchaseDateAtEndEnroll });
    // `kind &&` keeps undefined as the expected result where no warning is due.
    expect(shown).toBe(kind && `warningModal/${kind}`);
  },
);

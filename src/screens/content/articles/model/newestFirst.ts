/**
 * Sorts a copy by whole seconds, newest first; an unreadable date counts as 0, and equal seconds
 * keep their order.
 */
const secondsOf = (date: string) => Math.floor(Date.parse(date) / 1000) || 0;

export const newestFirst = <Dated extends { date: string }>(records: readonly Dated[]) =>
  [...records].sort((a, b) => secondsOf(b.date) - secondsOf(a.date));

/** The start, or with `getEndTime` the end, in a green window. It has the current minute, and is never in the past. */
export function getSuggestedTime(
  firstGreenSlot: readonly number[] | undefined,
  currentHour?: number,
  getEndTime = false,
  canScheduleTomorrow = false,
  now = new Date(),
): Date {
  const [first, last] = [firstGreenSlot?.[0], firstGreenSlot?.at(-1)];
  if (first === undefined || last === undefined) return now;
  if (!getEndTime && currentHour !== undefined && first % 24 <= currentHour && currentHour <= last) return now;

  const hour = getEndTime ? last : first % 24;
  const suggested = new Date(now);
  if (now.getHours() > hour && canScheduleTomorrow) suggested.setDate(now.getDate() + 1);
  suggested.setHours(hour);
  return suggested < now ? now : suggested;
}

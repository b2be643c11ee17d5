interface DurationLimits {
  hours: number;
  minutes?: number;
  seconds?: number;
}

/** Whether a typed duration such as "1:30" or "1:30:05" is one, and no longer than the hours allow. */
export function isValidDuration(text: string, limits: DurationLimits): boolean {
  const { minutes: mostMinutes = 59, seconds: mostSeconds = 59 } = limits;
  const [hours = '', minutes, seconds, ...more] = text.split(':');
  const isPart = (part: string | undefined, limit: number) =>
    part === undefined || (/^\d{2,}$/.test(part) && Number(part) <= limit);
  if (more.length > 0 || !/^\d+$/.test(hours) || Number(hours) > limits.hours) return false;
  if (!isPart(minutes, mostMinutes) || !isPart(seconds, mostSeconds)) return false;
  return Number(hours) < limits.hours || !(Number(minutes) > 0);
}

/** "1h 24m", "24m", or "2h": what is 0 isn't said. */
export function hoursAndMinutes(minutes: number): string {
  const whole = Math.max(0, Math.round(minutes));
  const parts = [
    [Math.floor(whole / 60), 'h'],
    [whole % 60, 'm'],
  ] as const;
  const said = parts.filter(([value]) => value > 0).map(([value, unit]) => `${value}${unit}`);
  return said.join(' ') || '0m';
}

/**
 * Picks the battery icon for a percentage; a missing or unreadable one counts as low.
 */
export function batteryGlyph(battery: number | string | undefined) {
  const percent = Number(battery);
  if (percent === 100) return 'quenix-battery-full';
  if (percent > 60) return 'quenix-battery-high';
  return percent > 30 ? 'quenix-battery-half' : 'quenix-battery-low';
}

/**
 * Builds a sample entry for the ranking: the rank is one above the id, so id 0 has rank 1, and the
 * program's name yields the keys of both title and description.
 */
const cycle = (id: number, program: string, temp: string, loadCapacity: string, duration: string) => ({
  id,
  rank: id + 1,
  title: `PROGRAMS.WM_WD.${program}`,
  description: `PROGRAMS.WM_WD.${program}_DESCRIPTION`,
  temp,
  loadCapacity,
  duration,
  selected: false,
});

/** Sample data for the most popular programs. */
export const cyclesMock = [
  cycle(0, 'PERFECT_COTTON_59', '40°', '5 kg', '4h 49m'),
  cycle(2, 'IOT_WASH_SHIRTS', '30°', '5 kg', '2h 37m'),
  cycle(3, 'ECO_40_60_NEW_ENERGY_LABEL', '40°', '10 kg', '7h 41m'),
  cycle(4, 'IOT_WASH_GYM_FIT', '30°', '2.5 kg', '2h 19m'),
];
/**
 * Follows from the entries, so a field added to `cycle` is part of the type at once.
 */
export type RankedCycle = (typeof cyclesMock)[number];

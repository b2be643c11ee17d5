import { nearestIn, type Offer } from '@/appliances/model/offers';

/** One step of the large wheel is 60 of the small one: minutes and hours, or seconds and minutes. */
const SIXTY = 60;

export const largeOf = (duration: number) => Math.floor(duration / SIXTY);
export const smallOf = (duration: number) => duration % SIXTY;

const within = (offer: Offer, large: number) => offer.filter((duration) => largeOf(duration) === large);

/** The values on the two wheels for this duration. Combinations that aren't allowed are left out. */
export const durationWheels = (offer: Offer, duration: number) => ({
  large: [...new Set(offer.map(largeOf))],
  small: within(offer, largeOf(duration)).map(smallOf),
});

/** Changes the large wheel. The small one keeps its value, or gets the nearest allowed one. */
export const withLarge = (offer: Offer, duration: number, large: number) =>
  nearestIn(within(offer, large), large * SIXTY + smallOf(duration)) ?? duration;

export const withSmall = (duration: number, small: number) => largeOf(duration) * SIXTY + small;

import { nearestIn, type Offer } from './offers';

/** Sixty of the small wheel make one of the large: minutes and hours, or seconds and minutes. */
const SIXTY = 60;

export const largeOf = (duration: number) => Math.floor(duration / SIXTY);
export const smallOf = (duration: number) => duration % SIXTY;

const within = (offer: Offer, large: number) => offer.filter((duration) => largeOf(duration) === large);

/** What the two wheels show at this duration: only what, taken together, is on offer. */
export const durationWheels = (offer: Offer, duration: number) => ({
  large: [...new Set(offer.map(largeOf))],
  small: within(offer, largeOf(duration)).map(smallOf),
});

/** The small wheel stays as near to where it was as the offer lets it. */
export const withLarge = (offer: Offer, duration: number, large: number) =>
  nearestIn(within(offer, large), large * SIXTY + smallOf(duration)) ?? duration;

export const withSmall = (duration: number, small: number) => largeOf(duration) * SIXTY + small;

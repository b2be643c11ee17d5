import { PromoSpaceSlug, TriggerEventPromo } from './promoEnums';

const places = [
  { event: TriggerEventPromo.FIRST_LOGIN, slug: PromoSpaceSlug.FIRST_LOGIN },
  { event: TriggerEventPromo.ENROLLMENT, slug: PromoSpaceSlug.ENROLLMENT },
];

export const slugOfEvent = (wanted?: TriggerEventPromo) => places.find(({ event }) => event === wanted)?.slug;

/** A space that only links lead to has no trigger. */
export const eventOfSlug = (wanted: string) => places.find(({ slug }) => slug === wanted)?.event;

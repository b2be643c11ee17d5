import { differenceInHours } from 'date-fns/differenceInHours';

type Time = Date | number | string;

/** Whole hours count: after 2 hours and 59 minutes two have passed. */
export const checkIfPass24Hours = (since: Time, hours: number) => differenceInHours(new Date(), since) >= hours;

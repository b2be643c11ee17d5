import { defineSlot } from '@/app/core/points';
import type { RouteState } from './model/routes';

let last: RouteState | undefined;

/** The first screens aren't tracked. Tracking starts with the current route as soon as its slices are in the store. */
export const routeFollower = defineSlot({ follow: (_state: RouteState | undefined) => {} }, () => {
  setTimeout(() => last && routeChanged(last));
});

export function routeChanged(state: RouteState | undefined): void {
  last = state;
  routeFollower.follow(state);
}

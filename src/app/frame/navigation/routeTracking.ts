import type { RouteState } from './model/routes';

type Follower = (state: RouteState | undefined) => void;

let follower: Follower | undefined;
let last: RouteState | undefined;

/** The navigation has changed. The first screens come without what follows it. */
export function routeChanged(state: RouteState | undefined) {
  last = state;
  follower?.(state);
}

/** Follows the navigation from where it is. It's called while the subsystems are still on their way into the store. */
export function followRoutes(follow: Follower) {
  follower = follow;
  setTimeout(() => last && follow(last));
}

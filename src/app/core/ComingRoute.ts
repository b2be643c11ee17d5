/**
 * Routes that can be led to although nobody has declared them yet, beside such members of `Screen`. Whoever declares one
 * in `Routes` takes it off this list.
 */
export type ComingRoute = never;

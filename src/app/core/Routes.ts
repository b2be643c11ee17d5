import type { Screen } from './Screen';

/**
 * Every route that the app has, with its parameters. A subsystem adds its own in its `model/routes.ts`, and only what
 * is declared here can be registered.
 */
export interface Routes {}

export type NoParams = object;

/** The parameters of a route that hasn't been declared. */
export type RouteParams = Record<string, unknown>;

/** The names of all routes that can be opened. */
export type RouteName = keyof Routes | Screen;

/** Parameters that every route accepts. */
interface CommonParams {
  /** It was opened by a link. */
  fromDeepLink?: boolean;
}

type Taker<Name> = Name extends keyof Routes
  ? (params: Routes[Name] & CommonParams) => void
  : (params: RouteParams) => void;

/** For one of several routes, parameters that suit each of them; for any route at all, any parameters. */
export type ParamsOf<Name extends RouteName> = RouteName extends Name
  ? RouteParams
  : Taker<Name> extends (params: infer Params extends object) => void
    ? Params
    : never;

/** The parameters as an argument, which may be left out where all of them may. */
export type ParamsArgument<Name extends RouteName> =
  Partial<ParamsOf<Name>> extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

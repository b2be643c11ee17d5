import type { AppState } from './AppState';
import type { NoParams, RouteParams } from './Routes';

/** What `typeof` says of a value. */
type KindOf<Value> = Value extends string
  ? 'string'
  : Value extends number
    ? 'number'
    : Value extends boolean
      ? 'boolean'
      : Value extends (...values: never[]) => unknown
        ? 'function'
        : 'object';

/** What a screen is about. It's drawn only while that is there, and leads home without it. */
export interface Subject {
  /**
   * The screen is about the active appliance: always, or when the function says so. An appliance that the parameters
   * name becomes the active one first.
   */
  activeAppliance?: true | ((state: AppState, params: RouteParams) => boolean);
  /** The parameters that it can't do without, each with its kind: a link may give a text for anything. */
  params?: Readonly<Record<string, string>>;
}

type RequiredKinds<Params> = {
  [Name in keyof Params as NoParams extends Pick<Params, Name> ? never : Name]: KindOf<Params[Name]>;
};

/** A route with required parameters has to name them all, so that its screen can rely on their types. */
export type SubjectFor<Params> = NoParams extends Params ? unknown : { subject: { params: RequiredKinds<Params> } };

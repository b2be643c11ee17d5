/** Words of the analytics service: each is sent as its name in lower case. */
export type Terms<Name extends string> = { readonly [N in Name]: Lowercase<N> };

export const terms = <const Name extends string>(...names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, name.toLowerCase()])) as Terms<Name>;

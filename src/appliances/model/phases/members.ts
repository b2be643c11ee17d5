/** An object whose members have their own names as values. */
export const members = <const Name extends string>(...names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Member in Name]: Member };

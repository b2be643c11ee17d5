/** The object, in which whatever isn't named is a function that does nothing. */
export const lenient = <Known extends object>(known: Known): Known =>
  new Proxy(known, {
    get(own, key) {
      if (typeof key === 'string' && !(key in own) && key !== 'then' && !key.startsWith('_'))
        Reflect.set(own, key, () => (key.endsWith('Async') ? Promise.resolve() : undefined));
      return Reflect.get(own, key);
    },
  });

/** Modules by their names. One that isn't in the table is there and does nothing, unless its name is `absent`. */
export function moduleRegistry<Module extends object>(
  table: Record<string, object>,
  absent: RegExp,
  blank: (name: string) => Module,
) {
  const made = new Map<string, Module>();
  return new Proxy<Record<string, Module | undefined>>(
    {},
    {
      get(_, name) {
        if (typeof name !== 'string' || absent.test(name)) return undefined;
        if (!made.has(name)) made.set(name, lenient(Object.assign(blank(name), table[name])));
        return made.get(name);
      },
    },
  );
}

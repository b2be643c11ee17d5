/** Returns a proxy of the object, in which every missing member is a function that does nothing. */
export const lenient = <Known extends object>(known: Known): Known =>
  new Proxy(known, {
    get(own, key) {
      if (typeof key === 'string' && !(key in own) && key !== 'then' && !key.startsWith('_'))
        Reflect.set(own, key, () => (key.endsWith('Async') ? Promise.resolve() : undefined));
      return Reflect.get(own, key);
    },
  });

/** A registry of fake modules. One that isn't in the table does nothing, unless its name matches `absent`. */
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

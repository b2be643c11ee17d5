const asTexts = (a: unknown, b: unknown) => Number(String(a) > String(b)) - Number(String(a) < String(b));

/** Whether both arrays have the same values, each as many times, in any order. */
export function arraysAreEqual<Value>(first: readonly Value[], second: readonly Value[]): boolean {
  if (first.length !== second.length) return false;
  const others = [...second].sort(asTexts);
  return [...first].sort(asTexts).every((value, place) => value === others[place]);
}

/** The first of all elements that agree under the key; without a key, of all that read the same as JSON. */
export function getArrayOfObjWithoutDuplicates<Element>(list: readonly Element[], key?: keyof Element): Element[] {
  const marks = list.map((element) => (key === undefined ? JSON.stringify(element) : element[key]));
  return list.filter((_, index) => marks.indexOf(marks[index]!) === index);
}

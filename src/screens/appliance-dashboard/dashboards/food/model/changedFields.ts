/** What a person has changed. Somebody else may have changed the rest meanwhile. */
export const changedFields = <Food extends object>(edited: Food, before: Food) =>
  Object.fromEntries(
    Object.entries(edited).filter(
      ([name, value]) => JSON.stringify(value) !== JSON.stringify(before[name as keyof Food]),
    ),
  ) as Partial<Food>;

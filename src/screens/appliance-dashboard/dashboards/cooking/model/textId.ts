/** An id as text, as routes, commands and selectors compare it. The cloud may send a number. */
export const textId = (id: unknown) =>
  typeof id === 'number' ? String(id) : typeof id === 'string' && id !== '' ? id : undefined;

/**
 * For `beforeEach` of a story: puts the clock to a local time, from which it goes on, and back afterwards. Not a spy,
 * since Storybook reports each call of one, and reads the clock for that.
 */
export function setClock(localTime: string) {
  const { now } = Date;
  const ahead = Date.parse(localTime) - now();
  Date.now = () => now() + ahead;
  return () => void (Date.now = now);
}

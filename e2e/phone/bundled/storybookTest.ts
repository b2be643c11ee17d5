// Replaces "storybook/test", which needs a browser. On a phone the stories are only rendered; their play functions
// don't run.

export function fn(run: (...args: unknown[]) => unknown = () => {}) {
  const spy = Object.assign((...args: unknown[]) => run(...args), { mockName: (): unknown => spy });
  return spy;
}

export const configure = () => {};

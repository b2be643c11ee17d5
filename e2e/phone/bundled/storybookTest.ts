// Stands in for "storybook/test", which needs a browser. On a phone the stories are drawn, not played.

export function fn(run: (...args: unknown[]) => unknown = () => {}) {
  const spy = Object.assign((...args: unknown[]) => run(...args), { mockName: (): unknown => spy });
  return spy;
}

export const configure = () => {};

/*
 * Takes the families from the light tokens, sends each through `applianceGround` and expects a
 * brightness above 205 of 255.
 */
import { expect, test } from 'vitest';
import { applianceGround, type ApplianceFamily } from './applianceGround';
import { createDesignTokens } from './tokens/createDesignTokens';

test('Chrome’s dark mode inverts the ground of every family, as it does the text on it', () => {
  const tokens = createDesignTokens('light').componentTkn.applianceStatus;
  // The type `ApplianceFamily` doesn't exist at run time, so the names are cut from the token
  // keys.
  const families = Object.keys(tokens).flatMap((key) => /_color_(\w+)$/.exec(key)?.[1] ?? []) as ApplianceFamily[];
  // A weighted sum of red, green and blue: #B5D5ED is 181, 213 and 237, which gives about 206.2,
  // just above the limit.
  const brightness = (color: string) => {
    const [red = 0, green = 0, blue = 0] = (color.match(/\w\w/g) ?? []).map((part) => Number.parseInt(part, 16));
    return 0.299 * red + 0.587 * green + 0.114 * blue;
  };
  // Without this, an empty list of families would pass the next check.
  expect(families).toContain('washer');
  expect(families.filter((family) => brightness(applianceGround(tokens, family)) <= 205)).toEqual([]);
});

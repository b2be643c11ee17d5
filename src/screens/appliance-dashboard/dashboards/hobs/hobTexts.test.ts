import { expect, test } from 'vitest';
import { programText } from './hobTexts';

test.each([
  [{ prPhase2_Time: '10' }, /· 15m$/],
  [{ prPhase2_Temp: '70' }, /· more than/i],
])('a second step with %o reads %s', (second, text) => {
  const parameters = { prPhase1_Power: '8', prPhase1_Time: '5', prPhase2_Power: '4', ...second };
  expect(programText({ parameters, ancillaryParameters: {} })).toMatch(text);
});

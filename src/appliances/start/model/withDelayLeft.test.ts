/*
 * Checks how a delayed start is shortened when it is sent again some minutes after it was made.
 * Each case builds a payload for a program of 90 minutes, passes the current time in as `now` and
 * compares only the resulting parameters.
 */
import { expect, test } from 'vitest';
import { mapSendCommandPayload } from '../../mapSendCommandPayload';
import { withDelayLeft } from './withDelayLeft';

/**
 * The offers are 30 minutes apart: 480 less 40 gives 440, for which the nearest offer is 450.
 */
const range = { typology: 'range', minimumValue: '0', maximumValue: '1440', incrementValue: '30' };

test.each([
  ['keeps its time', { delayTime: '480' }, 40, false, { delayTime: '450' }],
  ['keeps the unit and the sign', { WMdelayTime: '-480' }, 60, false, { WMdelayTime: '-420' }],
  ['has passed', { delayTime: '60' }, 55, false, undefined],
  ['has passed long ago', { delayTime: '60' }, 600, false, undefined],
  ['could no longer be done in time', { delayTime: '180' }, 120, true, undefined],
  ['was made just now', { delayTime: '43' }, 0.5, false, { delayTime: '43' }],
  ['is none', { delayTime: '0' }, 600, false, { delayTime: '0' }],
] as const)('a delayed start that is sent again %s', (_, parameters, minutes, countsToEnd, expected) => {
  // With `countsToEnd`, 180 less 120 leaves 60 minutes, which is not more than the 90 the program
  // runs, so the result is undefined.
  const sent = {
    ...mapSendCommandPayload('a', 'startProgram', {}, { remainingTime: '90' }, parameters, 'WM', true),
    timestamp: '2026-01-05T22:00:00.000Z',
  };
  const now = Date.parse(sent.timestamp) + minutes * 60_000;
  const definitions = { delayTime: range, WMdelayTime: range };
  expect(withDelayLeft(sent, { definitions, countsToEnd, now })?.parameters).toEqual(expected);
});

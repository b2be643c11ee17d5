/*
 * Sends both gamification requests through the store to the test cloud, first with normal answers,
 * then with faults, then once more with a normal answer. What is checked is the slice's state
 * after each round.
 */
import { expect, test, vi } from 'vitest';
import { withCloud } from '../../../../cloud/test/withCloud';
import { logger } from '@/app/core/logger';
import { gamificationSlice } from './state/gamificationSlice';

const world = withCloud();
const { retrieveGamificationUserLink, retrieveGamificationUserStatistics } = gamificationSlice.actions;
const becomes = (part: object) =>
  vi.waitFor(() => expect(gamificationSlice.select(world.store.getState())).toMatchObject(part));

test('a failure takes the link and the score away but keeps the numbers, and a success clears it', async () => {
  vi.spyOn(logger, 'error').mockImplementation(() => {});
  world.store.dispatch(retrieveGamificationUserLink('vizeva'));
  await becomes({ userLink: { link: expect.stringContaining('http') } });
  world.store.dispatch(retrieveGamificationUserStatistics('vizeva'));
  await becomes({ userStatistics: { found: true, seeds: 40 } });

  // Two requests follow, one for the link and one for the statistics, so two faults are set. The
  // third request, at the end, gets a normal answer again.
  await world.control('faults', { path: 'vizeva', status: 500, times: 2 });
  world.store.dispatch(retrieveGamificationUserLink('vizeva'));
  world.store.dispatch(retrieveGamificationUserStatistics('vizeva'));
  // The 40 seeds survive because the failure's payload has no `seeds`, and the reducer merges.
  await becomes({
    userLink: { link: '', error: expect.anything() },
    userStatistics: { found: false, url: '', seeds: 40 },
  });

  world.store.dispatch(retrieveGamificationUserStatistics('vizeva'));
  await becomes({ userStatistics: { found: true, error: null } });
});

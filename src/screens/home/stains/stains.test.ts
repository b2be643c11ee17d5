/*
 * Sends advice requests through the real slice and a test cloud, to check that the progress
 * belongs to the query asked.
 */
import { expect, test } from 'vitest';
import { withCloud } from '../../../../cloud/test/withCloud';
import { stainsSlice } from './state/stainsSlice';

const world = withCloud();
const { actions, selectors } = stainsSlice;

test('advice for cotton is never shown for silk', async () => {
  const cotton = { stain: 'OIL', fabric: 'COTTON', colour: 'WHITE', preTreatment: 'NONE' };
  const silk = { ...cotton, fabric: 'SILK' };
  // The returned poll repeats the selector until it matches, so it has to be awaited.
  const ask = (query: typeof cotton) => {
    world.store.dispatch(actions.retrieveStainsResults(query));
    return expect.poll(() => selectors.getAdviceProgress(world.store.getState(), query));
  };
  const temperature = () => selectors.getStainsResultsTemp(world.store.getState());

  await ask(cotton).toBe('ready');
  expect(temperature()).toBe(60);

  await world.control('faults', { path: 'stains/results', status: 400 });
  await ask(silk).toBe('failed');

  // The fault was used up by the previous request, so the same query now succeeds.
  await ask(silk).toBe('ready');
  expect(temperature()).toBe(30);
});

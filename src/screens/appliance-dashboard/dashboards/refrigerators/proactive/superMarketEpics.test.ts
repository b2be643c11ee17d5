/*
 * Drives the supermarket search epic with a hand-fed action stream and fake timers, collecting its
 * answers in order.
 */
import type { Action } from '@reduxjs/toolkit';
import { of, Subject, throwError } from 'rxjs';
import { afterEach, expect, test, vi } from 'vitest';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { superMarketEpics } from './superMarketEpics';

/**
 * vi.mock is moved above the imports, so the mock it uses has to be hoisted as well.
 */
const findPlaces = vi.hoisted(() => vi.fn<(search: { input: string }) => unknown>());
vi.mock('@/services/httpClients', () => ({ httpClients: { googlePlacesMicroservice: { findPlaces } } }));

const { getSearchSuperMarket, setSearchSuperMarket, searchSuperMarketFailed } = refrigeratorSlice.actions;
const place = { name: 'Market Hall', place_id: 'hall', vicinity: '12 Mill Lane' };

afterEach(() => void vi.useRealTimers());

test('a burst of typing asks once, three seconds after its end, and a failure doesn’t end the searching', () => {
  vi.useFakeTimers();
  const action$ = new Subject<Action>();
  const answers: Action[] = [];
  const state = () => ({}) as never;
  // Takes the search epic by its position, so it must stay first in superMarketEpics.
  superMarketEpics[0]!.answer(action$, state, state).subscribe((action) => answers.push(action));
  const type = (input: string, pause: number) => {
    action$.next(getSearchSuperMarket({ latitude: 45, longitude: 9, radius: 5000, input }));
    vi.advanceTimersByTime(pause);
  };
  findPlaces
    .mockReturnValueOnce(of({ data: { results: [{ ...place, geometry: { location: { lat: 45.01, lng: 9 } } }] } }))
    .mockReturnValueOnce(throwError(() => new Error('Refused')))
    .mockReturnValueOnce(of({ data: {} }));

  // Each new input restarts the wait: after 'mar' nothing is asked at 2999 ms, and one more
  // millisecond triggers the search.
  type('m', 1000);
  type('ma', 1000);
  type('mar', 2999);
  expect(findPlaces).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  type('x', 3000);
  type('y', 3000);

  expect(findPlaces.mock.calls.map(([{ input }]) => input)).toEqual(['mar', 'x', 'y']);
  // 0.01 degrees of latitude are about 1112 m. The failure gives its own action, and the answer
  // without results becomes an empty list, which shows the stream outlived the error.
  expect(answers).toEqual([
    setSearchSuperMarket([{ ...place, coordinate: { latitude: 45.01, longitude: 9 }, distance: 1112 }]),
    searchSuperMarketFailed(),
    setSearchSuperMarket([]),
  ]);
});

/*
 * Checks which callers count as reaching a closed app, before and after the session learns that
 * push messages are lacking.
 */
import { Platform } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { sessionSlice } from '../state/sessionSlice';
import * as usePermission from './usePermission';
import { useReachesClosedApp } from './useReachesClosedApp';

test('on a phone that gets no push messages, only its own calls reach a closed app', () => {
  const { OS } = Platform;
  onTestFinished(() => void Object.assign(Platform, { OS }));
  // On 'web' the hook returns false for both callers, whatever the other conditions say.
  Object.assign(Platform, { OS: 'android' });
  vi.spyOn(usePermission, 'usePermission').mockReturnValue({ state: 'granted', ask: () => {} });
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [sessionSlice] }]);
  const reached = () =>
    (['cloud', 'phone'] as const).filter((caller) => valueOnce(store, () => useReachesClosedApp(caller)));
  expect(reached()).toEqual(['cloud', 'phone']);
  // The flag rules out 'cloud' alone: `!(lacksPush && caller === 'cloud')` still holds for
  // 'phone'.
  store.dispatch(sessionSlice.actions.setLacksPush(true));
  expect(reached()).toEqual(['phone']);
  vi.restoreAllMocks();
});

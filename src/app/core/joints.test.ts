import { expectTypeOf, test } from 'vitest';
import { loadersSlice } from '../frame/state/loadersSlice';
import { NavigationService } from './NavigationService';
import type { Screens } from './Subsystem';
import type { useKuvRoute } from './useKuvRoute';

// These tests fail in the type check: a `@ts-expect-error` without an error is itself an error.

const { navigate, replace, setParams } = NavigationService;
const load = async () => () => null;

test('a route is opened by a known name, with the parameters that it has declared', () => {
  expectTypeOf((either: 'Profile' | 'FullScreenPopUp') => {
    navigate('ForgotPsw');
    navigate('ForgotPsw', { email: 'ada@kuv.example', fromDeepLink: true });
    // @ts-expect-error: no such route
    navigate('NoSuchScreen');
    // @ts-expect-error: a misspelt parameter
    navigate('ForgotPsw', { mail: 'ada@kuv.example' });
    // @ts-expect-error: a parameter of another type
    replace('ForgotPsw', { email: 7 });
    // @ts-expect-error: the route has no parameters
    navigate('Profile', { email: 'ada@kuv.example' });
    // @ts-expect-error: a required parameter is missing
    navigate('FullScreenPopUp');
    // @ts-expect-error: one of the two requires a parameter
    navigate(either);
    // @ts-expect-error: a parameter of another route
    setParams<'OTP'>({ email: 'ada@kuv.example' });
  }).toBeFunction();
  expectTypeOf<ReturnType<typeof useKuvRoute<'OTP'>>['params']['isSignUp']>().toEqualTypeOf<boolean | undefined>();
});

test('only a declared route is registered, and its required parameters are its subject', () => {
  expectTypeOf<Screens[]>([
    { FullScreenPopUp: { load, subject: { params: { renderData: 'object' } } } },
    // @ts-expect-error: not declared
    { NoSuchScreen: { load } },
    // @ts-expect-error: it would open empty
    { FullScreenPopUp: { load } },
    // @ts-expect-error: a text would pass for the record
    { FullScreenPopUp: { load, subject: { params: { renderData: 'string' } } } },
  ]).toBeArray();
});

test('a loader has a declared name', () => {
  expectTypeOf<'sendCommand'>().toExtend<Parameters<typeof loadersSlice.selectors.getLoader>[1]>();
  // @ts-expect-error: misspelt
  loadersSlice.actions.setLoader({ loaderName: 'sendComand', value: true });
});

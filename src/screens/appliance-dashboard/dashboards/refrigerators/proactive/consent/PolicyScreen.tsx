/*
 * Builds three consent pages from one component, which looks up its texts and its consent action
 * by mode. Agreeing dispatches that action, and the page then gives way to the one nextPage picks
 * from the updated state. The dispatch has to come before the state is read, or the choice would
 * be made without the new consent.
 */
import type { Action } from '@reduxjs/toolkit';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { SECTION_NAME } from '../model/modes';
import { nextPage } from '../nextPage';
import { useProfileHabitPermission } from '../useProfileHabitPermission';
import { ConsentPage, type ConsentTexts } from './ConsentPage';
import { PolicyLink } from './PolicyLink';

const { actions } = refrigeratorSlice;
const SEEN = { isNotFirstAccess: true };

/**
 * The actions have constant payloads, so they're created once and the same object can be
 * dispatched on each visit. The satisfies clause makes the build fail if a mode has no entry.
 */
const policies = {
  SHOPPING: {
    title: 'REF.PROACTIVE.SHOPPING.POLICY_TITLE',
    description: 'REF.PROACTIVE.SHOPPING.POLICY',
    picture: 'proactive-shopping',
    accept: actions.setProactiveTemperaturePrivacy(true),
  },
  WEATHER: {
    title: 'REF.PROACTIVE.WEATHER.POLICY_TITLE',
    description: 'REF.PROACTIVE.WEATHER.POLICY',
    picture: 'proactive-weather',
    accept: actions.storeProactiveTemperatureWeatherPrivacy(SEEN),
  },
  HABITS: {
    title: 'REF.PROACTIVE.HABITS.POLICY_TITLE',
    description: 'REF.PROACTIVE.HABITS.POLICY',
    picture: 'proactive-habits',
    accept: actions.storeProactiveTemperatureHabitsPrivacy(SEEN),
  },
} satisfies Record<SECTION_NAME, ConsentTexts & { accept: Action }>;

function PolicyScreen({ mode }: { mode: SECTION_NAME }) {
  const store = useStore<AppState>();
  // The action is split off so that only the texts are spread into the page's props.
  const { accept, ...texts } = policies[mode];
  useProfileHabitPermission();

  function agree() {
    store.dispatch(accept);
    // The state is read from the store here, not through a selector, as a value from the last
    // render would predate the dispatch. Replacing the page keeps the back button from returning
    // to a consent already given.
    NavigationService.replace(nextPage[mode](store.getState()));
  }
  return (
    <ConsentPage {...texts} button={{ label: translate('REF.PROACTIVE.AGREE'), onPress: agree }}>
      <PolicyLink />
    </ConsentPage>
  );
}

export const ProactiveTemperaturePrivacy = () => <PolicyScreen mode="SHOPPING" />;
export const WeatherPolicy = () => <PolicyScreen mode="WEATHER" />;
export const HabitsPolicy = () => <PolicyScreen mode="HABITS" />;

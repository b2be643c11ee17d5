import { defer, mergeMap } from 'rxjs';
import { personalValue } from '@/account/session/personalStorage';
import { defineEpic } from '@/app/core/defineEpic';
import { sessionStarted } from '@/app/core/session';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { probeChosen } from '@/appliances/state/selectorActions';
import { applianceOf } from './model/applianceOf';
import { probeActions as actions, type EnrolledProbes } from './state/accessoriesSlice';

export const enrolledProbes = personalValue<EnrolledProbes>('enrolledProbes');

/** The epics that the home screen needs for probes. The others are only loaded if there is a probe. */
export const startEpics = [
  defineEpic('activateProbe', probeChosen, 'latest', ({ payload }) => [actions.setActiveProbeId(payload)]),

  defineEpic('retrieveEnrolledProbes', sessionStarted, 'latest', (_, state, getState) => {
    if (demoSlice.selectors.getIsDemoMode(state)) return [];
    return untilSessionEnds(defer(enrolledProbes.get)).pipe(
      mergeMap((stored) => {
        if (!stored) return [];
        // If the list of appliances isn't loaded yet, the probes are added when it is.
        const missed = appliancesSlice.selectors.isListLoaded(getState()) ? stored.pairedProbes : [];
        return [
          actions.restoreProbes(stored),
          ...missed.map((probe) => appliancesSlice.actions.addAppliance(applianceOf(probe, 'NO_ACTIVITY'))),
          actions.retrieveCookingProbes(),
        ];
      }),
    );
  }),
];

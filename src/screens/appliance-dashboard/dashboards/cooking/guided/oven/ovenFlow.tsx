/*
 * Describes guided cooking in an oven for the steps that are built from it: the heading, the
 * record that keeps the answers, and the facts. `select` reads the facts from the store, and
 * `asks` combines them with the route's parameters into what the service is told.
 */
import type { AppState } from '@/app/core/AppState';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { getSupportsOnlyOneProbe, getSupportsTwoProbes } from '@/appliances/state/applianceFacts';
import { mapSeriesForGuidedCookingApi } from '../../../ovens/model/guidedCookingValues';
import { getProbeAtHand } from '../../../ovens/state/getProbeAtHand';
import { getHasSteam, getOvenLine } from '../../../ovens/state/ovenFacts';
import type { GuidedFlow } from '../step/GuidedStep';
import { TolviProbeHeader } from '../step/TolviProbeHeader';

const select = (state: AppState) => ({
  programs: getStartProgram(state),
  takesProbe: getSupportsOnlyOneProbe(state) || getSupportsTwoProbes(state),
  supportsTwoProbes: getSupportsTwoProbes(state),
  probeObstacle: getProbeAtHand(state).probeObstacle,
  series: mapSeriesForGuidedCookingApi(getOvenLine(state), getHasSteam(state), undefined, 'OV'),
});

/**
 * Derived from `select`, so a fact added there is known to the steps without a second declaration.
 */
export type OvenFacts = ReturnType<typeof select>;

export const ovenFlow: GuidedFlow<OvenFacts> = {
  title: 'OV.GUIDED_COOKING.TITLE',
  Header: TolviProbeHeader,
  record: { family: 'OV', order: ['technique', 'foodCategory', 'cookingLevel'] },
  select,
  // `probe` can be an identifier, but the service is told only whether there is one: '7' becomes
  // true, a missing value false.
  asks: ({ series }, { probe }) => ({ series, probe: !!probe }),
};

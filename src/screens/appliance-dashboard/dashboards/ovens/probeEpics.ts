/*
 * Turns a probeChosen action into one that sets its payload as probeSlice's active probe id.
 */
import { defineEpic } from '@/app/core/defineEpic';
import { probeChosen } from '@/appliances/state/selectorActions';
import { probeSlice } from './state/probeSlice';

export const probeEpics = [
  defineEpic('activateProbe', probeChosen, 'latest', ({ payload }) => [probeSlice.actions.setActiveProbeId(payload)]),
];

/*
 * Builds the answers to whether a probe is used.
 */
import { translate } from '@/app/core/translate';
import type { GuidedChoice } from '../model/choices';

/**
 * A function and not a constant, so the texts are translated at each call and not when the module
 * loads.
 */
export const withoutProbe = (): GuidedChoice => ({
  value: false,
  label: translate('OV.GUIDED_COOKING.NO_COOK_WITHOUT'),
  description: translate('GUIDED.BY_TIME'),
  picture: 'GUIDED.BY_TIME',
});

export const probeChoices = (): GuidedChoice[] => [
  withoutProbe(),
  {
    value: true,
    label: translate('OV.GUIDED_COOKING.YES_COOK_WITH'),
    description: translate('GUIDED.BY_CORE'),
    picture: 'GUIDED.BY_CORE',
  },
];

/*
 * Provides the "yes" and "no" answers for both the first step and the status drawer. It's a
 * function, so the labels are translated on each call instead of once on import.
 */
import type { Choice } from '@/_shared/blocks/choices/model/Choice';
import { translate } from '@/app/core/translate';
import { AllergicProfileType } from '../model/allergicProfile';

export const statusChoices = (): Choice<AllergicProfileType>[] => [
  {
    value: AllergicProfileType.allergic,
    label: translate('AP.ALLERGIC_PROFILE.YES_ALLERGIC'),
    icon: 'icon.cross.sentiment-dissatisfied',
  },
  {
    value: AllergicProfileType.no_allergic,
    label: translate('AP.ALLERGIC_PROFILE.NO_ALLERGIC'),
    icon: 'icon.cross.sentiment-very-satisfied',
  },
];

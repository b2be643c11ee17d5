import type { Choice } from '@/_shared/blocks/choices/model/Choice';
import { translate } from '@/app/core/translate';
import { AllergicProfileType } from '../model/allergicProfile';

export const statusChoices = (): Choice<AllergicProfileType>[] => [
  { value: AllergicProfileType.allergic, label: translate('AP.ALLERGIC_PROFILE.YES_ALLERGIC') },
  { value: AllergicProfileType.no_allergic, label: translate('AP.ALLERGIC_PROFILE.NO_ALLERGIC') },
];

/*
 * Gathers the icon components in one object, so that callers write `Icon.State` or `Icon.Logo`.
 * The working appliance goes through `lazyPart`, which gets the import of its module and a
 * function that picks the `still` prop from the props.
 */
import { Logo } from '@/generated/icons/logo';
import { lazyPart } from '../lazyPart';
import { IconIllustrative } from './IconIllustrative';
import { IconMonochrome } from './IconMonochrome';
import { IconSentiment } from './IconSentiment';
import { IconState } from './IconState';
import { IconTheme } from './IconTheme';
import type { IconWorkingApplianceProps } from './IconWorkingAppliance';

/** The animation player is loaded with the first animated icon. */
const WorkingAppliance = lazyPart<IconWorkingApplianceProps>(
  'Icon.WorkingAppliance',
  async () => (await import('./IconWorkingAppliance')).IconWorkingAppliance,
  ({ still }) => still,
);

export const Icon = {
  Illustrative: IconIllustrative,
  Monochrome: IconMonochrome,
  State: IconState,
  Theme: IconTheme,
  Logo,
  Sentiment: IconSentiment,
  WorkingAppliance,
};

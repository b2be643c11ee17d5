/*
 * Gives a hints page a help drawer with two fixed explanations, by way of `PageWithHelp`. The
 * page's own props pass through unchanged.
 */
import type { PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { StepClipboard, StepFlag } from '@/generated/icons/support';
import type { DrawerItem } from '../model/helpDrawerItems';
import { PageWithHelp } from './PageWithHelp';

/**
 * Holds text keys rather than texts. `PageWithHelp` translates them while rendering.
 */
const items: readonly DrawerItem[] = [
  { icon: StepFlag, title: 'HINTS_HELP.CHOSEN.TITLE', description: 'HINTS_HELP.CHOSEN.DESCRIPTION' },
  { icon: StepClipboard, title: 'HINTS_HELP.NEW.TITLE', description: 'HINTS_HELP.NEW.DESCRIPTION' },
];

/** Use it instead of a `PageFrame`. */
export function HintsTipsHeader(props: PageFrameProps) {
  // Without a type for the active appliance the list is empty, and `PageWithHelp` then shows the
  // page without help.
  const isAboutAppliance = useAppSelector(getActiveApplianceType) !== undefined;
  return <PageWithHelp {...props} items={isAboutAppliance ? items : []} />;
}

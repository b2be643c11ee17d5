import { definePoint } from '@/app/core/points';
import type { RouteName } from '@/app/core/Routes';
import type { Appliance } from '@/appliances/model/Appliance';
import type { TutorialTypeKeys } from '@/appliances/model/TutorialTypeKeys';

export interface WalkthroughEntry {
  for: readonly string[];
  route: RouteName;
  /** Keys, for the help's list. */
  title: string;
  description: string;
  /** Returns the tutorial's key if the walkthrough has to be shown when the appliance is opened for the first time. */
  atFirstOpening?: (appliance: Appliance) => Promise<TutorialTypeKeys | undefined> | TutorialTypeKeys | undefined;
}

/** What the help's list says of the walkthrough that shows an appliance's first steps. */
export const firstSteps = {
  title: 'SUPPORT.FIRST_ONBOARDING_TITLE',
  description: 'WALKTHROUGH.FIRST_STEPS_DESCRIPTION',
} as const;

/** The walkthroughs of all families. Their routes take `WalkthroughParams`. */
export const walkthroughs = definePoint<WalkthroughEntry>();

export const walkthroughsOf = ({ applianceTypeName }: Pick<Appliance, 'applianceTypeName'>) =>
  walkthroughs.all().filter((entry) => entry.for.includes(applianceTypeName));

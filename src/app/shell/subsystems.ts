import { logger } from '@/app/core/logger';
import type { Subsystem } from '@/app/core/Subsystem';
import { sharedUi } from '@/_shared/kuv-ui/register';
import { account } from '@/account/register';
import { voiceAssistants } from '@/account/assistants/register';
import { family } from '@/account/family/register';
import { profile } from '@/account/profile/register';
import { settings } from '@/account/settings/register';
import { frame } from '@/app/frame/register';
import { appliances } from '@/appliances/register';
import { notifications } from '@/notifications/register';
import { programs } from '@/programs/register';
import { scheduling } from '@/scheduling/register';
import { applianceDashboard } from '@/screens/appliance-dashboard/register';
import { climate } from '@/screens/appliance-dashboard/dashboards/climate/register';
import { cooking } from '@/screens/appliance-dashboard/dashboards/cooking/register';
import { food } from '@/screens/appliance-dashboard/dashboards/food/register';
import { heatPumps } from '@/screens/appliance-dashboard/dashboards/heat-pumps/register';
import { laundryFeatures } from '@/screens/appliance-dashboard/dashboards/laundry-features/register';
import { ovens } from '@/screens/appliance-dashboard/dashboards/ovens/register';
import { refrigerators } from '@/screens/appliance-dashboard/dashboards/refrigerators/register';
import { waterHeaters } from '@/screens/appliance-dashboard/dashboards/water-heaters/register';
import { wine } from '@/screens/appliance-dashboard/dashboards/wine/register';
import { content } from '@/screens/content/register';
import { enrollment } from '@/screens/enrollment/register';
import { home } from '@/screens/home/register';
import { services } from '@/services/register';

/** Without these there is no home. */
const ground = [frame, sharedUi, services, notifications, account, appliances, home];

/** Metro runs a module at its first use, which is inside these functions: one that fails costs only itself. */
const features: (() => Subsystem)[] = [
  () => family,
  () => settings,
  () => profile,
  () => voiceAssistants,
  () => applianceDashboard,
  () => enrollment,
  () => programs,
  () => scheduling,
  () => content,
  () => laundryFeatures,
  () => ovens,
  () => cooking,
  () => refrigerators,
  () => food,
  () => wine,
  () => climate,
  () => heatPumps,
  () => waterHeaters,
];

function ifSound(feature: () => Subsystem): Subsystem[] {
  try {
    return [feature()];
  } catch (error) {
    logger.error('A subsystem could not be registered', error);
    return [];
  }
}

/** Every subsystem, once. What each brings is told in its own register.ts. */
export const subsystems: readonly Subsystem[] = [...ground, ...features.flatMap(ifSound)];

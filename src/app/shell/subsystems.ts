import { sharedUi } from '@/_shared/kuv-ui/register';
import type { Subsystem } from '@/app/core/Subsystem';
import { account } from '@/account/register';
import { frame } from '@/app/frame/register';
import { appliances } from '@/appliances/register';
import { notifications } from '@/notifications/register';
import { programs } from '@/programs/register';
import { food } from '@/screens/appliance-dashboard/dashboards/food/register';
import { laundryFeatures } from '@/screens/appliance-dashboard/dashboards/laundry-features/register';
import { applianceDashboard } from '@/screens/appliance-dashboard/register';
import { enrollment } from '@/screens/enrollment/register';
import { home } from '@/screens/home/register';
import { services } from '@/services/register';

/** Every subsystem, once. What each brings is told in its own register.ts. */
export const subsystems: readonly Subsystem[] = [
  frame,
  sharedUi,
  services,
  notifications,
  account,
  appliances,
  home,
  applianceDashboard,
  food,
  laundryFeatures,
  enrollment,
  programs,
];

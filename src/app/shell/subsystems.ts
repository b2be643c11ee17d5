import type { Subsystem } from '@/app/core/Subsystem';
import { account } from '@/account/register';
import { frame } from '@/app/frame/register';
import { appliances } from '@/appliances/register';
import { notifications } from '@/notifications/register';
import { programs } from '@/programs/register';
import { applianceDashboard } from '@/screens/appliance-dashboard/register';
import { enrollment } from '@/screens/enrollment/register';
import { home } from '@/screens/home/register';
import { services } from '@/services/register';

/** Every subsystem, once. What each brings is told in its own register.ts. */
export const subsystems: readonly Subsystem[] = [
  frame,
  services,
  notifications,
  account,
  appliances,
  home,
  applianceDashboard,
  enrollment,
  programs,
];

import type { Subsystem } from '@/app/core/Subsystem';
import { home } from '@/screens/home/register';

/** Every subsystem, once. What each brings is told in its own register.ts. */
export const subsystems: readonly Subsystem[] = [home];

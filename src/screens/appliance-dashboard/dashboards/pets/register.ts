import type { Subsystem } from '@/app/core/Subsystem';
import { menusFor } from '../../menus/model/applianceMenus';

export const pets: Subsystem = {
  name: 'pets',
  brings: [...menusFor(['PET'], async () => (await import('./petMenus')).menus)],
};

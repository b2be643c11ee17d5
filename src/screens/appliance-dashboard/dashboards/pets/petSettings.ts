/*
 * Describes the pet settings, which consist of one notice about tasks.
 */
import type { FamilySettings } from '../../settings/model/FamilySettings';

const PET: FamilySettings = {
  notices: [{ name: 'petTasks', title: 'PET.SETTINGS.TASKS', description: 'PET.SETTINGS.TASKS_DESCRIPTION' }],
};

export const settings = { PET };

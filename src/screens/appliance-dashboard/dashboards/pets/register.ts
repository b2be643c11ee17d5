/*
 * Registers the pets part of the app: its state, its contributions to shared places such as the
 * home page, menus, settings and the explore and shop tabs, and its screens. Each entry loads its
 * code through a dynamic import, so a module is only evaluated once its `load` is called.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { homeModules } from '@/appliances/modules/modulePoints';
import { menusFor } from '../../menus/model/applianceMenus';
import { settingsFor } from '../../settings/model/settingsOfFamilies';
import { exploreTabs, shopTabs } from '../wine/explore/model/familyTabs';

/**
 * The keys under `screens` are the route names passed to NavigationService, so renaming one means
 * changing its callers too. Importing a screen statically here would undo its deferred loading.
 */
export const pets: Subsystem = {
  name: 'pets',
  logic: { slices: ['pets'], load: async () => (await import('./logic')).logic },
  brings: [
    homeModules.with({ load: async () => (await import('./homeRows')).homeRows }),
    ...menusFor(['PET'], async () => (await import('./petMenus')).menus),
    ...settingsFor(['PET'], async () => (await import('./petSettings')).settings),
    exploreTabs.with({ for: ['PET'], load: async () => (await import('./explore/PetExploreScreen')).PetExploreScreen }),
    shopTabs.with({ for: ['PET'], load: async () => (await import('./shop/PetShop')).PetShop }),
  ],
  screens: {
    PetDashboard: { load: async () => (await import('./dashboard/PetDashboardScreen')).PetDashboardScreen },
    PetProfileScreen: { load: async () => (await import('./profile/PetProfileScreen')).PetProfileScreen },
    AddPet: { load: async () => (await import('./adding/AddPetScreen')).AddPetScreen },
    AddPetCamera: { load: async () => (await import('./adding/AddPetCameraScreen')).AddPetCameraScreen },
    EditPetScreen: { load: async () => (await import('./editing/EditPetScreen')).EditPetScreen },
    PetMedicalInfoScreen: { load: async () => (await import('./editing/PetMedicalInfoScreen')).PetMedicalInfoScreen },
    PetContacts: { load: async () => (await import('./editing/PetContactsScreen')).PetContactsScreen },
    MultiInputScreen: {
      // `itemToEdit` is the profession of the contact, as passed by the info button of a contact
      // row.
      load: async () => (await import('./editing/MultiInputScreen')).MultiInputScreen,
      subject: { params: { itemToEdit: 'string' } },
    },
    PetEncyclopediaScreen: {
      load: async () => (await import('./explore/PetEncyclopediaScreen')).PetEncyclopediaScreen,
    },
    PetCoupon: {
      // `managerId` is looked up among the loaded campaigns. If the campaign or its content isn't
      // found, the screen shows LeadHome instead.
      load: async () => (await import('./promotions/PetCouponScreen')).PetCouponScreen,
      subject: { params: { managerId: 'string' } },
    },
  },
};

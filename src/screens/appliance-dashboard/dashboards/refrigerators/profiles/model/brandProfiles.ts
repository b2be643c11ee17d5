import { Brand } from '@/appliances/model/Brand';
import { FamilySizeTypes } from '../../model/FamilySizeTypes';
import { TemperatureProfileNames } from './TemperatureProfileNames';

export interface ProfileTemperatures {
  fridgeTemp: number;
  freezerTemp: number;
}

export interface BrandProfile {
  /** The id under which the cloud stores the profile. */
  id: TemperatureProfileNames;
  /** Text keys. */
  name: string;
  description: string;
  /** The name of a bundled picture. */
  icon: string;
  smallFamilyTemps: ProfileTemperatures;
  bigFamilyTemps: ProfileTemperatures;
}

type Celsius = readonly [fridge: number, freezer: number, fridgeOfBig: number, freezerOfBig: number];

/** In a big household the doors are opened more often, so the temperatures are lower. */
const temperatures: Record<TemperatureProfileNames, Celsius> = {
  bio: [5, -18, 4, -19],
  vegetarian: [5, -18, 4, -19],
  vegan: [5, -18, 4, -19],
  party_lover: [3, -22, 2, -24],
  wannabe_chef: [4, -20, 3, -21],
  ready_meal: [4, -21, 3, -22],
  one_course_meal: [4, -18, 3, -20],
  cheese: [5, -18, 4, -19],
  dessert: [4, -19, 3, -20],
  fish_sushi: [2, -22, 2, -24],
  meat: [3, -20, 2, -22],
  italian_cooking: [5, -19, 4, -20],
  sport_addict: [3, -19, 2, -20],
  health_conscious: [4, -18, 3, -19],
  beauty_addict: [5, -18, 4, -19],
};

const allProfiles = Object.values(TemperatureProfileNames).map((id): BrandProfile => {
  const [fridge, freezer, fridgeOfBig, freezerOfBig] = temperatures[id];
  return {
    id,
    name: `REF.PERSONAL_PROFILE.NAMES.${id.toUpperCase()}`,
    description: `REF.PERSONAL_PROFILE.DESCRIPTIONS.${id.toUpperCase()}`,
    icon: `profile-${id}`,
    smallFamilyTemps: { fridgeTemp: fridge, freezerTemp: freezer },
    bigFamilyTemps: { fridgeTemp: fridgeOfBig, freezerTemp: freezerOfBig },
  };
});

const everyday: readonly TemperatureProfileNames[] = [
  'vegetarian',
  'vegan',
  'party_lover',
  'ready_meal',
  'meat',
  'sport_addict',
  'health_conscious',
];
const everydayProfiles = allProfiles.filter(({ id }) => everyday.includes(id));

export const profilesOf = (brand: string | undefined) =>
  brand === Brand.tresk || brand === Brand.telvoza ? allProfiles : everydayProfiles;

/** If the size is unknown, the lower temperatures of a big household are used, as they are safer for food. */
export const temperaturesOf = (profile: BrandProfile, familySize: FamilySizeTypes | null | undefined) =>
  familySize === FamilySizeTypes.SMALL ? profile.smallFamilyTemps : profile.bigFamilyTemps;

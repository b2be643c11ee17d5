/**
 * Holds the profile ids, from which brandProfiles derives text keys and picture names. Their order
 * here is the order of the list, and each id needs an entry in the temperature table there.
 */
export const TemperatureProfileNames = {
  BIO: 'bio',
  VEGETARIAN: 'vegetarian',
  VEGAN: 'vegan',
  PARTY_LOVER: 'party_lover',
  WANNABE_CHEF: 'wannabe_chef',
  READY_MEAL: 'ready_meal',
  ONE_COURSE_MEAL: 'one_course_meal',
  CHEESE: 'cheese',
  DESSERT: 'dessert',
  FISH_SUSHI: 'fish_sushi',
  MEAT: 'meat',
  ITALIAN_COOKING: 'italian_cooking',
  SPORT_ADDICT: 'sport_addict',
  HEALTH_CONSCIOUS: 'health_conscious',
  BEAUTY_ADDICT: 'beauty_addict',
} as const;
export type TemperatureProfileNames = (typeof TemperatureProfileNames)[keyof typeof TemperatureProfileNames];

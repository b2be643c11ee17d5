/*
 * Holds the texts of the tours, keyed by event code, with the steps of each in the order in which
 * they are listed. A step names its picture rather than holding it, and since the picture table is
 * imported as a type only, this module doesn't load it at run time. A lookup with a code that
 * isn't listed gives undefined, so a reader has to allow for appliance types without a tour.
 */
import type { pictures } from './onboardingPictures';

/**
 * The places in the tuple carry the meaning: title and description are both plain strings, so
 * swapping them would still compile. The picture has to be a key of the table, which catches a
 * misspelt name at compile time. The animation may be left out, as most steps do; the first step
 * of APPLIANCE_TOUR gives 'WM' and the others leave it undefined.
 */
type Step = readonly [picture: keyof typeof pictures, title: string, description: string, animation?: string];

/** Tours by event code. The one for the first opening of an appliance is its type with "_FIRST_STEPS". */
export const onboardings = new Map<string, readonly Step[]>([
  [
    'APPLIANCE_TOUR',
    [
      [
        'onboarding-tour-home',
        'Everything at a glance',
        'Each card on the home tells what its appliance is doing. Tap it to see more.',
        'WM',
      ],
      [
        'onboarding-tour-tips',
        'Tips that fit',
        'The app has advice for just this appliance: on using it well, and on keeping it clean.',
      ],
      ['onboarding-tour-help', 'Help is close', 'Under Support you find the manual, videos and somebody to talk to.'],
    ],
  ],
  [
    'RVC_FIRST_STEPS',
    [
      [
        'onboarding-robot-floor',
        'Clear the floor',
        'Pick up cables, socks and toys, and open the doors of the rooms to be cleaned.',
      ],
      [
        'onboarding-robot-map',
        'It learns your home',
        'On its first run the robot draws a map. Let it finish and find its own way back.',
      ],
      ['onboarding-robot-plan', 'Come home to clean floors', 'Plan its runs for the hours in which nobody is in.'],
    ],
  ],
  [
    'AP_FIRST_STEPS',
    [
      [
        'onboarding-purifier-place',
        'Give it room to breathe',
        'Leave half a metre free around it, and take the foil off the new filter.',
      ],
      [
        'onboarding-purifier-air',
        'See the air you breathe',
        'The app shows dust and pollen. In automatic mode the purifier follows them by itself.',
      ],
    ],
  ],
  [
    'IN_FIRST_STEPS',
    [
      [
        'onboarding-inverter-flow',
        'Follow your energy',
        'See what your panels make, what the house uses and what goes to the grid.',
      ],
      ['onboarding-inverter-battery', 'Sunshine for the evening', 'What you don’t use by day charges the battery.'],
    ],
  ],
  [
    'WASH_DOSIVANT_ONBOARDING',
    [
      ['onboarding-tank-fill', 'Fill the tank once', 'Your machine doses the detergent for each load by itself.'],
      [
        'onboarding-tank-delivery',
        'Never run out',
        'With the tank pass a refill is on its way before the tank is empty.',
      ],
    ],
  ],
  [
    'WIDGET_FOOD_LOCATOR',
    [
      [
        'onboarding-locator-search',
        'Where does it keep best?',
        'Look up any food to see whether it belongs in the fridge, the freezer or the pantry.',
      ],
      ['onboarding-locator-shelf', 'The right shelf', 'We show you its place, and how long it stays fresh there.'],
    ],
  ],
]);

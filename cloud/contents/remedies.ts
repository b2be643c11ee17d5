/*
 * Holds what a person can do about an appliance's error codes. Each remedy joins appliance types
 * and a code to a title and an ordered list of steps, and steps that recur are constants shared
 * between the lists. `remediesOf` picks the remedies for a type but leaves their steps as short
 * tuples; `helpStep` turns such a tuple into the record form, with a full picture address. A
 * caller that wants records therefore uses both, the second on each step.
 */
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { HelpStep } from '@/services/model/records/supportRecords';

/** The picture is that of a slide of the app's own help. */
export type Step = readonly [title: string, description: string, picture: string];

/**
 * The prefix is added here, so a tuple holds just the bare slide name: 'RESTART' becomes the
 * address of `help-RESTART`. A name that already had the prefix would get it twice.
 */
export const helpStep = ([title, description, picture]: Step): HelpStep => ({
  title,
  description,
  image: packagedAddress(`help-${picture}`),
});

/**
 * One object shared by several remedies, so a change to its words shows in all of them. It fits
 * only where cutting the power does no harm to the other steps.
 */
const restart: Step = ['Restart it', 'Switch off the power for two minutes, then switch it on again.', 'RESTART'];
/**
 * Where it's used it comes last, because its title presumes that the steps before it have been
 * tried. Remedies that end with a routine job, such as emptying the dryer's tank, do without it.
 */
const call: Step = ['If the code stays', 'A technician has to look at it. Get in touch, and name the code.', 'CALL'];
/**
 * The wording says "appliance" since washing machines and dishwashers share this step under code
 * 02. The picture is not its own: two steps for the purifier show TANK_FILL as well.
 */
const tap: Step = [
  'Check the tap and hose',
  'Open the tap fully, and straighten the hose behind the appliance.',
  'TANK_FILL',
];
/**
 * Goes first wherever it's used, before anybody opens a flap or reaches for a filter. The
 * overheating remedy for 'OV', 'MW' and 'IH' leaves it out, because there the fan needs power to
 * cool the appliance down.
 */
const unplug: Step = [
  'Switch off the power',
  'Pull the plug or turn off the fuse, and let hot parts cool down.',
  'UNPLUG',
];

/**
 * Shared by the two cooling remedies for code 1A. They are separate entries because the one for
 * 'REF' and 'FRE' also has a step about moving the food, which the one for 'WC' lacks.
 */
const doors: Step = [
  'Check the doors',
  'Nothing may keep them ajar. Wipe the seals, and move food away from the vents.',
  'LOOK_OVER',
];

/**
 * A code means something only together with a type: 04 is water that doesn't drain for 'WM', too
 * little air for 'TD' and a blocked fan for 'AP'. No type has the same code in two entries, and a
 * new entry should keep it so, or a search by type and code would find two answers.
 */
const remedies: readonly {
  /**
   * Types that share both the meaning of the code and the steps stand together. 'DW' shares the
   * entry for 02 with the washing machines but has its own for 04, as its filter is reached in
   * another way.
   */
  types: readonly ApplianceType[];
  /**
   * Text and not a number, since leading zeros and letters count: '01' and '1A' would be lost or
   * changed by a conversion, and '10' is a different code from '1A'.
   */
  errorCode: string;
  title: string;
  /**
   * In the order in which they are to be done. The steps build on each other, as when the water is
   * let out before the pump filter is unscrewed.
   */
  steps: readonly Step[];
}[] = [
  {
    types: ['WM', 'WD', 'LC'],
    errorCode: '01',
    title: "The door isn't locked",
    steps: [
      ['Free the door', 'Push back any laundry that is caught in the seal, and shut the door until it clicks.', 'LOAD'],
      restart,
      call,
    ],
  },
  {
    types: ['WM', 'WD', 'LC', 'DW'],
    errorCode: '02',
    title: 'No water comes in',
    steps: [
      tap,
      [
        'Rinse the inlet sieve',
        'Close the tap, unscrew the hose from it and rinse the small sieve in its end.',
        'RINSE',
      ],
      call,
    ],
  },
  {
    types: ['WM', 'WD', 'LC'],
    errorCode: '04',
    title: "The water doesn't drain",
    steps: [
      unplug,
      [
        'Let the water out',
        'Put a bowl under the flap at the bottom, and loosen the cap slowly. The water may be hot.',
        'PUMP_DRAIN',
      ],
      ['Clean the pump filter', 'Unscrew it, take out whatever blocks it, and screw it back in tightly.', 'PUMP_CLEAN'],
      call,
    ],
  },
  {
    types: ['DW'],
    errorCode: '04',
    title: "The water doesn't drain",
    steps: [
      unplug,
      [
        'Clean the filter',
        'Scoop out the water, unlock the filter in the floor and rinse it. Watch out for broken glass.',
        'SIEVE_OUT',
      ],
      call,
    ],
  },
  {
    types: ['TD'],
    errorCode: '01',
    title: 'The water tank is full',
    steps: [
      ['Empty the tank', 'Pull it out with both hands and pour the water into the sink.', 'TANK_EMPTY'],
      ['Slide it back in', 'Push it in until it clicks, and resume the program.', 'TANK_BACK'],
    ],
  },
  {
    types: ['TD'],
    errorCode: '04',
    title: 'Too little air gets through',
    steps: [
      ['Clean the lint filter', 'Pull it out of the door frame and wipe off the lint.', 'LINT_CLEAN'],
      [
        'Rinse the lower filter',
        'It lies behind the flap at the bottom. Let it dry before you put it back.',
        'PLINTH_FILTER',
      ],
      call,
    ],
  },
  {
    types: ['REF', 'FRE'],
    errorCode: '1A',
    title: "It isn't cooling as it should",
    steps: [doors, restart, ['If it stays warm', 'Move your food to another fridge or freezer.', 'CARTRIDGE'], call],
  },
  { types: ['WC'], errorCode: '1A', title: "It isn't cooling as it should", steps: [doors, restart, call] },
  {
    types: ['AC'],
    errorCode: '1A',
    title: 'The unit has stopped to protect itself',
    steps: [
      unplug,
      ['Clean the filters', 'Open the panel, slide the filters out and vacuum them.', 'PANEL_OPEN'],
      call,
    ],
  },
  {
    types: ['AC'],
    errorCode: '20000',
    title: 'The filters are due for cleaning',
    steps: [
      unplug,
      ['Take out the filters', 'Lift the front panel and slide them down and out.', 'PANEL_OPEN'],
      ['Clean and refit them', 'Vacuum them gently, slide them back in and close the panel.', 'DUST_OFF'],
    ],
  },
  {
    types: ['AP'],
    errorCode: '02',
    title: "The filter's cover is open",
    steps: [
      ['Refit filter and cover', 'Push the filter all the way in, and press the cover until it clicks.', 'FILTER_BACK'],
      call,
    ],
  },
  {
    types: ['AP'],
    errorCode: '04',
    title: 'The fan is blocked',
    steps: [unplug, ['Clear the outlet', 'Vacuum the grille, and check that nothing has fallen in.', 'DUST_OFF'], call],
  },
  {
    types: ['AP'],
    errorCode: '10',
    title: 'The filter is worn out',
    steps: [
      unplug,
      ['Put in a new filter', 'Take off its wrapping, push it all the way in and close the cover.', 'FILTER_BACK'],
    ],
  },
  {
    types: ['AP'],
    errorCode: '20',
    title: 'The aroma bottle is empty',
    steps: [
      [
        'Change the bottle',
        'Open the flap at the back, unscrew the empty bottle and screw in a full one.',
        'TANK_FILL',
      ],
    ],
  },
  {
    types: ['AP'],
    errorCode: '80',
    title: 'The water tank is empty',
    steps: [['Fill the tank', 'Rinse it, fill it with cold water up to the mark and slide it back in.', 'TANK_FILL']],
  },
  {
    types: ['AP'],
    errorCode: '100',
    title: 'The purifier is tilted',
    steps: [['Stand it upright', 'Put it on a firm, level floor, away from the edge of a rug.', 'LOOK_OVER'], restart],
  },
  {
    types: ['AP'],
    errorCode: '200',
    title: 'The dust sensor is dirty',
    steps: [
      unplug,
      ['Clean the sensor', 'Open its small flap, and wipe the lens with a dry cotton bud.', 'DUST_OFF'],
      call,
    ],
  },
  { types: ['AP'], errorCode: '800', title: "The humidity sensor doesn't answer", steps: [restart, call] },
  {
    types: ['AP'],
    errorCode: '1000',
    title: "The carbon monoxide sensor doesn't answer",
    steps: [
      [
        'Rely on your other alarms',
        'Until this is mended, the purifier neither warns you nor tells your contacts.',
        'LOOK_OVER',
      ],
      restart,
      call,
    ],
  },
  {
    types: ['AP'],
    errorCode: '2000',
    title: 'The aroma pump is blocked',
    steps: [
      unplug,
      ['Rinse the nozzle', 'Take out the bottle, and rinse the nozzle above it with warm water.', 'RINSE'],
      call,
    ],
  },
  {
    types: ['OV', 'MW', 'IH'],
    errorCode: '01',
    title: 'It has become too hot',
    steps: [
      [
        'Let it cool down',
        'Keep its vents free and wait half an hour. Leave the power on, so that the fan can run.',
        'AIR',
      ],
      restart,
      call,
    ],
  },
  {
    types: ['RVC'],
    errorCode: '01',
    title: 'A wheel or brush is stuck',
    steps: [['Free it', 'Switch the robot off, turn it over and cut away hair and threads.', 'DUST_OFF'], call],
  },
];

/**
 * Compares with `some` because `includes` on a list of ApplianceType wouldn't accept an arbitrary
 * string or undefined. An unknown or missing type gives an empty list, not an error. For 'DW' the
 * result is the entries for 02 and 04, in table order; the entries are the shared ones, not
 * copies.
 */
export const remediesOf = (applianceType: string | undefined) =>
  remedies.filter(({ types }) => types.some((type) => type === applianceType));

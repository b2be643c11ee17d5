/*
 * Holds help articles as plain data and picks the ones that suit an appliance. An article names
 * the appliance types it is for, or none if it's general, and guidesFor uses this to put the
 * specific ones before the general ones. The ids link an article to its picture, its film and its
 * page of steps, so the texts can change freely but the ids can't. The list is readonly, and each
 * call of guidesFor builds a new array from the same article objects.
 */
import type { ApplianceType } from '@/appliances/model/ApplianceType';

/**
 * One help article. The fields id, title and description are enough for an entry in the list for
 * an appliance, while steps and tip are read when a single article is opened through stepsOf.
 * Leave types out for a general article rather than giving an empty list: with [] the search for a
 * matching type finds nothing, and the test for missing types fails too, since an empty array is
 * truthy, so guidesFor would return the article for no appliance at all.
 */
interface Guide {
  /**
   * Must be unique, because stepsOf takes the first article with the id and a second one could not
   * be opened. The id is also part of other names: 'dishes' gives the picture 'guide-dishes' and,
   * as a member of the filmed set, the video file dishes.mp4. Rename it together with the key in
   * the table of pictures and the entry in that set. The id 'wifi-offline' is also written out in
   * getTutorialHelp as the fallback, which would come back without steps if the id were changed
   * here alone.
   */
  id: string;
  /** Undefined if the guide applies to all appliances. */
  types?: readonly ApplianceType[];
  /**
   * Appears in three answers: in the list of articles, at the head of the opened article, and as
   * the name of the film if there is one. It has to make sense without the description, which the
   * list of films leaves out. No lookup uses it, so it can be reworded without touching other
   * code.
   */
  title: string;
  /**
   * Goes into the list of articles as well as the opened one, so it is sent for each suitable
   * article at once, whereas the steps follow on request. It should help to choose between
   * articles: a 'WM', for example, gets four of them side by side, two of its own and two general
   * ones.
   */
  description: string;
  /**
   * The order of the pairs is the order in which the steps are to be done, and stepsOf keeps it
   * while it turns each pair into an object. Both parts are strings, so the compiler doesn't
   * notice if they are swapped: the title must come first. The pair that begins with 'Rinse twice'
   * becomes a step with that title and the other text as its description. Unlike the guides for
   * adding an appliance, whose step titles are object keys, these pairs could repeat a title
   * without losing a step.
   */
  steps: readonly (readonly [title: string, description: string])[];
  /**
   * Required here, but not present in every answer: stepsOf passes it on for a guide it finds,
   * while its result for an unknown category has no tip, and neither have the guides for adding an
   * appliance. It stands apart from the steps because it isn't tied to their order: keeping the
   * cable out of water, for instance, holds throughout the cleaning. The list of articles leaves
   * it out, so it is seen only once an article is opened.
   */
  tip: string;
}

/**
 * The order matters, since both filters of guidesFor keep it. For 'WD' the result is
 * laundry-smell, washer-shakes and damp-laundry, then wifi-offline and wifi-change, although these
 * two stand at the top here. An unknown or undefined type matches no list, so only the two general
 * ones remain. An article can't come up twice in a result, as it either has types or has none. A
 * type may stand in several articles, so a new appliance type has to be added to each one that
 * suits it.
 */
export const guides: readonly Guide[] = [
  {
    id: 'wifi-offline',
    title: 'It shows as offline',
    description: 'Get your appliance back on your Wi-Fi.',
    steps: [
      [
        'Check the Wi-Fi sign',
        "If it blinks or is off, the appliance has lost the network. If it's lit, wait a minute and open the app again.",
      ],
      ['Restart your router', 'Unplug it for 30 seconds. It needs about three minutes to come back.'],
      ['Restart the appliance', 'Switch its power off for two minutes. It then joins the network by itself.'],
    ],
    tip: 'Thick walls, mirrors and metal weaken the signal. A repeater halfway often helps.',
  },
  {
    id: 'wifi-change',
    title: 'New router or password',
    description: 'What to do when your network changes.',
    steps: [
      [
        'Switch on 2.4 GHz',
        "Appliances can't see 5 GHz networks. Most routers offer both: look in the router's wireless settings.",
      ],
      [
        'Keep the name and password',
        'Give the new network the same name and password as the old one, and all appliances find it by themselves.',
      ],
      [
        'Or connect it anew',
        "Otherwise open the appliance's settings, then “Appliance”, and choose “Change Wi-Fi network”. If it isn't there, follow the appliance's own manual.",
      ],
    ],
    tip: "A guest network that opens a sign-in page won't work.",
  },
  {
    id: 'laundry-smell',
    types: ['WM', 'WD', 'LC'],
    title: 'Laundry smells musty',
    description: 'Freshen up the drum, seal and drawer.',
    steps: [
      ['Run a hot, empty wash', 'Once a month, choose the hottest program and add a spoonful of powder detergent.'],
      ['Wipe the door seal', 'Fold back the rubber and dry the groove, where water and fluff collect.'],
      ['Leave the door ajar', 'The drum and the drawer then dry out. Close it if a child or pet could get in.'],
    ],
    tip: 'Too much detergent is the usual cause. With soft water, half the dose is often enough.',
  },
  {
    id: 'washer-shakes',
    types: ['WM', 'WD', 'LC'],
    title: 'It shakes while spinning',
    description: 'Make it stand still and quiet.',
    steps: [
      [
        'Remove the transport bolts',
        'A new machine has four bolts at the back. They must come out before the first wash.',
      ],
      ['Level the feet', 'Turn them until the machine no longer rocks, then tighten the lock nuts.'],
      ['Load it loosely', 'A hand should fit upright between the laundry and the top of the drum.'],
    ],
    tip: "One heavy item can't balance itself. Wash a bath mat together with two towels.",
  },
  {
    id: 'damp-laundry',
    types: ['TD', 'WD', 'LC', 'NC'],
    title: 'Clothes are still damp',
    description: 'Get them dry in one go.',
    steps: [
      ['Spin well first', 'At 1200 rpm or more, drying takes about a quarter less time than at 800.'],
      ['Sort by thickness', 'Dry towels and jeans apart from shirts, or the thin things end the program too early.'],
      ['Wipe the sensor', 'Clean the two metal strips inside the door opening with a damp cloth.'],
    ],
    tip: 'Warm laundry feels damper than it is. Let it cool before you judge.',
  },
  {
    id: 'dishes',
    types: ['DW'],
    title: "Dishes aren't clean or dry",
    description: 'Load, salt and rinse aid make the difference.',
    steps: [
      ['Let the arms turn', 'Spin both spray arms by hand after loading. Pan handles are often in the way.'],
      ['Top up the salt', 'A white film on glasses is limescale. Fill the salt container and set your water hardness.'],
      ['Adjust the rinse aid', 'Drops and spots call for more, blue streaks for less.'],
    ],
    tip: "Scrape plates, but don't rinse them: the program measures the dirt to choose its strength.",
  },
  {
    id: 'cold-food',
    types: ['REF', 'FRE'],
    title: 'Keep food fresh for longer',
    description: 'The right temperature and the right shelf.',
    steps: [
      ['Set the temperatures', '4 °C suits a refrigerator and -18 °C a freezer. Give a change a day to settle.'],
      ['Leave room for air', "Keep food a finger's width from the back wall and the vents."],
      ['Let leftovers cool', 'Cover them and put them in within two hours. Steam turns to frost.'],
    ],
    tip: 'If a sheet of paper slides out of the closed door easily, the seal needs cleaning or replacing.',
  },
  {
    id: 'wine',
    types: ['WC'],
    title: 'Store wine well',
    description: 'Steady, dark and still.',
    steps: [
      [
        'Choose the temperature',
        '12 °C keeps every wine. For serving, set 7 to 10 °C for whites and 15 to 18 °C for reds.',
      ],
      ['Lay the bottles down', 'That keeps the corks moist. No bottle should touch the back wall.'],
      ['Change the carbon filter', 'A new one each year keeps smells away from the corks.'],
    ],
    tip: 'Take red wine out half an hour before you pour it.',
  },
  {
    id: 'baking',
    types: ['OV'],
    title: 'Bake evenly',
    description: 'For cakes that rise and brown all over.',
    steps: [
      ['Use the middle shelf', 'For two trays at once, choose fan heat and leave a level free between them.'],
      ['Turn fan heat down', 'Set 20 °C less than a recipe gives for top and bottom heat.'],
      ['Take out spare trays', 'They block the heat and make the oven slower.'],
    ],
    tip: 'Keep the door shut for the first two thirds of the time.',
  },
  {
    id: 'microwave',
    types: ['MW'],
    title: 'Heat food evenly',
    description: 'No more cold spots.',
    steps: [
      ['Spread it out', 'Arrange food in a ring on a flat dish without metal, thick pieces outside.'],
      ['Cover and stir', 'Use a lid with a vent, and stir halfway.'],
      ['Let it stand', 'The heat takes another minute to reach the middle.'],
    ],
    tip: 'Heat a bowl of lemon water for three minutes, and splashes wipe right off.',
  },
  {
    id: 'pans',
    types: ['IH'],
    title: "The hob doesn't find my pan",
    description: 'Which pans work on induction.',
    steps: [
      ['Try a magnet', 'If it sticks firmly to the base, the pan works.'],
      ['Match the zone', 'The base should be flat and cover most of the marked area.'],
      ['Dry the controls', 'Water or a cloth on the panel switches the hob off.'],
    ],
    tip: 'Wipe off sugar at once, with a scraper: it eats into the glass as it cools.',
  },
  {
    id: 'hood',
    types: ['HO'],
    title: 'Get rid of cooking smells',
    description: 'Help the hood to catch the steam.',
    steps: [
      ['Start early', 'Switch it on a few minutes before you cook, and leave it on for ten minutes after.'],
      ['Wash the grease filters', 'Once a month keeps the airflow strong and lowers the risk of fire.'],
      ['Replace the carbon filter', 'A hood without a duct needs a new one about every four months.'],
    ],
    tip: 'With a fireplace or gas boiler in the room, always open a window while the hood runs.',
  },
  {
    id: 'cooling',
    types: ['AC'],
    title: "The room doesn't get cool",
    description: 'Cool faster, with less power.',
    steps: [
      [
        'Check the mode',
        "Choose cooling, and a temperature below the room's. The compressor waits three minutes before it starts.",
      ],
      ['Keep the heat out', 'Close windows and doors, and draw the blinds on the sunny side.'],
      ['Free both units', 'Clean the filters every two weeks, and leave half a metre clear around the outdoor unit.'],
    ],
    tip: 'Each degree lower takes roughly 6 % more energy.',
  },
  {
    id: 'air',
    types: ['AP', 'AS', 'VE'],
    title: 'Get the best air',
    description: 'Where to put it and what to clean.',
    steps: [
      ['Give the air room', 'Keep furniture and curtains 30 cm away from its openings.'],
      ['Leave it running', 'Hours at a low level do more than minutes at the highest.'],
      ['Dust the sensor', 'Clean its opening with a dry cotton bud every two months.'],
    ],
    tip: "Cooking, candles and sprays raise the readings for a while. That's normal.",
  },
  {
    id: 'hot-water',
    types: ['WH', 'HW', 'WT'],
    title: 'Hot water runs out',
    description: 'Have enough when you need it.',
    steps: [
      ['Check the temperature', '55 to 60 °C gives plenty of water and keeps germs down. Mind the risk of scalding.'],
      ['Look at the schedule', "A cold tank needs several hours. Let it heat well before the morning's showers."],
      ['Boost for guests', 'One extra heating is cheaper than a higher temperature all week.'],
    ],
    tip: 'A few drops from the safety valve while it heats are normal. Never block it.',
  },
  {
    id: 'heating',
    types: ['AW'],
    title: 'Heat your home efficiently',
    description: 'A heat pump likes it slow and steady.',
    steps: [
      ['Keep it steady', 'Lower the rooms by no more than 2 °C at night.'],
      [
        'Lower the heating water',
        'Go down a degree every few days, for as long as the rooms stay warm. Leave the hot-water tank as it is.',
      ],
      ['Keep the outdoor unit clear', 'Sweep away leaves and snow, and let its water drain freely.'],
    ],
    tip: 'In cold weather the outdoor unit defrosts now and then, and gives off steam.',
  },
  {
    id: 'suction',
    types: ['RVC', 'CVC'],
    title: 'It picks up less than before',
    description: 'Bring back the full suction.',
    steps: [
      ['Empty the bin', 'Do it after each cleaning, and tap out the filter over the dustbin.'],
      ['Free the brush', 'Take it out and cut away hair and threads, also at both ends.'],
      ['Look for a blockage', 'Switch it off and check the channel between the brush and the bin.'],
    ],
    tip: 'Washed filters need a whole day to dry.',
  },
  {
    id: 'kitchen-care',
    types: ['AF', 'MAF', 'BL', 'MB', 'HB', 'CH', 'TO'],
    title: 'Clean it after use',
    description: 'Two minutes that keep it like new.',
    steps: [
      ['Unplug it', 'Wait until everything has stopped and cooled down.'],
      ['Wash the loose parts', 'Use warm, soapy water and a soft brush. Hold blades by their hub.'],
      ['Wipe the housing', 'A damp cloth is enough. Dry all parts before you put them together.'],
    ],
    tip: 'Never put the part with the cable under water.',
  },
  {
    id: 'descale',
    types: ['KT', 'CM'],
    title: 'Remove limescale',
    description: 'For a better taste and faster heating.',
    steps: [
      ['Mix the solution', 'Dissolve descaler in cold water, as its packet says, and fill it in.'],
      ['Let it work', 'Leave it for half an hour, then run it through or pour it away.'],
      ['Rinse twice', 'Heat two fillings of fresh water and throw them away.'],
    ],
    tip: 'With hard water, do this once a month.',
  },
  {
    id: 'television',
    types: ['TV'],
    title: 'No picture or sound',
    description: 'Find the cause in a minute.',
    steps: [
      ['Choose the source', 'Select the input that your box or console is plugged into.'],
      ['Check the cable', 'Plug the HDMI cable in again at both ends, or try another socket.'],
      ['Check the sound output', 'The TV is silent while it sends its sound to a soundbar or headphones.'],
    ],
    tip: "To switch it on from the app, network standby must be on in the TV's settings.",
  },
  {
    id: 'solar',
    types: ['IN'],
    title: 'Less solar power than expected',
    description: 'What lowers the yield.',
    steps: [
      ['Compare like with like', "A clear winter day gives about a quarter of a summer day's energy."],
      ['Look for shade', 'A branch or leaves on one panel can slow the whole row.'],
      ['Let it cool', 'A hot inverter limits its power. Keep its fins free.'],
    ],
    tip: 'Never open the inverter or climb on the roof. Leave that to your installer.',
  },
  {
    id: 'probe',
    types: ['SP'],
    title: 'Get true readings',
    description: 'Where the probe belongs.',
    steps: [
      ['Charge it first', 'Put it in its holder, clean and dry, before you begin.'],
      ['Aim for the middle', 'Push it into the thickest part, past the safety mark and away from bones.'],
      ['Stay close', 'Oven doors shorten its range, so keep your phone in the kitchen.'],
    ],
    tip: 'Meat gains 3 to 5 °C while it rests.',
  },
];

/** Guides for this type come first, then the general ones. */
export const guidesFor = (applianceType: string | undefined) => [
  ...guides.filter(({ types }) => types?.some((type) => type === applianceType)),
  ...guides.filter(({ types }) => !types),
];

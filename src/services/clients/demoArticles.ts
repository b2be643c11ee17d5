/*
 * Holds the texts of the demo's articles in three lists: general advice, habits that save energy
 * or food, and pets. The rows are plain data without any logic. Each row written here names a
 * picture from the table in `articlePictures.ts`, where all ten entries are used exactly once, so
 * a new row needs a new entry there or shares an existing one. The bodies are Markdown in template
 * literals: their lines start at the margin because any indentation would become part of the text.
 */
import type { ArticleRow } from '../model/records/cmsArticle';
import { wineArticles } from './wines/wineArticles';

/**
 * The rows written out here run from the newest day to the oldest, and the wine articles follow as
 * a block, in their own order. Nothing is sorted in this module, so a new row has to be put in its
 * place by hand. The days are fixed and don't move with the current date. Written as year, month
 * and day with leading zeros, they sort correctly even as text: '2026-09-30' comes before
 * '2026-10-14'.
 */
export const informationalArticles: ArticleRow[] = [
  {
    id: 101,
    day: '2026-10-14',
    topics: ['Laundry'],
    picture: 'article-jeans',
    title: 'Wash less often, wash better',
    description: 'Jeans and jumpers last years longer when they are aired between washes.',
    body: `Every wash takes a little colour and a few fibres with it. Much of what lands in the basket only needs a night on a hanger.

## How often is enough?

- **Underwear, socks, sportswear:** after each wear
- **Shirts and T-shirts:** after one or two days
- **Jeans and jumpers:** after about ten
- **Towels:** weekly, at 60 °C

## When you do wash

Turn dark things inside out, close zips and choose 30 °C. Most of a machine's energy goes into heating water, so this alone saves about a third.`,
  },
  {
    id: 102,
    day: '2026-09-30',
    topics: ['Food storage'],
    picture: 'article-shelves',
    title: 'A place for everything in the refrigerator',
    description: 'Cold air sinks. Put that to use and food keeps for days longer.',
    body: `A refrigerator set to 4 °C is warmer at the top and in the door, and coldest just above the drawers.

1. **Top shelf:** leftovers, cake and jam
2. **Middle:** milk, yoghurt and cheese
3. **Lowest shelf:** raw meat and fish, in a closed box
4. **Drawers:** salad, vegetables and berries
5. **Door:** drinks, butter and sauces

> Tomatoes, bananas, potatoes and bread are better off outside.

Leave a hand's width free at the back, so that the air can move.`,
  },
  {
    id: 103,
    day: '2026-08-19',
    topics: ['Cleaning', 'Cooking'],
    picture: 'article-descale',
    title: 'Descale a kettle in ten minutes',
    description: 'A spoon of citric acid keeps it quick and quiet.',
    body: `A kettle that has grown loud is telling you about limescale. Where the water is hard, descale once a month.

1. Fill it halfway and warm the water to about 50 °C. Don't boil it: the acid would leave a crust.
2. Stir in one tablespoon of citric acid.
3. Wait ten minutes, until nothing fizzes any more.
4. Rinse twice, boil fresh water once and pour it away.

Empty the kettle after use and the scale comes back much more slowly.`,
  },
  {
    id: 104,
    day: '2026-07-08',
    topics: ['Wine'],
    picture: 'article-serving',
    title: 'The right temperature for every wine',
    description: 'Most reds are served too warm, and most whites too cold.',
    body: `"Room temperature" dates from rooms of 17 °C. Too warm, a wine tastes of alcohol; too cold, of very little.

- **Sparkling:** 6 to 8 °C
- **Light whites and rosé:** 8 to 10 °C
- **Full whites:** 10 to 12 °C
- **Light reds:** 13 to 15 °C
- **Full reds:** 16 to 18 °C

A glass warms by two degrees in ten minutes, so pour on the cool side. For keeping, all wines like the same: a steady 12 °C, in the dark.`,
  },
  ...wineArticles,
];

/**
 * One object shared by all rows of the list below. Changing it in place would change each of them,
 * so a row that needs other values should get its own object.
 */
const behavioral = { contentType: 'behavioral' };

/**
 * Unlike the articles in the other rows here, these carry `more`, which marks their content type
 * as behavioral. A row added without it would lack that mark, even though it stands in this list.
 * The ids start at 201, apart from the 101 to 104 above, and the days again run from the newest to
 * the oldest.
 */
export const behavioralArticles: ArticleRow[] = [
  {
    id: 201,
    day: '2026-10-02',
    topics: ['Energy'],
    picture: 'article-night',
    title: 'Let the dishwasher work at night',
    description: 'The same clean plates, when energy is often cheaper.',
    body: `Load it after dinner, choose **Eco** and delay the start, so that it ends shortly before you get up. Eco takes longer because it soaks instead of heating: at night nobody waits for it.

Open the door a little in the morning, and even plastic is dry by breakfast.`,
    more: behavioral,
  },
  {
    id: 202,
    day: '2026-06-17',
    topics: ['Air and climate'],
    picture: 'article-bedroom',
    title: 'A cooler bedroom on less energy',
    description: 'Cool it before you sleep, then let it rise by two degrees.',
    body: `Keep the blinds down by day and start cooling an hour before bed. Once you are asleep your body cools by itself, so **sleep mode** lets the room warm gently and slows the fan.

Point the air at the ceiling, never at the bed.`,
    more: behavioral,
  },
  {
    id: 203,
    day: '2026-05-06',
    topics: ['Food storage'],
    picture: 'article-leftovers',
    title: 'One evening a week for leftovers',
    description: 'Cook what is there before you shop again.',
    body: `Keep one box at eye level for whatever has to go first. On the evening before you shop, it becomes an omelette, a soup or fried rice.

What you won't eat within two days goes into the freezer now, with its date on it.`,
    more: behavioral,
  },
];

/**
 * Each row has 'Pets' among its topics, after the more specific ones, as in 'Nutrition', 'Health',
 * 'Pets'. Keep that for new rows, so that the topic alone still tells these articles from the
 * general ones. The ids start at 311, and the newest day comes first here too.
 */
export const petArticles: ArticleRow[] = [
  {
    id: 311,
    day: '2026-09-09',
    topics: ['Water', 'Pets'],
    picture: 'article-cat',
    title: 'How much water does a cat need?',
    description: 'About 50 millilitres a day for each kilogram.',
    body: `Wet food covers most of it; a cat on dry food has to drink nearly all.

- Put bowls in several rooms, away from food and litter.
- Choose wide ones, which whiskers don't touch.
- Change the water daily.

A cat that suddenly drinks much more should see a vet.`,
  },
  {
    id: 312,
    day: '2026-04-22',
    topics: ['Grooming', 'Pets'],
    picture: 'article-dog',
    title: 'Less hair on the sofa',
    description: 'What the brush catches never reaches the cushions.',
    body: `Brush twice a week, and daily while the coat changes in spring and autumn. A damp rubber glove lifts hair from upholstery.

Tumble blankets cold for ten minutes **before** you wash them: the hair ends in the dryer's filter and not in the washer's pump.`,
  },
  {
    id: 313,
    day: '2026-03-11',
    topics: ['Nutrition', 'Health', 'Pets'],
    picture: 'article-treats',
    title: 'What dogs and cats must never eat',
    description: 'Five everyday foods that belong out of reach.',
    body: `- Chocolate and coffee
- Grapes and raisins
- Onions, leeks and garlic
- Sweets and gum with xylitol
- Cooked bones, which splinter

If your pet has eaten any of these, call a vet at once and don't wait for signs. Say what it was, how much and when.`,
  },
];

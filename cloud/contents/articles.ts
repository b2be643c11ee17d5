/*
 * Supplies the articles that the simulated content system hands out, grouped by content type. Ten
 * are written here; the others are the demo articles, pet habits and pet categories that the app
 * itself has. served() turns written articles into the records of a content type, while the
 * categories go in as they are. All of it is built once, when the module loads, and `contents` is
 * the only thing exported.
 */
import { petCategories } from '@/services/clients/BlogDemoAnswers';
import { behavioralArticles, informationalArticles, petArticles } from '@/services/clients/demoArticles';
import { petHabits } from '@/services/clients/petHabits';
import { cmsPicture, served, type Contents, type ServedArticle } from '../api/Contents';

/**
 * A path on the same host, not a full address. Only article 111 uses it, together with mediaType
 * 'video'.
 */
const FILM = '/assets/videos/laundry-smell.mp4';
/**
 * Wraps a picture the way the carousel nests it: an entry with `fields`, in them an `image`, and
 * in that another `image` with the result of cmsPicture(). The index is 0 for each slide, so it
 * can't tell two of them apart; only their place in the array does.
 */
const slide = (picture: string) => ({ fields: { index: 0, image: { image: cmsPicture(picture) } } });

/**
 * Newest first, from December down to February. Keep that order and the positions in mind when
 * adding one, because `discovery` below picks by position. Bodies are Markdown in template
 * strings: their lines start at the margin because four spaces of indentation would make a code
 * block, and the empty lines separate paragraphs, lists and headings. `more` holds additional
 * fields that only some articles have, such as a carousel, a film or a partner's link. Only
 * article 110 has a translation, and there the text is called articleContent, not body.
 */
const articles: ServedArticle[] = [
  {
    id: 110,
    day: '2026-12-09',
    topics: ['Cooking'],
    picture: 'article-tray',
    title: 'Three dinners from one baking tray',
    description: 'Ten minutes of chopping, and the oven does the rest.',
    body: `Heat the oven to **200 °C with the fan**. Cut everything to one size, toss it in oil and salt, and leave room between the pieces: a crowded tray steams.

![Chicken with potatoes](${cmsPicture('article-tray-chicken')})

## For four people

1. **Chicken and potatoes.** Eight thighs, 800 g of potatoes, a lemon and rosemary. 45 minutes, until the chicken has 75 °C at the bone.
2. **Salmon and broccoli.** Roast two heads of broccoli for 8 minutes, then add four fillets for 12 more.
3. **Peppers and feta.** Four peppers, two onions and a tin of chickpeas for 25 minutes; the feta joins for the last 10.

> Switch the oven off five minutes early. What heat is left finishes the job.`,
    more: {
      article_media_carousel: [slide('article-tray-salmon'), slide('article-tray-peppers')],
      article_content_images_informations: {
        fields: { index: 0, caption: 'Swipe for the other two', origin: 'Kuv test kitchen' },
      },
    },
    translations: {
      'de-DE': {
        title: 'Drei Abendessen von einem Blech',
        description: 'Zehn Minuten schneiden, den Rest macht der Ofen.',
        articleContent: `Den Ofen auf **200 °C Umluft** heizen. Alles gleich groß schneiden, in Öl und Salz wenden und locker verteilen.

![Hähnchen mit Kartoffeln](${cmsPicture('article-tray-chicken')})

1. **Hähnchen und Kartoffeln:** 45 Minuten
2. **Lachs und Brokkoli:** den Brokkoli 20, den Lachs 12 Minuten
3. **Paprika und Feta:** 25 Minuten, den Feta nur die letzten 10`,
      },
    },
  },
  {
    id: 111,
    day: '2026-11-25',
    topics: ['Laundry', 'Cleaning'],
    picture: 'article-filter',
    title: 'When laundry smells after washing',
    description: 'It is nearly always the machine, and easily cured.',
    body: `Cool washes save energy, but leave a film of detergent in which bacteria settle.

1. Run an empty cotton program at **90 °C** once a month.
2. Wipe out the fold of the door's seal, and rinse the detergent drawer.
3. Clean the filter behind the flap at the bottom. Unplug the machine first, and have a bowl ready.

Hang laundry up soon after the program. Leave the door ajar so that the drum can dry, but only if no child or pet can get in.`,
    more: { mediaType: 'video', videoLink: FILM },
  },
  {
    id: 112,
    day: '2026-11-11',
    topics: ['Dishes'],
    picture: 'article-dishes',
    title: 'Stop rinsing your plates',
    description: 'A whole program takes ten litres. The tap takes that in a minute.',
    body: `Scrape, don't rinse. The dishwasher measures how cloudy its water is, and with rinsed plates it washes too gently for the pan beside them.

![Plates and glasses](${cmsPicture('article-loading')})

## Load it so that water gets everywhere

- Dirty sides face the middle.
- Bowls and cups stand at a slant, upside down.
- Spoons and forks are mixed, so that they don't nest.
- Both spray arms turn freely.

Wood, cast iron and sharp knives are still washed by hand.`,
    more: {
      article_media_height: { fields: { index: 0, height: 160 } },
      article_content_images_informations: { fields: { index: 0, caption: 'Glasses above, plates and pans below' } },
    },
  },
  {
    id: 113,
    day: '2026-10-28',
    topics: ['Energy', 'Air and climate'],
    picture: 'article-heat-pump',
    title: 'A heat pump likes it low and steady',
    description: 'Each degree less in the pipes saves about 2.5 % of electricity.',
    body: `A boiler sprints; a heat pump walks all day. Large setbacks at night make it work hardest in the coldest hour.

Open the radiator valves and lower the flow temperature by one degree every few days, until the coolest room is just warm enough. Keep leaves and snow away from the outdoor unit.

## Hot water

**50 °C** is plenty for showers. Switch on the weekly sterilisation, and heat the tank around noon, when the air is warmest.`,
  },
  {
    id: 114,
    day: '2026-09-16',
    topics: ['Air and climate', 'Pets'],
    picture: 'article-air',
    title: 'Cleaner air in a home with pets',
    description: 'Where the purifier stands matters more than how fast it runs.',
    body: `Put it in the room where you spend most hours, half a metre from walls, and leave it on **Auto**. Vacuum its outer filter every two weeks.

No filter replaces fresh air: open the windows wide for five minutes, morning and evening.`,
  },
  {
    id: 115,
    day: '2026-08-05',
    topics: ['Cooking', 'Energy'],
    picture: 'article-induction',
    title: 'Getting used to induction',
    description: 'Chop first. The pan is hot before you’ve found the onion.',
    body: `If a magnet sticks to a pan's base, the pan works. Choose the zone that is about its size.

- **1 to 2:** melting and keeping warm
- **3 to 4:** simmering
- **5 to 7:** frying
- **8 to 9:** searing
- **Boost:** water only, never an empty pan

Start the hood a few minutes before you fry, and let it run for ten afterwards.`,
  },
  {
    id: 116,
    day: '2026-06-24',
    topics: ['Wine'],
    picture: 'article-cheese',
    title: 'White wine, not red, for the cheese',
    description: 'Four pairs that work every time.',
    body: `Tannin and ripe cheese make each other bitter. Acidity and sweetness do better.

- **Goat's cheese:** Sauvignon Blanc
- **Brie:** a dry sparkling wine
- **Comté:** Chardonnay
- **Blue cheese:** a late-harvest Riesling

An opened bottle keeps three days in the refrigerator, red as well as white.`,
    more: { partnerText: 'Find these wines at Vinoteca Nord', partnerLink: 'https://shop1.kuv.example/' },
  },
  {
    id: 117,
    day: '2026-05-20',
    topics: ['Cleaning'],
    picture: 'article-robot',
    title: 'Make your home easy for the robot',
    description: 'Five minutes once, and it stops getting stuck.',
    body: `Lift cables off the floor, fold fringes under the rug and give the dock half a metre on each side.

Leave all doors open for the first run, so that the map is whole. After that, empty the bin twice a week and cut hair from the brush once a month.`,
  },
  {
    id: 118,
    day: '2026-04-08',
    topics: ['Laundry', 'Energy'],
    picture: 'article-dryer',
    title: 'Drying begins in the washer',
    description: 'A faster spin shortens the dryer’s work by a fifth.',
    body: `Spinning water out takes far less energy than heating it out. Spin towels and cotton at **1400 rpm**, and shake them loose before they go in.

Dry thick and thin things apart, choose "iron dry" for what you'll iron anyway, and clean the fluff filter after every load.`,
  },
  {
    id: 119,
    day: '2026-02-18',
    topics: ['Energy'],
    picture: 'article-standby',
    title: 'The television’s quiet appetite',
    description: 'Three settings that cut its use by up to a third.',
    body: `1. Leave the "vivid" picture mode, which is made for shops.
2. Let the light sensor dim the screen in the evening.
3. Have it switch off after two hours without a key press.

The cinema mode is usually both the truest picture and the most frugal.`,
  },
];

/**
 * The keys are names of content types, and one article may appear under several: the pet articles
 * and habits each have a type of their own and are joined again for the encyclopedia. The articles
 * above come before the app's own in `informational`. slice(4, 8) takes the fifth to the eighth,
 * which are 114 to 117; an article inserted further up would push 117 out and bring 113 in. These
 * four are passed through served() a second time, so `discovery` has records of its own and
 * doesn't share those of `informational`.
 */
export const contents: Contents = {
  informational: served([...articles, ...informationalArticles]),
  behavioral: served(behavioralArticles),
  'pet-informational': served(petArticles),
  'pet-behavioral': served(petHabits),
  'pet-encyclopedia-articles': served([...petArticles, ...petHabits]),
  'pet-encyclopedia-categories': petCategories,
  discovery: served(articles.slice(4, 8)),
};

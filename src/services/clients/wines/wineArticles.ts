/*
 * Supplies five short wine articles as fixed rows, built once when the module loads, with no
 * request or computation. Each row pairs the data for a list entry (day, topics, picture, title,
 * description) with the full text in its body. All importers share this one array, so a change
 * that one of them made to it would show up for the others too.
 */
import type { ArticleRow } from '../../model/records/cmsArticle';

/**
 * The rows stand with the latest day first, while their ids climb from 121 to 125, so sorting by
 * id would turn the order round. Each id occurs once. The bodies are Markdown in template
 * literals: line breaks and leading spaces belong to the text, which is why their lines start at
 * the left margin. Indenting them to match the code could turn paragraphs into code blocks, and
 * the blank lines separate paragraphs from lists. A backtick or a dollar sign with an opening
 * brace would need a backslash in a body.
 */
export const wineArticles: ArticleRow[] = [
  {
    id: 121,
    day: '2026-12-20',
    topics: ['Wine'],
    picture: 'article-feast',
    title: 'One dinner, three bottles',
    description: 'Sparkling, white, red: how much to buy for a festive table.',
    body: `Count on half a bottle for each guest who drinks wine, and serve from light to heavy.

1. **To begin:** a dry sparkling wine. One bottle fills six glasses.
2. **With fish or salad:** a fresh white, such as Sauvignon Blanc or Riesling.
3. **With the roast:** a ripe red. Open it an hour before.

Put as much water on the table as wine. What isn't opened keeps until the next feast.`,
  },
  {
    id: 122,
    day: '2026-12-18',
    topics: ['Wine'],
    picture: 'article-open-bottle',
    title: 'How long an open bottle keeps',
    description: 'Longer than most people think, if it stands upright and cold.',
    body: `Air is what spoils wine, and cold slows it down. Close the bottle and put it upright into the refrigerator, red wine too.

- **Sparkling:** one to two days, with a proper stopper
- **Light white and rosé:** four to five days
- **Full white:** three days
- **Red:** three to five days
- **Port and sherry:** several weeks

Take red wine out half an hour before you drink it. What has turned flat still makes a good sauce.`,
  },
  {
    id: 123,
    day: '2026-12-16',
    topics: ['Wine'],
    picture: 'article-label',
    title: 'Read a wine label in ten seconds',
    description: 'Four things to look for, and one to forget.',
    body: `1. **Where it's from.** The smaller the region, the more the wine tastes of it.
2. **The year.** Most whites are best within three years.
3. **The alcohol.** Under 12 % is usually light and fresh, above 14 % full and warm.
4. **Who filled it.** A grower's own bottling names the estate.

Medals tell little: many competitions award a third of what is sent in.`,
  },
  {
    id: 124,
    day: '2026-12-13',
    topics: ['Wine'],
    picture: 'article-decanting',
    title: 'To decant or not?',
    description: 'Young reds gain by it. Old ones can lose everything.',
    body: `Decanting does two things: it lets air at the wine, and it leaves the sediment in the bottle.

- **Young, strong reds:** pour them into a wide jug an hour ahead.
- **Reds of ten years and more:** stand them upright for a day, pour slowly, and drink them at once.
- **Most whites:** straight from the bottle.

No decanter? A glass jug does the same.`,
  },
  {
    id: 125,
    day: '2026-12-10',
    topics: ['Wine'],
    picture: 'article-keeping',
    title: 'Which bottles are worth keeping',
    description: 'Nine out of ten wines are made to be drunk soon.',
    body: `Wine ages well when it has plenty of acidity, tannin or sugar. Barolo, good Riesling, Port and Tokaji do. Most rosé, Prosecco and simple reds don't.

Keep them lying down, in the dark and at a steady **12 °C**. Buy three bottles of the same wine and open one every two years: you'll learn more than from any table.`,
  },
];

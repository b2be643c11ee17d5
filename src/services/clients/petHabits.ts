/*
 * Holds sample articles about caring for pets as plain data. Each has its own id, date and picture
 * name, and its text is split into a title, a short description and a body. In the bodies a blank
 * line separates paragraphs and double asterisks mark emphasis, so keep both when editing, as well
 * as the unindented lines: spaces inside the template strings would become part of the text.
 */
import type { ArticleRow } from '../model/records/cmsArticle';

/**
 * One object shared by the articles here. Changing it through one article would change the others.
 */
const more = { contentType: 'behavioral' };

/** Articles about daily habits with pets. */
export const petHabits: ArticleRow[] = [
  {
    id: 321,
    day: '2026-10-21',
    topics: ['Health', 'Pets'],
    picture: 'article-pet-teeth',
    title: 'Brush their teeth while the kettle boils',
    description: 'Two minutes a day spare your pet the dentist.',
    body: `Begin with a finger, a little paste for pets and ten seconds. After a week comes the brush, and only the outer sides matter: the tongue cleans the rest.

Never use your own toothpaste: the xylitol and fluoride in it can poison them.`,
    more,
  },
  {
    id: 322,
    day: '2026-07-15',
    topics: ['Health', 'Pets'],
    picture: 'article-pet-walk',
    title: 'Walk early when it’s hot',
    description: 'If the pavement is too warm for your hand, it’s too warm for paws.',
    body: `Lay the back of your hand on the ground for **five seconds**. If that hurts, stay on grass or wait for the evening.

Take water along, and wipe the paws when you come home: that keeps tar off them, and off the floor.`,
    more,
  },
  {
    id: 323,
    day: '2026-02-04',
    topics: ['Grooming', 'Pets'],
    picture: 'article-pet-blanket',
    title: 'One wash a week for the blanket',
    description: 'At 60 °C fleas, mites and smells are gone.',
    body: `Shake the blanket outside and run it through the dryer for ten minutes **without heat**. The hair ends in the filter.

Then wash it at 60 °C, with little detergent and an extra rinse. Softener only irritates noses that are a thousand times finer than ours.`,
    more,
  },
];

import type { DemoAnswers } from '../model/endpoint';
import type { snapEndpoints } from '../model/snapEndpoints';

const sights = [
  ['TOMATOES'],
  ['POTATOES', 'ONIONS'],
  ['EGGS'],
  ['PEPPERS', 'AUBERGINES'],
  ['APPLES'],
  ['LEMON'],
  ['CARROTS'],
];

/**
 * The demo doesn't recognise anything: the length of the photo's data selects the result, so the same photo always gets
 * the same one.
 */
export const ingredientsOn = (image = '') => (image ? sights[image.length % sights.length] : []);

export const snapDemoAnswers: DemoAnswers<typeof snapEndpoints> = {
  retrieveRecognizedItem: ({ image }) => ({ payload: { ingredients: ingredientsOn(image) } }),
};

import type { WineBottle } from './wineRecords';

/** What a wine has of which nobody has told anything. */
export const blankWine: Omit<WineBottle, 'id' | 'type'> = {
  vivinoWineId: null,
  name: '',
  wineYard: '',
  image: '',
  year: null,
  price: null,
  quantity: 1,
  favourite: false,
  country: '',
  region: '',
  grapes: [],
  foods: [],
  rating: 0,
  userRating: 0,
  tags: [],
};

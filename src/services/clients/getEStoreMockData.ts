/*
 * Builds a page of four sample pet shops in the language asked for. Names and pictures are the
 * same for every language, while the category and description are joined to them by position.
 */
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { cmsContent, onePage } from '../model/records/cmsContent';
import type { CmsPage } from '../model/records/CmsPage';

/**
 * A shop's place also determines its id and partner site, so reordering the shops changes those
 * and requires the same reordering in every language below.
 */
const shops = [
  ['Paw & Bowl', 'pet-shop-food'],
  ['Clean Coat', 'pet-shop-care'],
  ['Chase & Fetch', 'pet-shop-play'],
  ['Basket by Night', 'pet-shop-sleep'],
] as const;

type Words = readonly [category: string, description: string];

/** The texts by language, in the order of the shops. */
const words: Record<string, readonly Words[]> = {
  'it-IT': [
    ['Cibo', 'Crocchette e umido per età e peso'],
    ['Igiene', 'Spazzole e shampoo delicati'],
    ['Gioco', 'Giochi che resistono ai denti'],
    ['Riposo', 'Cucce e coperte lavabili a 60 °C'],
  ],
  'en-GB': [
    ['Food', 'Dry and wet food by age and weight'],
    ['Care', 'Brushes, and shampoo that is kind to skin'],
    ['Play', 'Toys that stand up to teeth'],
    ['Sleep', 'Baskets and blankets that wash at 60 °C'],
  ],
  'fr-FR': [
    ['Nourriture', 'Croquettes et pâtées selon l’âge et le poids'],
    ['Soins', 'Brosses et shampoings doux'],
    ['Jeux', 'Des jouets qui résistent aux dents'],
    ['Repos', 'Paniers et couvertures lavables à 60 °C'],
  ],
  'de-DE': [
    ['Futter', 'Trocken- und Nassfutter nach Alter und Gewicht'],
    ['Pflege', 'Bürsten und mildes Shampoo'],
    ['Spiel', 'Spielzeug, das Zähne aushält'],
    ['Schlaf', 'Körbe und Decken, bei 60 °C waschbar'],
  ],
  'es-ES': [
    ['Comida', 'Pienso y comida húmeda por edad y peso'],
    ['Cuidado', 'Cepillos y champú suave'],
    ['Juego', 'Juguetes que aguantan los dientes'],
    ['Descanso', 'Camas y mantas lavables a 60 °C'],
  ],
};

/** The demo's shops for pets. */
export function getEStoreMockData(locale: string): CmsPage {
  // The locale has to match exactly: de-DE gets German, but de or de-AT falls back to British
  // English.
  const texts = words[locale] ?? words['en-GB']!;
  return onePage(
    shops.map(([title, picture], place) => {
      // The assertion relies on every language having as many rows as there are shops; a missing
      // row would throw here.
      const [category, description] = texts[place]!;
      // The first shop gets pets1 and the last pets4. The top-level domain example is reserved, so
      // these names can't belong to a real shop.
      const partnerSite = `https://pets${place + 1}.kuv.example/`;
      const image = { image: packagedAddress(picture) };
      // The places 0 to 3 give the ids 670 to 673.
      return cmsContent(670 + place, title, { title, category, description, image, partnerSite });
    }),
  );
}

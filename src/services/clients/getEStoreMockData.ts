import { cmsContent } from '../model/records/cmsContent';
import type { CmsPage, StructuredContent } from '../model/records/CmsPage';

const words: Record<string, [title: string, button: string]> = {
  'it-IT': ['Vini scelti per te', 'Vai al negozio'],
  'en-GB': ['Wines picked for you', 'Go to the shop'],
  'fr-FR': ['Des vins choisis pour vous', 'Aller à la boutique'],
  'de-DE': ['Weine, für Sie ausgesucht', 'Zum Shop'],
  'es-ES': ['Vinos elegidos para ti', 'Ir a la tienda'],
};

const partner = (id: number, name: string, [title, button]: [string, string]): StructuredContent =>
  cmsContent(id, name, { title, buttonText: button, link: `https://shop${id}.kuv.example/` });

/** The partners that sell wine, in the demo. */
export function getEStoreMockData(locale: string): CmsPage {
  const texts = words[locale] ?? words['en-GB']!;
  return { items: [partner(1, 'Vinoteca Nord', texts), partner(2, 'Cellar & Sons', texts)], page: 1, lastPage: 1 };
}

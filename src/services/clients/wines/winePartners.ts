/*
 * Builds a fixed page of four shop entries when the module loads, each wrapped as CMS content with
 * a picture packaged in the app.
 */
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { cmsContent, onePage } from '../../model/records/cmsContent';

/**
 * The id serves twice, as the content's id and in the link's host name, so changing it also
 * changes the link. The picture 'north' becomes 'wine-shop-north'.
 */
const partner = (id: number, title: string, category: string, description: string, picture: string) =>
  cmsContent(id, title, {
    title,
    category,
    description,
    image: { image: packagedAddress(`wine-shop-${picture}`) },
    link: `https://shop${id}.kuv.example/wine`,
  });

/** The shops that sell wine and what belongs to it. */
export const winePartners = onePage([
  partner(1, 'Vinoteca Nord', 'Wine', 'Cool-climate wines, sent within two days.', 'north'),
  partner(2, 'Cellar & Sons', 'Wine', 'Mature bottles, ready to be opened tonight.', 'cellar'),
  partner(3, 'Straight from the grower', 'Wine', 'Mixed cases from 40 small vineyards.', 'growers'),
  partner(4, 'Stem & Stopper', 'Glasses and tools', 'Glasses, corkscrews and stoppers that last.', 'glasses'),
]);

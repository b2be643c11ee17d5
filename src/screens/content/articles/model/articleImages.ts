import type { ImageCredit, ImageHeight, ImageSlide, ImageVideoLink } from './Article';

/** Data about the pictures in an article's body, by index. */
export interface SideLists {
  imageCredits?: readonly ImageCredit[];
  imageVideoLinks?: readonly ImageVideoLink[];
  imageCarousel?: readonly ImageSlide[];
  imageHeight?: readonly ImageHeight[];
}

/** The first picture in a text. Both positions are -1 if there is none or its marker isn't closed. */
export function getImageUrl(text: string) {
  const startingImagePoint = text.indexOf('![');
  // The description before the address may have brackets itself.
  const address = /\]\s*\(([^)]*)\)/.exec(text.slice(startingImagePoint));
  if (startingImagePoint < 0 || !address) return { imgUrl: '', startingImagePoint: -1, endImagePoint: -1 };
  const [{ length }, imgUrl = ''] = address;
  return { imgUrl, startingImagePoint, endImagePoint: startingImagePoint + address.index + length - 1 };
}

/** A text divided at its first picture, which has the number `index` in the whole body. */
export function getArticleImageDataFromString(text: string, index: number, lists: SideLists) {
  const { imgUrl, startingImagePoint, endImagePoint } = getImageUrl(text);
  const isIts = (entry: { index: number }) => entry.index === index;
  const credit = lists.imageCredits?.find(isIts);
  const slides = lists.imageCarousel?.filter(isIts) ?? [];
  return {
    descToShow: startingImagePoint < 0 ? text : text.slice(0, startingImagePoint),
    currDescription: startingImagePoint < 0 ? '' : text.slice(endImagePoint + 1),
    imgUrl,
    credit,
    videoLink: lists.imageVideoLinks?.find(isIts)?.link,
    imgHeight: lists.imageHeight?.find(isIts)?.height,
    carousel: slides.length > 0 ? [{ image: imgUrl, description: credit }, ...slides] : [],
  };
}

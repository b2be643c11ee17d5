/*
 * Turns an article's Markdown body into a flat list of React elements by cutting it at its
 * pictures. Each round of the loop adds the text before the first picture, then the picture or its
 * carousel, and goes on with the text behind it. The loop's index thus numbers the pictures
 * through the whole body, which is how their credits, videos, slides and heights are found.
 */
import type { ReactElement } from 'react';
import { CarouselViewReanimated } from '@/_shared/kuv-ui/components/carousel/CarouselViewReanimated';
import { translate } from '@/app/core/translate';
import { getArticleImageDataFromString, getImageUrl, type SideLists } from '../model/articleImages';
import { DESCRIPTION_IMAGE_HEIGHT, DescriptionImage } from './DescriptionImage';
import { Markdown } from './Markdown';

type ImageData = ReturnType<typeof getArticleImageDataFromString>;

function renderImage({ imgUrl, credit, videoLink, carousel, imgHeight }: ImageData, slideWidth: number, key: string) {
  // The height may be a number or a text: "180" gives 180, while a missing one parses to NaN and,
  // like 0, falls back to the default.
  const height = Number.parseInt(String(imgHeight), 10) || DESCRIPTION_IMAGE_HEIGHT;
  if (carousel.length === 0) {
    return (
      <DescriptionImage
        key={key}
        imgUrl={imgUrl}
        descriptionImageCredits={credit}
        descriptionImageVideoLink={videoLink}
        style={{ height }}
        withBottomShadow={!!credit}
      />
    );
  }
  return (
    <CarouselViewReanimated
      key={key}
      data={carousel}
      width={slideWidth}
      height={Math.max(height, DESCRIPTION_IMAGE_HEIGHT)}
      paginated
      accessibilityLabel={translate('BLOG.SLIDES')}
      style={{ alignSelf: 'center' }}
      renderItem={({ item, index }) => {
        // The article's own picture is put before its slides, so a carouselIndex of 0 means that
        // picture and 1 the first added slide.
        const itsCredit = index === credit?.carouselIndex ? credit : undefined;
        return (
          <DescriptionImage
            imgUrl={item.image}
            descriptionImageCredits={itsCredit}
            withBottomShadow={!!itsCredit}
            style={index === 0 && { height }}
          />
        );
      }}
    />
  );
}

/** A body in reading order: texts, and between them pictures or slides. */
export function renderMarkdownDescription(
  text: string | undefined,
  width: number,
  imageCredits?: SideLists['imageCredits'],
  imageVideoLinks?: SideLists['imageVideoLinks'],
  imageCarousel?: SideLists['imageCarousel'],
  imageHeight?: SideLists['imageHeight'],
  isJustified = false,
) {
  if (!text) return undefined;
  const elements: ReactElement[] = [];
  let rest = text;
  // Ends because the rest gets shorter each round. A marker that isn't closed counts as no picture
  // and stays in the tail as text.
  for (let index = 0; getImageUrl(rest).startingImagePoint >= 0; index += 1) {
    const image = getArticleImageDataFromString(rest, index, {
      imageCredits,
      imageVideoLinks,
      imageCarousel,
      imageHeight,
    });
    elements.push(
      <Markdown key={`text-${index}`} text={image.descToShow} isJustified={isJustified} />,
      renderImage(image, width - 64, `image-${index}`),
    );
    rest = image.currDescription;
  }
  return [...elements, <Markdown key="tail" text={rest} isJustified={isJustified} />];
}

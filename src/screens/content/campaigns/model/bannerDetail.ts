/*
 * Picks the title, subtitle and loader colours of a coupon's page, with fallbacks for values that
 * are missing or written as "null".
 */
import type { DetailBannerTexts } from './Campaign';

export const defaultBannerLoaderColors = ['#CFE4EE', '#E6F1F5'] as const;

/** The content management system may write "null" for what is missing. */
const given = (text?: string) => (text && text !== 'null' ? text : undefined);

/**
 * Once claimed, there is no subtitle, and an active title that is empty or "null" gives way to the
 * plain title.
 */
export function getBannerTexts(texts: DetailBannerTexts | undefined, isActive: boolean, isJustClaimed: boolean) {
  const { detailBannerTitleTxt: title, detailBannerSubtitleTxt, detailBannerActiveTitleTxt } = texts ?? {};
  return isActive || isJustClaimed
    ? { title: given(detailBannerActiveTitleTxt) ?? title, subtitle: undefined }
    : { title, subtitle: given(detailBannerSubtitleTxt) };
}

/**
 * The colours count only as a pair: '#FFFFFF' with "null" gives both defaults, so a custom colour
 * is never mixed with a default one.
 */
export function getLoaderColors(firstColor?: string, secondColor?: string): readonly [string, string] {
  const [first, second] = [given(firstColor), given(secondColor)];
  return first && second ? [first, second] : defaultBannerLoaderColors;
}

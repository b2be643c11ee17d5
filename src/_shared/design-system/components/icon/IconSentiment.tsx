/*
 * Turns a rating's variant into a pair of icon name and colour key and lets `IconMonochrome` draw
 * it. The two are kept together in one table, so a new variant needs just one new entry.
 */
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';
import type { IconSize } from '../../model/iconStyles';
import type { SemanticColorKey } from '../../model/tokens/createSemanticTokens';
import { IconMonochrome } from './IconMonochrome';

type Face = readonly [IconMonochromeName, SemanticColorKey];

const faces: Readonly<Record<string, Face>> = {
  positive: ['icon.cross.sentiment-very-satisfied', 'kuv_sem_color_sentiment_positive'],
  neutralPositive: ['icon.cross.sentiment-satisfied', 'kuv_sem_color_sentiment_neutralPositive'],
  neutralNegative: ['icon.cross.sentiment-neutral', 'kuv_sem_color_sentiment_neutralNegative'],
  negative: ['icon.cross.sentiment-dissatisfied', 'kuv_sem_color_sentiment_negative'],
};
/**
 * Drawn for a variant that isn't in `faces`, so that an unexpected value shows a placeholder
 * instead of failing in the destructuring below.
 */
const unknown: Face = ['icon.cross.placeholder', 'kuv_sem_color_accent_primary'];

interface IconSentimentProps {
  /** "positive", "neutralPositive", "neutralNegative" or "negative". */
  variant: string;
  size?: IconSize;
}

/** The face of a rating. */
export function IconSentiment({ variant, size = 'sm' }: IconSentimentProps) {
  // "neutralNegative", for example, gives 'icon.cross.sentiment-neutral' in the matching sentiment
  // colour.
  const [name, colorKey] = faces[variant] ?? unknown;
  return <IconMonochrome name={name} colorKey={colorKey} size={size} />;
}

IconSentiment.displayName = 'Icon.Sentiment';

import { Logo } from '@/generated/icons/logo';
import { IconIllustrative } from './IconIllustrative';
import { IconMonochrome } from './IconMonochrome';
import { IconSentiment } from './IconSentiment';
import { IconState } from './IconState';
import { IconTheme } from './IconTheme';

export const Icon = {
  Illustrative: IconIllustrative,
  Monochrome: IconMonochrome,
  State: IconState,
  Theme: IconTheme,
  Logo,
  Sentiment: IconSentiment,
};

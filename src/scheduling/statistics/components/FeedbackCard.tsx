/*
 * Shows a face, a title and a subtitle that judge a figure. The status picks the icon together
 * with its colour, and both texts pass through `textOf`, which decides whether they need
 * translating.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Panel } from '@/_shared/design-system/components/cards/Panel';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate, type TextVariables } from '@/app/core/translate';
import {
  IconNegativeFeedback,
  IconNeutralNegativeFeedback,
  IconNeutralPositiveFeedback,
  IconPositiveFeedback,
} from '@/generated/icons/kit';
import { paintOf } from '../model/LegendItem';
import { FeedbackStatus } from '../model/vocabulary';

interface FeedbackCardProps {
  status?: FeedbackStatus;
  /** A text key, known by its "_", or the text itself. */
  title: string;
  /**
   * Follows the same rule as the title.
   */
  subtitle: string;
  /** A variable of the subtitle. */
  dynamicName?: string;
  /**
   * Has no effect without `dynamicName`, nor if the subtitle isn't a text key.
   */
  dynamicValue?: string | number;
}

/**
 * Stands for a missing status too, so a card without one looks negative, not neutral.
 */
const negative = [IconNegativeFeedback, 'red-600'] as const;
const faces = {
  [FeedbackStatus.POSITIVE]: [IconPositiveFeedback, 'green-100'],
  [FeedbackStatus.NEUTRAL_POSITIVE]: [IconNeutralPositiveFeedback, 'yellow-100'],
  [FeedbackStatus.NEUTRAL_NEGATIVE]: [IconNeutralNegativeFeedback, 'orange-500'],
  [FeedbackStatus.NEGATIVE]: negative,
  [FeedbackStatus.NOT_AVAILABLE]: negative,
} as const;

/**
 * `STATISTICS.ENERGY_USED` is looked up, while "Well done" is returned unchanged and its variables
 * are ignored. A key without an underscore would appear on the screen as it is.
 */
const textOf = (text: string, variables?: TextVariables) => (text.includes('_') ? translate(text, variables) : text);

/** What to make of a figure. */
export function FeedbackCard({ status, title, subtitle, dynamicName, dynamicValue }: FeedbackCardProps) {
  const [face, color] = status ? faces[status] : negative;
  return (
    <Panel>
      <Box flexDirection="row" gap={12}>
        <IconMonochrome name={face} size="lg" color={paintOf(color)} />
        <Box flex={1} gap={2}>
          <Typography variant="body_md_bold">{textOf(title)}</Typography>
          <Typography variant="body_sm_regular">
            {textOf(subtitle, dynamicName ? { [dynamicName]: dynamicValue } : {})}
          </Typography>
        </Box>
      </Box>
    </Panel>
  );
}

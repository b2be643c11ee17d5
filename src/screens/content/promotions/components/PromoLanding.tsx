/*
 * Puts together a promotion's landing page from its content, leaving out steps and terms that are
 * missing.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ItemStep } from '@/_shared/design-system/components/items/ItemStep';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { PromoContent } from '../model/PromoContent';
import { EarnedCodes } from './EarnedCodes';
import { PromoStory } from './PromoStory';

/** What a promotion offers and how to take part, with the codes that it has already given. */
export function PromoLanding({ content }: { content: PromoContent }) {
  // Filtered before they are numbered, so the numbers have no gaps: with only `step1` and `step3`,
  // the page shows them as 1 and 2.
  const steps = [content.step1, content.step2, content.step3].filter(Boolean);
  return (
    <>
      <PromoStory picture={content.headerImage} title={content.title} description={content.description} />
      <Box gap={16}>
        {steps.map((step, index) => (
          <ItemStep key={step} step={{ label: String(index + 1) }} description={step} />
        ))}
      </Box>
      <EarnedCodes />
      {!!content.terms && <Typography variant="body_sm_regular">{content.terms}</Typography>}
    </>
  );
}

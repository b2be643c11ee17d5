import { useEffect, useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ItemStep } from '@/_shared/design-system/components/items/ItemStep';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import type { PromoContent } from '../model/PromoContent';
import { usePromo } from '../usePromo';
import { CodeToCopy } from './CodeToCopy';
import { PromoStory } from './PromoStory';

function useEarnedCodes() {
  const { fetchAvailablePromoCodes } = usePromo();
  const [codes, setCodes] = useState<readonly string[]>([]);
  useEffect(() => {
    fetchAvailablePromoCodes().then(
      (rewards) => setCodes(rewards.map(({ code }) => code)),
      (error: unknown) => logger.warn('fetchAvailablePromoCodes error', error),
    );
  }, [fetchAvailablePromoCodes]);
  return codes;
}

/** What a promotion offers and how to take part, with the codes that it has already given. */
export function PromoLanding({ content }: { content: PromoContent }) {
  const codes = useEarnedCodes();
  const steps = [content.step1, content.step2, content.step3].filter(Boolean);
  return (
    <>
      <PromoStory picture={content.headerImage} title={content.title} description={content.description} />
      <Box gap={16}>
        {steps.map((step, index) => (
          <ItemStep key={step} step={{ label: String(index + 1) }} description={step} />
        ))}
      </Box>
      {codes.length > 0 && (
        <PageSection title={translate('PROMO.EARNED')}>
          {codes.map((code) => (
            <CodeToCopy key={code} code={code} />
          ))}
        </PageSection>
      )}
      {!!content.terms && <Typography variant="body_sm_regular">{content.terms}</Typography>}
    </>
  );
}

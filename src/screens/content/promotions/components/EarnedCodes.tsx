import { useEffect, useState } from 'react';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { usePromo } from '../usePromo';
import { CodeToCopy } from './CodeToCopy';

/**
 * The codes that a promotion has already given. With another `problem` they are read again, as a code that can't be
 * redeemed may have been accepted at the last try, whose answer was lost.
 */
export function EarnedCodes({ problem }: { problem?: string }) {
  const { fetchAvailablePromoCodes } = usePromo();
  const [codes, setCodes] = useState<readonly string[]>([]);
  useEffect(() => {
    fetchAvailablePromoCodes().then(
      (rewards) => setCodes(rewards.map(({ code }) => code)),
      (error: unknown) => logger.warn('fetchAvailablePromoCodes error', error),
    );
  }, [fetchAvailablePromoCodes, problem]);
  if (codes.length === 0) return null;
  return (
    <PageSection title={translate('PROMO.EARNED')}>
      {codes.map((code) => (
        <CodeToCopy key={code} code={code} />
      ))}
    </PageSection>
  );
}

import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';

const WebPage = lazyPart('WebPage', async () => (await import('@/platform/web-page/WebPage')).WebPage);

interface OwnWebPageProps {
  /** Empty while it isn't known yet. */
  address: string;
  title: string;
  userAgent?: string;
}

/** A web page of the maker's, with what stands in for it while it can't be shown. */
export function OwnWebPage({ address, title, userAgent }: OwnWebPageProps) {
  const isOffline = useAppSelector(utilsSlice.selectors.getIsOffline);
  const [hasFailed, setHasFailed] = useState(false);
  const status = isOffline ? 'offline' : hasFailed ? 'failed' : address ? undefined : 'loading';
  if (status) return <PageStatus status={status} onRetry={hasFailed ? () => setHasFailed(false) : undefined} />;
  return (
    <Box flex={1}>
      <WebPage address={address} title={title} userAgent={userAgent} onFailure={() => setHasFailed(true)} />
    </Box>
  );
}

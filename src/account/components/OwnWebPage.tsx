import { useState } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { Box } from '@/_shared/design-system/components/Box';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';

const WebPage = lazyPart('WebPage', async () => (await import('@/platform/web-page/WebPage')).WebPage);

interface OwnWebPageProps {
  /** Empty while it's loading. */
  address: string;
  title: string;
  userAgent?: string;
}

/** A web page of the maker, with a status while it can't be shown. */
export function OwnWebPage({ address, title, userAgent }: OwnWebPageProps) {
  const isOffline = useIsOffline();
  const [hasFailed, setHasFailed] = useState(false);
  const status = isOffline ? 'offline' : hasFailed ? 'failed' : address ? undefined : 'loading';
  if (status) return <PageStatus status={status} onRetry={hasFailed ? () => setHasFailed(false) : undefined} />;
  return (
    <Box flex={1}>
      <WebPage address={address} title={title} userAgent={userAgent} onFailure={() => setHasFailed(true)} />
    </Box>
  );
}

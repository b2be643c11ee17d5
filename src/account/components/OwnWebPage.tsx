/*
 * Shows a web page and decides when a status takes its place. The web view reports that it has
 * loaded or failed, and this outcome, the network state and the address together give the status.
 * A status replaces the web view altogether, whereas the loading cover only lies over it, so that
 * the page can load beneath.
 */
import { useIsFocused } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { Box } from '@/_shared/design-system/components/Box';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { PageGround } from '@/_shared/design-system/components/page/PageGround';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';

const WebPage = lazyPart('WebPage', async () => (await import('@/platform/web-page/WebPage')).WebPage);

/** An iPhone's web view makes room for the keyboard itself. */
const Ground = Platform.OS === 'android' ? PageGround : Fragment;

interface OwnWebPageProps {
  /** Empty while it's loading. */
  address: string;
  title: string;
  userAgent?: string;
}

/** A web page of the maker, with a status while it can't be shown. Once loaded, it stays while the network is away. */
export function OwnWebPage({ address, title, userAgent }: OwnWebPageProps) {
  const isOffline = useIsOffline();
  const isFocused = useIsFocused();
  const [outcome, setOutcome] = useState<'loaded' | 'failed'>();
  const hasFailed = outcome === 'failed';
  // The outcome outlives an address that becomes empty again, so it counts as loaded only together
  // with an address.
  const isLoaded = outcome === 'loaded' && !!address;
  // The order matters: a page that failed and then lost the network reads 'offline', not 'failed'.
  // A loaded page gets past the first test and stays.
  const status = isOffline && !isLoaded ? 'offline' : hasFailed ? 'failed' : address ? undefined : 'loading';
  // A retry only clears the outcome. With an address and a network there is no status then, so the
  // web view is mounted afresh and loads again.
  if (status) return <PageStatus status={status} onRetry={hasFailed ? () => setOutcome(undefined) : undefined} />;
  return (
    <Ground>
      <Box flex={1}>
        <WebPage
          address={address}
          title={title}
          userAgent={userAgent}
          takesBack={isFocused}
          onLoad={() => setOutcome('loaded')}
          onFailure={() => setOutcome('failed')}
        />
        {!isLoaded && (
          <View style={styles.cover}>
            <PageStatus status="loading" />
          </View>
        )}
      </Box>
    </Ground>
  );
}

/**
 * Touches pass through the cover to the page beneath.
 */
const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });

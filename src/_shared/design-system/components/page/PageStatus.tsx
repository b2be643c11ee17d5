/*
 * Fills the place of a page's content while there is none, with a busy placeholder during loading
 * and otherwise an illustrated message. The page's own status is first merged with the network
 * state from the context, and both the message and the automatic retry work on the merged value.
 * That merge is what lets the retry notice a returning network, although the page itself may have
 * reported the same failure all along.
 */
import { use, useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { Box } from '../Box';
import { OfflineContext, useDesignSystem } from '../DesignSystemProvider';
import { Spinner } from '../Spinner';
import { EmptyState, type EmptyStateProps } from './EmptyState';

export type PageStatusName = 'loading' | 'empty' | 'failed' | 'offline';

interface PageStatusProps {
  status: PageStatusName;
  onRetry?: () => void;
  emptyState?: EmptyStateProps;
  skeleton?: ReactNode;
  /** There's nothing else on the page, so it's read out. */
  isWholePage?: boolean;
}

const messages = {
  failed: { illustrationName: 'ERROR', title: 'DS.PAGE.FAILED_TITLE', description: 'DS.PAGE.FAILED_DESCRIPTION' },
  offline: {
    illustrationName: 'WIFI_UNAVAILABLE',
    title: 'DS.PAGE.OFFLINE_TITLE',
    description: 'DS.PAGE.OFFLINE_DESCRIPTION',
  },
} as const;

/**
 * What was offline counts as failed once the network is back: then the request is repeated automatically, unless the page
 * has done so itself, and is loading by then.
 */
export function useRetryWhenBack(status: PageStatusName, onRetry?: () => void) {
  const former = useRef(status);
  // Reads the latest onRetry when it runs, so a page that passes a new function on each render
  // neither restarts the effect nor gets an outdated one called.
  const retry = useEffectEvent(() => onRetry?.());
  useEffect(() => {
    // A page that stays at "failed" gives "offline" and then "failed" once the network returns,
    // which counts as back. Going from "loading" to "failed" doesn't, so a repeated request that
    // fails again isn't sent in a loop.
    const isBack = former.current === 'offline' && status === 'failed';
    former.current = status;
    if (!isBack) return;
    // Waits for the next turn of the event loop: if the status changes before that, or the page
    // goes away, the cleanup cancels the retry.
    const timer = setTimeout(() => retry());
    return () => clearTimeout(timer);
  }, [status]);
}

/** What a page shows while it has no content. Whatever fails without a network fails for that reason. */
export function PageStatus({ status: own, onRetry, emptyState, skeleton, isWholePage }: PageStatusProps) {
  const { colors } = useDesignSystem().semanticTkn;
  // Only a failure is reinterpreted; "loading" and "empty" stay as they are without a network.
  const status = use(OfflineContext) && own === 'failed' ? 'offline' : own;
  useRetryWhenBack(status, onRetry);

  if (status === 'loading') {
    return (
      <Box
        flexGrow={1}
        justifyContent={skeleton ? 'flex-start' : 'center'}
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={translate('DS.ACCESSIBILITY.LOADING')}
        accessibilityState={{ busy: true }}
      >
        {skeleton ?? (
          <Box alignItems="center">
            <Spinner size={32} color={colors.kuv_sem_color_accent_primary} />
          </Box>
        )}
      </Box>
    );
  }

  const ownMessage = (name: keyof typeof messages): EmptyStateProps => ({
    illustrationName: messages[name].illustrationName,
    title: translate(messages[name].title),
    description: translate(messages[name].description),
    button: onRetry && { label: translate('GLOBALS.GENERAL.TRY_AGAIN'), variant: 'secondary', onPress: onRetry },
  });
  const message = status === 'empty' ? emptyState : ownMessage(status);
  const content = <EmptyState variant="page" {...message} />;
  return (
    <Box flexGrow={1} justifyContent="center" paddingBottom={64}>
      {isWholePage ? (
        <Spoken text={[message?.title, message?.description].filter(Boolean).join('\n')}>{content}</Spoken>
      ) : (
        content
      )}
    </Box>
  );
}

/*
 * Builds the empty state on each call, so its texts are translated when a page renders.
 */
import type { EmptyStateProps } from '@/_shared/design-system/components/page/EmptyState';
import { translate } from '@/app/core/translate';

export const noHints = (): EmptyStateProps => ({
  illustrationName: 'NO_DATA',
  title: translate('HINTS.EMPTY_TITLE'),
  description: translate('HINTS.EMPTY_DESCRIPTION'),
});

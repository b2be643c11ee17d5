/*
 * Empty state for a section of pinned items, with texts for either appliances or widgets.
 */
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { translate } from '@/app/core/translate';

/**
 * The const assertion keeps each entry a pair of title and description. Its keys also define the
 * values that the prop accepts.
 */
const texts = {
  appliances: ['HUBS.APPLIANCES.EMPTY_PINNED_STATE_MESSAGE', 'HUBS.APPLIANCES.EMPTY_PINNED_STATE_MESSAGE_DESCRIPTION'],
  widgets: ['HUBS.WIDGETS.EMPTY_PINNED_STATE_MESSAGE', 'HUBS.WIDGETS.EMPTY_PINNED_STATE_MESSAGE_DESCRIPTION'],
} as const;

export function NothingPinned({ of }: { of: keyof typeof texts }) {
  const [title, description] = texts[of];
  return (
    <EmptyState
      variant="section"
      illustrationName="NO_PINNED"
      title={translate(title)}
      description={translate(description)}
    />
  );
}

/*
 * Shows a full-page notice with an illustration and translated texts when a search leaves nothing
 * to list.
 */
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { translate } from '@/app/core/translate';

export const SearchEmptyState = () => (
  <EmptyState
    variant="page"
    illustrationName="SEARCH"
    title={translate('WASHING_CMD&CTRL.SEARCH_PAGE.EMPTY_STATE_TITLE')}
    description={translate('WASHING_CMD&CTRL.SEARCH_PAGE.EMPTY_STATE_DESC')}
  />
);

import { NothingFound } from '@/_shared/design-system/components/page/NothingFound';
import { translate } from '@/app/core/translate';

export const SearchEmptyState = () => (
  <NothingFound
    isShown
    variant="page"
    illustrationName="SEARCH"
    title={translate('WASHING_CMD&CTRL.SEARCH_PAGE.EMPTY_STATE_TITLE')}
    description={translate('WASHING_CMD&CTRL.SEARCH_PAGE.EMPTY_STATE_DESC')}
  />
);

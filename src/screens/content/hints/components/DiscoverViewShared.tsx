/*
 * Shows the categories of hints as cards and opens the list of the one that is pressed. The
 * categories, their status and the retry come from one hook, and the header component gets the
 * status together with the skeleton and the empty state.
 */
import { EditorialCard } from '@/_shared/design-system/components/cards/EditorialCard';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import { HintsTipsHeader } from '@/screens/support/help-drawers/components/HintsTipsHeader';
import { useHintCategories } from '../useHints';
import { noHints } from './noHints';
import { TipsHints } from './TipsHints';

/**
 * Depends on no props, so it's built once. Four cards make two rows of the grid.
 */
const skeleton = (
  <TipsHints.MainLevel>
    {[1, 2, 3, 4].map((card) => (
      <EditorialCard key={card} isLoading />
    ))}
  </TipsHints.MainLevel>
);

/** The page of an appliance's categories of hints. */
export function DiscoverViewShared() {
  // A category's `title` is a translation key. The card gets the translated text, but the route
  // gets the key as `label`, because the list translates it itself.
  const { categories, status, reload } = useHintCategories();
  return (
    <HintsTipsHeader
      title={translate('WC.DASHBOARD_MENU.TIPS_AND_HINTS')}
      status={status}
      onRetry={reload}
      emptyState={noHints()}
      skeleton={skeleton}
    >
      <TipsHints.MainLevel>
        {categories.map(({ code, applianceType, title, description, imagePath, isNew, hasNewItems }) => (
          <EditorialCard
            key={code}
            id={`hint-category-${code}`}
            variant={isNew || hasNewItems ? 'new' : 'default'}
            image={contentPicture('hint', imagePath)}
            title={translate(title)}
            description={description && translate(description)}
            onPress={() => NavigationService.navigate('HintsList', { hintId: code, applianceType, label: title })}
          />
        ))}
      </TipsHints.MainLevel>
    </HintsTipsHeader>
  );
}

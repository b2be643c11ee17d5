/*
 * Draws the search field beside the button that opens the filters. Text, result state and filter
 * count come from the parent, and typing goes straight back through onChange, so the row keeps no
 * state.
 */
import { BadgeDigit } from '@/_shared/design-system/components/badges/BadgeDigit';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { SearchBar } from '@/_shared/design-system/components/input/SearchBar';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';

interface SearchRowProps {
  text: string;
  onChange: (text: string) => void;
  /**
   * Decided by the parent, which knows whether pages are still to come.
   */
  findsNothing: boolean;
  /**
   * At 0 the badge is hidden and the button has its secondary look.
   */
  activeFilters: number;
}

export function SearchRow({ text, onChange, findsNothing, activeFilters }: SearchRowProps) {
  const outsideDemo = useOutsideDemo();
  const { colors } = useDesignSystem().semanticTkn;
  // The navigation is handed over as a function, so outsideDemo decides whether it runs. Calling
  // navigate directly would bypass that.
  const openFilters = () =>
    outsideDemo(() => NavigationService.navigate(Screen.FiltersPage, { fromMultiLevelCookingScreen: true }));

  // The inner Box anchors the badge, which overlaps the button's top right corner by its negative
  // offsets. With pointerEvents set to none, a press on the badge still reaches the button below
  // it.
  return (
    <Box flexDirection="row" alignItems="center" gap={8}>
      <Box flex={1}>
        <SearchBar
          value={text}
          onChange={onChange}
          placeholder={translate('IH.BUTTONS.SEARCH_RECIPES')}
          findsNothing={findsNothing}
        />
      </Box>
      <Box>
        <IconButton
          variant={activeFilters > 0 ? 'primaryNeutral' : 'secondary'}
          iconMonochromeName="icon.cross.filter"
          accessibilityLabel={translate('GLOBALS.GENERAL.FILTER')}
          onPress={openFilters}
          testID="Filter"
        />
        <Box isVisible={activeFilters > 0} position="absolute" top={-4} right={-4} pointerEvents="none">
          <BadgeDigit
            label={String(activeFilters)}
            backgroundColor={colors.kuv_sem_color_accent_primary}
            color={colors.kuv_sem_color_surface_containerLow}
          />
        </Box>
      </Box>
    </Box>
  );
}

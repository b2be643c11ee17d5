/*
 * Shows which page of the wine cellar is open and lets the person switch to another. The page
 * itself is held by the parent: `tabView` comes in, a press reports the wanted page through
 * `onOpen`, and the heading and the selected button change once the parent passes the new value.
 * Only the number of bottles is read from the store.
 */
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { IconCommonStatistics } from '@/generated/icons/kit';
import { VWCScreens } from '../../model/wineEnums';
import { wineCellarSlice } from '../../state/wineCellarSlice';

/**
 * The record's type demands an entry for every page, so a new member of `VWCScreens` doesn't
 * compile until it has a title and an icon here. The title is used twice, as the heading and as
 * the accessible name of the page's button.
 */
const pages: Readonly<Record<VWCScreens, { title: string; icon: AnyIcon }>> = {
  [VWCScreens.STATISTICS]: { title: 'WC.WINE_LIST.STATISTICS', icon: IconCommonStatistics },
  [VWCScreens.WINE_LIST]: { title: 'WC.WINE_LIST.WINES', icon: 'icon.cool.wines-list' },
  [VWCScreens.VIRTUAL_RACK]: { title: 'WC.WINE_LIST.RACK', icon: 'icon.cool.wine-cellar' },
  [VWCScreens.FAVORITE]: { title: 'WC.WINE_LIST.WISHLIST', icon: 'icon.common.favorite-outline' },
};

/**
 * `tabView` must be one of the pages above, as its title is looked up without a fallback.
 */
interface WineCellarHeaderProps {
  tabView: VWCScreens;
  onOpen: (page: VWCScreens) => void;
}

/** The title of the current page, the active cellar's number of bottles, and links to the other pages. */
export function WineCellarHeader({ tabView, onOpen }: WineCellarHeaderProps) {
  const macAddress = useMacAddress();
  // The selector returns a function, which is called with the address inside the hook so that the
  // hook compares the number and not the function. An undefined number is left out of the heading,
  // whereas 0 is shown.
  const count = useAppSelector((state) => wineCellarSlice.selectors.getCellarWinesCount(state)(macAddress));
  return (
    <View style={styles.row}>
      <View style={styles.title}>
        <SectionTitle numberOfLines={1}>{translate(pages[tabView].title)}</SectionTitle>
        {tabView !== VWCScreens.FAVORITE && count !== undefined && (
          <Typography variant="body_sm_bold" color={colors.doveGrey}>
            {translate('WC.GENERAL.BOTTLES', { count })}
          </Typography>
        )}
      </View>
      <View role="tablist" style={styles.buttons}>
        {Object.values(VWCScreens).map((page) => (
          <IconButton
            key={page}
            iconMonochromeName={pages[page].icon}
            accessibilityLabel={translate(pages[page].title)}
            variant={page === tabView ? 'primaryNeutral' : 'ghost'}
            isSelected={page === tabView}
            onPress={() => onOpen(page)}
            testID={`wine-page-${page}`}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * Only the title may shrink. A long one is cut to its single line instead of pushing the buttons
 * out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1 },
  buttons: { flexDirection: 'row', gap: 4 },
});

/*
 * Draws the page bar of a program's details, with closing on the left and the favourite button on
 * the right. It holds no state: the caller says whether the program is a favourite, and icon,
 * colour and spoken label all follow from that one flag.
 */
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';

interface AirConditionerProgramHeaderProps {
  navigateBack: () => void;
  /** Without it no favourite button is shown. */
  addToFavorite?: () => void;
  isFavorite?: boolean;
}

export const AirConditionerProgramHeader = ({
  navigateBack,
  addToFavorite,
  isFavorite = false,
}: AirConditionerProgramHeaderProps) => (
  <PageBar
    title={translate('AC.PROGRAM_SCHEDULE.PROGRAM_DETAILS')}
    isLeftClose
    leftAction={navigateBack}
    rightIconColor={isFavorite ? colors.easternBlu : undefined}
    rightAction={addToFavorite}
    rightIconName={isFavorite ? 'icon.common.favorite-fill' : 'icon.common.favorite-outline'}
    rightAccessibilityLabel={translate(
      isFavorite ? 'AC.PROGRAM_DETAIL.REMOVE_FAVOURITE' : 'AC.PROGRAM_DETAIL.ADD_FAVOURITE',
    )}
  />
);

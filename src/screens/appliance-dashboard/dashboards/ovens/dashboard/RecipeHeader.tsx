/*
 * Provides a transparent page bar with a back button and an optional heart, to be laid over a
 * dish's picture. The header stores nothing itself: it gets the favourite state from its props and
 * reports a press through callbacks. A second header reuses it without the heart and adds the
 * picture.
 */
import { View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { LinearGradientBox } from '@/_shared/design-system/components/layout/LinearGradientBox';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageBar } from '@/_shared/design-system/components/page/PageBar';
import { colors as legacy } from '@/_shared/design-system/model/legacyColors';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';

interface RecipeHeaderProps {
  /** A text key or a translated text. */
  title?: string;
  /** If false, a cross replaces the arrow. */
  hasLeftArrowIcon?: boolean;
  removeLinearGradient?: boolean;

  hideFavourite?: boolean;
  /**
   * The heart needs this to have an effect. Without it a press does nothing, except in demo mode.
   */
  idRef?: string;
  isFavorite?: boolean;
  sendIsFavourite?: (idRef: string) => void;
  deleteFavourite?: (idRef: string) => void;
  isDemoMode?: boolean;
  setShowDemoToast?: (isShown: boolean) => void;
}

/**
 * Both x values are equal, so the colour changes only from top to bottom. At the height of 200
 * used below, the page's colour holds down to 70 and has faded out at 100.
 */
const FADE = { x1: '0%', y1: '35%', x2: '0%', y2: '50%' };

/** The header above a dish's picture. A gradient blends the page's colour into the picture. */
export function RecipeHeader(props: RecipeHeaderProps) {
  const { title, hasLeftArrowIcon = true, removeLinearGradient, hideFavourite, idRef, isFavorite, isDemoMode } = props;
  const page = useDesignSystem().semanticTkn.colors.kuv_sem_color_surface_low;

  // Demo mode comes first, so there a press only asks for the toast and no favourite is changed.
  function toggleFavourite() {
    if (isDemoMode) props.setShowDemoToast?.(true);
    else if (idRef) (isFavorite ? props.deleteFavourite : props.sendIsFavourite)?.(idRef);
  }

  // The gradient lies absolutely at the top, so it takes no room, and it lets touches through. The
  // bar follows it and is therefore drawn above it.
  return (
    <View>
      {!removeLinearGradient && (
        <Box position="absolute" top={0} left={0} right={0} pointerEvents="none">
          <LinearGradientBox colors={[page, 'transparent']} customOrientationConfig={FADE} height={200} />
        </Box>
      )}
      <PageBar
        title={title}
        backgroundColor="transparent"
        leftAction={() => NavigationService.goBack()}
        isLeftClose={!hasLeftArrowIcon}
        rightAction={hideFavourite ? undefined : toggleFavourite}
        rightIconName={isFavorite ? 'icon.common.favorite-fill' : 'icon.common.favorite-outline'}
        rightIconColor={isFavorite ? legacy.azure : legacy.solidBlack}
        rightAccessibilityLabel={translate(`ENROLLMENT_HELP.FAVOURITE.${isFavorite ? 'REMOVE' : 'ADD'}`)}
      />
    </View>
  );
}

/** The header of a recognised dish's settings. */
export const RecognisedProgramHeader = ({ tolvitasteImage }: { tolvitasteImage?: string }) => (
  <View>
    <Box zIndex={1}>
      <RecipeHeader title="AC.PROGRAM_SCHEDULE.PROGRAM_DETAILS_TITLE" hideFavourite />
    </Box>
    <Picture source={contentPicture('recipe', tolvitasteImage)} height={220} />
  </View>
);

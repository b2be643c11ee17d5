import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { translate } from '@/app/core/translate';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { Recipe } from '@/services/model/records/Recipe';
import { CardAction } from '../../cards/CardAction';
import { IconLine } from '../../cards/IconLine';
import { PlayBadge } from '../../cards/PlayBadge';
import { effortOf } from '../model/effortOf';

/** A recipe as a row. */
export const RecipeCard = ({ recipe, onPress }: { recipe: Recipe; onPress: () => void }) => (
  <CardFrame flexDirection="row" minHeight={100} borderRadius={10} onPress={onPress} testID={`recipe-${recipe.idRef}`}>
    <Box width={100} alignItems="center" paddingTop={6}>
      <Picture source={contentPicture('recipe', recipe.image)} position="absolute" top={0} />
      {!!recipe.video && <PlayBadge />}
    </Box>
    <Box flex={1} justifyContent="space-between" gap={4} padding={8} paddingLeft={12}>
      <Typography variant="body_sm_bold" lineHeight={24} numberOfLines={useIsLargeText() ? undefined : 2}>
        {translate(recipe.title)}
      </Typography>
      <IconLine icon="icon.cross.time" text={effortOf(recipe)} isSmall />
      <CardAction label={translate('GLOBALS.GENERAL.DETAILS')} />
    </Box>
  </CardFrame>
);

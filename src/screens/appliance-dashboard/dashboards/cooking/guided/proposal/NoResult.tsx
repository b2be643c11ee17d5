/*
 * Stands in for a proposal that couldn't be shown, with a picture, an explanation and one or two
 * buttons. Whether `retry` is given decides everything that varies: the text then speaks of a
 * failed service instead of an empty result, and a second button appears.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { useAssetPicture } from '@/_shared/blocks/pictures/useAssetPicture';

interface NoResultProps {
  /**
   * Its button is there in both cases, so the person always has a way on from here.
   */
  chooseAgain: () => void;
  /** Set after a failed request, which can be tried again. */
  retry?: { label: string; onPress: () => void };
}

/**
 * With `retry`, the button for choosing again becomes secondary and stands below. Without it,
 * `variant` is undefined and the button keeps its default look.
 */
export function NoResult({ chooseAgain, retry }: NoResultProps) {
  const picture = useAssetPicture('IH.SPECIAL_PROGRAM.NO_RESULT', 'recipe');
  return (
    <Box alignItems="center" gap={12} marginTop={40}>
      <Picture source={picture} width={120} height={120} borderRadius={60} />
      <SectionTitle textAlign="center">{translate('IH.SPECIAL_PROGRAMS.NO_RESUL_TITLE')}</SectionTitle>
      <Typography variant="body_md_regular" textAlign="center">
        {translate(retry ? 'GUIDED.SERVICE_FAILED' : 'IH.SPECIAL_PROGRAMS.NO_RESUL_DESCRIPTION')}
      </Typography>
      {retry && <ActionButton {...retry} isFullWidth />}
      <ActionButton
        label={translate('IH.SPECIAL_PROGRAMS.NO_RESUL_BUTTON')}
        variant={retry && 'secondary'}
        isFullWidth
        onPress={chooseAgain}
      />
    </Box>
  );
}

/*
 * Draws a reward with its code, and makes the buttons that go with it. They are separate because
 * the journey's page and the dialog each place buttons in a frame of their own, around the same
 * content.
 */
import { memo } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { ButtonGroupProps } from '@/_shared/design-system/components/button/ButtonGroup';
import { openAddress } from '@/app/core/openAddress';
import { translate } from '@/app/core/translate';
import type { PromoContent } from '../model/PromoContent';
import { CodeType, RewardType } from '../model/promoEnums';
import { CodeToCopy } from './CodeToCopy';
import { PromoStory } from './PromoStory';

interface PromoRewardProps {
  content?: PromoContent;
  code?: string;
  rewardType?: RewardType;
  codeType?: CodeType;
}

/** The code of a digital reward is used in a shop; that of a physical one names the parcel. */
export const PromoReward = memo(function PromoReward({ content, code, rewardType, codeType }: PromoRewardProps) {
  // Without a code type the generic note is used. A physical reward shows neither of the two.
  const digitalNote = codeType === CodeType.UNIQUE ? 'PROMO.REWARD.UNIQUE' : 'PROMO.REWARD.GENERIC';
  return (
    <Box gap={16}>
      <PromoStory
        picture={content?.cardRewardImage}
        title={content?.title ?? translate('PROMO.REWARD.TITLE')}
        description={content?.description}
      />
      {!!code && (
        <Box gap={8}>
          <CodeToCopy code={code} />
          <Typography variant="body_sm_regular">
            {rewardType === RewardType.PHYSICAL
              ? translate('PROMO.REWARD.PHYSICAL')
              : `${translate(digitalNote)} ${translate('PROMO.REWARD.COPY_FIRST')}`}
          </Typography>
        </Box>
      )}
    </Box>
  );
});

/** The reward's own way on, where it has one, and the way out. */
export function rewardButtons({ link, buttonText }: PromoContent = {}, onDone: () => void): ButtonGroupProps {
  // The caller decides what being done means: the journey goes back, the overlay ends the flow.
  const done = { label: translate('GLOBALS.GENERAL.DONE'), onPress: onDone };
  // A link without a text, or a text without a link, makes no button, and 'done' is then the
  // primary one. With both, the link takes that place and 'done' becomes the ghost button.
  if (!link || !buttonText) return { buttonPrimary: done };
  return { buttonPrimary: { label: buttonText, onPress: () => void openAddress(link) }, buttonGhost: done };
}

/*
 * Shows a history-only wine list with a banner, the options of a wine record and a title that
 * folds, and tries them out in Storybook. `History` draws everything from the fixed samples above
 * it. The story's `play` then presses the banner and the fold button, in that order, and checks
 * what each has caused.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { Animated } from 'react-native';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { onTitleAnimation } from './foldAnimations';
import { getWineRecordOption } from './historyMenu';
import { renderWCOnlyHistory } from './renderWCOnlyHistory';

const wines = ['Barolo 2018', 'Chablis 2022', 'Rioja 2019'];
const options = getWineRecordOption({ id: '1', wineId: '7', vivinoId: 3 }, [{ id: '7' }]);
const banner = {
  cardPromoTxt: 'Six bottles for the price of five',
  cardBtnTxt: 'To the shop',
  shopWebsiteUrl: 'https://shop.kuv.example/wine',
  isDefaultCampaign: true,
};
const renderWine = (name: string) => <Typography variant="body_md_regular">{name}</Typography>;

function History({ onBannerPress }: { onBannerPress: () => void }) {
  // The initializer runs once, so the animated values survive re-rendering; new ones would lose
  // the height reached so far. 48 is also the height to which `onTitleAnimation` unfolds.
  const [[height, opacity]] = useState(() => [new Animated.Value(48), new Animated.Value(1)] as const);
  return (
    <Box gap={12} padding={16}>
      <Animated.View testID="title" style={{ height, opacity }}>
        <Typography variant="title_sm">Your cellar</Typography>
      </Animated.View>
      {renderWCOnlyHistory(wines, [banner], renderWine, onBannerPress, 390)}
      {options.map(({ title, icon }) => (
        <Box key={title} flexDirection="row" gap={12}>
          {icon}
          <Typography variant="body_md_regular">{translate(title)}</Typography>
        </Box>
      ))}
      <ActionButton label="Fold the title" onPress={() => onTitleAnimation(height, 'decrease', opacity)} />
    </Box>
  );
}

const meta = { title: 'Content/Wine history', component: History, args: { onBannerPress: fn() } } satisfies Meta<
  typeof History
>;
export default meta;

export const WithBanner: StoryObj<typeof meta> = {
  async play({ args }) {
    // `findByText` waits until the story is drawn; after that `getByText` can look things up
    // directly.
    await userEvent.click(await screen.findByText(/to the shop/i));
    // The handler is expected to get nothing as its first argument, then the banner's web address
    // and its `isDefaultCampaign`.
    await expect(args.onBannerPress).toHaveBeenCalledWith(undefined, banner.shopWebsiteUrl, true);
    await userEvent.click(screen.getByText('Fold the title'));
    // The spring goes on after the press, so the height is checked repeatedly for up to 5 seconds.
    // `offsetHeight` is rounded to whole pixels, so the spring's last fractions don't matter.
    await waitFor(() => expect(screen.getByTestId('title').offsetHeight).toBe(0), { timeout: 5000 });
  },
};

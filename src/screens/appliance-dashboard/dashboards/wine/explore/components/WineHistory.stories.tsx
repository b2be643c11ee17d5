/*
 * Renders the history rows with plain text in place of cards, followed by the menu options of one
 * record, and tests that pressing the banner's button reports that banner.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { translate } from '@/app/core/translate';
import { getWineRecordOption } from '../../history/components/historyMenu';
import { renderWCOnlyHistory } from './renderWCOnlyHistory';

const wines = ['Barolo 2018', 'Chablis 2022', 'Rioja 2019'];
/**
 * The record's wine id, 7, is also the one id in the list. The titles are text keys, translated on
 * rendering.
 */
const options = getWineRecordOption({ id: '1', wineId: '7', vivinoId: 3 }, [{ id: '7' }]);
const banner = {
  cardPromoTxt: 'Six bottles for the price of five',
  cardBtnTxt: 'To the shop',
};
const renderWine = (name: string) => <Typography variant="body_md_regular">{name}</Typography>;

const History = ({ onBannerPress }: { onBannerPress: () => void }) => (
  <Box gap={12} padding={16}>
    {renderWCOnlyHistory(wines, [banner], renderWine, onBannerPress, 390)}
    {options.map(({ title, icon }) => (
      <Box key={title} flexDirection="row" gap={12}>
        {icon}
        <Typography variant="body_md_regular">{translate(title)}</Typography>
      </Box>
    ))}
  </Box>
);

const meta = { title: 'Content/Wine history', component: History, args: { onBannerPress: fn() } } satisfies Meta<
  typeof History
>;
export default meta;

/**
 * The search fails if more than one element matches, so the banner must appear exactly once among
 * the three wines. It ignores case, so a button that changes the case of its label still matches.
 */
export const WithBanner: StoryObj<typeof meta> = {
  async play({ args }) {
    await userEvent.click(await screen.findByText(/to the shop/i));
    await expect(args.onBannerPress).toHaveBeenCalledWith(banner);
  },
};

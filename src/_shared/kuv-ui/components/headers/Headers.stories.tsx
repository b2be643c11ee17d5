/*
 * Renders the headers in their variants and checks titles, buttons and the sliding animation. Some
 * headers read the store, so an appliance is stored and made active before each story. The header
 * story counts presses on mocks from its args, while the animation story reads the styles of the
 * element itself.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { expect, fn, userEvent, waitFor } from 'storybook/test';
import { Badges } from '@/_shared/design-system/components/badges/Badges';
import { Box } from '@/_shared/design-system/components/Box';
import { getStore } from '@/app/core/storeHandle';
import { ApplianceConnectivity } from '@/app/frame/analytics/model/vocabulary';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { ButtonTextTransparentUnderlined } from '../text-buttons/ButtonTextTransparentUnderlined';
import { ButtonTextPrimary } from '../text-buttons/ButtonTextPrimary';
import { TypedText } from '../visuals/TypedText';
import { DefaultHeader } from './DefaultHeader';
import { DefaultHeaderContainer } from './DefaultHeaderContainer';
import { HeaderContainer } from './HeaderContainer';
import { getHeaderStyle, hideHeaderAnimation, showHeaderAnimation } from './headerAnimation';
import { getBadgeApplianceStatusVariant } from './model/getBadgeApplianceStatusVariant';
import { TabViewHeader } from './TabViewHeader';

const meta = {
  component: DefaultHeader,
  args: { title: 'GLOBALS.GENERAL.ADD_ITEMS', back: true, leftAction: fn(), rightAction: fn() },
  parameters: { slices: [navigationSlice, appliancesSlice, demoSlice, widgetsSlice] },
  // The active id refers to the appliance by its MAC address, so both say 'wm'. The tab header and
  // the header container read their appliance from this state.
  beforeEach: () => {
    const { storeAppliances, setActiveApplianceId } = appliancesSlice.actions;
    getStore().dispatch(storeAppliances([{ macAddress: 'wm', applianceTypeName: 'WM', nickName: 'Waschmaschine' }]));
    getStore().dispatch(setActiveApplianceId('wm'));
  },
} satisfies Meta<typeof DefaultHeader>;
export default meta;

const { WIFIBLE, NONE } = ApplianceConnectivity;

/**
 * The args are spread first, so each header replaces only what it shows differently. The container
 * gets no leftAction, so it takes the default way back.
 */
export const Headers: StoryObj<typeof meta> = {
  render: (args) => (
    <Box gap={8}>
      <DefaultHeader {...args} rightIconName="question-mark-circle" />
      <DefaultHeader {...args} title="Zeitplan für die Warmwasserbereitung" subtitle="Bad" withXClose isLeftIconBgRed />
      <DefaultHeader {...args} title="Close on the right" withXClose hideLeftAction />
      <DefaultHeader
        {...args}
        title="3 selected"
        rightIconName=""
        isBackgroundWhite
        withShadow
        disabled
        rightComponentStyle={{ width: 'auto' }}
        rightComponent={<ButtonTextTransparentUnderlined>Cancel</ButtonTextTransparentUnderlined>}
      />
      <DefaultHeader {...args} useNewDSHeader rightIconName="x-close" />
      <DefaultHeaderContainer back title="GLOBALS.GENERAL.SCHEDULE" isTitleTyped />
      <TabViewHeader />
      <HeaderContainer>
        <TypedText>A header of the page's own</TypedText>
      </HeaderContainer>
      <Box flexDirection="row" gap={8}>
        {[[WIFIBLE, 'E12'], [WIFIBLE], [NONE, 0], []].map(([connectivity, error]) => {
          // The variant is also the key, so the four pairs have to give four different variants.
          const variant = getBadgeApplianceStatusVariant(connectivity as string, error);
          return <Badges.ApplianceStatus key={variant} variant={variant} />;
        })}
      </Box>
    </Box>
  ),
  play: async ({ args, canvas }) => {
    // Two headers keep the title from the args, the first and the one in the newer design; all the
    // others set their own.
    await expect(canvas.getAllByRole('heading', { name: 'Add items' })).toHaveLength(2);
    // What people write is shown as it is.
    await expect(canvas.getByRole('heading', { name: 'GLOBALS.GENERAL.SCHEDULE' })).toBeVisible();
    // Several headers have a back button. The first in the document belongs to the first header,
    // whose leftAction is the mock.
    await userEvent.click(canvas.getAllByRole('button', { name: 'Back' })[0]!);
    await userEvent.click(canvas.getByRole('button', { name: 'Help' }));
    // Other headers share these mocks, so a press that reached a second one would show up here as
    // another call.
    await expect(args.leftAction).toHaveBeenCalledOnce();
    await expect(args.rightAction).toHaveBeenCalledOnce();
  },
};

/**
 * Holds the two shared values that the hide and show functions change and the animated style
 * reads. The height starts at 70, and overflow is hidden so that the header is cut off as its box
 * shrinks.
 */
function Sliding() {
  const translateY = useSharedValue(0);
  const height = useSharedValue(70);
  const style = useAnimatedStyle(() => getHeaderStyle(translateY, height));
  return (
    <>
      <Animated.View testID="header" style={[{ overflow: 'hidden' }, style]}>
        <DefaultHeader title="Slides away" />
      </Animated.View>
      <ButtonTextPrimary onPress={() => hideHeaderAnimation(translateY, height)}>Hide</ButtonTextPrimary>
      <ButtonTextPrimary onPress={() => showHeaderAnimation(translateY, height)}>Show</ButtonTextPrimary>
    </>
  );
}

export const Animation: StoryObj = {
  render: () => <Sliding />,
  play: async ({ canvas }) => {
    // This is the element's live style object, so later reads see the current values without
    // another query.
    const { style } = canvas.getByTestId('header');
    await userEvent.click(canvas.getByRole('button', { name: 'Hide' }));
    // Waits only until the height has dropped from 70 to below 50, so Show can be pressed while
    // the header is still moving.
    await waitFor(() => expect(Number.parseFloat(style.height)).toBeLessThan(50));
    // The last call wins, wherever the header is.
    await userEvent.click(canvas.getByRole('button', { name: 'Show' }));
    // Height and offset are compared together, so both must be back at the same moment. The
    // animation may take longer than the default wait, hence the timeout of 5 seconds.
    await waitFor(() => expect([style.height, style.transform]).toEqual(['70px', 'translateY(0px)']), {
      timeout: 5000,
    });
  },
};

/*
 * Shows the app's own animations, and tests what happens when downloads end in another order than
 * they began. The first story converts its sources with lottieOf, so they contain their data and
 * have no address to load. The second replaces transfers.download with a function that waits for
 * one promise per URL, which the test resolves when it needs to.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { Typography } from '@/_shared/design-system/components/Typography';
import { animations } from '@/media/icons/model/animations';
import { files } from '@/platform/files/files';
import { transfers } from '@/platform/files/transfers';
import { CachedLottieView } from './CachedLottieView';
import type { AnimationData } from './model/AnimationData';
import { lottieOf } from '../../../../../scripts/generate/icons/lottie.mjs';

/**
 * The name must be a key of animations: the exclamation mark hides a missing one from the type
 * check.
 */
const dataOf = (name: string) => lottieOf(animations[name]!) as AnimationData;
const working = Object.keys(animations).filter((name) => name.includes('WORKING'));
const workingData = (name: string) => dataOf(`assets/DS/ICON_WORKING_APPLIANCE/${name}`);

const meta = {
  component: CachedLottieView,
  args: { source: dataOf('animations/logo'), autoPlay: true, loop: true, style: { width: 142, height: 64 } },
} satisfies Meta<typeof CachedLottieView>;
export default meta;

type Story = StoryObj<typeof meta>;

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 } as const;
export const OfTheApp: Story = {
  // The args are spread first, so source and style can differ while autoPlay and loop follow the
  // story's controls.
  render: (args) => (
    <Box gap={24}>
      <Box {...row}>
        <CachedLottieView {...args} />
        <CachedLottieView {...args} source={dataOf('animations/loading')} style={{ width: 112, height: 112 }} />
        <CachedLottieView
          {...args}
          source={dataOf('assets/ANIMAT/LOADING_SPINNER')}
          style={{ width: 40, height: 40 }}
        />
      </Box>
      <Box {...row}>
        {working.map((name) => (
          <Box key={name} alignItems="center" gap={4}>
            <Box padding={6} borderRadius={8} backgroundColorKey="kuv_sem_color_indicator_tertiary">
              <CachedLottieView {...args} source={dataOf(name)} style={{ width: 32, height: 32 }} />
            </Box>
            <Typography variant="body_xs_regular">{name.split('/').at(-1)}</Typography>
          </Box>
        ))}
      </Box>
    </Box>
  ),
};

const still = <Icon.Monochrome name="icon.wash.applinace-wm" size="md" />;
/**
 * DrawnAnimation writes the origin of a part into its inline style, which tells its paths from
 * those of the still icon.
 */
const drawn = (container: Element) => container.querySelector('path[style*="transform-origin"]');

/** The pending responses by URL, which the story resolves. */
const answers = new Map<string, PromiseWithResolvers<string>>();
/**
 * Either side may ask first: the download that waits or the test that resolves. Both get the same
 * promise.
 */
const answerTo = (address: string) => {
  const answer = answers.get(address) ?? Promise.withResolvers<string>();
  answers.set(address, answer);
  return answer;
};

function OneAfterTheOther() {
  const [name, setName] = useState('first');
  return (
    <Box gap={16}>
      <CachedLottieView
        autoPlay
        loop
        still={still}
        source={{ uri: `https://cdn.example/${name}.json` }}
        style={{ width: 32, height: 32 }}
      />
      <ActionButton label="Next" onPress={() => setName('second')} />
    </Box>
  );
}

export const LateAnswers: Story = {
  async beforeEach() {
    const { download } = transfers;
    transfers.download = async ({ address, target }) => files.write(target, await answerTo(address).promise, 'utf8');
    // A promise resolved in an earlier run would answer at once and spoil the order.
    answers.clear();
    // A copy left in the cache would be played before any answer; a failed removal is ignored.
    await files.remove(files.folders.cache).catch(() => undefined);
    return () => Object.assign(transfers, { download });
  },
  render: () => <OneAfterTheOther />,
  async play({ canvasElement }) {
    // From here on the second address is wanted, while the first has no answer yet.
    await userEvent.click(screen.getByRole('button', { name: 'Next' }));
    answerTo('https://cdn.example/first.json').resolve(JSON.stringify(workingData('WM')));
    // Only once the late file is stored does it mean anything that nothing was drawn.
    await waitFor(async () =>
      expect((await files.info(`${files.folders.cache}person/cdn.example_first.json`)).exists).toBe(true),
    );
    // useBlobImage drops an answer whose address is no longer the current one, so the still
    // picture stays.
    await expect(drawn(canvasElement)).toBeNull();
    answerTo('https://cdn.example/second.json').resolve(JSON.stringify(workingData('TD')));
    await waitFor(() => expect(drawn(canvasElement)).not.toBeNull());
    await expect(drawn(canvasElement)).toHaveAttribute('d', workingData('TD').meta!.parts![1]!.d);
  },
};

import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, screen, userEvent, waitFor } from 'storybook/test';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { followPages } from './followPages';

/** A page whose heading has come after the app followed it, with a hint that can be closed before the next step. */
function Page() {
  const [title, setTitle] = useState('Loading');
  const [isHintShown, setIsHintShown] = useState(true);
  const goOn = () => {
    setTitle('Loading again');
    setTimeout(setTitle, 300, 'Second step');
  };
  return (
    <>
      <Typography key={title} variant="title_md" headingLevel={1}>
        {title}
      </Typography>
      <LinkButton label="Load" onPress={() => setTitle('First step')} />
      {isHintShown && <LinkButton label="Close the hint" onPress={() => setIsHintShown(false)} />}
      {title === 'First step' && <LinkButton label="Next" onPress={goOn} />}
    </>
  );
}

const meta = { component: Page } satisfies Meta;
export default meta;

export const OnlyStepsAreFollowed: StoryObj<typeof meta> = {
  async play() {
    followPages({ getCurrentRoute: () => ({ key: 'page' }), addListener: () => () => {} } as never);
    // The button stays, so this counts as a heading that changes by itself.
    await userEvent.click(await screen.findByRole('link', { name: 'Load' }));
    await userEvent.click(screen.getByRole('link', { name: 'Close the hint' }));
    await new Promise((resolve) => setTimeout(resolve, 400));
    await expect(document.activeElement).toBe(document.body);

    await userEvent.click(screen.getByRole('link', { name: 'Next' }));
    await waitFor(() => expect(document.activeElement).toBe(screen.getByRole('heading', { name: 'Second step' })));
  },
};

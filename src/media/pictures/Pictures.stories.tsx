/*
 * Shows the bundled pictures on one sheet, and tests what appears when a content has no usable
 * picture. The sheet takes its names from the generated table, so a new row shows up without a
 * change here.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';
import { expect, waitFor } from 'storybook/test';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { packaged } from '@/generated/pictures/packaged';
import { contentPicture, packagedAddress } from './model/contentPicture';

export default { title: 'Media/Pictures' } satisfies Meta;

const sheet = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;

export const All: StoryObj = {
  render: () => (
    <View style={sheet}>
      {Object.keys(packaged).map((name) => (
        <Picture key={name} source={{ uri: packagedAddress(name) }} width={174} height={116} />
      ))}
    </View>
  ),
};

/** The fallback of each kind is shown without a URL, for an unknown name, and for a URL that fails. */
export const Fallbacks: StoryObj = {
  render: () => (
    <View style={sheet}>
      <Picture source={contentPicture('recipe')} width={174} height={116} />
      <Picture source={contentPicture('wine', 'images/unknown.jpg')} width={174} height={116} />
      <Picture source={contentPicture('pet', 'data:image/png;base64,broken')} width={174} height={116} />
    </View>
  ),
  async play({ canvasElement }) {
    // Takes the kind out of each address, in document order. An image that still has another
    // address gives undefined, so it can't pass for a fallback.
    const shown = () => [...canvasElement.querySelectorAll('img')].map(({ src }) => /fallback-(\w+)/.exec(src)?.[1]);
    // Waits because a failing image is reported later than the first render. The comparison covers
    // number and order too.
    await waitFor(() => expect(shown()).toEqual(['recipe', 'wine', 'pet']));
  },
};

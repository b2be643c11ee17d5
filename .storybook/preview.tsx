import type { Preview } from '@storybook/react-native-web-vite';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { configure } from 'storybook/test';
import { addTexts, speak } from '@/app/core/translate';
import { AppDesign } from '@/app/shell/AppDesign';
import { createKuvStore } from '@/app/shell/store';
import appTexts from '@/generated/texts/app.en.json';
import startTexts from '@/generated/texts/start.en.json';
import { longTexts } from './longTexts';

// A busy machine takes longer than the usual second to show what a story waits for.
configure({ asyncUtilTimeout: 20_000 });

const toolbar = (title: string, icon: string) => ({
  toolbar: {
    title,
    icon,
    items: [
      { value: 'off', title: `${title}: off` },
      { value: 'on', title: `${title}: on` },
    ],
    dynamicTitle: true,
  },
});

const texts = { ...startTexts, ...appTexts };
const styles = StyleSheet.create({ page: { flex: 1, padding: 16, backgroundColor: '#F4F3EF' } });

/**
 * What the phone does to texts and a browser doesn't: the system's font scale, and the alignment of another script.
 * This attribute is on every text and on nothing else.
 */
const pageStyle = ({ largeFont, rightToLeft }: Record<string, string>) => `
  #storybook-root { display: flex; min-height: 100vh }
  [dir="auto"] { ${largeFont === 'on' ? 'zoom: 1.5;' : ''} ${rightToLeft === 'on' ? 'direction: rtl;' : ''} }
`;

/** Each story has a store of its own, with the slices that its parameter `slices` names. */
let store = createKuvStore();

/** What stories have logged as an error since the present one began. */
let errors: string[] = [];

/**
 * Waits until a closing sheet or a fading text has stopped, since the contrast check that follows reads their colours.
 * Some drawings never stop, so it takes a second at most.
 */
async function pageAtRest() {
  let before = '';
  for (let look = 0; look < 10 && before !== document.body.innerHTML; look += 1) {
    before = document.body.innerHTML;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

const preview: Preview = {
  globalTypes: {
    longText: toolbar('Text as long as German', 'paragraph'),
    largeFont: toolbar('Large system font', 'zoom'),
    rightToLeft: toolbar('Right to left', 'transfer'),
  },
  initialGlobals: { longText: 'off', largeFont: 'off', rightToLeft: 'off' },
  parameters: { layout: 'fullscreen', a11y: { test: 'error' } },
  decorators: [
    (Story, { globals }) => (
      <Provider store={store as never}>
        <AppDesign>
          <SafeAreaProvider>
            <GestureHandlerRootView>
              <style>{pageStyle(globals)}</style>
              <View key={globals.longText} dir={globals.rightToLeft === 'on' ? 'rtl' : 'ltr'} style={styles.page}>
                <Story />
              </View>
            </GestureHandlerRootView>
          </SafeAreaProvider>
        </AppDesign>
      </Provider>
    ),
  ],
  beforeEach: ({ globals, parameters }) => {
    addTexts(texts);
    speak('en', globals.longText === 'on' ? longTexts(texts) : {});
    store = createKuvStore();
    store.register([{ name: 'story', slices: parameters.slices, epics: parameters.epics }]);

    const { error } = console;
    errors = [];
    console.error = (...values) => {
      const message = values.map(String).join(' ');
      // React says this of updates that no test has asked for, such as the focus that a window gets back.
      if (!message.includes('not wrapped in act(')) errors.push(message);
      error(...values);
    };
    return () => {
      console.error = error;
    };
  },
  afterEach: async ({ globals }) => {
    await pageAtRest();
    // With a switch of the toolbar on, a story is there to be looked at: it acts on the usual texts and places.
    if (errors.length > 0 && !Object.values(globals).includes('on'))
      throw new Error(`The story logged an error: ${errors[0]}`);
  },
};

export default preview;

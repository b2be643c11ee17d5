/*
 * Shows the app's stories on a phone, one at a time, outside Storybook. Until the event
 * "showStory" names a story, a list of names is rendered. After that the story is wrapped in the
 * providers that components expect, together with a store that was made for this event. The texts
 * are added when the module loads, before anything renders.
 */
import { registerRootComponent } from 'expo';
import { useEffect, useState, type ComponentType } from 'react';
import { DeviceEventEmitter, ScrollView, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { DesignSystemProvider } from '@/_shared/design-system/components/DesignSystemProvider';
import { GestureRoot } from '@/_shared/design-system/components/overlay/GestureRoot';
import { ErrorBoundary } from '@/app/core/ErrorBoundary';
import { addTexts } from '@/app/core/translate';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import appTexts from '@/generated/texts/app.en.json';
import startTexts from '@/generated/texts/start.en.json';
import { stories } from './stories';

// Where both files have the same key, the app's text wins.
addTexts({ ...startTexts, ...appTexts });

/** Lists the names of all stories. The event "showStory" renders one of them, with its own store. */
function Gallery() {
  const [shown, setShown] = useState<{ name: string; Story: ComponentType; store: KuvStore }>();
  useEffect(() => {
    const listening = DeviceEventEmitter.addListener('showStory', (name: string) => {
      // The name has to be a key of `stories`, because an unknown one makes the destructuring
      // throw.
      const { Story, slices } = stories.get(name)!;
      const store = createKuvStore();
      store.register([{ name: 'story', slices }]);
      setShown({ name, Story, store });
    });
    return () => listening.remove();
  }, []);

  if (!shown) return ['Gallery', ...stories.keys()].map((name) => <Text key={name}>{name}</Text>);
  // The key makes React build a new tree when the name changes, so no component state passes from
  // one story to the next.
  return (
    <Provider key={shown.name} store={shown.store as never}>
      <DesignSystemProvider>
        <SafeAreaProvider>
          <GestureRoot>
            <ScrollView testID={shown.name} contentContainerStyle={{ flexGrow: 1, padding: 16 }}>
              <ErrorBoundary>
                <shown.Story />
              </ErrorBoundary>
            </ScrollView>
          </GestureRoot>
        </SafeAreaProvider>
      </DesignSystemProvider>
    </Provider>
  );
}

registerRootComponent(Gallery);

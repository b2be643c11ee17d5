import { join } from 'node:path';
import type { StorybookConfig } from '@storybook/react-native-web-vite';
// The stories need the generated sources.
import '../scripts/generate.mjs';

const config: StorybookConfig = {
  framework: {
    name: '@storybook/react-native-web-vite',
    options: {
      // The same transformations as in the app; without the second one no animated style would work here.
      pluginReactOptions: { babel: { plugins: ['babel-plugin-react-compiler', 'react-native-worklets/plugin'] } },
    },
  },
  stories: ['../src/**/*.stories.tsx'],
  addons: ['@storybook/addon-a11y', '@storybook/addon-vitest'],
  // Without the framework's plugin for the paths of tsconfig.json, which is slower than naming the only one.
  viteFinal: ({ plugins, resolve, ...settings }) => ({
    ...settings,
    plugins: plugins?.flat().filter((plugin) => !(plugin && 'name' in plugin && plugin.name === 'vite-tsconfig-paths')),
    resolve: { ...resolve, alias: { ...resolve?.alias, '@': join(import.meta.dirname, '../src') } },
  }),
  core: { disableTelemetry: true, disableWhatsNewNotifications: true },
};

export default config;

import type { StorybookConfig } from '@storybook/react-native-web-vite';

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
  core: { disableTelemetry: true, disableWhatsNewNotifications: true },
};

export default config;

import { globSync } from 'node:fs';

/** The native form of a module that has another one for browsers or Node: imports resolve to that one here. */
const nativeForms = globSync('src/**/*.{web,node}.{ts,tsx}')
  .map((file) => file.replaceAll('\\', '/').replace(/\.(web|node)(?=\.tsx?$)/, ''))
  .flatMap((file) => globSync(file.replace(/\.tsx?$/, '.{ts,tsx}')));

export default {
  entry: [
    'cloud/main.ts',
    'cloud/{features,behaviours,contents}/*.ts',
    'scripts/**/*.{mjs,cjs,ts,tsx}',
    'e2e/**/*.ts',
    '{src,cloud}/**/*.{test,stories}.{ts,tsx}',
    '.storybook/*',
    'src/**/*.{web,native,ios,android,node}.{ts,tsx}',
    ...nativeForms,
    // Add to shared interfaces, and are read by the scripts that generate icons and pictures.
    'src/**/{routes,loaders,parameters,robotParameters}.ts',
    'src/{media/icons/model,appliances/catalogue}/families/*.ts',
    '{src,cloud}/**/*[pP]ictures.ts',
  ],
  project: ['{src,cloud,scripts,e2e}/**/*.{ts,tsx,mjs}'],
  // Of the component library's API.
  ignore: [
    'src/_shared/design-system/components/layout/checkEmptyChild.ts',
    'src/_shared/kuv-ui/components/{drawers/deviceSize,modals/model/checkboxBaseProps}.ts',
  ],
  exclude: ['duplicates'],
  ignoreExportsUsedInFile: true,
  ignoreBinaries: ['ldd', 'adb'],
  // Named by scripts, or needed by Expo itself.
  ignoreDependencies: [
    '@expo/metro-config',
    '@lottiefiles/dotlottie-web',
    '@material-symbols/svg-400',
    '@tabler/icons',
    'babel-plugin-react-compiler',
    'babel-preset-expo',
    'buffer',
    'country-flag-icons',
    'expo-asset',
    'expo-constants',
    'oxfmt',
    'oxlint',
    'oxlint-tsgolint',
    'process',
    'topojson-specification',
  ],
};

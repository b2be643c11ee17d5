import type { StoryObj } from '@storybook/react-native-web-vite';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import * as appliancePictures from '@/generated/icons/appliancePictures';
import { IconIllustrativeMap } from '@/generated/icons/illustrative';
import { IllustrationMap } from '@/generated/icons/illustrations';
import * as kit from '@/generated/icons/kit';
import * as logo from '@/generated/icons/logo';
import { IconMonochromeMap } from '@/generated/icons/monochrome';

type Icons = Readonly<Record<string, ComponentType<{ size?: number; color?: string }>>>;

/** A family with its names: each icon at its own size, or at the sizes given. */
function Sheet({ icons, sizes, color }: { icons: Icons; sizes: (number | undefined)[]; color?: string }) {
  return (
    <ScrollView contentContainerStyle={styles.sheet}>
      {Object.entries(icons).map(([name, Icon]) => (
        <View key={name} style={styles.icon}>
          <View style={styles.sizes}>
            {sizes.map((size) => (
              <Icon key={size ?? 0} size={size} color={color} />
            ))}
          </View>
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  icon: { minWidth: 100, gap: 4 },
  sizes: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  name: { fontFamily: 'Lato', fontSize: 11, color: '#313131' },
});

const sheet = (icons: object, sizes: (number | undefined)[] = [undefined], color?: string): StoryObj => ({
  render: () => <Sheet icons={icons as Icons} sizes={sizes} color={color} />,
});

export default { title: 'Icons' };

export const Monochrome = sheet(IconMonochromeMap, [44, 24, 16], '#313131');
export const Illustrative = sheet(IconIllustrativeMap, [56, 32]);
export const Illustrations = sheet(IllustrationMap, [152, 64, 40]);
export const Logo = sheet(logo);
export const AppliancePictures = sheet(appliancePictures);
export const Kit = sheet(kit);

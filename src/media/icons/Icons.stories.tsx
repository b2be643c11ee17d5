/*
 * Shows the app's icons and pictures in Storybook, where each named export becomes a story. Most
 * stories come from `sheet`, which wraps a whole module or map of icons in a `Sheet`, so an icon
 * that is added to one of them appears without a change here. `Progress` is written out by hand,
 * because its pictures need values that a sheet doesn't pass.
 */
import type { StoryObj } from '@storybook/react-native-web-vite';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import * as airConditioner from '@/generated/icons/airConditioner';
import * as appliancePictures from '@/generated/icons/appliancePictures';
import { GlyphMap } from '@/generated/icons/glyphs';
import { IconIllustrativeMap } from '@/generated/icons/illustrative';
import { IllustrationMap } from '@/generated/icons/illustrations';
import * as kit from '@/generated/icons/kit';
import * as kitchen from '@/generated/icons/kitchen';
import * as laundry from '@/generated/icons/laundry';
import * as levelFaces from '@/generated/icons/levelFaces';
import * as logo from '@/generated/icons/logo';
import { IconMonochromeMap } from '@/generated/icons/monochrome';
import * as named from '@/generated/icons/named';
import * as oven from '@/generated/icons/oven';
import * as pets from '@/generated/icons/pets';
import * as refrigerator from '@/generated/icons/refrigerator';
import * as robot from '@/generated/icons/robot';
import * as signs from '@/generated/icons/signs';
import * as tutorials from '@/generated/icons/tutorials';
import * as tv from '@/generated/icons/tv';
import * as waterHeater from '@/generated/icons/waterHeater';
import * as wine from '@/generated/icons/wine';
import { CircularChart } from './CircularChart';
import * as gradientPictures from './GradientPictures';
import * as scheduleIcons from './scheduleIcons';
import { TutorialFavorite } from './TutorialFavorite';

/**
 * The common ground of the families: both props are optional, so a sheet can leave out the size or
 * the colour.
 */
type Icons = Readonly<Record<string, ComponentType<{ size?: number; color?: string }>>>;

/** A family with its names: each icon at its own size, or at the sizes given. */
function Sheet({ icons, sizes, color }: { icons: Icons; sizes: (number | undefined)[]; color?: string }) {
  // The names come from the keys of the object, which also serve as React keys. An undefined size
  // gets the key 0 and leaves the choice to the icon. The sizes in one list have to differ, or
  // their keys would clash.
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
  chart: { width: 120, height: 120 },
  name: { fontFamily: 'Lato', fontSize: 11, color: '#313131' },
});

/**
 * Takes any object and casts it to `Icons`, since the families have different prop types. The
 * compiler therefore doesn't check that the values are components: another kind of export in a
 * module would only show up when the story renders.
 */
const sheet = (icons: object, sizes: (number | undefined)[] = [undefined], color?: string): StoryObj => ({
  render: () => <Sheet icons={icons as Icons} sizes={sizes} color={color} />,
});

export default { title: 'Icons' };

/**
 * Three sizes side by side show whether the shapes remain legible when small. The colour is passed
 * to each icon.
 */
export const Monochrome = sheet(IconMonochromeMap, [44, 24, 16], '#313131');
export const Glyphs = sheet(GlyphMap, [44, 24, 16], '#313131');
export const Illustrative = sheet(IconIllustrativeMap, [56, 32]);
export const Illustrations = sheet(IllustrationMap, [152, 64, 40]);
/**
 * Without a list of sizes the default `[undefined]` applies, so each picture is rendered once, at
 * its own size.
 */
export const Logo = sheet(logo);
export const AppliancePictures = sheet(appliancePictures);
export const Kit = sheet(kit);
export const AirConditioner = sheet(airConditioner);
export const Kitchen = sheet(kitchen);
export const Laundry = sheet(laundry);
export const LevelFaces = sheet(levelFaces);
export const Named = sheet(named);
export const Oven = sheet(oven);
export const Pets = sheet(pets);
export const Refrigerator = sheet(refrigerator);
export const Robot = sheet(robot);
export const Signs = sheet(signs);
export const Tutorials = sheet(tutorials);
export const Tv = sheet(tv);
export const WaterHeater = sheet(waterHeater);
export const Wine = sheet(wine);
/**
 * The modules are merged into one object, in which a later export would replace an earlier one of
 * the same name. No percentage is passed and the size is undefined, so here the gauge is empty and
 * the glow has size 0; `Progress` shows both with values.
 */
export const Pictures = sheet({ ...gradientPictures, ...scheduleIcons, TutorialFavorite }, [undefined], '#28ABE3');

/**
 * The undefined share covers a chart without data: its key becomes 0, it has no text, and
 * `CircularChart` gives the progress ring a width of 0. A share of 25 shows "25%" and a dash of 25
 * out of 100 units. The container sets the size, as the chart fills the space it gets.
 */
export const Progress: StoryObj = {
  render: () => (
    <View style={styles.sheet}>
      {[undefined, 25, 100].map((share) => (
        <View key={share ?? 0} style={styles.chart}>
          <CircularChart completionPercentage={share} text={share ? `${share}%` : undefined} />
        </View>
      ))}
      <gradientPictures.ArcRadialGradient percentage={60} />
      <gradientPictures.SvgRadialGradient size={120} color="#28ABE3" />
    </View>
  ),
};

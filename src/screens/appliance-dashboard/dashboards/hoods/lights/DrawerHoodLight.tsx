import { StyleSheet, View } from 'react-native';
import { OptionDrawer, type DrawerProps } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { LightsOn50 } from '@/generated/icons/kitchen';
import { LightTemperatures } from '../model/whiteLight';
import { CardWithSvg } from './CardWithSvg';

type Props = Omit<DrawerProps<string>, 'title'> & { value: string | undefined };

export const DrawerHoodLight = (drawer: Props) => (
  <OptionDrawer
    {...drawer}
    title={translate('HO.LIGHT_SETTINGS.TITLE').toUpperCase()}
    description={translate('HO.LIGHT_SETTINGS.DESCRIPTION')}
  >
    {(tried, onChange) => (
      <View role="radiogroup" style={styles.cards}>
        {LightTemperatures.map(({ label, whiteLightTemp, iconColor }) => (
          <CardWithSvg
            key={whiteLightTemp}
            label={translate(label)}
            selected={whiteLightTemp === tried}
            onPress={() => onChange(whiteLightTemp)}
            svg={
              <View style={styles.night}>
                <LightsOn50 color={colors[iconColor]} />
              </View>
            }
          />
        ))}
      </View>
    )}
  </OptionDrawer>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: 8 },
  // A dark background, as pale light isn't visible on white.
  night: { padding: 10, borderRadius: 30, backgroundColor: colors.mineShaft },
});

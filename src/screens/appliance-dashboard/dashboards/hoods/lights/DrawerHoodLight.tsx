import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OptionDrawer, type DrawerProps } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { CardWithIcon } from '@/_shared/kuv-ui/components/tiles/CardWithIcon';
import { translate } from '@/app/core/translate';
import { LightsOn50 } from '@/generated/icons/kitchen';
import { LightTemperatures } from '../model/whiteLight';

interface CardWithSvgProps {
  svg: ReactNode;
  label: string;
  selected: boolean;
  onPress: () => void;
}

/** A small card in a row with a single selection. */
const CardWithSvg = ({ svg, label, ...card }: CardWithSvgProps) => (
  <CardWithIcon {...card} accessibilityRole="radio" style={styles.card} contentContainerStyle={styles.content}>
    {svg}
    <Typography variant="body_md_bold" textAlign="center" color={card.selected ? colors.solidWhite : colors.blackGrey}>
      {label}
    </Typography>
  </CardWithIcon>
);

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
  card: { flex: 1, borderWidth: 1, borderColor: colors.grayLight },
  content: { gap: 8, paddingVertical: 16 },
  cards: { flexDirection: 'row', gap: 8 },
  // A dark background, as pale light isn't visible on white.
  night: { padding: 10, borderRadius: 30, backgroundColor: colors.mineShaft },
});

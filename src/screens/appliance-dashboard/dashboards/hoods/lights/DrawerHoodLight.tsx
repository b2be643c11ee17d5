/*
 * Offers the white light's temperatures as a row of cards in a drawer. The drawer holds the choice
 * being tried, and each card compares itself with it and reports a tap through `onChange`.
 */
import { OptionDrawer, type DrawerProps } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { Box } from '@/_shared/design-system/components/Box';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { LightsOn50 } from '@/generated/icons/kitchen';
import { LightTemperatures } from '../model/whiteLight';
import { CardWithSvg } from './CardWithSvg';

/**
 * The title is set here, so callers can't pass one. `value` has to be given but may be undefined
 * if the temperature isn't known.
 */
type Props = Omit<DrawerProps<string>, 'title'> & { value: string | undefined };

/**
 * The caller's props are spread first, so they can't replace the title or the description.
 */
export const DrawerHoodLight = (drawer: Props) => (
  <OptionDrawer
    {...drawer}
    title={translate('HO.LIGHT_SETTINGS.TITLE').toUpperCase()}
    description={translate('HO.LIGHT_SETTINGS.DESCRIPTION')}
  >
    {(tried, onChange) => (
      <Box flexDirection="row" gap={8} accessibilityRole="radiogroup">
        {LightTemperatures.map(({ label, whiteLightTemp, iconColor }) => (
          <CardWithSvg
            key={whiteLightTemp}
            label={translate(label)}
            selected={whiteLightTemp === tried}
            onPress={() => onChange(whiteLightTemp)}
            svg={
              // A dark background, as pale light isn't visible on white.
              <Box padding={10} borderRadius={30} backgroundColor={colors.mineShaft}>
                <LightsOn50 color={colors[iconColor]} />
              </Box>
            }
          />
        ))}
      </Box>
    )}
  </OptionDrawer>
);

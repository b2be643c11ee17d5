/*
 * Draws the bar that leads from an article to the energy provider screen. Whether a provider is
 * already selected decides the button's label and whether the link for people without one appears.
 * Both lead to the same screen and differ in the noProvider they pass, and the article's category
 * goes along so that the screen reads the providers for the same one.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { LinearGradientBox } from '@/_shared/design-system/components/layout/LinearGradientBox';
import { ButtonTextTransparentUnderlined } from '@/_shared/kuv-ui/components/text-buttons/ButtonTextTransparentUnderlined';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useEnergyProviders } from './useEnergyProviders';

/** The article's last lines fade into the bar. */
const fade = { position: 'absolute', top: -24, start: 0, end: 0, pointerEvents: 'none' } as const;

/** Leads from an article about energy to the providers. */
export function EnergyProviderBar({ liferayCategory }: { liferayCategory?: string }) {
  const { selected } = useEnergyProviders(liferayCategory);
  const { bottom } = useSafeAreaInsets();
  const ground = useDesignSystem().semanticTkn.colors.kuv_sem_color_surface_low;
  // With true, the screen opens on the recommended partner's offers, as the link appears only
  // while nothing is selected. With false, it shows the selected provider's offers, or the list if
  // there is none.
  const open = (noProvider: boolean) =>
    NavigationService.navigate(Screen.EnergyProvider, { liferayCategory, noProvider });
  // The safe area is added to the padding, so an inset of 34 gives 50 at the bottom and keeps the
  // button clear of the system's controls. The gradient is 24 high and sits 24 above the bar, so
  // it ends exactly at the bar's top edge; change both values together. It ignores touches, which
  // still reach the article beneath it.
  return (
    <Box width="100%" maxWidth={640} alignSelf="center" gap={8} padding={16} paddingTop={8} paddingBottom={16 + bottom}>
      <LinearGradientBox colors={['transparent', ground]} orientation="vertical" height={24} style={fade} />
      {!selected && (
        <Box alignItems="center">
          <ButtonTextTransparentUnderlined onPress={() => open(true)}>
            {translate('MARKETING.ENERGY_PROVIDER.EMPTY_PROVIDER')}
          </ButtonTextTransparentUnderlined>
        </Box>
      )}
      <ActionButton
        isFullWidth
        testID="StartBtn"
        label={translate(
          selected ? 'MARKETING.ENERGY_PROVIDER.SEE_SELETCTED_PROMO' : 'MARKETING.ENERGY_PROVIDER.BUTTON',
        )}
        onPress={() => open(false)}
      />
    </Box>
  );
}

/*
 * Shows a card each for quiet mode and turbo mode, built from a small table. Their state comes
 * from useModesInForce, and the whole section is left out if the configuration doesn't allow these
 * modes. A card changes nothing itself: pressing it opens the screen of its mode.
 */
import { Cards } from '@/_shared/design-system/components/cards/Cards';
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { CardGrid } from '@/_shared/design-system/components/layout/CardGrid';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useConfigSetupChecker } from '../useConfigSetupChecker';
import { useModesInForce } from '../useModesInForce';

/** Quiet mode and turbo mode. */
export function AtwSpecialFeatures() {
  const { onGoingQuietMode, onGoingTurboMode } = useModesInForce();
  // Both hooks have run by the time of this return, so their number and order stay the same on
  // every render, as React requires.
  if (!useConfigSetupChecker().allowTurboQuietAndModes) return null;
  // The title is also the React key, so it must differ between entries. isOn sets both the text
  // and the icon's variant, which therefore can't disagree.
  const features = [
    {
      title: 'ATW.QUIET_MODE.TITLE',
      icon: 'icon.wash.no-sound',
      isOn: onGoingQuietMode,
      open: () => NavigationService.navigate(Screen.QuietMode),
    },
    {
      title: 'ATW.TURBO.TITLE',
      icon: 'icon.cross.turbo',
      isOn: onGoingTurboMode,
      open: () => NavigationService.navigate(Screen.TurboMode, { fromSpecialFeature: true }),
    },
  ] as const;
  return (
    <PageSection title={translate('WASHING_CMD&CTRL.SPECIAL_FEATURES.TITLE')}>
      <CardGrid>
        {features.map(({ title, icon, isOn, open }) => (
          <Cards.ModeSummary
            key={title}
            isFullWidth
            title={translate(title)}
            description={translate(isOn ? 'GLOBALS.GENERAL.ON' : 'GLOBALS.GENERAL.OFF')}
            icon={<Icon.State name={icon} variant={isOn ? 'active' : 'default'} />}
            customHeight={148}
            onPress={open}
          />
        ))}
      </CardGrid>
    </PageSection>
  );
}

import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';

interface Start extends Pick<ButtonRecord, 'onPress'> {
  /** The translated reason why it can't be started now. */
  obstacle: string | undefined;
  isStarting: boolean | undefined;
}

/** What a program's card has so that it can be started with one tap. */
export const startOnCard = (programName: string, { obstacle, isStarting, onPress }: Start) => ({
  button: {
    label: translate('APPLIANCE_DASHBOARD.START'),
    iconMonochromeName: GlyphMap.play,
    isDisabled: !!obstacle,
    disabledReason: obstacle,
    isLoading: isStarting,
    onPress,
    testID: `start-${programName}`,
  },
  testID: `card-${programName}`,
});

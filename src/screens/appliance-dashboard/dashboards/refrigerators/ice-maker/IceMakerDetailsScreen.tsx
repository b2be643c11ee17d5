/*
 * Shows and changes the settings of the ice shape that was passed in the route. The route only
 * says which parameter to use and whether there are sizes; the current values come from
 * useSetting, so they don't depend on what was known when the screen was opened. Every change goes
 * through send. What the appliance's command offers decides whether the quick mode and the sizes
 * appear.
 */
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useSetting } from '@/appliances/hooks/useSetting';
import { FailureNote } from '../../../components/FailureNote';
import { useCommonHook } from '../zones/useCommonHook';
import { useObstacle } from '../zones/useObstacle';
import { iceShapeTitle } from './model/iceMaker';
import { setIceMakerParameters } from './setIceMakerParameters';

/**
 * The values of iceMakerSize with the ends of their text keys. Integer keys are enumerated in
 * ascending order, so the choices run from small to large.
 */
const SIZES = { 1: 'SMALL', 2: 'MEDIUM', 3: 'LARGE' };

/** The settings for one shape of ice: on or off, speed and size. Changes are sent immediately. */
export function IceMakerDetails() {
  const { iceMakerData } = useKuvRoute<'IceMakerDetails'>().params;
  const { appliance: activeAppliance, dispatch, setParametersCommand } = useCommonHook();
  const obstacle = useObstacle();
  const making = useSetting(iceMakerData.parameter);
  const quick = useSetting('quickIceMode');
  const size = useSetting('iceMakerSize');

  // Sends only the parameters it's given, and nothing while there is no active appliance.
  const send = (paramsToUpdate: Record<string, string>) =>
    activeAppliance && setIceMakerParameters({ activeAppliance, dispatch, paramsToUpdate });
  // A value that isn't known yet counts as off, so the first press then sends '1'.
  const isOn = making.value === '1';
  // An obstacle takes precedence over the hint to switch on the ice first. This reason is for the
  // quick mode and the sizes only. The main toggle uses the obstacle alone, since otherwise ice
  // that is off could never be switched on.
  const disabledReason = obstacle ?? (isOn ? undefined : translate('FRE.ICE_AND_WATER.SWITCH_ON_FIRST'));
  // Without a command both are undefined, which hides the quick mode and leaves no sizes.
  const { quickIceMode, iceMakerSize } = setParametersCommand?.parameters ?? {};
  // Object keys are strings, so the allowed values are converted before comparing. With enumValues
  // of [1, 3] the choices are SMALL and LARGE. A shape without a size gets an empty list, which
  // hides the whole section.
  const sizes = Object.entries(SIZES)
    .filter(([value]) => iceMakerData.hasSize && iceMakerSize?.enumValues?.map(String).includes(value))
    .map(([value, name]) => ({ value, label: translate(`FRE.ICE_AND_WATER.SIZE_${name}`), disabledReason }));

  // Choosing the size that is already set sends nothing.
  return (
    <PageFrame title={iceShapeTitle(iceMakerData)}>
      <List.Item>
        <Item.Semantic
          title={translate('FRE.ICE_AND_WATER.MAKE')}
          description={translate('FRE.ICE_AND_WATER.MAKE_DESCRIPTION')}
          leadingIcon={{ iconMonochromeName: 'icon.cool.ice-box' }}
          interactionType="toggle"
          isSelected={isOn}
          state={making.state}
          isEnabledByChildren={!obstacle}
          disabledReason={obstacle}
          onPress={() => send({ [iceMakerData.parameter]: isOn ? '0' : '1' })}
          testID="make-ice"
        />
        {quickIceMode && (
          <Item.Semantic
            title={translate('FRE.ICE_AND_WATER.QUICK')}
            description={translate('FRE.ICE_AND_WATER.QUICK_DESCRIPTION')}
            leadingIcon={{ iconMonochromeName: 'icon.cool.super-freezing-cool' }}
            interactionType="toggle"
            isSelected={quick.value === '1'}
            state={quick.state}
            isEnabledByChildren={!disabledReason}
            disabledReason={disabledReason}
            onPress={() => send({ quickIceMode: quick.value === '1' ? '0' : '1' })}
            testID="quick-ice"
          />
        )}
      </List.Item>
      {sizes.length > 0 && (
        <PageSection title={translate('FRE.ICE_AND_WATER.SIZE')}>
          <FailureNote state={size.state} />
          <OneChoice
            choices={sizes}
            value={size.value}
            onChange={(value) => value !== size.value && send({ iceMakerSize: value })}
            accessibilityLabel={translate('FRE.ICE_AND_WATER.SIZE')}
          />
        </PageSection>
      )}
    </PageFrame>
  );
}

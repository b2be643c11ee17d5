import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { NavigationService } from '@/app/core/NavigationService';
import type { ParamsArgument, RouteName } from '@/app/core/Routes';
import { translate } from '@/app/core/translate';

/** The properties of a row that opens a page. `title` is the key of a text. */
export const rowTo = <Name extends RouteName>(
  title: string,
  icon: AnyIcon,
  ...to: [Name, ...ParamsArgument<Name>]
) => ({
  title: translate(title),
  leadingIcon: { iconMonochromeName: icon },
  interactionType: 'navigation' as const,
  onPress: () => NavigationService.navigate(...to),
});

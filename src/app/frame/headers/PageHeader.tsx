/*
 * Translates a route's header props into those of the shared header container, settling which of
 * several possible handlers and icons is used.
 */
import { DefaultHeaderContainer } from '@/_shared/kuv-ui/components/headers/DefaultHeaderContainer';
import type { HeaderProps } from './model/RouteHeader';

/** The default header of a page: the back button, the title and one further action. */
export function PageHeader(props: HeaderProps) {
  const { onPressInfo, hideRightSlot } = props;
  // The help action comes last, so it never displaces an explicit right action.
  const rightAction = props.rightAction ?? props.onPressRight ?? onPressInfo;
  const leftAction = props.leftAction ?? props.onPressLeft ?? props.onClosePress;
  // An empty icon name from the route is kept, since ?? replaces only null and undefined: the
  // action stays, but without an icon.
  const rightIconName = props.rightIconName ?? (onPressInfo ? 'question-mark-circle' : 'x-close');
  return (
    <DefaultHeaderContainer
      title={props.title}
      isTitleTyped={props.isTitleTyped}
      subtitle={props.subtitle}
      back
      withXClose={props.withXClose}
      leftAction={leftAction}
      hideLeftAction={props.hideLeftAction || props.hideLeftSlot}
      rightAction={rightAction}
      rightIconName={rightAction && !hideRightSlot ? rightIconName : ''}
      isBackgroundWhite={props.isBgWhite}
      useNewDSHeader={!props.subtitle}
    />
  );
}

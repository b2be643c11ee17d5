import { DefaultHeaderContainer } from '@/_shared/kuv-ui/components/headers/DefaultHeaderContainer';
import type { HeaderProps } from './model/RouteHeader';

/** The header of every page whose subsystem draws none of its own: the way back, the title and one further action. */
export function PageHeader(props: HeaderProps) {
  const { onPressInfo, onPressRight, rightAction = onPressRight ?? onPressInfo, hideRightSlot } = props;
  const { leftAction = props.onPressLeft ?? props.onClosePress } = props;
  const { rightIconName = onPressInfo ? 'question-mark-circle' : 'x-close' } = props;
  return (
    <DefaultHeaderContainer
      title={props.title}
      subtitle={props.subtitle}
      back
      withXClose={props.withXClose || props.backIcon === 'x-close'}
      leftAction={leftAction}
      hideLeftAction={props.hideLeftAction || props.hideLeftSlot}
      rightAction={rightAction}
      rightIconName={rightAction && !hideRightSlot ? rightIconName : ''}
      isBackgroundWhite={props.isBgWhite}
      useNewDSHeader={!props.subtitle}
    />
  );
}

import type { ComponentType } from 'react';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import type { HeaderKind, HeaderProps, PageParams } from './model/RouteHeader';

export interface OwnHeaderProps extends HeaderProps {
  route: { name: string; params?: PageParams };
}

/** The headers that subsystems draw themselves, with what only they know: help drawers, progress, questions before leaving. */
export const ownHeaders = defineLazyPoint<ComponentType<OwnHeaderProps>, HeaderKind>('ownHeaders');

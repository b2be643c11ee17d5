import { useRef, type ComponentRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { useWhen } from '@/app/core/useWhen';

const ABOVE = 24;

/** The name of a message that belongs to no single field. */
export const NOTICE = 'notice';

/** Brings a field of a long form into view by its name: the `refused` one by itself. */
export function useScrollToField(refused?: string) {
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const fields = useRef(new Map<string, ComponentRef<typeof View>>());

  const scrollToField = (name: string) =>
    // Waits one frame, since new error texts change the layout.
    requestAnimationFrame(() => {
      const content = scrollRef.current?.getInnerViewRef();
      if (!content) return;
      fields.current
        .get(name)
        ?.measureLayout(content, (_x: number, y: number) => scrollRef.current?.scrollTo({ y: Math.max(0, y - ABOVE) }));
    });
  useWhen(refused, scrollToField);

  return {
    scrollRef,
    scrollToField,
    fieldRef: (name: string) => (field: ComponentRef<typeof View> | null) => {
      if (field) fields.current.set(name, field);
      else fields.current.delete(name);
    },
  };
}

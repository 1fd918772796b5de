import type { ComponentRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { shield } from '@/platform/shield';

/** How much of what stands above the field stays in view. */
const ABOVE = 60;

/** Scrolls a page to one of its fields: the one that is missing or wrong can be screens away from the button. */
export function scrollToField(scroll: ComponentRef<typeof ScrollView> | null, field: ComponentRef<typeof View> | null) {
  shield();
  const content = scroll?.getInnerViewRef();
  if (content) field?.measureLayout(content, (_left, top) => scroll?.scrollTo({ y: Math.max(0, top - ABOVE) }));
}

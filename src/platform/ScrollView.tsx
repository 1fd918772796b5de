import { type ComponentProps, useState } from 'react';
import { type LayoutRectangle, ScrollView as SystemScrollView } from 'react-native';

/** As on a phone: what is typed into stays in view when something takes room from the page. */
function showFocused(page: HTMLElement) {
  const { activeElement } = document;
  if (page.contains(activeElement)) activeElement?.scrollIntoView({ block: 'nearest' });
}

/** The keyboard reaches it while there is something to scroll. Browsers see to that only if it holds something to press. */
export function ScrollView({ onLayout, onContentSizeChange, ...props }: ComponentProps<typeof SystemScrollView>) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const [length, setLength] = useState(0);
  return (
    <SystemScrollView
      tabIndex={length > room ? 0 : undefined}
      {...props}
      onLayout={(event) => {
        const { layout, target } = event.nativeEvent as unknown as { layout: LayoutRectangle; target: HTMLElement };
        const newRoom = Math.ceil(props.horizontal ? layout.width : layout.height);
        setRoom(newRoom);
        if (newRoom < room) showFocused(target);
        onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        setLength(Math.floor(props.horizontal ? width : height));
        onContentSizeChange?.(width, height);
      }}
    />
  );
}

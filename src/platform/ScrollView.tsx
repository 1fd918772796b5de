import { type ComponentProps, useState } from 'react';
import { ScrollView as SystemScrollView } from 'react-native';

/** The keyboard reaches it while there is something to scroll. Browsers see to that only if it holds something to press. */
export function ScrollView({ onLayout, onContentSizeChange, ...props }: ComponentProps<typeof SystemScrollView>) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const [length, setLength] = useState(0);
  return (
    <SystemScrollView
      tabIndex={length > room ? 0 : undefined}
      {...props}
      onLayout={(event) => {
        const { width, height } = event.nativeEvent.layout;
        setRoom(Math.ceil(props.horizontal ? width : height));
        onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        setLength(Math.floor(props.horizontal ? width : height));
        onContentSizeChange?.(width, height);
      }}
    />
  );
}

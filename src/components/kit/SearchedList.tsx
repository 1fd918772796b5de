import { useEffect, useRef, useState } from 'react';
import { Dimensions, FlatList, type FlatListProps } from 'react-native';

type Props<Item> = Omit<FlatListProps<Item>, 'keyExtractor' | 'onContentSizeChange'> & {
  /** What narrows the list; "" while it is whole. */
  search: string;
};

const { height: windowHeight } = Dimensions.get('window');

/** A long list under a search field. It keeps its height, or the field would move under the typing finger. */
export function SearchedList<Item>({ search, style, ...list }: Props<Item>) {
  const ref = useRef<FlatList<Item>>(null);
  const [fullHeight, setFullHeight] = useState<number>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each search begins at its first match
  useEffect(() => ref.current?.scrollToOffset({ offset: 0, animated: false }), [search]);

  return (
    <FlatList
      {...list}
      ref={ref}
      keyExtractor={(_, position) => String(position)}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={(_, height) => search || setFullHeight(Math.min(height, windowHeight))}
      style={[style, search !== '' && { height: fullHeight }]}
    />
  );
}

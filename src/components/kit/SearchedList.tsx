import { type ComponentProps, useState } from 'react';
import { Dimensions } from 'react-native';
import { List } from './List';

type Props<Item> = Omit<ComponentProps<typeof List<Item>>, 'keyExtractor' | 'onContentSizeChange'> & {
  /** What narrows the list; "" while it is whole. */
  search: string;
};

const { height: windowHeight } = Dimensions.get('window');

/** A long list under a search field. It keeps its height, or the field would move under the typing finger. */
export function SearchedList<Item>({ search, style, ...list }: Props<Item>) {
  const [fullHeight, setFullHeight] = useState<number>();
  return (
    <List
      {...list}
      search={search}
      keyExtractor={(_, position) => String(position)}
      windowSize={5}
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={(_, height) => search || setFullHeight(Math.min(height, windowHeight))}
      style={[style, search !== '' && { height: fullHeight }]}
    />
  );
}

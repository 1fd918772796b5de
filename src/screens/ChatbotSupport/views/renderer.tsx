/*
 * Turns the parsed markdown of an answer into React Native elements, one function per kind of
 * markdown. Most kinds go through two helpers, one for containers and one for text, which add a
 * key and the style handed in. Links and pictures share one path that checks the address before
 * making anything pressable, and tables are left to AnswerTable. The key counter is the module's
 * only changing state, shared by whatever answers are drawn.
 */
import { Fragment, type ReactNode } from 'react';
import { PixelRatio, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { RendererInterface } from 'react-native-marked';
import { ScrollView, Text } from '@/components/kit';
import { links } from '@/platform/links';
import { isLinkAddress } from '@/utils/webAddress';
import { palette } from '../palette';
import { AnswerTable } from './AnswerTable';
import { mdStyles } from './mdStyles';

/**
 * Counts up for the whole module and is never reset, so siblings cannot share a key. Drawing the
 * same markdown again gives new keys, and React then mounts those elements afresh instead of
 * updating them.
 */
let drawn = 0;
const newKey = () => String(drawn++);

const box = (children: ReactNode, style?: StyleProp<ViewStyle>) => (
  <View key={newKey()} style={style}>
    {children}
  </View>
);

const words = (children: ReactNode, style?: StyleProp<TextStyle>) => (
  <Text key={newKey()} style={style}>
    {children}
  </Text>
);

/** It takes no room. In a text that is a link and nothing else, Android's screen reader finds none. */
const AFTER_LINK = '\u2060';

/** Outside text opens nothing but pages, mails and calls. */
const link = (children: ReactNode, address: string, style?: StyleProp<TextStyle>) =>
  isLinkAddress(address) ? (
    <Fragment key={newKey()}>
      <Text role="link" onPress={() => void links.openURL(address).catch(() => {})} style={style}>
        {children}
      </Text>
      {AFTER_LINK}
    </Fragment>
  ) : (
    words(children, [style, styles.plain])
  );

/**
 * A picture without a name shows its address as the text to press. The style goes to the inner
 * link, where a refused address can still override it with the plain look.
 */
const pictureLink = (address: string, name?: string) => words(link(name || address, address, mdStyles.link));

/** Draws an answer. Nothing of it loads by itself: pictures are links. */
export const renderer: RendererInterface = {
  paragraph: box,
  blockquote: box,
  // The style handed in is dropped: the item needs flex 1 to take the width left beside its
  // marker, so that long text wraps there.
  listItem: (children) => box(children, styles.item),
  hr: (style) => box(null, style),
  text: words,
  strong: words,
  em: words,
  del: words,
  codespan: words,
  escape: words,
  html: words,
  br: () => words('\n'),
  heading: (children, style, depth) => (
    <Text key={newKey()} role="heading" aria-level={depth} style={style}>
      {children}
    </Text>
  ),
  // A code block scrolls sideways, so long lines need not wrap. The frame styles the scrolled
  // content, the other style the text.
  code: (text, _language, frame, style) => (
    <ScrollView key={newKey()} horizontal contentContainerStyle={frame}>
      {words(text, style)}
    </ScrollView>
  ),
  list: (isOrdered, items, style, markerStyle, start = 1) => {
    // Digits of the last number, so that all markers of a list get the same column: five items
    // from 8 end at 12, which makes 2 digits.
    const digits = String(start + items.length - 1).length;
    // With 2 digits that is 5 + 22 = 27, times the user's font scale, since the numbers grow with
    // it. A bulleted list gets false, which a style array ignores.
    const column = isOrdered && { minWidth: (5 + 11 * digits) * PixelRatio.getFontScale() };
    return (
      <View key={newKey()} role="list" style={style}>
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an answer never changes
          <View key={index} role="listitem" style={styles.row}>
            <Text style={[markerStyle, styles.marker, column]}>{isOrdered ? `${start + index}.` : '•'}</Text>
            {item}
          </View>
        ))}
      </View>
    );
  },
  link,
  image: (address, name) => pictureLink(address, name),
  // The address is where the link leads; the picture's own address is not used.
  linkImage: (address, _picture, name) => pictureLink(address, name),
  table: (header, rows, style, _row, cellStyle) => (
    <AnswerTable key={newKey()} header={header} rows={rows} style={style} cellStyle={cellStyle} />
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  marker: { flexShrink: 0, textAlign: 'right' },
  item: { flex: 1 },
  plain: { color: palette.text, textDecorationLine: 'none' },
});

/*
 * Builds the style table that the markdown renderer receives, one entry per kind of element. Text
 * entries spread a common base and override what differs, so a change of font or colour in the
 * base reaches headings, emphasis, links and list text alike.
 */
import type { TextStyle } from 'react-native';
import type { MarkedStyles } from 'react-native-marked';
import { palette } from '../palette';

const body: TextStyle = { fontFamily: 'Poppins', fontSize: 17, lineHeight: 24, color: palette.text };

/**
 * The line height is 1.4 times the font size, rounded, but at least the body's 24: size 21 gives
 * 29, while size 15 would give 21 and is raised to 24.
 */
const heading = (fontSize: number, marginBottom: number): TextStyle => ({
  ...body,
  fontSize,
  lineHeight: Math.max(24, Math.round(fontSize * 1.4)),
  fontWeight: '700',
  marginTop: 4,
  marginBottom,
  paddingBottom: 0,
  borderBottomWidth: 0,
});

/**
 * Font style and weight are set back to normal here, whatever the base may later carry.
 */
const code: TextStyle = {
  ...body,
  fontFamily: 'monospace',
  fontSize: 14,
  fontStyle: 'normal',
  fontWeight: '400',
};

/**
 * Shared by inline code and code blocks, which add their own radius and spacing.
 */
const codeGround = { borderWidth: 1, borderColor: '#ececec', backgroundColor: '#f8f8f8' };

/** How the markdown of an answer looks. */
export const mdStyles: MarkedStyles = {
  text: body,
  paragraph: { paddingVertical: 0, marginBottom: 8 },
  h1: heading(21, 6),
  h2: heading(19, 6),
  h3: heading(18, 6),
  h4: heading(17, 4),
  h5: heading(16, 4),
  h6: heading(15, 4),
  strong: { ...body, fontWeight: '700' },
  em: { ...body, fontStyle: 'italic' },
  strikethrough: { ...body, textDecorationLine: 'line-through' },
  link: { ...body, fontStyle: 'normal', color: palette.accent, textDecorationLine: 'underline' },
  blockquote: {
    marginVertical: 4,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderLeftWidth: 4,
    borderLeftColor: palette.accent,
    borderRadius: 10,
    backgroundColor: '#f8f8f8',
    opacity: 1,
  },
  list: { gap: 2, marginVertical: 4 },
  li: body,
  codespan: { ...code, ...codeGround, borderRadius: 4 },
  code: { ...codeGround, marginVertical: 6, paddingVertical: 12, paddingHorizontal: 16, borderRadius: 24 },
  codeText: code,
  hr: { height: 1, marginVertical: 8, borderBottomWidth: 0, backgroundColor: '#E5E7EB' },
  table: { marginVertical: 6, borderWidth: 0, borderRadius: 6 },
  tableCell: { padding: 6 },
};

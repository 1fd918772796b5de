/*
 * Draws markdown as native elements, inside a wrapper that gets the raw text to copy.
 */
import { memo } from 'react';
import { useMarkdown } from 'react-native-marked';
import { HoldToCopy } from './HoldToCopy';
import { mdStyles } from './mdStyles';
import { renderer } from './renderer';

/**
 * Made once, so that every render passes the same object.
 */
const look = { styles: mdStyles, renderer };

/** The text of an answer, parsed once. */
export const Answer = memo(function Answer({ text }: { text: string }) {
  return <HoldToCopy text={text}>{useMarkdown(text, look)}</HoldToCopy>;
});

import { Image, type ImageProps } from 'expo-image';
import { useMemo } from 'react';
import { throughGateway } from '@/config/gateway';
import { isWebAddress } from '@/utils/webAddress';

type Props = Omit<ImageProps, 'source' | 'accessibilityLabel'> & {
  /** Its address. Without one its place stays empty, and no server is asked. */
  url?: string;
  /** What a screen reader calls it; "" for a picture that says nothing new. */
  alt: string;
  /** For servers that want to know who looks. They last from drawing to drawing, or the picture loads again. */
  headers?: Record<string, string>;
};

/** A picture of a server. */
export function ServerImage({ url = '', alt, headers, ...props }: Props) {
  const source = useMemo(() => (isWebAddress(url) ? { uri: throughGateway(url), headers } : undefined), [url, headers]);
  // `recyclingKey` removes the last picture at once. Otherwise it would stay until the new one has come, or for good if that fails.
  return <Image {...props} source={source} recyclingKey={url} accessibilityLabel={url && alt} />;
}

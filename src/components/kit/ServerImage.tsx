import { Image, type ImageProps } from 'expo-image';
import { throughGateway } from '@/config/gateway';

type Props = Omit<ImageProps, 'source' | 'accessibilityLabel'> & {
  /** Its address. Without one its place stays empty, and no server is asked. */
  url?: string;
  /** What a screen reader calls it; "" for a picture that says nothing new. */
  alt: string;
};

/** A picture of a server. */
export const ServerImage = ({ url = '', alt, ...props }: Props) => (
  <Image {...props} source={throughGateway(url) || undefined} accessibilityLabel={url && alt} />
);

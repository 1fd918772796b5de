/*
 * Shows the site's pictures as a banner to swipe through, darkened at the top and fading into the
 * page at the bottom. The site's public name decides what is fetched, and each address becomes one
 * page of the strip. A background image lies beneath all along and is exchanged once the first
 * picture has settled and had time to fade in.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ServerImage } from '@/components/kit/ServerImage';
import { useHasLasted } from '@/components/useHasLasted';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { fetchBannerPictures } from '@/services/home';
import { describeFailure } from '@/utils/failure';
import { BottomGradientOverlay, TopGradientOverlay } from './overlays';
import { PagedStrip } from './PagedStrip';
import { styles } from './styles';

/**
 * Of 15 pictures the first 12 are shown, and the rest are dropped.
 */
const MOST_PICTURES = 12;
/**
 * In milliseconds, and used twice: for the fade of each picture and for the wait before the
 * background changes. With a shorter wait the exchange would show through the half-faded first
 * picture.
 */
const FADING_IN = 250;

/**
 * The site's pictures. Until the first has arrived, and where there are none, the mine at dawn holds their place; later the
 * company's mark does so behind those that are missing.
 */
export function BannerSlider() {
  const publicName = useApp(publicNameOf);
  const [pictures, setPictures] = useState<string[]>([]);
  // Nothing sets this back to false, so it stays true when the site changes later.
  const [isFirstSettled, setIsFirstSettled] = useState(false);
  const isOpen = useHasLasted(isFirstSettled, FADING_IN);

  useEffect(() => {
    // Each run has a flag of its own. When the name changes or the banner goes away, the clean-up
    // clears it, and a late answer for the old name is dropped instead of replacing newer
    // pictures.
    let isNewest = true;
    // After a failure the pictures stay as they were; on the first load that is the empty list, so
    // the strip is not drawn.
    fetchBannerPictures(publicName)
      .then((urls) => isNewest && setPictures(urls.slice(0, MOST_PICTURES)))
      .catch((failure) => console.error('Error fetching banner data:', describeFailure(failure)));
    return () => {
      isNewest = false;
    };
  }, [publicName]);

  return (
    <View style={styles.container}>
      <Image
        key={isOpen ? 'watermark' : 'wallpaper'}
        {...(isOpen ? watermark : wallpaper)}
        accessibilityLabel=""
        draggable={false} // a mouse pulls the page down here
      />
      {pictures.length > 0 && (
        <PagedStrip>
          {pictures.map((url, position) => (
            <ServerImage
              // biome-ignore lint/suspicious/noArrayIndexKey: a site may show a picture twice
              key={position}
              url={url}
              alt={`Pengumuman ${position + 1} dari ${pictures.length}`}
              draggable={false}
              transition={FADING_IN}
              onLoadEnd={() => position === 0 && setIsFirstSettled(true)}
              priority={position === 0 ? 'high' : 'low'}
              style={styles.slide}
            />
          ))}
        </PagedStrip>
      )}
      <TopGradientOverlay />
      <BottomGradientOverlay />
    </View>
  );
}

/**
 * Both sets of props go to the same Image element, but under different keys, so React mounts a new
 * image instead of altering the old one.
 */
const wallpaper = {
  source: require('@/assets/image/wallpaper_phone.jpg'),
  contentFit: 'cover',
  style: StyleSheet.absoluteFill,
} as const;
/**
 * The tint paints the mark black, and the style's opacity of 0.075 leaves just a trace of it.
 */
const watermark = {
  source: require('@/assets/image/icon-foreground.png'),
  contentFit: 'contain',
  tintColor: '#000000',
  style: styles.watermark,
} as const;

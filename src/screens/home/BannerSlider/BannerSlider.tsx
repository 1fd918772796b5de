import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { throughGateway } from '@/config/gateway';
import { useApp } from '@/context';
import { publicNameOf } from '@/context/useSites';
import { fetchBannerPictures } from '@/services/home';
import { describeFailure } from '@/utils/failure';
import { BottomGradientOverlay, TopGradientOverlay } from './overlays';
import { PagedStrip } from './PagedStrip';
import { styles } from './styles';

const MOST_PICTURES = 12;

/** The site's pictures. Until they have arrived, and where there are none, the mine at dawn holds their place. */
export function BannerSlider() {
  const publicName = useApp(publicNameOf);
  const [pictures, setPictures] = useState<string[]>([]);

  useEffect(() => {
    let isNewest = true;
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
        source={require('@/assets/image/wallpaper_phone.jpg')}
        accessibilityLabel=""
        contentFit="cover"
        draggable={false} // a mouse pulls the page down here
        style={StyleSheet.absoluteFill}
      />
      {pictures.length > 0 && (
        <PagedStrip>
          {pictures.map((url, position) => (
            <Image
              // biome-ignore lint/suspicious/noArrayIndexKey: a site may show a picture twice
              key={position}
              source={throughGateway(url)}
              accessibilityLabel={`Pengumuman ${position + 1} dari ${pictures.length}`}
              contentFit="cover"
              draggable={false}
              transition={250}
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

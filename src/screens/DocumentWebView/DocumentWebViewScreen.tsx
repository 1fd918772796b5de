import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageContainer, Text, Waiting } from '@/components/kit';
import { type PageProps, useStack } from '@/context/navigation';
import { WebView } from '@/platform/WebView';
import { greys } from '@/theme/greys';
import { isWebAddress } from '@/utils/webAddress';

/** The page on which a document is signed. What came of it is known by the list alone, which loads again. */
export function DocumentWebViewScreen({ route }: PageProps<'DocumentWebView'>) {
  const navigation = useStack();
  const { url = '', title = '' } = route.params ?? {};
  const [isLoading, setIsLoading] = useState(isWebAddress(url));
  return (
    <PageContainer
      title="Tanda Tangan Dokumen"
      onBack={() => navigation.navigate('Documents')}
      bottom={
        <Text numberOfLines={1} style={styles.document}>
          {title}
        </Text>
      }
      pageBackgroundColor="#FFFFFF"
    >
      <View style={styles.fill}>
        <WebView url={url} title={title || 'Tanda Tangan Dokumen'} onLoadEnd={() => setIsLoading(false)} />
        {isLoading && <Waiting text="Memuat halaman..." style={styles.cover} />}
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  /** Under the title, beside the arrow. */
  document: { marginLeft: 44, paddingBottom: 16, fontSize: 13, color: greys.label },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: '#FFFFFF' },
});

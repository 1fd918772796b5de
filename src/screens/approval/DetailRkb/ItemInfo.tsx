/*
 * Shows what is known of one item: status, name, reference link, attachment and figures. It holds
 * no state and changes nothing. The reference and a pdf attachment both leave the application
 * through openLinkOutside, while a picture is drawn in place.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, ServerImage, Text } from '@/components/kit';
import type { RkbItem } from '@/services/approval/goodsRequests';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { textOf } from '@/utils/reply';
import { formatCurrencyOrText } from '@/utils/rupiah';
import { openLinkOutside } from '../openLinkOutside';
import { RkbBadge } from '../RkbBadge';

/** What an item is, with its picture or offer. */
export const ItemInfo = memo(({ item }: { item: RkbItem }) => {
  // The one text decides whether the link can be pressed, what is shown and what is opened. Only
  // the first 30 characters are drawn, followed by dots, but the press opens the whole link. An
  // empty one disables the press.
  const link = textOf(item.ref_link);
  // An empty price skips the formatter and leaves the space after "kisaran harga :" blank.
  const price = textOf(item.kisaran_harga);
  return (
    <>
      <RkbBadge text={textOf(item.status)} />
      <Text role="heading" aria-level={3} style={styles.name}>
        {textOf(item.nama_barang)}
      </Text>
      <View style={styles.reference}>
        <Text style={styles.text}>Referensi:</Text>
        <Pressable
          role="link"
          disabled={!link}
          hitSlop={{ top: 12, bottom: 12 }}
          onPress={() => openLinkOutside(link)}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        >
          <Text style={[styles.text, styles.linkText]}>{`${link.slice(0, 30)}...`}</Text>
        </Pressable>
      </View>
      <View style={styles.row}>
        <Attachment url={textOf(item.lampiran)} />
        <View style={styles.values}>
          <Text style={styles.text}>{`Ukuran: ${textOf(item.ukuran)}`}</Text>
          <Text style={styles.text}>{`Satuan: ${textOf(item.satuan)}`}</Text>
          <Text style={styles.text}>{`kisaran harga : ${price && formatCurrencyOrText(price)}`}</Text>
          <Text style={styles.text}>{`Jumlah : ${textOf(item.kuantitas)}`}</Text>
          <Text style={styles.text}>{textOf(item.keterangan)}</Text>
        </View>
      </View>
    </>
  );
});

/**
 * Chosen by the last three letters exactly as written: "offer.pdf" becomes a button that opens the
 * document, while "foto.jpg", or a text without that ending, is handed to ServerImage.
 */
const Attachment = ({ url }: { url: string }) =>
  url.endsWith('pdf') ? (
    <Pressable
      role="button"
      onPress={() => openLinkOutside(url)}
      style={({ pressed }) => [styles.attachment, pressed && styles.pressed]}
    >
      <Icon name="file-pdf-box" size={40} color={colors.primary} />
      <Text style={styles.text}>pdf</Text>
    </Pressable>
  ) : (
    <ServerImage url={url} alt="Foto barang" style={styles.attachment} />
  );

/**
 * The attachment style serves both the pdf button and the picture, so the values beside them start
 * at the same place whichever is drawn. Where the width is short, the row wraps and the values
 * move below.
 */
const styles = StyleSheet.create({
  name: { fontSize: 16, fontWeight: '700', color: greys.title },
  reference: { flexDirection: 'row', gap: 6 },
  link: { flex: 1 },
  linkText: { textDecorationLine: 'underline', color: tailwindColors.blue600 },
  pressed: { opacity: 0.6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  attachment: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 100,
    height: 100,
    borderRadius: 10,
    backgroundColor: greys.fill,
  },
  values: { flexGrow: 1, flexShrink: 1, gap: 2 },
  text: { fontSize: 13, lineHeight: 19, color: greys.text },
});

/*
 * Lets the user choose a site from a sheet that slides in, with the sites laid out as chips, two
 * to a row. A tap on a chip reports the site's public domain and closes the dialog; a tap on the
 * title, between the chips or on the backdrop closes it without a choice. Whether it is open is up
 * to the parent.
 */
import { Fragment } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Divider, Overlay, pressFeedback, Text } from '@/components/kit';
import { useSites } from '@/context/useSites';
import { colors } from '@/theme/colors';
import { tailwindColors } from '@/theme/tailwindColors';

type Props = {
  siteDialogVisible: boolean;
  hideSiteDialog: () => void;
  /** Gets the chosen site's public domain. */
  onChange: (domain: string) => void;
};

/**
 * Used twice: as the visible heading and as the label of the overlay.
 */
const TITLE = 'PILIH LOKASI KERJA';

export function SiteDialog({ siteDialogVisible, hideSiteDialog, onChange }: Props) {
  const sites = useSites();
  // Cuts the list into pairs. Five sites give ceil(5 / 2) = 3 rows, with the slices 0-2, 2-4 and
  // 4-6; the last one simply ends early and holds one site. Rows and chips are keyed by site name,
  // so the names must differ from one another.
  const rows = Array.from({ length: Math.ceil(sites.length / 2) }, (_, row) => sites.slice(2 * row, 2 * row + 2));
  /** A tap beside the chips. Android scrolls no list within a pressable, so the pressable lies within the list. */
  const closing = { accessible: false, tabIndex: -1, onPress: hideSiteDialog } as const;
  return (
    <Overlay
      visible={siteDialogVisible}
      label={TITLE}
      dim="transparent"
      onClose={hideSiteDialog}
      onBackdropPress={hideSiteDialog}
      style={styles.place}
    >
      <Animated.View style={[styles.box, slidingIn]}>
        <Pressable {...closing}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {TITLE}
          </Text>
        </Pressable>
        <ScrollView contentContainerStyle={styles.list}>
          <Pressable {...closing} style={styles.list}>
            {rows.map((row, position) => (
              <Fragment key={row[0]?.name}>
                {position > 0 && <Divider />}
                <View style={styles.row}>
                  {row.map(({ name, apiUrl }) => (
                    <Pressable
                      key={name}
                      role="button"
                      onPress={() => {
                        // A site without an API address reports an empty domain, which the
                        // registration page treats as no site chosen.
                        onChange(apiUrl?.publicName ?? '');
                        // The dialog does not close by itself after a choice; the parent has to be
                        // told.
                        hideSiteDialog();
                      }}
                      {...pressFeedback(colors.semiTransparentWhite, styles.chip)}
                    >
                      <Text style={styles.name}>{name}</Text>
                    </Pressable>
                  ))}
                </View>
              </Fragment>
            ))}
          </Pressable>
        </ScrollView>
      </Animated.View>
    </Overlay>
  );
}

/**
 * Starts 600 below its resting place, which is more than the box's height of 540, so the box comes
 * in from wholly beneath its final position.
 */
const slidingIn = {
  animationName: { from: { transform: [{ translateY: 600 }] }, to: { transform: [{ translateY: 0 }] } },
  animationDuration: 300,
} as const;

/**
 * The automatic bottom margin holds the box near the top. It is 540 high where there is room and
 * shrinks on a low screen, where the list scrolls. Two chips of 48% leave a gap of 4% between
 * them, and a single chip in the last row stays on the left.
 */
const styles = StyleSheet.create({
  place: { flexShrink: 1, width: '90%', maxWidth: 400, marginTop: 80, marginBottom: 'auto' },
  box: {
    overflow: 'hidden',
    flexShrink: 1,
    height: 540,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 4px 24px rgba(0, 0, 0, 0.25)',
  },
  title: { paddingVertical: 16, fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.black },
  list: { flexGrow: 1 },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 10, paddingHorizontal: 16 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '48%',
    minHeight: 44,
    paddingHorizontal: 8,
    borderRadius: 22,
    backgroundColor: tailwindColors.grey500,
  },
  name: { fontSize: 15, fontWeight: '600', color: colors.white },
});

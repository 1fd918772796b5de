import { StyleSheet, View } from 'react-native';
import { StyledButton, Text } from '@/components/kit';
import type { SiteRecord } from '@/config/site';
import { colors } from '@/theme/colors';

type Look = {
  /** The code of the site that was loaded last, or "". */
  selectedSite: string;
  markedStyle?: { backgroundColor: string };
};

/** Offers to load, and then names the site. It takes no presses itself. */
export function SiteButton({ siteName, selectedSite, markedStyle = styles.marked }: Look & { siteName: string }) {
  return (
    <View style={[styles.chip, siteName === selectedSite && markedStyle]}>
      <Text style={styles.name}>{selectedSite ? siteName : 'LOAD'}</Text>
    </View>
  );
}

type Props = Look & { sites: readonly SiteRecord[]; onPress: (site: SiteRecord) => void };

/** The press that loads a page, for each of some sites: mostly for the user's own. */
export const SiteButtons = ({ sites, onPress, ...look }: Props) =>
  sites.map((site) => (
    <StyledButton key={site.name} hitSlop={8} onPress={() => onPress(site)} style={styles.press}>
      <SiteButton siteName={site.name} {...look} />
    </StyledButton>
  ));

const styles = StyleSheet.create({
  press: { padding: 0, borderRadius: 16 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 60,
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: 'red',
  },
  marked: { backgroundColor: '#40739e', borderBottomWidth: 4, borderBottomColor: '#06528f' },
  name: { fontSize: 13, fontWeight: 'bold', color: colors.white },
});

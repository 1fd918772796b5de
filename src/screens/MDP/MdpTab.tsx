/*
 * Defines the two audit types as tabs and draws one tab from such an entry. The tab holds no
 * state: its parent says whether it is active and handles the press.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { type GlyphName, Text } from '@/components/kit';
import type { AuditType } from '@/services/mdp';
import { colors } from '@/theme/colors';
import { columnFontLimit } from '@/theme/columnFontLimit';
import { GlyphBadge } from './GlyphBadge';
import { look } from './look';

/**
 * The key is the audit type itself, so a chosen tab can be used directly to ask for its audits.
 */
type Tab = { key: AuditType; label: string; subtitle: string; icon: GlyphName };

export const MDP_TABS: readonly Tab[] = [
  { key: 'MLC', label: 'MLC', subtitle: 'Leveling Check', icon: 'clipboard-check-outline' },
  { key: 'MLU', label: 'MLU', subtitle: 'Leveling Up', icon: 'trending-up' },
];

/**
 * The last two digits are the alpha: hex 33 is 51 of 255, so the white covers the blue tab at 20%.
 */
const activeBadge = { color: colors.white, backgroundColor: '#FFFFFF33' };

type Props = { config: Tab; active: boolean; onPress: () => void };

/**
 * Spreading false adds no props, so an inactive tab leaves the badge its default colours. In the
 * style array later entries win, so the active colours replace the plain ones.
 */
export const MdpTab = ({ config: { label, subtitle, icon }, active, onPress }: Props) => (
  <Pressable
    role="tab"
    aria-selected={active}
    onPress={onPress}
    style={({ pressed }) => [styles.tab, active && styles.activeTab, pressed && styles.pressed]}
  >
    <GlyphBadge icon={icon} {...(active && activeBadge)} />
    <View style={styles.texts}>
      <Text maxFontSizeMultiplier={columnFontLimit} style={[styles.label, active && styles.activeLabel]}>
        {label}
      </Text>
      <Text maxFontSizeMultiplier={columnFontLimit} style={[styles.subtitle, active && styles.activeSubtitle]}>
        {subtitle}
      </Text>
    </View>
  </Pressable>
);

/**
 * With flex 1, tabs side by side in a row share its width equally, whatever the length of their
 * texts.
 */
const styles = StyleSheet.create({
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderWidth: 1,
    borderColor: '#E5E7EB',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  activeTab: { borderColor: look.blue, backgroundColor: look.blue },
  pressed: { opacity: 0.7 },
  texts: { flex: 1 },
  label: { fontSize: 14, fontWeight: '700', color: '#1F2937' },
  activeLabel: { color: colors.white },
  subtitle: { fontSize: 12, color: '#6B7280' },
  activeSubtitle: { color: '#BFDBFE' },
});

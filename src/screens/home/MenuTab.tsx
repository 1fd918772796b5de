/*
 * Draws a header and a list of services as one scrolling page. The caller supplies the texts, the
 * entries and the section's colours, which tint the icons of the list, and the page holds no state
 * of its own.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { MenuList } from '@/components/kit/MenuList';
import { greys } from '@/theme/greys';
import type { ServiceMenuItem, ServiceSection } from './serviceCatalogue';
import { TabHeader } from './TabHeader';

/**
 * The colours come from the section's own type, so a whole section can be spread into the tab with
 * just a subtitle added.
 */
type Props = Pick<ServiceSection, 'title' | 'color' | 'bgColor'> & { subtitle: string; items: ServiceMenuItem[] };

/** A tab of the home page that lists one section of the services. */
export const MenuTab = ({ title, subtitle, color, bgColor, items }: Props) => (
  <View role="main" style={styles.page}>
    <ScrollView showsVerticalScrollIndicator={false}>
      <TabHeader title={title} subtitle={subtitle} />
      <MenuList items={items} iconColor={color} iconBackgroundColor={bgColor} containerStyle={styles.list} />
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: greys.page },
  list: { margin: 16 },
});

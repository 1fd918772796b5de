import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { MenuList } from '@/components/kit/MenuList';
import { SectionHeader } from '@/components/kit/SectionHeader';
import type { ServiceMenuItem, ServiceSection } from './serviceCatalogue';

type Props = ServiceSection & Pick<ComponentProps<typeof MenuList<ServiceMenuItem>>, 'renderTrailing' | 'onItemPress'>;

/** One section of services under its coloured title. A section without an entry for this user is left out. */
export const SectionBlock = ({ title, color, bgColor, items, ...rows }: Props) =>
  items.some(({ show }) => show) && (
    <View>
      <SectionHeader title={title} indicatorColor={color} />
      <MenuList items={items} iconColor={color} iconBackgroundColor={bgColor} {...rows} />
    </View>
  );

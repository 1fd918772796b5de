/*
 * The kit's search field with a default placeholder; the caller's value and handler pass through
 * unchanged.
 */
import { SearchField } from '@/components/kit';

type Props = { value: string; onChangeText: (text: string) => void; placeholder?: string };

export const SearchBar = ({ placeholder = 'Cari event, lokasi, atau kode...', ...field }: Props) => (
  <SearchField {...field} placeholder={placeholder} autoCapitalize="none" returnKeyType="search" />
);

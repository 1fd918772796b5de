import type { SiteRecord } from '@/config/site';
import type { AppRecord } from '@/context/record';

type Employee = Partial<Pick<AppRecord['userData'], 'nama' | 'nrp' | 'perusahaan'>>;

/** Of the first two words of a name. */
export const getInitials = (name: string) =>
  name
    .trim()
    .split(/\s+/, 2)
    .map((word) => word.charAt(0))
    .join('')
    .toUpperCase() || '?';

/** Who looks at the programme, and for whom they work. */
export function identityOf({ nama, nrp, perusahaan }: Employee, site?: Pick<SiteRecord, 'company' | 'name'>) {
  const name = nama || 'Karyawan';
  const organization = [site?.company, site?.name].filter(Boolean).join('-') || perusahaan || 'Organisasi';
  return { person: `${organization} · ${name}`, number: `NRP ${nrp || '-'}`, initials: getInitials(name) };
}

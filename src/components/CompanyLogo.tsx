import { settings } from '@/config/settings';
import { ServerImage } from './kit/ServerImage';

/** The company's logo from its own address, and the built-in one until it has arrived. */
export const CompanyLogo = ({ size }: { size: number }) => (
  <ServerImage
    url={settings.companyLogo}
    placeholder={require('@/assets/image/logo.png')}
    alt="" // the company's name stands beside it
    contentFit="contain"
    placeholderContentFit="contain"
    style={{ width: size, height: size }}
  />
);

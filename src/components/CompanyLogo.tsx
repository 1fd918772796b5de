import { Image } from 'expo-image';
import { throughGateway } from '@/config/gateway';
import { settings } from '@/config/settings';

/** The company's logo from its own address, and the built-in one until it has arrived. */
export const CompanyLogo = ({ size }: { size: number }) => (
  <Image
    source={throughGateway(settings.companyLogo)}
    placeholder={require('@/assets/image/logo.png')}
    accessibilityLabel="" // the company's name stands beside it
    contentFit="contain"
    placeholderContentFit="contain"
    style={{ width: size, height: size }}
  />
);

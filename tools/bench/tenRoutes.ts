/*
 * Offers only the first ten screens, those of authScreens leading.
 */
import { authScreens } from '@/routes/authScreens';
import { homeScreens } from '@/routes/homeScreens';

export const allScreens = [...authScreens, ...homeScreens].slice(0, 10);

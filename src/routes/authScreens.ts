import { AuthLoading } from '@/screens/authLoading/AuthLoading';
import { routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type AuthRoutes = {
  AuthLoading: undefined;
  Login: { errorMessage: string } | undefined;
  Register: undefined;
  ChangePassword: undefined;
};

/** These screens draw their own top area. */
const options = { useSafeArea: false };

export const authScreens = routeTable<AuthRoutes>({
  // With every start: it comes first.
  AuthLoading: {
    componentPath: 'src/screens/authLoading',
    load: () => import('@/screens/authLoading'),
    Screen: AuthLoading,
    options,
  },
  Login: { componentPath: 'src/screens/Login', load: () => import('@/screens/Login'), options },
  Register: { componentPath: 'src/screens/Register', load: () => import('@/screens/Register'), options },
  ChangePassword: {
    componentPath: 'src/screens/ChangePasswordScreen',
    load: () => import('@/screens/ChangePasswordScreen'),
    options,
  },
});

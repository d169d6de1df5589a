import { useEffect } from 'react';
import { type LoginStateProps, withLoginState } from '@/shared/screens/withLoginState';
import { LoggedInUserCard } from '../sections/LoggedInUserCard';
import { LoginCard } from '../sections/LoginCard';

export interface LayoutProps {
  /** Has the forms suggest the travelers of whoever is here. */
  followLogin: (isLoggedIn: boolean) => void;
}

/** Says who is logged in, or offers to log in. Who does so gets the travelers of their account suggested. */
export const LoginStateHeader = withLoginState({ shouldRemount: false })(
  ({ isLoggedIn, followLogin }: LoginStateProps & LayoutProps) => {
    useEffect(() => followLogin(isLoggedIn), [isLoggedIn, followLogin]);
    return isLoggedIn ? <LoggedInUserCard /> : <LoginCard />;
  },
);

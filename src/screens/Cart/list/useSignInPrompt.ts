import { useQuery } from '@tanstack/react-query';
import { getToken } from '@/commerce/storage/credentials';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import { useAppSelector } from '@/state/hooks';
import { getIsAccountKnown, getIsLoggedIn } from '@/state/selectors/account';

/** Whether to invite the shopper to sign in. A member whose account could not be loaded yet is not invited. */
export function useSignInPrompt(): boolean {
  const isAccountKnown = useAppSelector(getIsAccountKnown);
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const { data: isGuest } = useQuery({
    queryKey: ['is-guest', isLoggedIn],
    queryFn: async () => {
      const token = await getToken();
      return token === undefined || isGuestWithToken(token);
    },
  });
  return isAccountKnown && !isLoggedIn && isGuest === true;
}

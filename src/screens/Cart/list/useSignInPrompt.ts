import { useEffect, useRef, useState } from 'react';
import { getToken } from '@/commerce/storage/credentials';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import { followRequest } from '@/foundation/utils/followRequest';
import { doNothing } from '@/foundation/utils/noop';
import { useAppSelector } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';

/** Whether to invite the shopper to sign in. A member whose account is still loading is not invited. */
export function useSignInPrompt(): boolean {
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const wasLoggedIn = useRef(false);
  const [isGuest, setIsGuest] = useState(false);

  useEffect(() => {
    const hasSignedOut = wasLoggedIn.current && !isLoggedIn;
    wasLoggedIn.current = isLoggedIn;

    return followRequest(
      getToken(),
      (token) => setIsGuest(hasSignedOut || isGuestWithToken(token)),
      doNothing,
    );
  }, [isLoggedIn]);

  return isGuest && !isLoggedIn;
}

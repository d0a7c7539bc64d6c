/*
 * Defines the hits for signing in, creating an account, asking for a forgotten password and
 * signing out. Builders that know where the user started pass it through locations, and the login
 * state is written as a fixed word because the action itself settles it.
 */
import type { LoginType } from '@/commerce/tokens/types';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { actionEvent, commonActionEvent } from './defineEvent';

/**
 * A location that isn't given leaves its key out altogether, so the hit doesn't carry an empty
 * value.
 */
const locations = (signInLocation?: PageLocationType, joinLocation?: PageLocationType) => ({
  ...(signInLocation && { accountsigninlocation: signInLocation }),
  ...(joinLocation && { accountcreationlocation: joinLocation }),
});

export const successfulLoginAnalyticsEvent = actionEvent(
  'Successful Login',
  (userId: string | undefined, signInLocation?: PageLocationType, joinLocation?: PageLocationType) => ({
    ...locations(signInLocation, joinLocation),
    identifier: 'Account SignIn',
    userId,
    userLoginState: 'registered',
    '&&events': 'event9',
  }),
);

/**
 * Raises two counters in one hit, separated by a comma.
 */
export const socialLoginAnalyticsEvent = commonActionEvent('Social Login', (provider: LoginType) => ({
  actionName: provider,
  eventName: 'sociallogin',
  '&&events': 'event195,event5',
}));

/**
 * The join location comes before the sign-in location here, the reverse of
 * successfulLoginAnalyticsEvent and of locations. All share one type, so the compiler won't catch
 * a mix-up.
 */
export const socialLoginSuccessAnalyticsEvent = commonActionEvent(
  'Social Login Success',
  (provider: LoginType, joinLocation?: PageLocationType, signInLocation?: PageLocationType) => ({
    ...locations(signInLocation, joinLocation),
    actionName: provider,
    eventName: 'socialloginsuccess',
    '&&events': 'event6',
  }),
);

export const employeeLoginAnalyticsEvent = actionEvent('Employee Login', (userId: string | undefined) => ({
  identifier: 'Employee Account Link',
  userId,
  userLoginState: 'registered',
  '&&events': 'event7',
}));

/**
 * The undefined fills the sign-in slot, so accountcreationlocation is the one key that can result.
 */
export const newAccountCreationsAnalyticsEvent = actionEvent(
  'New Account Creations',
  (joinLocation?: PageLocationType) => ({
    ...locations(undefined, joinLocation),
    identifier: 'Account Signup Complete',
    userLoginState: 'registered',
    '&&events': 'event6=1',
  }),
);

export const forgotPasswordAnalyticsEvent = actionEvent('Forgot Password', () => ({
  identifier: 'Forgot Password Click',
  userLoginState: 'guest',
  '&&events': 'event23',
}));

export const logoutAnalyticsEvent = actionEvent('Logout', (isEmployee: boolean) => ({
  actionName: 'signout',
  isemployee: isEmployee,
  '&&events': 'event271',
}));

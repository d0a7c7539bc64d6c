import type { Credentials } from '@/commerce/tokens/types';
import type { AccountHandler, SignInOrigin } from '@/features/signIn/types';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import type { Destination } from './destination';

interface OpenerRouteData {
  pageLocation?: PageLocationType;
  /** The opener's monitoring action, left when the form shows. */
  dynaAction?: DynatraceAction;
}

export interface SignInRouteData
  extends OpenerRouteData,
    Omit<SignInOrigin, 'fromCheckout' | 'fromFilterModal'> {
  overrideLoginSuccess?: AccountHandler;
}

export const SIGN_IN_PATH = '/sign-in';
export const JOIN_PATH = '/join';

export const toSignIn = (data?: SignInRouteData): Destination => [SIGN_IN_PATH, data];

export interface JoinNowRouteData extends OpenerRouteData, Omit<SignInOrigin, 'openStyleQuizModal'> {
  overrideSuccessCreateAccount?: AccountHandler;
}

export const toJoinNow = (data?: JoinNowRouteData): Destination => [JOIN_PATH, data];

export interface EmployeeSignInRouteData extends SignInOrigin {
  credentials: Credentials;
  useBiometrics: boolean;
  /** The credentials came from the biometric store, not from the keyboard. */
  isBiometricSignIn?: boolean;
  overrideLoginSuccess?: AccountHandler;
}

export const toEmployeeSignIn = (data: EmployeeSignInRouteData): Destination => [
  '/sign-in/employee-sign-in',
  data,
];

/** The steps of a password reset carry what the shopper was to sign in for. */
export const toResetPassword = (data?: SignInRouteData): Destination => ['/sign-in/reset', data];

export const toReceivedPassword = (data?: SignInRouteData): Destination => ['/sign-in/received', data];

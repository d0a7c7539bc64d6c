import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import type { Covers } from '@/platform/scroll/types';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';

export type AccountHandler = (account: CustomerAccount) => void;

/** Where a sign-in was started, and what that means for the steps after it. */
export interface SignInOrigin {
  /** From checkout or the bag: the bag's load is awaited and the style quiz is never raised. */
  fromCheckout?: boolean;
  /** From the listing's filters: the bag's load is awaited. */
  fromFilterModal?: boolean;
  disableOpeningStyleQuizModal?: boolean;
  /** Raises the style quiz even for an account that has taken it. */
  openStyleQuizModal?: boolean;
  /** Where the second brand goes afterwards. */
  redirectTo?: string;
  /** What the shopper signs in for. Awaited once the account has loaded. */
  successfulEvent?: () => Promise<unknown>;
}

export interface FormLayoutProps {
  /** The fields scroll above a fixed footer. Otherwise the host scrolls the whole form. */
  useModalLayout?: boolean;
  mainContentProps?: ScrollViewProps & Covers;
  formStyles?: { contentWrapper?: StyleProp<ViewStyle>; footerContentWrapper?: StyleProp<ViewStyle> };
}

export interface AuthModalResult {
  successSignIn?: true;
  successCreateAccount?: true;
}

export interface AuthModalOptions extends Pick<SignInOrigin, 'fromCheckout' | 'fromFilterModal'> {
  currentScreenRoutePath?: string;
  /** Settles without offering the style quiz. */
  dismissStyleQuizModal?: boolean;
  /** Offers the style quiz even to an account that has taken it. */
  forceShowStyleQuizModal?: boolean;
  pageLocation?: PageLocationType;
  /** The opener's monitoring action, left when the modal shows. */
  openModalDtAction?: DynatraceAction;
}

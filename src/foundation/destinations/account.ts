/*
 * Builds the destinations of the account area and the inbox, each a tuple of a path and, for some,
 * data for the screen that opens. A caller can spread the tuple into the navigator's `open`, so
 * the paths are written once and the data is checked against its type. The functions only describe
 * where to go; nothing moves until the navigator is called.
 */
import type { Destination } from './destination';

export const toAccount = (): Destination => ['/account'];

export const toContactUs = (): Destination => ['/account/contact'];

export const toManagePassword = (): Destination => ['/account/manage-password'];

export const toAccountProfile = (): Destination => ['/account/profile'];

/** What a screen has to tell the shopper on the one that it leaves for. */
export interface Notice {
  type: 'success' | 'error';
  message: string;
}

export interface AccountDetailsRouteData {
  notification?: Notice;
}

/**
 * Called without data, the tuple still has a second element, `undefined`.
 */
export const toAccountDetails = (data?: AccountDetailsRouteData): Destination => ['/account/details', data];

export const toPersonalDetails = (): Destination => ['/account/personal-details'];

export const toAddressBook = (): Destination => ['/account/address-book'];

export interface DeliveryAddressRouteData {
  /** The saved address to change. Without one, the form adds an address. */
  addressId?: string;
}

export const toDeliveryAddress = (data?: DeliveryAddressRouteData): Destination => [
  '/account/delivery-addresses',
  data,
];

export const toAccountPayments = (): Destination => ['/account/payments'];

export const toAddCreditCard = (): Destination => ['/account/add-credit-card'];

export const toWallet = (): Destination => ['/account/wallet'];

export const toAccountPreferences = (): Destination => ['/account/preferences'];

export const toSupport = (): Destination => ['/account/support'];

export const toAbout = (): Destination => ['/account/about'];

export const toFoundations = (): Destination => ['/account/foundations'];

/**
 * These names go into the path unchanged, mixed capitals included: `headerWithOneLine` gives
 * `/account/foundations/headerWithOneLine`.
 */
type HeaderSample =
  'headerWithOneLine' | 'headerWithTwoLines' | 'HeaderWithoutBackButton' | 'HeaderWithOnlyIcons';

export const toHeaderSample = (name: HeaderSample): Destination => [`/account/foundations/${name}`];

export const toInbox = (): Destination => ['/inbox'];

export interface InboxMessageRouteData {
  cardId: string;
}

/**
 * The data is required, because the path is the same for every message and only `cardId` tells
 * them apart.
 */
export const toInboxMessage = (data: InboxMessageRouteData): Destination => ['/inboxMessage', data];

export interface AccountRouteData {
  /** Opened as soon as the account tab shows. */
  redirectPath?: string;
}

/*
 * Turns customer and saved address documents into records. The address mappers build on the
 * general address mapper and add only the preferred flag, and the list mapper applies the single
 * one to each entry.
 */
import { compact } from 'es-toolkit/array/compact';
import { address } from '@/commerce/normalizers/address';
import { toDate } from '@/commerce/normalizers/toDate';
import type { SavedAddress } from '@/commerce/records/address';
import type { CustomerInfoRecord } from '@/commerce/records/customer';
import type { AddressDocument } from '@/commerce/wire/address';
import type { ListResult } from '@/commerce/wire/common';
import type { CustomerDocument } from '@/commerce/wire/customer';

export function customerAccount(document: CustomerDocument): CustomerInfoRecord;
export function customerAccount(document?: CustomerDocument): CustomerInfoRecord | undefined;
/**
 * Missing names, email and login become empty strings through destructuring defaults, which
 * replace undefined but not null.
 */
export function customerAccount(document?: CustomerDocument): CustomerInfoRecord | undefined {
  if (!document) return undefined;
  const { email = '', first_name: firstName = '', last_name: lastName = '', login = '' } = document;
  return {
    customerId: document.customer_id,
    customerNumber: document.customer_no,
    email,
    firstName,
    lastName,
    login,
    enabled: document.enabled,
    creationDate: toDate(document.creation_date),
    lastModified: toDate(document.last_modified),
  };
}

export function customerAddress(document?: AddressDocument | null): SavedAddress | undefined {
  const record = address(document);
  // No document means no record, so the flag is added only to an address that exists.
  return record && { ...record, preferred: document?.preferred ?? false };
}

export function customerAddresses(answer: ListResult<AddressDocument | null>): SavedAddress[] {
  // A null entry maps to undefined, and compact then removes it, which is what lets the result
  // type promise real addresses.
  return compact((answer.data ?? []).map(customerAddress));
}

import type { NormalizedAddress } from '@/commerce/records/address';
import type { AddressDocument } from '@/commerce/wire/address';

export function address(document?: AddressDocument | null): NormalizedAddress | undefined {
  if (!document) return undefined;
  return {
    id: document.address_id || document.id,
    address1: document.address1 || '',
    address2: document.address2,
    city: document.city || '',
    companyName: document.company_name,
    countryCode: document.country_code,
    firstName: document.first_name || '',
    fullName: document.full_name,
    jobTitle: document.job_title,
    lastName: document.last_name,
    phone: document.phone,
    postBox: document.post_box,
    postalCode: document.postal_code || '',
    salutation: document.salutation,
    secondName: document.second_name || '',
    stateCode: document.state_code || '',
    suffix: document.suffix,
    suite: document.suite,
    title: document.title,
  };
}

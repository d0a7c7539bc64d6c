/** An address as the shop API sends and accepts it. */
export interface AddressDocument {
  /**
   * Both this and `address_id` are optional, so a document may carry either, both or neither. Code
   * that matches addresses by id has to allow for all of these.
   */
  id?: string;
  address_id?: string;
  address1?: string;
  address2?: string;
  city?: string;
  company_name?: string;
  country_code?: string;
  first_name?: string;
  full_name?: string;
  job_title?: string;
  last_name?: string;
  phone?: string;
  post_box?: string;
  postal_code?: string;
  preferred?: boolean;
  salutation?: string;
  second_name?: string;
  state_code?: string;
  suffix?: string;
  suite?: string;
  title?: string;
  c_shippingEmailAddress?: string;
}
